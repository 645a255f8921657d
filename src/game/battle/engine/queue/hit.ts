import type { PetElement } from "#/data/elements";
import { NamedEffectId } from "#/data/namedEffectIds";
import type { DmgChange, UnmitigatedDmgChange } from "../../abilities/steps";
import { computeDotHpLoss, computeHpLoss, finishHit } from "../damage";
import {
	badgesToDisplay,
	boostToDisplay,
	dmgTypeOfField,
	fxToDisplay,
	hitToDisplay,
} from "../displays";
import { hasEffect, removeNamedEffect } from "../petEffects";
import { type BattlePet, VALUE_CAP } from "../records";
import { applyHpLoss } from "../rules";
import { queueConsequences } from "./hitTriggers";
import { facing, type QueuedStep, type Resolution, sideOf } from "./resolution";
import { countOf } from "./targets";

type Blow = Pick<
	DmgChange,
	"field" | "element" | "frontAnimId" | "animId" | "motion"
>;

const elementOf = ({ context }: Resolution, { element }: Blow) =>
	element === undefined ? context.element : element;

function land(
	run: Resolution,
	{ field, frontAnimId, animId, motion }: Blow,
	victim: BattlePet,
	outcome: { dmg: number; crit: boolean; boostedElement: PetElement | null },
) {
	applyHpLoss(victim, outcome.dmg);
	const { id } = sideOf(run, victim);
	if (frontAnimId !== undefined) {
		run.displays.push(fxToDisplay(id, frontAnimId));
		if (outcome.boostedElement !== null) {
			run.displays.push(boostToDisplay(id, outcome.boostedElement));
			run.skipBoosted = true;
		}
	}
	const dmgType = dmgTypeOfField[field];
	run.displays.push(
		hitToDisplay(id, { dmgType, animId, motion, ...outcome }, victim),
	);
}

export function resolveHit(
	run: Resolution,
	{ sourcePetId }: QueuedStep,
	change: DmgChange,
	victim: BattlePet,
) {
	const attacker =
		sourcePetId === run.context.otherPetId ? run.other : run.caster;
	const element = elementOf(run, change);
	const { value, boosted } = computeHpLoss(
		attacker,
		victim,
		change,
		element,
		countOf(run, change.multiplier),
		change.ignoreBonusDefenses,
	);
	const { dmg, crit } = finishHit(value, change, {
		attacker,
		victim,
		victimSide: sideOf(run, victim),
		facingSide: sideOf(run, facing(run, victim)),
	});
	const boostedElement = boosted ? element : null;
	land(run, change, victim, { dmg, crit, boostedElement });
	if (crit && hasEffect(attacker, NamedEffectId.polish)) {
		removeNamedEffect(attacker, NamedEffectId.polish);
		run.displays.push(badgesToDisplay(sideOf(run, attacker).id, attacker));
	}
	queueConsequences(run, { change, attacker, victim, dmg, crit });
}

/** It can't crit, and sets off nothing. */
export function resolveUnmitigatedHit(
	run: Resolution,
	change: UnmitigatedDmgChange,
	victim: BattlePet,
) {
	const element = elementOf(run, change);
	const { value, boosted } = computeDotHpLoss(
		change.value,
		change.field,
		victim,
		element,
	);
	const isImmune = hasEffect(victim, NamedEffectId.immune);
	land(run, change, victim, {
		dmg: isImmune ? 0 : Math.min(value, VALUE_CAP),
		crit: false,
		boostedElement: boosted ? element : null,
	});
}
