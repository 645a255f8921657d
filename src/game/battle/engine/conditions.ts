import type { PetCondition } from "../abilities/steps";
import { findEffect } from "./petEffects";
import type { BattlePet } from "./records";
import { hpShare, isWithin } from "./rules";

/** The conditions that both a step and the opponent's choice can have. */
export function holdsFor(pet: BattlePet, condition: PetCondition): boolean {
	if (condition.type === "hp") return isWithin(hpShare(pet), condition);
	const { effectId, above, below, equal, not } = condition;
	const effect = findEffect(pet, effectId);
	const stacks = effect?.value ?? 0;
	let holds = effect !== undefined;
	if (below) holds = stacks < below;
	else if (above) holds = stacks > above;
	else if (equal) holds = stacks === equal;
	return not ? !holds : holds;
}
