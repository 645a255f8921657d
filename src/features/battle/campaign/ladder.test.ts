/*
 * Plays the whole ladder without a screen, to show that a starting team can get through it. Real
 * stores and run functions are used; battles are fought with random moves, and the team gains
 * experience and retries until it wins. After each stage the test checks what has opened and what
 * was paid. The state carries over from stage to stage, so the order of the steps matters.
 */
import { afterEach, expect, test, vi } from "vitest";
import { EnemyType } from "#/data/battleIds";
import { genWildPet } from "#/data/genWildPet";
import { ItemId } from "#/data/itemIds";
import { getRandomMoves } from "#/data/moveDecks";
import { Npc } from "#/data/npcs";
import { SpeciesId } from "#/data/species";
import { ladder } from "#/game/battle/challengers/ladder";
import { MY_ID, OPP_ID } from "#/game/battle/engine/records";
import { seededDraws } from "#/lib/random";
import { type Encounter, useBattleStore } from "#/state/battle";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { usePetStore } from "#/state/pets";
import { playAtRandom } from "#/testing/randomBattles";
import { recordOutcome } from "../arena/battleOutcome";
import { defeatGains, payGains, victoryGains } from "./results/gains";
import { readBattlePets } from "./runs/battlePets";
import {
	isChallengerOpen,
	isStageOpen,
	progressOf,
} from "./runs/challengerProgress";
import {
	fillRun,
	healTeam,
	setUpRun,
	startRun,
	updateChallengerReputationPoints,
} from "./runs/run";
import { payOwedReward } from "./runs/runRewards";

/**
 * Stops a stage that can't be won. The loop never awaits, so the test's time limit could not
 * interrupt it.
 */
const MAX_ATTEMPTS = 200;

const run = () => useBattleStore.getState();
const progress = () => useGeneralStore.getState().challengersClearedMap;
const held = (id: ItemId) =>
	useMainStore.getState().items.find(({ itemId }) => itemId === id)?.quantity;

// Gives Math.random back after the test, as the seeded version would otherwise leak into later
// ones.
afterEach(() => vi.restoreAllMocks());

/** One battle of random moves, with its experience paid. */
function fight(encounter: Encounter): void {
	const pets = readBattlePets();
	// The team enters with the damage noted in the run, whereas the opponents start without a map
	// of their own.
	const state = playAtRandom([
		{ id: MY_ID, pets, dmgMap: run().dmgMap },
		{
			id: OPP_ID,
			pets: encounter.pets,
			isCampaignBoss: encounter.type === EnemyType.boss,
		},
	]);
	const earned = { xpMap: recordOutcome(state, encounter), skillPointsMap: {} };
	const petIdsInBattle = pets.map(({ id }) => id);
	// Both outcomes pay, so lost battles also make the team stronger and a later attempt more
	// likely to succeed.
	payGains(
		state.winnerId === MY_ID
			? victoryGains(pets, { ...earned, deadIds: [], petIdsInBattle })
			: defeatGains(pets, earned),
	);
}

/** Grows the pets whose level allows it, tries other moves, and says whether that was enough. */
function attempt(npc: Npc, stage: number): boolean {
	// Level 1 gives stage 1, level 12 gives stage 3, and from level 20 on it stays at 5. Moves are
	// drawn afresh for each attempt, and they are upgraded above level 30.
	usePetStore.getState().set(({ pets }) => ({
		pets: pets.map((pet) => ({
			...pet,
			stage: Math.min(5, Math.floor(pet.level / 5) + 1),
			moves: getRandomMoves(pet).map((move) => ({
				...move,
				upgraded: pet.level > 30,
			})),
		})),
	}));
	setUpRun(npc, stage);
	startRun();
	// The run is read from the store again on every pass, because the calls in the loop change it.
	// The loop has two ends: an active run with no encounter left is a win, and a run that is no
	// longer active is a loss.
	while (run().active) {
		fillRun();
		const [encounter] = run().encounters;
		if (!encounter) return true;
		fight(encounter);
		healTeam();
	}
	return false;
}

test("a team that starts at level 1 can enter, win and be paid for all forty stages in turn", () => {
	// A fixed seed makes pets, moves and battles repeat exactly. It has to be in place before the
	// first pet is generated.
	const draw = seededDraws("ladder");
	vi.spyOn(Math, "random").mockImplementation(draw);
	const pets = [SpeciesId.Anxious, SpeciesId.Sad, SpeciesId.Anger].map(
		(speciesId) => genWildPet({ speciesId }),
	);
	usePetStore.getState().set({ pets });
	run().set({ petIds: pets.map(({ id }) => id) });
	// Stage 1 of every challenger comes first, then stage 2 of every challenger, and so on: eight
	// challengers with five stages make forty rungs.
	const rungs = [1, 2, 3, 4, 5].flatMap((stage) =>
		ladder.map((npc) => ({ npc, stage })),
	);

	rungs.forEach(({ npc, stage }, reached) => {
		// Before rung number "reached" is played, exactly the beaten rungs and this one may be
		// open. At the start that is a single rung.
		const open = rungs.filter((rung) =>
			isStageOpen(progress(), rung.npc, rung.stage),
		);
		expect(open).toEqual(rungs.slice(0, reached + 1));
		// The Wilds open after four wins, which ends with Alt, and the hooded figure after eight,
		// when stage 1 of the whole ladder is done.
		expect(
			[npc, Npc.Wilds, Npc.HoodedFigure].map((who) =>
				isChallengerOpen(progress(), who),
			),
		).toEqual([true, reached >= 4, reached >= 8]);

		let attempts = 1;
		while (!attempt(npc, stage)) {
			// The old value is compared before it goes up, so 199 failures pass and the 200th ends
			// the test, with the challenger and stage in the message.
			expect(attempts++, `${Npc[npc]} ${stage}`).toBeLessThan(MAX_ATTEMPTS);
		}
		updateChallengerReputationPoints(1);
		payOwedReward();
		// The second call must pay nothing, as the reward is no longer owed. If it paid again, the
		// mushroom count below would be ahead of the number of stages won.
		payOwedReward();
		expect(held(ItemId["Ghost mushroom"])).toBe(reached + 1);
	});

	expect(held(ItemId["Cosmic truffle"])).toBe(8);
	expect(held(ItemId["Dream reaper"])).toBe(4);
	for (const npc of ladder) {
		// Each challenger was beaten once per stage and got one point each time, hence five wins
		// and five points.
		expect(progressOf(progress(), npc)).toEqual({
			highestStageBeaten: 5,
			lastStageSelected: 5,
			winCount: 5,
			reputationPoints: 5,
			isNextUp: false,
		});
	}
}, 60_000);
