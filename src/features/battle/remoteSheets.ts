import { Image } from "react-native";
import type { SkillAnimationId } from "#/game/battle/animationIds";
import { type SkillAnimInfo, skillAnimInfoMap } from "#/game/battle/animations";
import { imageHost } from "#/platform/buildSettings";

export const createAnimUrl = (baseUrl: string | number) =>
	`${imageHost}/sheet3/anim${baseUrl}.png`;

/** What `SpritesheetAnimation` takes as the `source` of an animation. */
export const sheetSourceOf = ({ baseUrl, source }: SkillAnimInfo) =>
	baseUrl === null ? source : { uri: createAnimUrl(baseUrl) };

/** Fetches the sheets that aren't packaged. One that fails plays as an empty box. */
export function preloadAnims(animIds: readonly SkillAnimationId[]): void {
	for (const animId of animIds) {
		const { baseUrl } = skillAnimInfoMap[animId];
		if (baseUrl !== null)
			Image.prefetch(createAnimUrl(baseUrl)).catch(() => {});
	}
}
