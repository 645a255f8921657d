import type { StatEffect } from "#/data/battleEffect";
import { NamedEffectId } from "#/data/namedEffectIds";
import { SpeciesId } from "#/data/species";
import { plovanMessage } from "#/i18n/messages";
import { rollChance } from "#/lib/random";
import type {
	BattleChange,
	DmgChange,
	DotTickChange,
	NamedEffectChange,
} from "../../abilities/steps";
import { effect, hit } from "../../abilities/stepWords";
import { SkillAnimationId } from "../../animationIds";
import { namedEffectInfoMap } from "../../effects/namedEffects";
import { TrinketType } from "../../effects/triggers";
import { scaleToLevel } from "../damage";
import {
	badgesToDisplay,
	burstToDisplay,
	effectsOf,
	effectTriggerToDisplay,
	fastPassiveToDisplay,
	namedEffectToDisplay,
	nothingEffectsToDisplay,
	passiveToDisplay,
	statEffectToDisplay,
} from "../displays";
import {
	addEffect,
	applyBattleEffectsToPet,
	findEffect,
	removeNamedEffect,
} from "../petEffects";
import type { BattlePet } from "../records";
import { passiveOf } from "../rules";
import {
	followWith,
	type QueuedStep,
	type Resolution,
	sideOf,
} from "./resolution";

const BRUSH_OFF_CHANCE = 0.25;
const CHILL_TO_FREEZE = 4;

export function putOnStatEffect(
	run: Resolution,
	change: StatEffect,
	target: BattlePet,
) {
	addEffect(target, { ...change, upgraded: run.context.upgraded });
	run.displays.push(
		statEffectToDisplay(sideOf(run, target).id, change, target, run.displays),
	);
}

/** The banner of the target's passive, when it keeps the effect off. */
function refusal(run: Resolution, effectId: NamedEffectId, target: BattlePet) {
	const passive = passiveOf(target);
	if (!passive) return undefined;
	const { id } = sideOf(run, target);
	const { trigger } = passive;
	if (
		trigger.type === TrinketType.effectImmunity &&
		trigger.effectId === effectId
	) {
		return passiveToDisplay(id, passive, false, true, true);
	}
	const isBrushedOff =
		target.values.speciesId === SpeciesId.Apathy &&
		namedEffectInfoMap[effectId].isDebuff &&
		rollChance(BRUSH_OFF_CHANCE);
	return isBrushedOff ? fastPassiveToDisplay(id, passive) : undefined;
}

function withFixedDamage(
	change: NamedEffectChange,
	{ values, state }: BattlePet,
): NamedEffectChange {
	const { unmitigatedBaseValue: base, unmitigatedField = "focus" } = change;
	if (base === undefined) return change;
	const amount = scaleToLevel(base, values.level) * state[unmitigatedField];
	return { ...change, unmitigatedValue: Math.ceil(amount) };
}

function arrivalDisplays(
	run: Resolution,
	{ fast }: QueuedStep,
	change: NamedEffectChange,
	target: BattlePet,
) {
	const { id } = sideOf(run, target);
	if (change.effectId === NamedEffectId.frostArmor) {
		return [nothingEffectsToDisplay(id, target)];
	}
	// Its factors are those of one stack, so by their size they would read as losses.
	const isFury = change.effectId === NamedEffectId.moltenFury;
	const { statChanges = [] } = namedEffectInfoMap[change.effectId];
	const words = statChanges.map((statChange) =>
		statEffectToDisplay(id, statChange, target, run.displays, false, isFury),
	);
	return isFury
		? words
		: [namedEffectToDisplay(id, change, target, fast), ...words];
}

function freezeIfChilled(run: Resolution, step: QueuedStep, target: BattlePet) {
	const chill = findEffect(target, NamedEffectId.chill);
	if (!chill?.value || chill.value < CHILL_TO_FREEZE) return;
	chill.value %= CHILL_TO_FREEZE;
	if (chill.value === 0) removeNamedEffect(target, NamedEffectId.chill);
	// It loses one move either way: this turn's or the next one's.
	const hasCast = run.context.playerIdsWhoHaveCast.has(sideOf(run, target).id);
	followWith(
		run,
		step,
		hit("hp", 0.1, { from: { effectId: NamedEffectId.frozen } }),
		effect(NamedEffectId.frozen, { duration: hasCast ? 2 : 1 }),
	);
}

export function putOnNamedEffect(
	run: Resolution,
	step: QueuedStep,
	change: NamedEffectChange,
	target: BattlePet,
) {
	const refused = refusal(run, change.effectId, target);
	if (refused) {
		run.displays.push(refused);
		return;
	}
	addEffect(target, withFixedDamage(change, run.caster));
	run.displays.push(...arrivalDisplays(run, step, change, target));
	if (change.effectId === NamedEffectId.chill) {
		freezeIfChilled(run, step, target);
	}
}

export function takeOffEffect(
	run: Resolution,
	effectId: NamedEffectId,
	target: BattlePet,
) {
	removeNamedEffect(target, effectId);
	run.displays.push(nothingEffectsToDisplay(sideOf(run, target).id, target));
}

type StacksChange = Extract<
	BattleChange,
	{ type: "set-named-effect-value" | "multiply-named-effect-stacks" }
>;

export function changeStacks(
	run: Resolution,
	{ type, effectId, value }: StacksChange,
	target: BattlePet,
) {
	const standing = findEffect(target, effectId);
	if (!standing) return;
	const { id } = sideOf(run, target);
	if (type === "set-named-effect-value") {
		standing.value = value;
		run.displays.push(nothingEffectsToDisplay(id, target));
	} else if (standing.value) {
		standing.value *= value;
		applyBattleEffectsToPet(target);
		run.displays.push(badgesToDisplay(id, target));
	}
}

function queueFlatDamage(
	run: Resolution,
	{ target, sourcePetId, targetPetId }: QueuedStep,
	effectId: NamedEffectId,
	amount: number,
	element: DmgChange["element"],
) {
	const change = hit("flat-hp", Math.ceil(amount), {
		element,
		from: { effectId },
	});
	run.queue.unshift({ target, sourcePetId, targetPetId, change });
}

/** Deals at once what a standing Ignite had still to burn. */
export function detonateIgnite(
	run: Resolution,
	step: QueuedStep,
	target: BattlePet,
) {
	const ignite = findEffect(target, NamedEffectId.ignite);
	if (!ignite) return;
	const { effectId, value = 0, duration } = ignite;
	removeNamedEffect(target, effectId);
	queueFlatDamage(run, step, effectId, value * (duration - 1), null);
	const { id } = sideOf(run, target);
	const text = plovanMessage("ui:battle_ignite_detonates", "Ignite detonates");
	run.displays.push(burstToDisplay(id, SkillAnimationId.Crit, 1000), {
		...effectTriggerToDisplay(id, effectId, text),
		...effectsOf(id, target),
	});
}

export function tickEffect(
	run: Resolution,
	step: QueuedStep,
	{ effectId, field, element }: DotTickChange,
	target: BattlePet,
) {
	const standing = findEffect(target, effectId);
	if (!standing) return;
	if (field === "flat-hp") {
		queueFlatDamage(run, step, effectId, standing.value ?? 0, element);
	} else {
		const value = standing.unmitigatedValue ?? 0;
		followWith(run, step, { type: "unmitigated-dmg", field, value, element });
	}
}
