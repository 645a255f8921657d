/**
 * The words that the tables write their steps in:
 * `onFoe(hit("focus", 20))`, `onSelf(times("speed", 1.5), ifUpgraded)`.
 */
import type { EffectStat, StatEffect } from "#/data/battleEffect";
import type { NamedEffectId } from "#/data/namedEffectIds";
import {
	type AbilityEntry,
	type BattleChange,
	type DmgChange,
	type DmgField,
	type HealChange,
	infiniteEffectDuration,
	type NamedEffectChange,
	SkillTarget,
	type StepTarget,
	TriggerTarget,
} from "./steps";

export type StepOptions = Omit<AbilityEntry, "target" | "change">;

const aimedAt =
	(target: StepTarget) =>
	(change: BattleChange, options?: StepOptions): AbilityEntry => ({
		target,
		change,
		...options,
	});

export const onSelf = aimedAt(SkillTarget.caster);
export const onFoe = aimedAt(SkillTarget.other);
/** These two serve only what a hit sets off, in which `onSelf` is always the attacker. */
export const onAttacker = aimedAt(TriggerTarget.source);
export const onVictim = aimedAt(TriggerTarget.victim);

export const ifUpgraded: StepOptions = { conditions: [{ upgraded: true }] };
export const ifPlain: StepOptions = { conditions: [{ upgraded: false }] };

export const hit = (
	field: DmgField,
	value: number,
	more?: Omit<DmgChange, "type" | "field" | "value">,
): DmgChange => ({ type: "dmg", field, value, ...more });

export const heal = (
	value: number,
	more?: Omit<HealChange, "type" | "value">,
): HealChange => ({ type: "heal", value, ...more });

const statEffect =
	(operation: StatEffect["operation"]) =>
	(
		field: EffectStat,
		value: number,
		duration = infiniteEffectDuration,
	): StatEffect => ({ type: "stat-effect", field, operation, value, duration });

/** Multiplies a stat, for good unless a duration is given. */
export const times = statEffect("mult");
/** Adds to a stat, for good unless a duration is given. */
export const plus = statEffect("add");

/** Puts a named effect on, for good unless a duration is given. */
export const effect = (
	effectId: NamedEffectId,
	more?: Partial<Omit<NamedEffectChange, "type" | "effectId">>,
): NamedEffectChange => ({
	type: "named-effect",
	effectId,
	duration: infiniteEffectDuration,
	...more,
});

export const removeEffect = (effectId: NamedEffectId): BattleChange => ({
	type: "remove-named-effect",
	effectId,
});
