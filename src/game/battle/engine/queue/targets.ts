import type { NamedEffectId } from "#/data/namedEffectIds";
import {
	type AbilityEntry,
	SkillTarget,
	type StackCount,
	type StepTarget,
	TriggerTarget,
} from "../../abilities/steps";
import { stacksOf } from "../petEffects";
import type { BattlePet } from "../records";
import type { QueuedStep, Resolution } from "./resolution";

type ActivePets = readonly [BattlePet, BattlePet];

const petWithId = ([first, second]: ActivePets, id: string) =>
	first.values.id === id ? first : second;

export function getTargetPet(
	target: StepTarget,
	casterPetId: string,
	otherPetId: string,
	pets: ActivePets,
): BattlePet {
	return petWithId(
		pets,
		target === SkillTarget.caster ? casterPetId : otherPetId,
	);
}

export function getTriggerTarget<Pet>(
	target: StepTarget,
	victim: Pet,
	source: Pet,
	caster: Pet,
	other: Pet,
): Pet {
	if (target === TriggerTarget.victim) return victim;
	if (target === TriggerTarget.source) return source;
	return target === TriggerTarget.caster ? caster : other;
}

/** Binds a step that aims at the victim or the source of a hit to that pet. */
export function normalizeTarget(
	entry: AbilityEntry,
	victim: BattlePet,
	source: BattlePet,
): QueuedStep {
	const { target } = entry;
	if (target === SkillTarget.caster || target === SkillTarget.other) {
		return entry;
	}
	const pet = target === TriggerTarget.victim ? victim : source;
	return { targetPetId: pet.values.id, ...entry };
}

export function getNamedEffectCount(
	effectId: NamedEffectId,
	target: SkillTarget,
	casterPetId: string,
	otherPetId: string,
	pets: ActivePets,
) {
	const petToCheck = getTargetPet(target, casterPetId, otherPetId, pets);
	return { count: stacksOf(petToCheck, effectId), petToCheck };
}

export function getTriggerNamedEffectCount(trigger: {
	effectId: NamedEffectId;
	target: TriggerTarget;
	targetPetId: string;
	attackerPetId: string;
	casterPetId: string;
	notCastingPetId: string;
	pets: ActivePets;
}) {
	const petId = getTriggerTarget(
		trigger.target,
		trigger.targetPetId,
		trigger.attackerPetId,
		trigger.casterPetId,
		trigger.notCastingPetId,
	);
	const petToCheck = petWithId(trigger.pets, petId);
	return { count: stacksOf(petToCheck, trigger.effectId), petToCheck };
}

export const petAt = ({ caster, other }: Resolution, target: StepTarget) =>
	target === SkillTarget.caster ? caster : other;

/** How the queue's steps name this pet. */
export const aimAt = ({ caster }: Resolution, pet: BattlePet) =>
	pet === caster ? SkillTarget.caster : SkillTarget.other;

export function targetOf(run: Resolution, step: QueuedStep): BattlePet {
	return step.targetPetId === undefined
		? petAt(run, step.target)
		: petWithId(run.context.pets, step.targetPetId);
}

/** 1 where nothing is counted. */
export function countOf({ context }: Resolution, stacks?: StackCount): number {
	if (!stacks) return 1;
	const { casterPetId, otherPetId, pets } = context;
	const { effectId, target } = stacks;
	return getNamedEffectCount(effectId, target, casterPetId, otherPetId, pets)
		.count;
}
