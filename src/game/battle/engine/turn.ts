import { NamedEffectId } from "#/data/namedEffectIds";
import { SkillId } from "#/data/skillIds";
import { skillMap } from "../skills/registry";
import { maybeShapeshiftOrCopycatMove } from "./borrowedMoves";
import { castBattleSkill, swapAfterCast } from "./cast";
import type { BattleDisplay, BattleTurnResult } from "./displayRecords";
import { heldBackToDisplay, skillNameToDisplay } from "./displays";
import { countEffectsDown, hasEffect } from "./petEffects";
import { doEndstep, doUpkeep } from "./phases";
import type {
	BattleAction,
	BattleMove,
	BattlePets,
	BattlePlayer,
	BattleState,
	PlayerId,
	SideIdx,
} from "./records";
import {
	activePet,
	isStanding,
	otherSide,
	settleWinner,
	sides,
	standingCount,
} from "./rules";
import { replaceFallenEnemy, swapPets } from "./swap";
import { nextAction, type Turn } from "./turnOrder";

const MAX_ACTIONS = 40;

/** The side's actions with a copy of the first for each doubling, which is used up. */
function takeActions({ state, sequences }: Turn, side: SideIdx) {
	const doublings = state.players[side].beforeMainChanges.splice(0);
	const first = sequences[side].slice(0, 1);
	return [...sequences[side], ...doublings.flatMap(() => first)];
}

const paralysing = [NamedEffectId.frozen, NamedEffectId.stunned];

/**
 * A torch that nobody else can take isn't passed: the last pet would end itself.
 * Nor is its double, which would fell the pet that the torch was just passed to.
 */
const keepsTorch = (
	{ skillId, petIdToSwapIn }: BattleMove,
	side: BattlePlayer,
) =>
	skillId === SkillId.PassTheTorch &&
	(standingCount(side) === 1 || petIdToSwapIn === side.pets[0].values.id);

/** Plays the actions until none is left or a pet in front has fallen. */
function playActions(turn: Turn, playerIdsWhoHaveCast: Set<PlayerId>) {
	const { state } = turn;
	const sequences: [BattleAction[], BattleAction[]] = [
		takeActions(turn, 0),
		takeActions(turn, 1),
	];
	const displays: BattleDisplay[] = [];
	for (let pass = 0; pass < MAX_ACTIONS; pass++) {
		const { playerIdx, skillIdx } = nextAction({ state, sequences });
		const [action] = sequences[playerIdx].splice(skillIdx, 1);
		if (!action) break;
		if ("swapToPetId" in action) {
			displays.push(...swapPets(action.swapToPetId, playerIdx, state));
		} else {
			const caster = activePet(state, playerIdx);
			const obstacle = paralysing.find((id) => hasEffect(caster, id));
			if (obstacle) {
				displays.push(heldBackToDisplay(state.players[playerIdx].id, obstacle));
				continue;
			}
			if (keepsTorch(action, state.players[playerIdx])) {
				const skill = skillMap[action.skillId];
				displays.push(skillNameToDisplay(state.players[playerIdx].id, skill));
				continue;
			}
			playerIdsWhoHaveCast.add(state.players[playerIdx].id);
			const cast = {
				move: action,
				state,
				casterIdx: playerIdx,
				playerIdsWhoHaveCast,
			};
			displays.push(...castBattleSkill(cast), ...swapAfterCast(cast));
		}
		if (settleWinner(state, playerIdx)) break;
		if (!sides.every((side) => isStanding(activePet(state, side)))) break;
	}
	return displays;
}

export function cleanupAfterBattleSequence(state: BattleState) {
	for (const side of sides) {
		const pet = activePet(state, side);
		pet.activeCounter += 1;
		countEffectsDown(pet);
	}
}

function borrowMovesAnew(state: BattleState) {
	for (const side of sides) {
		const player = state.players[side];
		const foe = activePet(state, otherSide(side));
		player.pets = player.pets.map((pet) =>
			maybeShapeshiftOrCopycatMove(pet, foe),
		) as BattlePets;
	}
}

/**
 * Plays one turn and opens the next. Changes the state in place, so hand it a
 * `deepClone`. When the player's pet has fallen, no turn is opened: the caller
 * brings in the next pet with `swapPets` and runs `doUpkeep`.
 */
export function executeBattleSequences(turn: Turn): BattleTurnResult {
	const { state } = turn;
	if (state.winnerId || settleWinner(state)) return { state, displays: [] };
	const playerIdsWhoHaveCast = new Set<PlayerId>();
	const displays = playActions(turn, playerIdsWhoHaveCast);
	if (state.winnerId) return { state, displays };

	doEndstep(state, displays, playerIdsWhoHaveCast);
	if (settleWinner(state)) return { state, displays };
	cleanupAfterBattleSequence(state);
	displays.push(...replaceFallenEnemy(state, 1));
	if (isStanding(activePet(state, 0))) {
		displays.push(...doUpkeep(state).displays);
		borrowMovesAnew(state);
	}
	return { state, displays };
}
