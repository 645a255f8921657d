import type { NamedEffect } from "#/data/battleEffect";
import { NamedEffectId } from "#/data/namedEffectIds";
import type {
	AbilityEntry,
	BattleChange,
	DmgChange,
	StepTarget,
} from "../../abilities/steps";
import { heal, onAttacker } from "../../abilities/stepWords";
import { namedEffectInfoMap } from "../../effects/namedEffects";
import type { Passive } from "../../effects/passives";
import { TrinketType } from "../../effects/triggers";
import type { Trinket } from "../../effects/trinkets";
import {
	pyromaniaIgniteValue,
	upgradedPyromaniaIgniteValue,
} from "../../skills/numbers";
import type { TimedDisplay } from "../displayRecords";
import {
	effectTriggerToDisplay,
	fastPassiveToDisplay,
	trinketToDisplay,
} from "../displays";
import { firesOnHit } from "../firing";
import type { BattlePet } from "../records";
import { isStanding } from "../rules";
import {
	announced,
	dueHpPassive,
	effectsOfKind,
	passiveOfKind,
	seenFrom,
	trinketsOfKind,
	withTriggerValue,
	withUpgradedValue,
} from "./holders";
import { ignition } from "./ownRules";
import { type QueuedStep, type Resolution, sideOf } from "./resolution";
import {
	aimAt,
	getTriggerNamedEffectCount,
	getTriggerTarget,
	normalizeTarget,
} from "./targets";

/** A hit that has landed. */
interface Hit {
	change: DmgChange;
	attacker: BattlePet;
	victim: BattlePet;
	dmg: number;
	crit: boolean;
}

/** Binds the steps to the pets of the hit; `dealer` deals their damage. */
const dealtBy = (
	{ victim, attacker }: Hit,
	dealer: BattlePet,
	steps: readonly AbilityEntry[],
): QueuedStep[] =>
	steps.map((step) => ({
		sourcePetId: dealer.values.id,
		...normalizeTarget(step, victim, attacker),
	}));

/**
 * To what answers a hit, `caster` is its attacker and `other` the pet hit,
 * whoever's move it is: thorns hurt a pet that strikes back, not their bearer.
 */
const petOfHit = ({ victim, attacker }: Hit, target: StepTarget) =>
	getTriggerTarget(target, victim, attacker, attacker, victim);

function seenFromHit(run: Resolution, hit: Hit, step: AbilityEntry) {
	const aim = (target: StepTarget) => aimAt(run, petOfHit(hit, target));
	let { change } = step;
	if ("multiplier" in change && change.multiplier) {
		const { multiplier } = change;
		const target = aim(multiplier.target);
		change = { ...change, multiplier: { ...multiplier, target } };
	}
	return { ...step, target: aim(step.target), change };
}

function answer(
	run: Resolution,
	hit: Hit,
	dealer: BattlePet,
	steps: readonly AbilityEntry[],
	banner: TimedDisplay,
): QueuedStep[] {
	const aimed = steps.map((step) => seenFromHit(run, hit, step));
	return announced(dealtBy(hit, dealer, aimed), banner);
}

function trinketAnswer(
	run: Resolution,
	hit: Hit,
	holder: BattlePet,
	{ id, ability }: Trinket,
) {
	const steps = ability.map((step) => withTriggerValue(step, hit.dmg));
	const banner = trinketToDisplay(sideOf(run, holder).id, id, true);
	return answer(run, hit, holder, steps, banner);
}

const passiveBanner = (run: Resolution, holder: BattlePet, passive: Passive) =>
	fastPassiveToDisplay(sideOf(run, holder).id, passive);

function passiveAnswer(
	run: Resolution,
	hit: Hit,
	holder: BattlePet,
	passive: Passive,
) {
	const banner = passiveBanner(run, holder, passive);
	return answer(run, hit, holder, passive.ability, banner);
}

const effectBanner = (
	run: Resolution,
	bearer: BattlePet,
	{ effectId }: NamedEffect,
) => effectTriggerToDisplay(sideOf(run, bearer).id, effectId, "", true);

function timesTriggerStacks(
	{ context }: Resolution,
	{ attacker, victim }: Hit,
	change: BattleChange,
): BattleChange {
	if (!("triggerMultiplier" in change) || !change.triggerMultiplier) {
		return change;
	}
	const { count } = getTriggerNamedEffectCount({
		...change.triggerMultiplier,
		targetPetId: victim.values.id,
		attackerPetId: attacker.values.id,
		casterPetId: attacker.values.id,
		notCastingPetId: victim.values.id,
		pets: context.pets,
	});
	return { ...change, value: (change.value ?? 0) * count };
}

/** The effect's steps with its own numbers: an upgraded move doesn't upgrade them. */
function stepsOfEffect(
	run: Resolution,
	hit: Hit,
	effect: NamedEffect,
): QueuedStep[] {
	const ability = namedEffectInfoMap[effect.effectId].change?.ability ?? [];
	return ability.map((step) => ({
		...step,
		change: timesTriggerStacks(
			run,
			hit,
			withUpgradedValue(step, effect).change,
		),
		upgraded: effect.upgraded ?? false,
	}));
}

function critSteps(run: Resolution, hit: Hit): QueuedStep[] {
	const { attacker } = hit;
	const side = sideOf(run, attacker);
	const trinkets = trinketsOfKind(side, TrinketType.onCrit);
	run.displays.push(
		...trinkets.map(({ id }) => trinketToDisplay(side.id, id, true)),
	);
	return dealtBy(hit, attacker, [
		...trinkets.flatMap(({ ability }) => ability),
		...effectsOfKind(attacker, TrinketType.onCrit).flatMap((effect) =>
			announced(
				stepsOfEffect(run, hit, effect),
				effectBanner(run, attacker, effect),
			),
		),
	]);
}

function victimPassiveSteps(run: Resolution, hit: Hit): QueuedStep[] {
	const { victim } = hit;
	const passive =
		(!isStanding(victim) && passiveOfKind(victim, TrinketType.onDeath)) ||
		dueHpPassive(victim);
	if (!passive) return [];
	const steps = passive.ability.map((step) => seenFrom(run, victim, step));
	const banner = passiveBanner(run, victim, passive);
	return announced(dealtBy(hit, victim, steps), banner);
}

function executeSteps(run: Resolution, hit: Hit): QueuedStep[] {
	const { attacker, victim } = hit;
	const passive = passiveOfKind(attacker, TrinketType.onExecute);
	if (!passive || isStanding(victim)) return [];
	const banner = passiveBanner(run, attacker, passive);
	return announced(dealtBy(hit, attacker, passive.ability), banner);
}

const igniteSteps = (run: Resolution, hit: Hit, total: number) =>
	dealtBy(hit, hit.attacker, ignition(aimAt(run, hit.victim), total));

function pyromaniaSteps(run: Resolution, hit: Hit): QueuedStep[] {
	const pyromania = effectsOfKind(hit.attacker, TrinketType.onDealDmg).find(
		({ effectId }) => effectId === NamedEffectId.pyromania,
	);
	if (!pyromania) return [];
	const share = pyromania.upgraded
		? upgradedPyromaniaIgniteValue
		: pyromaniaIgniteValue;
	const total = (pyromania.value ?? 0) * hit.dmg * share;
	const steps = igniteSteps(run, hit, total);
	// The banner belongs to the new fire, not to the old one's detonation.
	const banner = effectBanner(run, hit.attacker, pyromania);
	return [...steps.slice(0, -1), ...announced(steps.slice(-1), banner)];
}

function dealSteps(run: Resolution, hit: Hit): QueuedStep[] {
	const { attacker } = hit;
	const kind = TrinketType.onDealDmg;
	const passive = passiveOfKind(attacker, kind);
	return [
		...trinketsOfKind(sideOf(run, attacker), kind).flatMap((trinket) =>
			trinketAnswer(run, hit, attacker, trinket),
		),
		...(passive ? passiveAnswer(run, hit, attacker, passive) : []),
		...effectsOfKind(attacker, kind).flatMap((effect) => {
			const steps = stepsOfEffect(run, hit, effect);
			const banner = effectBanner(run, attacker, effect);
			return answer(run, hit, attacker, steps, banner);
		}),
	];
}

const reflects = ({ effectId }: NamedEffect, { field }: DmgChange) =>
	(effectId === NamedEffectId.reflection && field === "focus") ||
	(effectId === NamedEffectId.stoneMirror && field === "strength");

function bearerSteps(run: Resolution, hit: Hit, effect: NamedEffect) {
	const { attacker, victim, change } = hit;
	const banner = effectBanner(run, victim, effect);
	if (reflects(effect, change) && isStanding(victim)) {
		// The very same hit, so what it counts stays as its move wrote it.
		return announced(dealtBy(hit, attacker, [onAttacker(change)]), banner);
	}
	// Fragments deepen the attacker's own blow.
	const dealer =
		effect.effectId === NamedEffectId.fragments ? attacker : victim;
	return answer(run, hit, dealer, stepsOfEffect(run, hit, effect), banner);
}

function takeSteps(run: Resolution, hit: Hit): QueuedStep[] {
	const { attacker, victim } = hit;
	const kind = TrinketType.onTakeDmg;
	const passive = passiveOfKind(victim, kind);
	return [
		...trinketsOfKind(sideOf(run, victim), kind)
			.filter(({ trigger }) => firesOnHit(trigger, victim, attacker))
			.flatMap((trinket) => trinketAnswer(run, hit, victim, trinket)),
		...effectsOfKind(victim, kind).flatMap((effect) =>
			bearerSteps(run, hit, effect),
		),
		...(passive && firesOnHit(passive.trigger, victim, attacker)
			? passiveAnswer(run, hit, victim, passive)
			: []),
	];
}

function followUps(run: Resolution, hit: Hit): QueuedStep[] {
	const { attacker, dmg, crit } = hit;
	const { healOnCrit, lifesteal, ignite } = hit.change;
	const target = aimAt(run, attacker);
	const steps: QueuedStep[] = [];
	if (healOnCrit && crit) steps.push({ target, change: heal(healOnCrit) });
	if (lifesteal) {
		const stolen = Math.ceil(dmg * lifesteal);
		steps.push({ target, change: heal(stolen, { flat: true }) });
	}
	if (ignite && dmg > 0) steps.push(...igniteSteps(run, hit, dmg * ignite));
	return steps;
}

/** Puts all that a hit sets off at the front, in the order that the player sees it. */
export function queueConsequences(run: Resolution, hit: Hit) {
	const isDirect = !hit.change.from;
	run.queue.unshift(
		...followUps(run, hit),
		...(isDirect ? dealSteps(run, hit) : []),
		...(isDirect ? takeSteps(run, hit) : []),
		...(isDirect ? pyromaniaSteps(run, hit) : []),
		...executeSteps(run, hit),
		...victimPassiveSteps(run, hit),
		...(hit.crit ? critSteps(run, hit) : []),
	);
}
