import type { SkillAnimationId } from "../../../src/game/battle/animationIds";
import { bonfire } from "./bonfire";
import type { Recipe } from "./kit";
import { smokeBurst } from "./smoke";

export type AnimationName = keyof typeof SkillAnimationId;

export const recipes: Partial<Record<AnimationName, Recipe>> = {
	MoltenFury: bonfire(
		"molten",
		["#E8453C", "#FF8A2B", "#FFC93F", "#FFF5C4"],
		3,
	),
	GoingNuclear: bonfire(
		"nuclear",
		["#4A4FD8", "#2F93F5", "#6EDCFF", "#EAFDFF"],
		4.5,
	),
	RainbowSmoke: smokeBurst([
		"#FF7B8A",
		"#FFA95E",
		"#FFDE66",
		"#86E08F",
		"#62CDF0",
		"#8497FA",
		"#CE8CF5",
	]),
};
