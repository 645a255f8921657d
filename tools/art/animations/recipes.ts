/*
 * Gathers the animation recipes into one lookup table keyed by skill animation name. The element
 * tables are spread in first and a few entries are then built here from shared effects, each with
 * its own colours.
 */
import type { SkillAnimationId } from "../../../src/game/battle/animationIds";
import { bonfire } from "./bonfire";
import { earth } from "./earth";
import { elementless } from "./elementless";
import { fire } from "./fire";
import type { Recipe } from "./kit";
import { metal } from "./metal";
import { smokeBurst } from "./smoke";
import { water } from "./water";
import { wood } from "./wood";

export type AnimationName = keyof typeof SkillAnimationId;

/**
 * The Record type makes compilation fail when a name in SkillAnimationId has no recipe. If two
 * sources share a key, the later one wins, so entries written out here replace spread ones.
 */
export const recipes: Record<AnimationName, Recipe> = {
	...water,
	...fire,
	...wood,
	...earth,
	...metal,
	...elementless,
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
