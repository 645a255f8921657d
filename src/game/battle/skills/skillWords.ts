/**
 * What skills say beyond the words of `stepWords`:
 * `onFoe(hit("strength", 36), when(foe.has(NamedEffectId.eroded)))`.
 */
import type { EffectStat } from "#/data/battleEffect";
import { PetElement } from "#/data/elements";
import type { NamedEffectId } from "#/data/namedEffectIds";
import type { SpeciesId } from "#/data/species";
import {
	type AbilityCondition,
	type BattleChange,
	type DuplicateChange,
	type PetCondition,
	PetMotionType,
	SkillTarget,
	type StackCount,
	type Threshold,
} from "../abilities/steps";
import {
	effect,
	hit,
	ifPlain,
	ifUpgraded,
	onFoe,
	onSelf,
	type StepOptions,
} from "../abilities/stepWords";
import { baseDmgToUpgradedDmg } from "./skill";

const castBy = (
	element: PetElement | null,
	elementsCanCast: readonly PetElement[],
	speciesCanCast: readonly SpeciesId[] = [],
) => ({ element, elementsCanCast, speciesCanCast, levelRequirement: 0 });

export const ofElement = (element: PetElement) => castBy(element, [element]);
export const signatureOf = (species: SpeciesId, element: PetElement) =>
	castBy(element, [], [species]);
export const ofNoElement = castBy(null, []);
/** Has no element either, but Shapeshift may give it to any pet. */
export const ofEveryElement = castBy(null, [
	PetElement.Fire,
	PetElement.Water,
	PetElement.Earth,
	PetElement.Metal,
	PetElement.Wood,
]);

const pet = (target: SkillTarget) => ({
	has: (effectId: NamedEffectId): PetCondition => ({
		type: "named-effect",
		target,
		effectId,
	}),
	lacks: (effectId: NamedEffectId): PetCondition => ({
		type: "named-effect",
		target,
		effectId,
		not: true,
	}),
	/** So many stacks. */
	holds: (effectId: NamedEffectId, bound: Threshold): PetCondition => ({
		type: "named-effect",
		target,
		effectId,
		...bound,
	}),
	/** This share of its total. */
	hp: (bound: Threshold): PetCondition => ({
		type: "hp",
		target,
		...bound,
	}),
	/** So many percent on its starting value. */
	gained: (field: EffectStat, bound: Threshold): AbilityCondition => ({
		type: "stat",
		target,
		field,
		...bound,
	}),
	count: (effectId: NamedEffectId): StackCount => ({ target, effectId }),
	/** Counts the stacks, and takes them off before the change. */
	spend: (effectId: NamedEffectId): StackCount => ({
		target,
		effectId,
		consumeStacks: true,
	}),
});

export const self = pet(SkillTarget.caster);
export const foe = pet(SkillTarget.other);

export const when = (...conditions: AbilityCondition[]): StepOptions => ({
	conditions,
});
export const plain: AbilityCondition = { upgraded: false };
export const upgraded: AbilityCondition = { upgraded: true };
export const foeFell = foe.hp({ equal: 0 });
/** Keeps the opponent from a move that needs a pet picked to swap in. */
export const never = self.hp({ below: 0 });

/** One of two hits or the like, as the pet stands before either. */
export const either = (
	condition: PetCondition,
	yes: BattleChange,
	no: BattleChange,
): BattleChange => ({ type: "either", if: condition, yes, no });

export const sureCrit = { critChance: 100 };
export const noCrit = { critChance: -999 };
/** One of several quick hits. */
export const jab = { motion: PetMotionType.shortLunge };

export const repeated = (
	count: DuplicateChange["count"],
	change: BattleChange,
): BattleChange => ({ type: "duplicate", count, change });

export const stacks = (effectId: NamedEffectId, value: number) =>
	effect(effectId, { value });

export const doubled = (effectId: NamedEffectId): BattleChange => ({
	type: "multiply-named-effect-stacks",
	effectId,
	value: 2,
});

/** A hit with focus that each stack on the caster deepens. An upgrade raises only what the stacks add. */
export const growingHit = (
	effectId: NamedEffectId,
	baseValue: number,
	perStack: number,
) =>
	(
		[
			[perStack, ifPlain],
			[baseDmgToUpgradedDmg(perStack), ifUpgraded],
		] as const
	).map(([value, options]) =>
		onFoe(
			hit("focus", value, {
				multiplier: { ...self.count(effectId), baseValue },
			}),
			options,
		),
	);

/** One more stack for the caster, of an effect that is upgraded with its move. */
export const gainStack = (effectId: NamedEffectId) => [
	onSelf(stacks(effectId, 1), ifPlain),
	onSelf(effect(effectId, { value: 1, upgraded: true }), ifUpgraded),
];

/** Of an effect that goes off after so many upkeeps; a second cast starts it again. */
export const countdown = (value: number) => ({ value, nonStackable: true });

/** Of an effect that hurts later, by the focus that the caster has now. */
export const storedFocus = (unmitigatedBaseValue: number) =>
	({ unmitigatedBaseValue, unmitigatedField: "focus" }) as const;
