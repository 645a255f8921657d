import { SpeciesId } from "#/data/species";
import { rollChance } from "#/lib/random";
import { skillMap } from "../skills/registry";
import { basePriority } from "../skills/skill";
import type { BattleAction, BattlePet, BattleState, SideIdx } from "./records";
import { activePet, hpShare } from "./rules";

type Sequence = readonly BattleAction[];

export interface Turn {
	state: BattleState;
	/** The player's actions, then the opponent's. */
	sequences: readonly [Sequence, Sequence];
}

interface RankedAction {
	idx: number;
	/** Lower acts first. */
	priority: number;
}

interface NextAction {
	playerIdx: SideIdx;
	skillIdx: number;
}

const SWAP_PRIORITY = 1;

export function getLowestPrioritySkill(
	sequence: Sequence,
): RankedAction | undefined {
	let lowest: RankedAction | undefined;
	sequence.forEach((action, idx) => {
		const priority =
			"skillId" in action ? skillMap[action.skillId].priority : SWAP_PRIORITY;
		if (priority !== undefined && (!lowest || priority < lowest.priority)) {
			lowest = { idx, priority };
		}
	});
	return lowest;
}

/** The passives Zooming and Very Wary. */
function hurries(pet: BattlePet): boolean {
	const { speciesId } = pet.values;
	return (
		(speciesId === SpeciesId.DownBad && pet.activeCounter <= 1) ||
		(speciesId === SpeciesId.Panic && hpShare(pet) < 0.2)
	);
}

function priorityOf({ state, sequences }: Turn, side: SideIdx) {
	const lowest = getLowestPrioritySkill(sequences[side]);
	if (lowest || sequences[side].length === 0) return lowest;
	return hurries(activePet(state, side))
		? { idx: 0, priority: basePriority }
		: undefined;
}

/** A coin decides between equal speeds. */
export function getPlayerIdxWithFasterPet(state: BattleState): SideIdx {
	const mine = activePet(state, 0).state.speed;
	const theirs = activePet(state, 1).state.speed;
	if (mine === theirs) return rollChance(0.5) ? 0 : 1;
	return mine > theirs ? 0 : 1;
}

export function getPrioritySkill(
	turn: Turn,
): NextAction | { playerIdx: -1; skillIdx: -1 } {
	const mine = priorityOf(turn, 0);
	const theirs = priorityOf(turn, 1);
	let playerIdx: SideIdx = mine ? 0 : 1;
	if (mine && theirs && mine.priority >= theirs.priority) {
		const isTie = mine.priority === theirs.priority;
		playerIdx = isTie ? getPlayerIdxWithFasterPet(turn.state) : 1;
	}
	const first = playerIdx === 0 ? mine : theirs;
	return first
		? { playerIdx, skillIdx: first.idx }
		: { playerIdx: -1, skillIdx: -1 };
}

const isDelayed = (action: BattleAction) =>
	"skillId" in action && Boolean(skillMap[action.skillId].delay);

/** Priority decides, then delay, then speed. */
export function nextAction(turn: Turn): NextAction {
	const urgent = getPrioritySkill(turn);
	if (urgent.playerIdx !== -1) return urgent;
	const [[mine], [theirs]] = turn.sequences;
	if (!mine || !theirs) return { playerIdx: mine ? 0 : 1, skillIdx: 0 };
	if (isDelayed(mine) !== isDelayed(theirs)) {
		return { playerIdx: isDelayed(mine) ? 1 : 0, skillIdx: 0 };
	}
	return { playerIdx: getPlayerIdxWithFasterPet(turn.state), skillIdx: 0 };
}
