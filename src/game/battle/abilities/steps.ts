import type { EffectStat, NamedEffect, StatEffect } from "#/data/battleEffect";
import type { TrinketId } from "#/data/battleIds";
import type { PetElement } from "#/data/elements";
import type { NamedEffectId } from "#/data/namedEffectIds";
import type { SpeciesId } from "#/data/species";
import type { SkillAnimationId } from "../animationIds";

/** The usual length of an effect, in turns. */
export const standardEffectDuration = 4;
/** Counts down like any other, but no battle lasts that long. */
export const infiniteEffectDuration = 999;

/**
 * Whom a step aims at. The caster of a move is the pet that plays it. What fires
 * by itself reads it as its holder, but what answers a hit reads it as the
 * attacker, whoever holds it.
 */
export enum SkillTarget {
	caster = 1,
	other = 2,
}

/** What answers a hit can also aim at the pet that dealt it or took it. */
export enum TriggerTarget {
	caster = 1,
	other = 2,
	source = 3,
	victim = 4,
}

export type StepTarget = SkillTarget | TriggerTarget;

export enum PetMotionType {
	shake = 1,
	hop = 2,
	lunge = 3,
	knockback = 4,
	mentalCast = 5,
	bigShake = 6,
	shortLunge = 7,
}

/** Any one bound that holds is enough; `above` and `below` are strict. */
export interface Threshold {
	above?: number;
	below?: number;
	equal?: number;
}

/** Its bounds are shares of the total hp, and 0 is one. */
interface HpCondition extends Threshold {
	type: "hp";
	target: SkillTarget;
}

/** Bounds the effect's stacks. Without a bound (0 is none) the pet only has to carry it. */
interface NamedEffectCondition extends Threshold {
	type: "named-effect";
	target: SkillTarget;
	effectId: NamedEffectId;
	not?: boolean;
}

/** Bounds the percent that a stat has changed by. For the opponent's choice only. */
interface StatCondition extends Threshold {
	type: "stat";
	target: SkillTarget;
	field: EffectStat;
}

/** What a pet looks like at the moment. */
export type PetCondition = HpCondition | NamedEffectCondition;

export type AbilityCondition =
	| { type?: undefined; upgraded: boolean }
	| PetCondition
	| StatCondition
	| { type: "even-turn" | "odd-turn"; target: SkillTarget };

/** What made a change that is no direct hit: it can't crit and sets off no hit or heal trigger. */
type ChangeOrigin =
	| { effectId: NamedEffectId }
	| { trinketId: TrinketId }
	| { speciesId: SpeciesId };

/** The stacks of an effect on a pet, as a count. */
export interface StackCount {
	target: SkillTarget;
	effectId: NamedEffectId;
	consumeStacks?: boolean;
}

interface StackMultiplier extends StackCount {
	/** Added to the damage after the multiplication. */
	baseValue?: number;
}

/** Multiplies a step of a hit's trigger when it is queued. */
interface TriggerMultiplier {
	target: TriggerTarget;
	effectId: NamedEffectId;
}

export type AttackStat = "strength" | "focus";

/** "hp" takes a share of the total hp, "flat-hp" points; the others weigh stat against stat. */
export type DmgField =
	AttackStat | "hp" | "flat-hp" | "speed" | "balance" | "defense";

export interface DmgChange {
	type: "dmg";
	field: DmgField;
	value: number;
	/** Absent: that of the move. `null`: none. */
	element?: PetElement | null;
	from?: ChangeOrigin;
	/** Whose total hp the field "hp" takes a share of; the target's unless `caster`. */
	fieldTarget?: SkillTarget;
	multiplier?: StackMultiplier;
	/** Percent points on top of the attacker's own. */
	critChance?: number;
	ignoreBonusDefenses?: boolean;
	/** The share of the damage that burns on. */
	ignite?: number;
	/** The share of the damage that heals the attacker. */
	lifesteal?: number;
	/** The share of its total hp that a crit heals the attacker by. */
	healOnCrit?: number;
	/** Plays on the target before the number. */
	frontAnimId?: SkillAnimationId;
	animId?: SkillAnimationId;
	motion?: PetMotionType;
	/** Replaces `value` while the effect that fires is upgraded. */
	upgradedValue?: number;
	triggerMultiplier?: TriggerMultiplier;
	/** `value` becomes this share of the heal or damage that fired the trinket. */
	takeTriggerValue?: number;
}

export interface HealChange {
	type: "heal";
	/** A share of the total hp; points when `flat`. */
	value: number;
	flat?: boolean;
	multiplier?: StackMultiplier;
	from?: ChangeOrigin;
	takeTriggerValue?: number;
}

export interface NamedEffectChange extends NamedEffect {
	/** `value` is drawn from these. */
	randomValue?: readonly number[];
	/** Put on again, its value replaces the old one. */
	nonStackable?: boolean;
	/** Becomes `unmitigatedValue` by the caster's level and this stat. */
	unmitigatedBaseValue?: number;
	unmitigatedField?: AttackStat;
	triggerMultiplier?: TriggerMultiplier;
}

/** One of two changes. Decided once, so the first can't open the way for the other. */
interface EitherChange {
	type: "either";
	if: PetCondition;
	yes: BattleChange;
	no: BattleChange;
}

export interface DuplicateChange {
	type: "duplicate";
	count: number | readonly [min: number, max: number] | StackCount;
	change: BattleChange;
}

/** Damage whose attacker's half was fixed earlier. */
export interface UnmitigatedDmgChange {
	type: "unmitigated-dmg";
	field: AttackStat;
	value: number;
	element?: PetElement | null;
	frontAnimId?: SkillAnimationId;
}

export interface DotTickChange {
	type: "dot-tick";
	effectId: NamedEffectId;
	field: AttackStat | "flat-hp";
	element?: PetElement | null;
}

/** Moves and passives whose rule no step can tell; see `ownRules.ts`. */
export type OwnRule =
	| "Repurpose"
	| "Going Nuclear"
	| "Vivid Memories"
	| "Flame Dancing"
	| "Molten Fury"
	| "Firecracker";

export type BattleChange =
	| DmgChange
	| HealChange
	| StatEffect
	| NamedEffectChange
	| EitherChange
	| DuplicateChange
	| UnmitigatedDmgChange
	| DotTickChange
	| { type: "remove-named-effect"; effectId: NamedEffectId }
	| { type: "set-named-effect-value"; effectId: NamedEffectId; value: number }
	| {
			type: "multiply-named-effect-stacks";
			effectId: NamedEffectId;
			value: number;
	  }
	| { type: "choose"; choices: readonly BattleChange[] }
	| { type: "set-hp"; value: number }
	| { type: "double-cast-next-move" }
	| { type: "maybe-ignite-pop" }
	| { type: OwnRule };

/** One step of a skill, an effect, a trinket or a passive. */
export interface AbilityEntry {
	target: StepTarget;
	change: BattleChange;
	/** All must hold, or the step is skipped. */
	conditions?: readonly AbilityCondition[];
	/** From 0 to 1; 0 counts as none. */
	chance?: number;
	/** Its words pass quickly. */
	fast?: boolean;
}
