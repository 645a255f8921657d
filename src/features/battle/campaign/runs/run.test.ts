/*
 * Drives runs through the real stores with the functions of `run.ts`, and checks what the stores
 * hold after each step. The helpers play the part of the screens: `start` sets up, starts and
 * fills a run, and `win` closes a battle and fills again. Rolled values are checked by range, or
 * where scaling pins them to one level.
 */
import { beforeEach, expect, test } from "vitest";
import { EnemyType } from "#/data/battleIds";
import { genWildPet } from "#/data/genWildPet";
import { Npc } from "#/data/npcs";
import { SpeciesId } from "#/data/species";
import { bossList } from "#/game/battle/bosses";
import { type Encounter, useBattleStore } from "#/state/battle";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { usePetStore } from "#/state/pets";
import { teamSlots } from "./battlePets";
import { rememberStage } from "./challengerProgress";
import { scaleFoes } from "./encounters";
import {
	closeBattle,
	fillRun,
	leaveRun,
	setUpBossRun,
	setUpRun,
	startRun,
	updateChallengerReputationPoints,
} from "./run";

/**
 * These read the store at each call, because a state object kept from before a step wouldn't show
 * its changes.
 */
const run = () => useBattleStore.getState();
const general = () => useGeneralStore.getState();
const foes = () => run().encounters.flatMap(({ pets }) => pets);
const atLevels = (levels: number[]) =>
	levels.map((level) => genWildPet({ level }));
const dmgMap = { mine: { hpLoss: 7, isDead: false } };

function start(npc: Npc, stage: number, levels: number[]) {
	// The pets must be in the store before `fillRun`, which reads the team from there and not from
	// an argument.
	const pets = atLevels(levels);
	usePetStore.getState().set({ pets });
	setUpRun(npc, stage);
	startRun(pets);
	// This fills the wilds, which are set up empty. A horde is already there, so for it nothing
	// happens yet.
	fillRun();
}

function win() {
	const encounter = run().encounters[0] as Encounter;
	// The experience adds up to 15 a win, which the wilds test relies on.
	closeBattle({ encounter, won: true, dmgMap, xpMap: { a: 10, b: 5 } });
	fillRun();
}

// The pet store is left out, since `start` replaces its pets.
beforeEach(() => {
	for (const store of [useBattleStore, useGeneralStore, useMainStore])
		store.getState().reset();
});

// A row holds the team, the foes before and the foes after. For 60 and 80 the floor is 60 - 10 =
// 50, so 45 rises to 50 and 52 stays. For 8 it is 3, and a pet at 100 lifts all foes to 100.
test.each([
	[
		[60, 80],
		[45, 52],
		[50, 52],
	],
	[[8], [2, 4], [3, 4]],
	[[6], [1], [1]],
	[[50], [1], [45]],
	[[51], [1], [41]],
	[
		[3, 100],
		[1, 86],
		[100, 100],
	],
])("a team of levels %j meets foes of %j at %j", (team, before, after) => {
	const scaled = scaleFoes(atLevels(before), atLevels(team));
	expect(scaled.map(({ level }) => level)).toEqual(after);
});

test("a horde gives way to the challenger's team, which one win clears", () => {
	start(Npc.Char, 4, [70]);
	expect(run()).toMatchObject({ active: true, depth: 1, scaled: true });
	expect(foes().map(({ level, stage }) => [level, stage])).toEqual(
		Array(3).fill([60, 4]),
	);
	// The horde goes one encounter at a time, and those left keep their `idx`.
	win();
	expect(run().encounters.map(({ idx }) => idx)).toEqual([1, 2]);
	expect(run().dmgMap).toEqual(dmgMap);
	win();
	win();
	expect(
		run().encounters.map(
			({ type, pets }) =>
				`${EnemyType[type]} ${pets.map(({ name, level }) => name + level)}`,
		),
	).toEqual([
		"boss Checkers60,Ace60,Chip60",
		"boss Ace60,Checkers60,Chip60",
		"boss Chip60,Checkers60,Ace60",
	]);
	// A single win over an encounter of type boss empties the whole list. At depth 2 `fillRun`
	// adds nothing, so the run waits to be ended.
	win();
	expect(run()).toMatchObject({ active: true, depth: 2, encounters: [] });

	// The floor is now 55 - 10 = 45, which lifts no foe of this horde, so `scaled` stays false.
	start(Npc.Char, 4, [55]);
	expect(run()).toMatchObject({ depth: 1, scaled: false, dmgMap: {} });
});

test("the wilds refill, carry no damage, and count only this run's experience", () => {
	// A leftover total from an earlier run, which the setup must clear.
	run().set({ wildsRunTotalXP: 999 });
	start(Npc.Wilds, 1, [56, 70]);
	// Thirty wins use up ten sets of three. The lowest pet is 56, so foes start at 56 - 10 = 46
	// and end at the highest pet's 70.
	for (let wins = 0; wins < 30; wins++) {
		for (const { level, speciesId } of foes()) {
			expect(level >= 46 && level <= 70 && speciesId <= SpeciesId.Wonder).toBe(
				true,
			);
		}
		win();
	}
	expect(run()).toMatchObject({ depth: 1, encounters: { length: 3 } });
	expect(run().dmgMap).toEqual({});
	// 30 wins of 15 experience make 450; the 999 isn't in it.
	expect(leaveRun()).toBe(450);
	expect(run()).toMatchObject({ active: false, wildsRunTotalXP: 0 });
});

test("every boss run comes back from the device as it was", () => {
	for (const boss of bossList) {
		setUpBossRun(boss);
		// The round trip through JSON drops what can't be stored, and an empty `mended` means that
		// the shape check had nothing to repair.
		const stored = JSON.parse(JSON.stringify(run()));
		expect(useBattleStore.checkShapes(stored).mended).toEqual([]);
	}
});

test("a first win opens the next stage and is owed its reward; a repeat only counts", () => {
	rememberStage(Npc.Pandora, 1);
	start(Npc.Pandora, 1, [20]);
	updateChallengerReputationPoints(-2);
	// Clearing Pandora's stage 1 puts Tilde next with stage 2 selected, though Tilde has no win
	// yet. The same entry is expected after the repeat, which must leave it alone.
	const Tilde = {
		highestStageBeaten: 0,
		winCount: 0,
		reputationPoints: 0,
		lastStageSelected: 2,
		isNextUp: true,
	};
	expect(general()).toMatchObject({
		lastChallengerSelected: Npc.HoodedFigure,
		challengersClearedMap: {
			[Npc.Pandora]: {
				highestStageBeaten: 1,
				winCount: 1,
				reputationPoints: -2,
			},
			[Npc.Tilde]: Tilde,
		},
	});
	const owed = run().owedReward?.items ?? [];
	// A tea and a Ghost mushroom are certain, so there are at least two entries.
	expect(owed.length).toBeGreaterThan(1);

	// The first clear moved the selection on. Setting it back shows that a repeat leaves it where
	// it is.
	general().set({ lastChallengerSelected: Npc.Pandora });
	start(Npc.Pandora, 1, [20]);
	// Setting up the second run has paid the debt of the first.
	expect(useMainStore.getState().items).toEqual(expect.arrayContaining(owed));
	// The points add up over the clears: -2 + 5 = 3.
	updateChallengerReputationPoints(5);
	expect(run().owedReward).toBeUndefined();
	expect(general()).toMatchObject({
		lastChallengerSelected: Npc.Pandora,
		challengersClearedMap: {
			[Npc.Pandora]: { winCount: 2, reputationPoints: 3 },
			[Npc.Tilde]: Tilde,
		},
	});
});

test("the slot of a pet that has gone or is unknown here stays empty", () => {
	const pets = [
		genWildPet({ id: "a" }),
		genWildPet({ id: "b", name: "B", speciesId: 999 as SpeciesId }),
		genWildPet({ id: "c" }),
	];
	expect(
		teamSlots(["a", "gone", "b", "", "c"], pets).map((pet) => pet?.id),
	).toEqual(["a", undefined, undefined, undefined, "c"]);
});
