import type { BossId } from "#/data/battleIds";
import { Npc } from "#/data/npcs";
import {
	getChallengerStageCount,
	getNextChallenger,
	getPreviousChallenger,
} from "#/game/battle/challengers/ladder";
import {
	type ChallengerProgress,
	type ChallengersClearedMap,
	type GeneralFields,
	useGeneralStore,
} from "#/state/general";

/** A challenger's stage that a first clear opens. */
export interface CharacterUnlock {
	npc: Npc;
	stage: number;
}

/** A whole entry, also for a challenger who was never met. */
export function progressOf(
	map: ChallengersClearedMap,
	npc: Npc,
): ChallengerProgress {
	const stored = map[npc];
	return {
		...stored,
		highestStageBeaten: stored?.highestStageBeaten || 0,
		winCount: stored?.winCount || 0,
		reputationPoints: stored?.reputationPoints || 0,
	};
}

const hasBeaten = (map: ChallengersClearedMap, npc: Npc, stage: number) =>
	progressOf(map, npc).highestStageBeaten >= stage;

export const isFirstClear = (
	map: ChallengersClearedMap,
	npc: Npc,
	stage: number,
) => !hasBeaten(map, npc, stage);

/** For the eight of the ladder. */
export const isStageOpen = (
	map: ChallengersClearedMap,
	npc: Npc,
	stage: number,
) =>
	hasBeaten(
		map,
		getPreviousChallenger(npc),
		npc === Npc.Tilde ? stage - 1 : stage,
	);

export function isChallengerOpen(map: ChallengersClearedMap, npc: Npc) {
	if (npc === Npc.Wilds) return hasBeaten(map, Npc.Alt, 1);
	if (map[npc]) return true;
	if (npc === Npc.HoodedFigure) return hasBeaten(map, Npc.Pandora, 1);
	return isStageOpen(map, npc, 1);
}

/** Remembers the stage that the player picked for a challenger. */
export function rememberStage(npc: Npc, stage: number): void {
	useGeneralStore.getState().set(({ challengersClearedMap: map }) => ({
		challengersClearedMap: {
			...map,
			[npc]: { ...progressOf(map, npc), lastStageSelected: stage },
		},
	}));
}

/** The rung after this one; none after the last. */
function nextRung(npc: Npc, stage: number): CharacterUnlock | undefined {
	const next = getNextChallenger(npc);
	const nextStage = npc === Npc.Pandora ? stage + 1 : stage;
	if (nextStage > getChallengerStageCount(next)) return undefined;
	return { npc: next, stage: nextStage };
}

/** What the first clear of a stage opens, in the order in which it is told. */
export function unlocksOf(npc: Npc, stage: number): CharacterUnlock[] {
	const next = nextRung(npc, stage);
	const unlocks = next ? [next] : [];
	if (stage === 1 && npc === Npc.Pandora) {
		unlocks.push({ npc: Npc.HoodedFigure, stage: 1 });
	}
	if (stage === 1 && npc === Npc.Alt)
		unlocks.push({ npc: Npc.Wilds, stage: 1 });
	return unlocks;
}

/** The progress after a win over a challenger's stage, with the friendship it brought. */
export function afterClear(
	map: ChallengersClearedMap,
	npc: Npc,
	stage: number,
	points: number,
): Partial<GeneralFields> {
	const before = progressOf(map, npc);
	const won = {
		...before,
		lastStageSelected: stage,
		winCount: before.winCount + 1,
		reputationPoints: before.reputationPoints + points,
	};
	if (!isFirstClear(map, npc, stage)) {
		return { challengersClearedMap: { ...map, [npc]: won } };
	}
	const next = nextRung(npc, stage);
	return {
		lastChallengerSelected:
			npc === Npc.Pandora && stage === 1
				? Npc.HoodedFigure
				: getNextChallenger(npc),
		challengersClearedMap: {
			...map,
			[npc]: { ...won, highestStageBeaten: stage, isNextUp: false },
			...(next && {
				[next.npc]: {
					...progressOf(map, next.npc),
					lastStageSelected: next.stage,
					isNextUp: true,
				},
			}),
		},
	};
}

export const isBossBeaten = (bossId: BossId) =>
	bossId in useGeneralStore.getState().uberBossClearedMap;

export function markBossBeaten(bossId: BossId): void {
	useGeneralStore.getState().set(({ uberBossClearedMap }) => ({
		uberBossClearedMap: { ...uberBossClearedMap, [bossId]: {} },
	}));
}
