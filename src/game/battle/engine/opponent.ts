import { choose } from "#/lib/random";
import { type AbilityCondition, SkillTarget } from "../abilities/steps";
import { skillMap } from "../skills/registry";
import { holdsFor } from "./conditions";
import { percentChange } from "./petEffects";
import type { BattleMove, BattleState } from "./records";
import { activePet, isWithin } from "./rules";

function makesSense(state: BattleState, condition: AbilityCondition): boolean {
	if (!condition.type) return false;
	const pet = activePet(state, condition.target === SkillTarget.caster ? 1 : 0);
	switch (condition.type) {
		case "hp":
		case "named-effect":
			return holdsFor(pet, condition);
		case "stat":
			return isWithin(percentChange(pet, condition.field), condition);
		default:
			return false;
	}
}

/** One move that makes sense now, or any move when none does. Changes nothing. */
export function getOppSequence(state: BattleState): BattleMove[] {
	const { moves } = activePet(state, 1);
	const sensible = moves.filter(({ skillId }) =>
		(skillMap[skillId].aiConditions ?? []).every((condition) =>
			makesSense(state, condition),
		),
	);
	const move = choose(sensible.length > 0 ? sensible : moves);
	return move ? [move] : [];
}
