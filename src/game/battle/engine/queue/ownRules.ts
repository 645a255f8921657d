/** The moves and passives whose steps depend on the moment. */
import { NamedEffectId } from "#/data/namedEffectIds";
import {
	type AbilityEntry,
	type BattleChange,
	type OwnRule,
	SkillTarget,
} from "../../abilities/steps";
import {
	effect,
	hit,
	plus,
	removeEffect,
	times,
} from "../../abilities/stepWords";
import { FIRECRACKER_MOLTEN_FURY } from "../../skills/numbers";
import { skillMap } from "../../skills/registry";
import { baseDmgToUpgradedDmg, DmgTypeIcon } from "../../skills/skill";
import { findEffect, hasEffect, stacksOf } from "../petEffects";
import type { BattlePet } from "../records";
import { facing, type Resolution } from "./resolution";
import { aimAt } from "./targets";

const { ignite, moltenFury } = NamedEffectId;

/** Ignite never stacks: the old one detonates, then the new one burns a third of `total` a turn. */
export const ignition = (
	target: SkillTarget,
	total: number,
): AbilityEntry[] => [
	{ target, change: { type: "maybe-ignite-pop" } },
	{
		target,
		change: effect(ignite, { duration: 4, value: Math.ceil(total / 3) }),
	},
];

function repurpose(run: Resolution, target: BattlePet): BattleChange[] {
	const { balance, calm } = facing(run, target).state;
	return [plus("balance", balance), plus("calm", calm)];
}

function vividMemories({ context }: Resolution): BattleChange[] {
	const { skillIdCast, casterPetId, state } = context;
	const isNew =
		skillIdCast !== undefined &&
		!state.skillsCast.some(
			({ skillId, petId }) => skillId === skillIdCast && petId === casterPetId,
		);
	return isNew ? [times("focus", 1.05), times("strength", 1.05)] : [];
}

function flameDancing({ context }: Resolution): BattleChange[] {
	if (context.skillIdCast === undefined) return [];
	const { dmgTypeIcon } = skillMap[context.skillIdCast];
	if (!dmgTypeIcon) return [];
	const stat = dmgTypeIcon === DmgTypeIcon.physical ? "focus" : "strength";
	return [times(stat, 1.1, 2)];
}

function firecracker(run: Resolution, target: BattlePet): BattleChange[] {
	const burning = findEffect(target, ignite);
	if (!burning) return [];
	const { value = 0, duration } = burning;
	const fury =
		stacksOf(run.caster, moltenFury) >= FIRECRACKER_MOLTEN_FURY ? 2 : 1;
	const plain = Math.ceil(value * fury * (duration - 1));
	const dmg = run.context.upgraded ? baseDmgToUpgradedDmg(plain) : plain;
	const bang = hit("flat-hp", dmg, { from: { effectId: ignite } });
	return [removeEffect(ignite), bang, bang];
}

export function stepsOfOwnRule(
	run: Resolution,
	rule: OwnRule,
	target: BattlePet,
): AbilityEntry[] {
	const on = (pet: BattlePet, changes: BattleChange[]) =>
		changes.map((change) => ({ target: aimAt(run, pet), change }));
	switch (rule) {
		case "Repurpose":
			return on(target, repurpose(run, target));
		case "Vivid Memories":
			return on(target, vividMemories(run));
		case "Flame Dancing":
			return on(target, flameDancing(run));
		case "Firecracker":
			return on(target, firecracker(run, target));
		case "Molten Fury":
			return on(run.caster, [
				hasEffect(target, moltenFury)
					? removeEffect(moltenFury)
					: effect(moltenFury, { value: 1 }),
			]);
		case "Going Nuclear":
			return [
				...ignition(SkillTarget.caster, target.state.hp),
				...ignition(SkillTarget.other, target.state.hp),
			];
	}
}
