import type { StatEffect } from "#/data/battleEffect";
import { TrinketId } from "#/data/battleIds";
import type { AbilityEntry } from "../abilities/steps";
import { onSelf } from "../abilities/stepWords";
import type { Passive } from "../effects/passives";
import { TrinketType } from "../effects/triggers";
import { maybeShapeshiftOrCopycatMove } from "./borrowedMoves";
import type { BattleDisplay } from "./displayRecords";
import { passiveToDisplay, statsOf, trinketToDisplay } from "./displays";
import { firesAgainst, firesOnSwapIn } from "./firing";
import { applyBattleEffectsToPet, removeTaggedEffects } from "./petEffects";
import { applyChanges } from "./queue/applyChanges";
import { passiveOfKind, trinketsOfKind } from "./queue/holders";
import { contextOf } from "./queue/resolution";
import {
	type BattlePet,
	type BattleState,
	deepClone,
	type SideIdx,
} from "./records";
import {
	activePet,
	isStanding,
	otherSide,
	passiveOf,
	standingCount,
} from "./rules";

const resolveFor = (
	state: BattleState,
	side: SideIdx,
	ability: readonly AbilityEntry[],
) => applyChanges(contextOf(state, side), ability).battleDisplays;

function fireTrinket(
	state: BattleState,
	side: SideIdx,
	id: TrinketId,
	ability: readonly AbilityEntry[],
): BattleDisplay[] {
	const banner = trinketToDisplay(state.players[side].id, id);
	return [banner, ...resolveFor(state, side, ability)];
}

function firePassive(
	state: BattleState,
	side: SideIdx,
	passive: Passive,
): BattleDisplay[] {
	const banner = passiveToDisplay(state.players[side].id, passive);
	return [banner, ...resolveFor(state, side, passive.ability)];
}

/** Takes the passive's effects off the side's pet in front. */
function fade(
	state: BattleState,
	side: SideIdx,
	passive: Passive,
): BattleDisplay {
	const { id, pets } = state.players[side];
	removeTaggedEffects(pets[0], passive.removalId);
	return { ...passiveToDisplay(id, passive, true), ...statsOf(id, pets[0]) };
}

function fireSwapTrinkets(
	state: BattleState,
	side: SideIdx,
	buffs: StatEffect[],
): BattleDisplay[] {
	const { id, trinkets, beforeMainChanges } = state.players[side];
	const displays: BattleDisplay[] = [];
	if (trinkets.includes(TrinketId.karaokeMic)) {
		displays.push(trinketToDisplay(id, TrinketId.karaokeMic));
		if (beforeMainChanges.length === 0) {
			beforeMainChanges.push({ type: "dupe-move" });
		}
	}
	if (trinkets.includes(TrinketId.nailBuffers)) {
		const steps = buffs.map((buff) => onSelf(buff));
		displays.push(...fireTrinket(state, side, TrinketId.nailBuffers, steps));
	}
	return displays;
}

function fireSwapPassives(
	state: BattleState,
	side: SideIdx,
	leaving: BattlePet,
): BattleDisplay[] {
	const foeSide = otherSide(side);
	const entering = activePet(state, side);
	const foe = activePet(state, foeSide);
	const farewell = passiveOfKind(leaving, TrinketType.swapOut);
	const own = passiveOf(entering);
	const theirs = passiveOf(foe);
	const displays: BattleDisplay[] = [];

	const holdsNow = theirs && firesAgainst(theirs.trigger, foe, entering);
	// A difference of levels that held before has given its effects already.
	const heldBefore =
		theirs?.trigger.type === TrinketType.levelDiff &&
		firesAgainst(theirs.trigger, foe, leaving);
	if (heldBefore && !holdsNow) displays.push(fade(state, foeSide, theirs));
	if (farewell) displays.push(...firePassive(state, side, farewell));
	if (own && firesAgainst(own.trigger, entering, foe)) {
		displays.push(...firePassive(state, side, own));
	}
	if (holdsNow && !heldBefore) {
		displays.push(...firePassive(state, foeSide, theirs));
	}
	if (own && firesOnSwapIn(own.trigger, state, side, leaving)) {
		displays.push(...firePassive(state, side, own));
	}
	return displays;
}

function fireCountingTrinkets(
	state: BattleState,
	side: SideIdx,
): BattleDisplay[] {
	const player = state.players[side];
	const fallen = player.pets.length - standingCount(player);
	return trinketsOfKind(player, TrinketType.onXPetSwapIn)
		.filter(({ trigger }) => trigger.count === fallen + 1)
		.flatMap(({ id, ability }) => fireTrinket(state, side, id, ability));
}

/**
 * Brings a pet from the bench to the front; any other id changes nothing.
 * `activeCounter` is 1 for a pet that replaces a fallen one between turns.
 */
export function swapPets(
	petId: string,
	side: SideIdx,
	state: BattleState,
	activeCounter = 0,
): BattleDisplay[] {
	const player = state.players[side];
	const [leaving, ...bench] = player.pets;
	const entering = bench.find(({ values }) => values.id === petId);
	if (!entering) return [];
	const buffs = leaving.effects.filter(
		(effect): effect is StatEffect =>
			effect.type === "stat-effect" && effect.value > 1,
	);
	leaving.activeCounter = 0;
	leaving.effects = deepClone(player.persistentEffects);
	applyBattleEffectsToPet(leaving);
	entering.activeCounter = activeCounter;
	applyBattleEffectsToPet(entering);
	player.pets = [
		maybeShapeshiftOrCopycatMove(entering, activePet(state, otherSide(side))),
		...bench.filter((pet) => pet !== entering),
		leaving,
	];
	const aura = passiveOfKind(leaving, TrinketType.debuffAura);
	return [
		...(aura ? [fade(state, otherSide(side), aura)] : []),
		{ state: deepClone(state) },
		...fireSwapTrinkets(state, side, buffs),
		...fireSwapPassives(state, side, leaving),
		...fireCountingTrinkets(state, side),
	];
}

/** When the opponent's pet in front has fallen, its first standing one comes in. */
export function replaceFallenEnemy(
	state: BattleState,
	activeCounter: number,
): BattleDisplay[] {
	const next = state.players[1].pets.find(isStanding);
	return next ? swapPets(next.values.id, 1, state, activeCounter) : [];
}
