import type { SvgProps } from "react-native-svg";
import { skevBall, stones } from "#/art/things/elements";
import { gems } from "#/art/things/gems";
import { PetElement } from "#/data/elements";
import { ActivityType } from "#/data/ids";
import { Canvas } from "./Canvas";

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
