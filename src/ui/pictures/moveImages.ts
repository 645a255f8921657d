import type { ImageSourcePropType } from "react-native";
import { StickerId } from "#/data/ids";
import { cardless, SkillId } from "#/data/skillIds";
import { inSnakeCase } from "#/lib/wording";
import { stickerResourceMap } from "../stickers/names";
import { stickerPictures } from "../stickers/pictures";
import { moveFiles } from "./moveFiles";

/** The name of each move's square picture. */
export const moveSquaresMap = Object.fromEntries(
	Object.values(SkillId)
		.filter((id) => typeof id === "number")
		.filter((id) => !cardless.some((name) => SkillId[name] === id))
		.map((id) => [id, `ms_${inSnakeCase(SkillId[id])}`]),
) as Partial<Record<SkillId, string>>;

const FALLBACK = stickerResourceMap[StickerId.ConfusedGrumpy];

/** The name of the picture that shows a move. */
export const getSkillSource = (id: SkillId): string =>
	moveSquaresMap[id] ?? FALLBACK;

/** The packaged picture that shows a move: what an image view takes as its source. */
export const getSkillPicture = (id: SkillId): ImageSourcePropType | undefined =>
	moveFiles[getSkillSource(id)] ?? stickerPictures[FALLBACK];
