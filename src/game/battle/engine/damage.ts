import { TrinketId } from "#/data/battleIds";
import type { PetElement } from "#/data/elements";
import { NamedEffectId } from "#/data/namedEffectIds";
import { SpeciesId } from "#/data/species";
import { interpolate } from "#/lib/numbers";
import { rollChance } from "#/lib/random";
import {
	type AttackStat,
	type DmgChange,
	SkillTarget,
} from "../abilities/steps";
import { FLUFFY_PILLOW_PERCENT } from "../effects/trinkets";
import { hasEffect } from "./petEffects";
import {
	type BattlePet,
	type BattlePlayer,
	defaultCritChance,
	VALUE_CAP,
} from "./records";
import { isElementBoostedAgainst } from "./rules";

// Every product is rounded up, so the order of the factors decides hit points.

interface HpLoss {
	value: number;
	/** The element had the advantage. */
	boosted: boolean;
}

export const scaleToLevel = (amount: number, level: number) =>
	interpolate(level, [
		[1, amount / 3],
		[100, amount * 2],
	]);

function weigh(
	amount: number,
	{ field, fieldTarget }: DmgChange,
	attacker: BattlePet,
	target: BattlePet,
	ignoreBonusDefenses: boolean,
): number {
	const own = attacker.state;
	const their = target.state;
	const defence = ignoreBonusDefenses ? target.values : their;
	switch (field) {
		case "hp": {
			const pool = fieldTarget === SkillTarget.caster ? attacker : target;
			return pool.values.totalHp * amount;
		}
		case "flat-hp":
			return amount;
		case "strength":
			return (amount * own.strength) / (defence.balance || 1);
		case "focus":
			return (amount * own.focus) / (defence.calm || 1);
		case "speed":
		case "balance":
			return (amount * own[field]) / (their[field] || 1);
		case "defense":
			return (
				(amount * (own.balance + own.calm)) / (their.balance + their.calm || 1)
			);
	}
}

/** A hit before passives, trinkets and crits. */
export function computeHpLoss(
	attacker: BattlePet,
	target: BattlePet,
	change: DmgChange,
	element: PetElement | null,
	count = 1,
	ignoreBonusDefenses = false,
): HpLoss {
	let amount = change.value * count + (change.multiplier?.baseValue ?? 0);
	if (change.field !== "hp" && change.field !== "flat-hp") {
		amount = scaleToLevel(amount, attacker.values.level);
	}
	const boosted = isElementBoostedAgainst(
		element,
		target.values.primaryElement,
	);
	if (boosted) amount *= target.isUber ? 1.5 : 2;
	const value = weigh(amount, change, attacker, target, ignoreBonusDefenses);
	return { value: Math.ceil(value), boosted };
}

/** One tick of a damage whose attacker's half was fixed when it was put on. */
export function computeDotHpLoss(
	amount: number,
	field: AttackStat,
	target: BattlePet,
	element: PetElement | null,
): HpLoss {
	const boosted = isElementBoostedAgainst(
		element,
		target.values.primaryElement,
	);
	const defence = target.state[field === "strength" ? "balance" : "calm"];
	const value = Math.ceil((boosted ? amount * 2 : amount) / (defence || 1));
	return { value, boosted };
}

interface Exchange {
	attacker: BattlePet;
	victim: BattlePet;
	victimSide: BattlePlayer;
	/** The attacker's side, unless a pet hits itself. */
	facingSide: BattlePlayer;
}

/** Turns the base amount of a hit into its damage, and rolls the crit. */
export function finishHit(
	base: number,
	change: DmgChange,
	{ attacker, victim, victimSide, facingSide }: Exchange,
): { dmg: number; crit: boolean } {
	if (hasEffect(victim, NamedEffectId.immune)) return { dmg: 0, crit: false };
	let dmg = base;
	let crit = false;
	const grow = (factor: number) => {
		dmg = Math.ceil(dmg * factor);
	};
	const anySideHolds = (id: TrinketId) =>
		victimSide.trinkets.includes(id) || facingSide.trinkets.includes(id);

	for (const pet of [victim, attacker]) {
		if (pet.values.speciesId === SpeciesId.Lust) {
			grow(1 + pet.activeCounter * 0.05);
		}
	}
	if (anySideHolds(TrinketId.icedCoffee)) grow(1.2);
	if (victimSide.trinkets.includes(TrinketId.espressoShot)) grow(1.5);
	dmg = Math.min(dmg, VALUE_CAP);
	if (!anySideHolds(TrinketId.fuzzyMittens)) {
		if (facingSide.trinkets.includes(TrinketId.softDumbbell)) {
			grow(1.2);
		} else if (!change.from) {
			const { chanceToCrit, critDmg } = attacker.state;
			const percent =
				(change.critChance ?? 0) + (chanceToCrit || defaultCritChance);
			crit = rollChance(percent / 100);
			if (crit) grow(critDmg || 2);
		}
	}
	if (victimSide.trinkets.includes(TrinketId.fluffyPillow)) {
		const most = Math.ceil(victim.values.totalHp * FLUFFY_PILLOW_PERCENT);
		dmg = Math.min(dmg, most);
	}
	return { dmg, crit };
}
