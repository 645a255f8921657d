import { Image, View } from "react-native";
import Svg, { type SvgProps } from "react-native-svg";
import { PetElement } from "#/data/elements";
import { ActivityType } from "#/data/ids";
import type { ItemId } from "#/data/itemIds";
import { NamedEffectId } from "#/data/namedEffectIds";
import { SkillId } from "#/data/skillIds";
import { StillLayers } from "../sprites/AnimateLayer";
import { effectDrawing } from "./effects";
import { skevBall, stones } from "./elements";
import { pictureFiles } from "./files";
import { gems } from "./gems";
import { itemImgMap } from "./itemImages";
import type { Drawing } from "./marks";
import { getSkillPicture } from "./moveImages";
import { statDrawings } from "./stats";
import { things } from "./things";

export { ActivityOre } from "./ActivityOre";
export { itemImgMap } from "./itemImages";
export { LoveLangIcon } from "./LoveLangIcon";
export { getSkillPicture, getSkillSource, moveSquaresMap } from "./moveImages";
export * from "./shared";

function Canvas({ drawing, ...rest }: SvgProps & { drawing: Drawing }) {
	return (
		<Svg width={24} height={24} viewBox="0 0 100 100" {...rest}>
			<StillLayers layers={drawing} />
		</Svg>
	);
}

/** An item's picture in a square: `frameSize` wide, or as wide as its container. */
export function ItemSprite(props: { itemId: ItemId; frameSize?: number }) {
	const { itemId, frameSize } = props;
	const picture = pictureFiles[itemImgMap[itemId]];
	if (!picture) {
		console.log("No img for item id", itemId);
		return null;
	}
	return (
		<View style={{ aspectRatio: 1, width: frameSize || "100%" }}>
			<Image
				source={picture}
				alt=""
				style={{ height: "100%", width: "100%" }}
			/>
		</View>
	);
}

/** The cut gem of an activity. */
export function ActivityGem({
	activity,
	...rest
}: SvgProps & { activity: ActivityType }) {
	return <Canvas drawing={gems[activity]} {...rest} />;
}

/** Creatures whose vivid strays from their element show the gem of an activity. */
const deviantGems: Record<PetElement, ActivityType> = {
	[PetElement.Water]: ActivityType.Meditate,
	[PetElement.Metal]: ActivityType.NameEmotion,
	[PetElement.Earth]: ActivityType.Goal,
	[PetElement.Fire]: ActivityType.Gratitude,
	[PetElement.Wood]: ActivityType.CBT,
};

/** The stone of an element, or the skev ball of those without one. */
export function ElementStone({
	element,
	isDeviant = false,
	...rest
}: SvgProps & { element?: PetElement | null; isDeviant?: boolean }) {
	const stone = element == null ? undefined : stones[element];
	const drawing =
		stone && isDeviant ? gems[deviantGems[element as PetElement]] : stone;
	return <Canvas drawing={drawing ?? skevBall} {...rest} />;
}

/** The moves whose pictures stand in for effects without a drawing. */
const movesOfEffects: Partial<Record<number, SkillId>> = {
	[NamedEffectId.scorchingStrike]: SkillId.ScorchingStrike,
	[NamedEffectId.darkBlast]: SkillId.DarkBlast,
};

export function NamedEffectIcon({
	battleEffectId,
	...rest
}: SvgProps & { battleEffectId: number }) {
	const drawing = effectDrawing(battleEffectId);
	if (drawing) return <Canvas drawing={drawing} {...rest} />;
	const move = movesOfEffects[battleEffectId];
	if (move === undefined) return null;
	return (
		<Image
			source={getSkillPicture(move)}
			alt=""
			style={{ borderRadius: 12, height: 26, width: 26 }}
		/>
	);
}

/** The icon of a stat by its field's name; stats that are never shown have none. */
export function BattleStatIcon({ stat, ...rest }: SvgProps & { stat: string }) {
	const drawing = Object.hasOwn(statDrawings, stat) && statDrawings[stat];
	return drawing ? <Canvas drawing={drawing} {...rest} /> : null;
}

/** A thing that has no component of its own. */
export function Thing({
	name,
	...rest
}: SvgProps & { name: keyof typeof things }) {
	return <Canvas drawing={things[name]} {...rest} />;
}
