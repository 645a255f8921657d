import { TrinketId } from "#/data/battleIds";
import { NamedEffectId } from "#/data/namedEffectIds";
import type { HealChange } from "../../abilities/steps";
import { SkillAnimationId } from "../../animationIds";
import { TrinketType } from "../../effects/triggers";
import { DmgType } from "../displayRecords";
import {
	burstToDisplay,
	dmgToDisplay,
	healToDisplay,
	trinketToDisplay,
} from "../displays";
import { hasEffect, removeTaggedEffects } from "../petEffects";
import { type BattlePet, VALUE_CAP } from "../records";
import { applyHpLoss, doesHpTrigger } from "../rules";
import {
	dueHpPassive,
	passiveOfKind,
	seenFrom,
	trinketsOfKind,
	withTriggerValue,
} from "./holders";
import { type QueuedStep, type Resolution, sideOf } from "./resolution";
import { countOf } from "./targets";

function showHpLoss(run: Resolution, dmg: number, pet: BattlePet) {
	run.displays.push(
		dmgToDisplay(sideOf(run, pet).id, { dmg, dmgType: DmgType.hp }, pet),
	);
}

function fireHealTrinkets(run: Resolution, amount: number, healed: BattlePet) {
	const side = sideOf(run, healed);
	const trinkets = trinketsOfKind(side, TrinketType.onHeal);
	run.displays.push(...trinkets.map(({ id }) => trinketToDisplay(side.id, id)));
	run.queue.unshift(
		...trinkets.flatMap(({ ability }) =>
			ability.map((step) => withTriggerValue(step, amount)),
		),
	);
}

export function resolveHeal(
	run: Resolution,
	{ fast }: QueuedStep,
	{ value, flat, multiplier, from }: HealChange,
	target: BattlePet,
) {
	const isBanned = run.context.state.players.some(({ trinkets }) =>
		trinkets.includes(TrinketId.macchiato),
	);
	if (isBanned) return;
	const { totalHp } = target.values;
	const { healing } = target.state;
	const isReversed = hasEffect(target, NamedEffectId.toxify);
	const factor = isReversed ? Math.max(healing, 1) : healing || 1;
	const exact = flat
		? value * factor
		: totalHp * factor * value * countOf(run, multiplier);
	const amount = Math.min(Math.ceil(exact), VALUE_CAP);

	if (isReversed) {
		applyHpLoss(target, amount);
		showHpLoss(run, amount, target);
	} else {
		target.state.hp = Math.min(target.state.hp + amount, totalHp);
		const { id } = sideOf(run, target);
		run.displays.push(
			burstToDisplay(id, SkillAnimationId.Buff, 500),
			healToDisplay(id, amount, target, fast),
		);
	}
	const passive = passiveOfKind(target, TrinketType.hp);
	if (passive && !doesHpTrigger(target, passive.trigger.hp)) {
		removeTaggedEffects(target, passive.removalId);
	}
	if (!from) fireHealTrinkets(run, amount, target);
}

export function setHp(run: Resolution, hp: number, target: BattlePet) {
	const difference = Math.abs(target.state.hp - hp);
	target.state.hp = hp;
	showHpLoss(run, difference, target);
	const steps = dueHpPassive(target)?.ability ?? [];
	run.queue.unshift(...steps.map((step) => seenFrom(run, target, step)));
}
