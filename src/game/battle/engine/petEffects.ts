import type {
	BattleEffect,
	EffectStat,
	NamedEffect,
	StatChange,
	StatEffect,
} from "#/data/battleEffect";
import type { EffectRemovalId } from "#/data/battleIds";
import { NamedEffectId } from "#/data/namedEffectIds";
import { clampNum } from "#/lib/numbers";
import { choose } from "#/lib/random";
import type { NamedEffectChange } from "../abilities/steps";
import { namedEffectInfoMap } from "../effects/namedEffects";
import {
	type BattlePet,
	type BattlePetState,
	type BattlePetValues,
	type BattleStatChanges,
	defaultCritChance,
	VALUE_CAP,
} from "./records";

export function petValuesToState(
	values: BattlePetValues,
	hp: number,
): BattlePetState {
	return {
		chanceToMiss: values.chanceToMiss,
		chanceToCrit: values.chanceToCrit,
		healing: values.healing,
		critDmg: values.critDmg,
		hp,
		balance: values.balance,
		strength: values.strength,
		calm: values.calm,
		focus: values.focus,
		speed: values.speed,
		willpower: values.willpower,
	};
}

/** With `stacks`, the change's value is what one stack adds. */
function changeStat(
	state: BattlePetState,
	{ field, operation, value }: StatChange,
	stacks?: number,
) {
	let stat = value;
	if (operation === "add") stat = state[field] + value * (stacks ?? 1);
	if (operation === "mult") {
		// A defence below 0 would turn hits into heals.
		stat = state[field] * (stacks ? Math.max(1 + value * stacks, 0) : value);
	}
	state[field] = Math.min(stat, VALUE_CAP);
}

const growsWithStacks = (effectId: NamedEffectId) =>
	effectId === NamedEffectId.polish ||
	effectId === NamedEffectId.moltenFury ||
	effectId === NamedEffectId.deepeningMadness;

export function applyEffect(state: BattlePetState, effect: BattleEffect) {
	if (effect.type === "stat-effect") {
		changeStat(state, effect);
		return;
	}
	const stacks = growsWithStacks(effect.effectId)
		? effect.value || 1
		: undefined;
	for (const change of namedEffectInfoMap[effect.effectId].statChanges ?? []) {
		changeStat(state, change, stacks);
	}
}

/** Rebuilds every number but the hp from the pet's values and effects. */
export function applyBattleEffectsToPet(pet: BattlePet) {
	pet.state = petValuesToState(pet.values, pet.state.hp);
	for (const effect of pet.effects) applyEffect(pet.state, effect);
}

export function findEffect(
	pet: BattlePet,
	effectId: NamedEffectId,
): NamedEffect | undefined {
	return pet.effects.find(
		(effect): effect is NamedEffect =>
			effect.type === "named-effect" && effect.effectId === effectId,
	);
}

export const hasEffect = (pet: BattlePet, effectId: NamedEffectId) =>
	findEffect(pet, effectId) !== undefined;

export const stacksOf = (pet: BattlePet, effectId: NamedEffectId) =>
	findEffect(pet, effectId)?.value ?? 0;

/** A named effect that the pet already carries keeps its `upgraded` and its fixed damage. */
export function addEffect(
	pet: BattlePet,
	effect: StatEffect | NamedEffectChange,
) {
	const added = { ...effect };
	if (added.type === "named-effect") {
		if (added.randomValue) added.value = choose(added.randomValue);
		const standing = findEffect(pet, added.effectId);
		if (standing) {
			standing.duration = added.duration;
			if (standing.value === undefined || !added.value) return;
			standing.value = added.value + (added.nonStackable ? 0 : standing.value);
			applyBattleEffectsToPet(pet);
			return;
		}
	}
	pet.effects.push(added);
	applyEffect(pet.state, added);
}

function removeEffects(
	pet: BattlePet,
	isRemoved: (effect: BattleEffect) => boolean,
) {
	pet.effects = pet.effects.filter((effect) => !isRemoved(effect));
	applyBattleEffectsToPet(pet);
}

export function removeNamedEffect(pet: BattlePet, effectId: NamedEffectId) {
	removeEffects(
		pet,
		(effect) => effect.type === "named-effect" && effect.effectId === effectId,
	);
}

const taggedWith = (removalId?: EffectRemovalId) => (effect: BattleEffect) =>
	removalId !== undefined &&
	effect.type === "stat-effect" &&
	effect.removalId === removalId;

export const hasTaggedEffect = (pet: BattlePet, removalId: EffectRemovalId) =>
	pet.effects.some(taggedWith(removalId));

export function removeTaggedEffects(
	pet: BattlePet,
	removalId: EffectRemovalId | undefined,
) {
	removeEffects(pet, taggedWith(removalId));
}

/** One turn passes for the pet's effects. */
export function countEffectsDown(pet: BattlePet) {
	for (const effect of pet.effects) effect.duration -= 1;
	removeEffects(pet, ({ duration }) => duration <= 0);
}

export function percentChange(pet: BattlePet, stat: EffectStat): number {
	const percent = Math.round((pet.state[stat] / pet.values[stat] - 1) * 100);
	// A small loss rounds to -0, which would be printed with its sign.
	return clampNum(percent, -VALUE_CAP, VALUE_CAP) || 0;
}

export function getBattleStatChanges(pet: BattlePet): BattleStatChanges {
	return {
		balanceChange: percentChange(pet, "balance"),
		strengthChange: percentChange(pet, "strength"),
		speedChange: percentChange(pet, "speed"),
		focusChange: percentChange(pet, "focus"),
		calmChange: percentChange(pet, "calm"),
		healingChange: percentChange(pet, "healing"),
		critDmgChange: percentChange(pet, "critDmg"),
		critChanceChange: Math.round(pet.state.chanceToCrit - defaultCritChance),
	};
}
