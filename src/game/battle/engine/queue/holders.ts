/** Finds the trinkets, effects and passives that answer to a moment, and readies their steps. */
import type { NamedEffect } from "#/data/battleEffect";
import { type AbilityEntry, SkillTarget } from "../../abilities/steps";
import { namedEffectInfoMap } from "../../effects/namedEffects";
import type { Passive } from "../../effects/passives";
import type { TrinketType } from "../../effects/triggers";
import { trinketMap } from "../../effects/trinkets";
import type { TimedDisplay } from "../displayRecords";
import { firesOnHp } from "../firing";
import type { BattlePet, BattlePlayer } from "../records";
import { passiveOf } from "../rules";
import { facing, type QueuedStep, type Resolution } from "./resolution";
import { aimAt } from "./targets";

export const trinketsOfKind = ({ trinkets }: BattlePlayer, kind: TrinketType) =>
	trinkets
		.map((id) => trinketMap[id])
		.filter(({ trigger }) => trigger.type === kind);

export function passiveOfKind(
	pet: BattlePet,
	kind: TrinketType,
): Passive | undefined {
	const passive = passiveOf(pet);
	return passive?.trigger.type === kind ? passive : undefined;
}

export const effectsOfKind = (pet: BattlePet, kind: TrinketType) =>
	pet.effects.filter(
		(effect): effect is NamedEffect =>
			effect.type === "named-effect" &&
			namedEffectInfoMap[effect.effectId].change?.trigger.type === kind,
	);

/** The pet's passive when its low hp has just set it off. */
export function dueHpPassive(pet: BattlePet): Passive | undefined {
	const passive = passiveOf(pet);
	return passive && firesOnHp(passive, pet) ? passive : undefined;
}

/** The first of these steps that resolves shows the banner. */
export const announced = (
	steps: readonly QueuedStep[],
	banner: TimedDisplay,
): QueuedStep[] => steps.map((step) => ({ banner, fast: true, ...step }));

/** Reads `caster` as the holder and `other` as the pet facing it. */
export function seenFrom(
	run: Resolution,
	holder: BattlePet,
	step: AbilityEntry,
): AbilityEntry {
	if (step.target === SkillTarget.caster) {
		return { ...step, target: aimAt(run, holder) };
	}
	return step.target === SkillTarget.other
		? { ...step, target: aimAt(run, facing(run, holder)) }
		: step;
}

/** Gives a step its share of the heal or damage that fired it. */
export function withTriggerValue(
	step: AbilityEntry,
	amount: number,
): AbilityEntry {
	const { change } = step;
	if (!("takeTriggerValue" in change) || !change.takeTriggerValue) return step;
	const value = Math.ceil(amount * change.takeTriggerValue);
	return { ...step, change: { ...change, value } };
}

/** The step as the given effect fires it. */
export function withUpgradedValue(
	step: AbilityEntry,
	{ upgraded }: NamedEffect,
): AbilityEntry {
	const { change } = step;
	return upgraded && change.type === "dmg" && change.upgradedValue
		? { ...step, change: { ...change, value: change.upgradedValue } }
		: step;
}
