/*
 * Works out the campaign's progress and prepares a battle trip. prepareToExplore changes the
 * stores and returns a route without navigating; the caller opens it.
 */
import { BattleTutProgress } from "#/data/npcs";
import type { Pet } from "#/data/pet";
import { getStagesBeatenHere } from "#/game/battle/challengers/ladder";
import { maybeGivePetStartingMoves } from "#/game/team/battleTeam";
import { useBattleStore } from "#/state/battle";
import { type ChallengersClearedMap, useGeneralStore } from "#/state/general";
import type { NextRoute } from "#/ui/navigation/navigation";

const CAMPAIGN_STAGES = 40;

/** Passes 100 with the stages that lie off the ladder. */
export function campaignPercent(cleared: ChallengersClearedMap): number {
	// Object keys are strings, hence Number(npc); an entry without progress counts as 0. Rounding
	// up makes a single stage, 2.5 percent, show as 3.
	const stages = Object.entries(cleared).reduce(
		(sum, [npc, progress]) =>
			sum + getStagesBeatenHere(Number(npc), progress?.highestStageBeaten ?? 0),
		0,
	);
	// Divided first, 22 stages would round up to 56.
	return Math.ceil((stages * 100) / CAMPAIGN_STAGES);
}

/**
 * A pet already in the team leaves it as it is. Otherwise it takes the first empty slot, and if
 * there is none it goes in front: p joining [a, b, c] gives [p, a, b], and c drops out.
 */
export function teamWith(petId: string, team: (string | null | undefined)[]) {
	if (team.includes(petId)) return team;
	const free = team.findIndex((id) => !id);
	if (free === -1) return [petId, ...team.slice(0, 2)];
	return team.map((id, slot) => (slot === free ? petId : id));
}

/** Gets the buddy ready for battle, and says where the trip begins. */
export function prepareToExplore(buddy: Pet): NextRoute {
	maybeGivePetStartingMoves(buddy);
	const { battleTutProgress, set } = useGeneralStore.getState();
	if (battleTutProgress >= BattleTutProgress.done) {
		useBattleStore.setState(({ petIds }) => ({
			petIds: teamWith(buddy.id, petIds),
		}));
		return { route: "ChooseChallenger", params: undefined };
	}
	// Only the initial state moves on to start; a tutorial already under way keeps its progress.
	if (battleTutProgress === BattleTutProgress.initial) {
		set({ battleTutProgress: BattleTutProgress.start });
	}
	return { route: "BattleTutorial", params: { enemyPet: undefined } };
}
