/**
 * When a trinket, an effect or a passive fires. What answers to an event of its
 * own (a cast, a crit, a heal, a fall) is found by its kind, in `queue/holders.ts`.
 */
import type { Passive } from "../effects/passives";
import { type BattleTrigger, TrinketType } from "../effects/triggers";
import { hasTaggedEffect, stacksOf } from "./petEffects";
import { getTriggerTarget } from "./queue/targets";
import type { BattlePet, BattleState, SideIdx } from "./records";
import {
	activePet,
	doesHpTrigger,
	doesLevelDiffTrigger,
	isStanding,
	otherSide,
	standingCount,
} from "./rules";

function isDueOnTurn({ type, count = 1 }: BattleTrigger, turn: number) {
	return (
		(type === TrinketType.everyXTurns && turn % count === 0) ||
		(type === TrinketType.onXTurn && turn === count) ||
		(type === TrinketType.onSwapAndStart && turn === 1)
	);
}

function isDueOnPetTurn({ type, count = 1 }: BattleTrigger, turn: number) {
	return (
		(type === TrinketType.everyXPetTurns && turn % count === 0) ||
		(type === TrinketType.onXPetTurns && turn === count)
	);
}

export function firesAtUpkeep(
	trigger: BattleTrigger,
	state: BattleState,
	side: SideIdx,
): boolean {
	const isDue =
		isDueOnTurn(trigger, state.turnCount) ||
		isDueOnPetTurn(trigger, activePet(state, side).activeCounter);
	return (
		(isDue && !trigger.endstep) ||
		// The first pets arrive when the battle opens.
		(state.turnCount === 1 &&
			(firesAgainst(
				trigger,
				activePet(state, side),
				activePet(state, otherSide(side)),
			) ||
				firesForTeam(trigger, state, side)))
	);
}

export const firesAtEndstep = (
	trigger: BattleTrigger,
	{ turnCount }: BattleState,
): boolean => !!trigger.endstep && isDueOnTurn(trigger, turnCount);

/** The kinds that mind who stands opposite. */
export function firesAgainst(
	{ type, level }: BattleTrigger,
	pet: BattlePet,
	foe: BattlePet,
): boolean {
	return (
		type === TrinketType.debuffAura ||
		type === TrinketType.newOpponent ||
		(type === TrinketType.levelDiff && doesLevelDiffTrigger(pet, foe, level))
	);
}

/** The kinds that mind how the own side is doing. */
function firesForTeam(
	{ type, hp }: BattleTrigger,
	state: BattleState,
	side: SideIdx,
): boolean {
	const player = state.players[side];
	return (
		(type === TrinketType.allStand && player.pets.every(isStanding)) ||
		(type === TrinketType.lastStand && standingCount(player) === 1) ||
		(type === TrinketType.hp && doesHpTrigger(player.pets[0], hp))
	);
}

/** For the pet that came in for the one `leaving`. */
export function firesOnSwapIn(
	trigger: BattleTrigger,
	state: BattleState,
	side: SideIdx,
	leaving: BattlePet,
): boolean {
	return (
		trigger.type === TrinketType.onSwapIn ||
		trigger.type === TrinketType.onSwapAndStart ||
		(trigger.type === TrinketType.vengeance && !isStanding(leaving)) ||
		firesForTeam(trigger, state, side)
	);
}

/** For what answers damage. */
export function firesOnHit(
	{ hp, conditions = [] }: BattleTrigger,
	victim: BattlePet,
	attacker: BattlePet,
): boolean {
	return (
		(!hp || doesHpTrigger(victim, hp)) &&
		conditions.every(({ target, effectId, not = false }) => {
			const pet = getTriggerTarget(target, victim, attacker, attacker, victim);
			return (stacksOf(pet, effectId) === 0) === not;
		})
	);
}

/** Once its hp has reached the threshold, until its effects are on. */
export const firesOnHp = (
	{ trigger, removalId }: Passive,
	pet: BattlePet,
): boolean =>
	trigger.type === TrinketType.hp &&
	!!removalId &&
	doesHpTrigger(pet, trigger.hp) &&
	!hasTaggedEffect(pet, removalId);
