import type { PetMove } from "#/data/pet";
import { SkillId } from "#/data/skillIds";
import type { BattleChange } from "#/game/battle/abilities/steps";
import { skillMap } from "#/game/battle/skills/registry";
import {
	baseDmgToUpgradedDmg,
	displayDmg,
	type Skill,
} from "#/game/battle/skills/skill";
import { getSkillDisplay } from "#/i18n";

/** The skill on a card, in the player's language. Nothing for an id that is no whole number. */
export function useCardSkill({ skillId }: PetMove): Skill | undefined {
	const skill = skillMap[skillId];
	if (skill?.id !== undefined) return getSkillDisplay(skill);
	const member = SkillId[skillId];
	console.log(
		member === undefined ? `RIP: ${skillId}` : `could not find: ${member}`,
	);
	return undefined;
}

/** The figure in the hexagon; nothing for a skill without direct damage. */
export function cardPower(
	{ baseDmg, upgradedBaseDmg }: Skill,
	upgraded?: boolean,
) {
	if (typeof baseDmg !== "number") return undefined;
	return displayDmg(
		upgraded ? upgradedBaseDmg || baseDmgToUpgradedDmg(baseDmg) : baseDmg,
	);
}

const countsStacks = (change: BattleChange): boolean =>
	change.type === "either"
		? countsStacks(change.yes) || countsStacks(change.no)
		: "multiplier" in change &&
			change.multiplier !== undefined &&
			!change.multiplier.baseValue;

/** Whether the figure counts once for each stack of an effect. */
export const isPowerPerStack = (ability: Skill["ability"]) =>
	ability.some(({ change }) => countsStacks(change));
