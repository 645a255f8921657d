import { TrinketId } from "#/data/battleIds";
import { choose, randInt, rollChance } from "#/lib/random";
import type {
	AbilityCondition,
	AbilityEntry,
	DmgChange,
	DuplicateChange,
	HealChange,
} from "../../abilities/steps";
import { removeEffect } from "../../abilities/stepWords";
import { TrinketType } from "../../effects/triggers";
import { holdsFor } from "../conditions";
import type { TimedDisplay } from "../displayRecords";
import { fastPassiveToDisplay, trinketToDisplay } from "../displays";
import type { BattlePet } from "../records";
import { isStanding } from "../rules";
import {
	changeStacks,
	detonateIgnite,
	putOnNamedEffect,
	putOnStatEffect,
	takeOffEffect,
	tickEffect,
} from "./effectChanges";
import { resolveHit, resolveUnmitigatedHit } from "./hit";
import { announced, passiveOfKind, trinketsOfKind } from "./holders";
import { resolveHeal, setHp } from "./hpChanges";
import { stepsOfOwnRule } from "./ownRules";
import {
	type ChangeContext,
	followWith,
	type QueuedStep,
	type Resolution,
	sideOf,
} from "./resolution";
import { countOf, petAt, targetOf } from "./targets";

/** Ends the run of two pets that strike back at each other. */
const MAX_PASSES = 100;

export interface ChangeResult
	extends Pick<
		ChangeContext,
		"pets" | "casterPetId" | "otherPetId" | "casterPlayerId" | "otherPlayerId"
	> {
	battleDisplays: TimedDisplay[];
	/** A hit has shown the element's advantage already. */
	skipBoosted: boolean;
}

function castTriggerSteps(run: Resolution): QueuedStep[] {
	const side = sideOf(run, run.caster);
	const passive = passiveOfKind(run.caster, TrinketType.onCast);
	return [
		...(passive
			? announced(passive.ability, fastPassiveToDisplay(side.id, passive))
			: []),
		...trinketsOfKind(side, TrinketType.onCast).flatMap(({ id, ability }) =>
			announced(ability, trinketToDisplay(side.id, id, true)),
		),
	];
}

function holds(run: Resolution, step: QueuedStep, condition: AbilityCondition) {
	if (!condition.type) {
		const upgraded = step.upgraded ?? run.context.upgraded ?? false;
		return condition.upgraded === upgraded;
	}
	const pet = petAt(run, condition.target);
	switch (condition.type) {
		case "hp":
		case "named-effect":
			return holdsFor(pet, condition);
		case "even-turn":
			return pet.activeCounter % 2 === 0;
		case "odd-turn":
			return pet.activeCounter % 2 === 1;
		default:
			return false;
	}
}

function mayResolve(run: Resolution, step: QueuedStep, target: BattlePet) {
	const { chance, change, conditions = [] } = step;
	if (chance && !rollChance(chance)) return false;
	if (!isStanding(target)) return false;
	const isDirectHit = change.type === "dmg" && !change.from;
	if (isDirectHit && !isStanding(run.caster)) return false;
	return conditions.every((condition) => holds(run, step, condition));
}

function repeat(
	run: Resolution,
	step: QueuedStep,
	{ count, change }: DuplicateChange,
) {
	let times: number;
	if (typeof count === "number") times = count;
	else if ("effectId" in count) {
		times = countOf(run, count);
		if (count.consumeStacks) {
			const { target, effectId } = count;
			run.queue.unshift({ target, change: removeEffect(effectId) });
		}
	} else times = randInt(...count);

	const side = sideOf(run, run.caster);
	if (side.trinkets.includes(TrinketId.matchaLatte)) {
		run.displays.push(trinketToDisplay(side.id, TrinketId.matchaLatte, true));
		times += 1;
	}
	// Stacks have no limit, and the run ends before it reaches any further copy.
	const length = Math.min(times, MAX_PASSES);
	followWith(run, step, ...Array.from({ length }, () => change));
}

/** A change that spends stacks waits until they are gone, with their count in its value. */
function spendsStacksFirst(
	run: Resolution,
	step: QueuedStep,
	change: DmgChange | HealChange,
): boolean {
	if (!change.multiplier?.consumeStacks) return false;
	const { target, effectId } = change.multiplier;
	const value = change.value * countOf(run, change.multiplier);
	followWith(run, step, { ...change, multiplier: undefined, value });
	run.queue.unshift({ target, change: removeEffect(effectId) });
	return true;
}

function resolve(run: Resolution, step: QueuedStep, target: BattlePet) {
	const { change } = step;
	switch (change.type) {
		case "dmg":
			if (spendsStacksFirst(run, step, change)) return;
			return resolveHit(run, step, change, target);
		case "heal":
			if (spendsStacksFirst(run, step, change)) return;
			return resolveHeal(run, step, change, target);
		case "unmitigated-dmg":
			return resolveUnmitigatedHit(run, change, target);
		case "set-hp":
			return setHp(run, change.value, target);
		case "stat-effect":
			return putOnStatEffect(run, change, target);
		case "named-effect":
			return putOnNamedEffect(run, step, change, target);
		case "remove-named-effect":
			return takeOffEffect(run, change.effectId, target);
		case "set-named-effect-value":
		case "multiply-named-effect-stacks":
			return changeStacks(run, change, target);
		case "maybe-ignite-pop":
			return detonateIgnite(run, step, target);
		case "dot-tick":
			return tickEffect(run, step, change, target);
		case "duplicate":
			return repeat(run, step, change);
		case "choose": {
			const chosen = choose(change.choices);
			return chosen && followWith(run, step, chosen);
		}
		case "either": {
			const isMet = holdsFor(petAt(run, change.if.target), change.if);
			return followWith(run, step, isMet ? change.yes : change.no);
		}
		case "double-cast-next-move":
			sideOf(run, target).beforeMainChanges.push({ type: "dupe-move" });
			return;
		default:
			run.queue.unshift(...stepsOfOwnRule(run, change.type, target));
	}
}

/**
 * Everything that happens to a pet goes through here. What a step sets off
 * resolves before the steps that were waiting. Changes the pets in place.
 */
export function applyChanges(
	context: ChangeContext,
	steps: readonly AbilityEntry[],
): ChangeResult {
	const [caster, other] = context.pets;
	const run: Resolution = {
		context,
		caster,
		other,
		queue: [...steps],
		displays: [],
		skipBoosted: false,
	};
	if (context.skillIdCast !== undefined) {
		run.queue.push(...castTriggerSteps(run));
	}
	for (let pass = 0; pass < MAX_PASSES; pass++) {
		const step = run.queue.shift();
		if (!step) break;
		const target = targetOf(run, step);
		if (!mayResolve(run, step, target)) continue;
		if (step.banner && !run.displays.includes(step.banner)) {
			run.displays.push(step.banner);
		}
		resolve(run, step, target);
	}
	return {
		pets: context.pets,
		casterPetId: context.casterPetId,
		otherPetId: context.otherPetId,
		casterPlayerId: context.casterPlayerId,
		otherPlayerId: context.otherPlayerId,
		battleDisplays: run.displays,
		skipBoosted: run.skipBoosted,
	};
}
