/*
 * Tests the challenger choice and the boss list through the rendered app. Each test seeds the
 * general store, presses buttons by their visible names and then checks the screen, the navigation
 * stack or the stores. Together they cover what is open, what is remembered and that a run is
 * prepared without being started.
 */
import { expect, test } from "vitest";
import { ChallengeType } from "#/data/ids";
import { Npc } from "#/data/npcs";
import { useBattleStore } from "#/state/battle";
import { useGeneralStore } from "#/state/general";
import { renderScreen, screen } from "#/testing/renderScreen";

/**
 * Builds a full progress entry with one win; the second argument adds fields or replaces the
 * defaults.
 */
const beaten = (highestStageBeaten: number, more = {}) => ({
	highestStageBeaten,
	winCount: 1,
	reputationPoints: 0,
	...more,
});
/**
 * Names the matching buttons that can be pressed, in screen order. Disabled ones are dropped, and
 * the label is preferred to the text because tiles consist of pictures.
 */
const open = (name: RegExp) =>
	screen
		.queryAllByRole("button", { name })
		.filter((button) => button.getAttribute("aria-disabled") !== "true")
		.map((button) => button.getAttribute("aria-label") ?? button.textContent);
/**
 * Anchored at both ends, so a button that merely contains one of the names doesn't count as a
 * tile.
 */
const TILES =
	/^(Something Park Wilds|Hooded Figure|Tilde|Char|Hyphen|Alt|Volo|Pecunia|Promise|Pandora)$/;
const run = () => useBattleStore.getState();

test.each([
	["a new player", {}, ["Tilde"], ["Stage 1"]],
	["after Tilde", { [Npc.Tilde]: beaten(1) }, ["Tilde", "Char"], ["Stage 1"]],
	[
		"after Alt",
		{ [Npc.Alt]: beaten(1) },
		["Something Park Wilds", "Tilde", "Alt", "Volo"],
		["Stage 1"],
	],
	[
		"after Pandora's second stage",
		{ [Npc.Pandora]: beaten(2) },
		["Hooded Figure", "Tilde", "Pandora"],
		["Stage 1", "Stage 2", "Stage 3"],
	],
])(
	"the tiles and Tilde's stages that are open: %s",
	async (_, challengersClearedMap, tiles, stages) => {
		await renderScreen("ChooseChallenger", undefined, {
			general2: { challengersClearedMap },
		});
		// Tilde is open in every case. A win opens the challenger itself and the next one, and a
		// win over Alt also opens the Wilds.
		expect(open(TILES)).toEqual(tiles);
		expect(open(/^Stage/)).toEqual(stages);
	},
);

test("the chosen stage is remembered as a whole entry, and its run waits for a team", async () => {
	const game = await renderScreen("ChooseChallenger", undefined, {
		general2: {
			challengersClearedMap: {
				[Npc.Tilde]: beaten(2, { lastStageSelected: 7 }),
			},
		},
	});
	// The remembered 7 was brought down to 5.
	expect(screen.getByLabelText("Stage 5").getAttribute("aria-pressed")).toBe(
		"true",
	);
	await game.press("Char");
	await game.press("Stage 2");
	const { lastChallengerSelected, challengersClearedMap } =
		useGeneralStore.getState();
	// Char had no entry before. Picking a stage must create a complete one, since other code reads
	// its wins and points as numbers.
	expect(lastChallengerSelected).toBe(Npc.Char);
	expect(challengersClearedMap[Npc.Char]).toEqual(
		beaten(0, { winCount: 0, lastStageSelected: 2 }),
	);

	// Pressed twice, yet PickTeam may be on the stack just once. The run exists by then but is not
	// active.
	await game.pressTwice(/^Start challenge/);
	expect(game.stack()).toEqual(["Plovan", "ChooseChallenger", "PickTeam"]);
	expect(run()).toMatchObject({ npc: Npc.Char, stage: 2, active: false });

	// Going back must release the button, or this second start would do nothing and the run would
	// still be Char's.
	await game.back();
	await game.press("Tilde");
	await game.press(/^Start challenge/);
	expect(run().npc).toBe(Npc.Tilde);
});

test("the hooded figure leads to the bosses, of which each win opens one more", async () => {
	const game = await renderScreen("ChooseChallenger", undefined, {
		general2: {
			lastChallengerSelected: Npc.HoodedFigure,
			challengersClearedMap: { [Npc.Pandora]: beaten(1) },
			uberBossClearedMap: { 1: {} },
		},
	});
	expect(screen.getByText("HIGHEST BOSS").parentElement?.textContent).toContain(
		"1Brecht",
	);
	// Compared by identity below: opening the boss list must not write to the battle store at all.
	const before = run();
	await game.press(/^Start challenge/);
	expect(run()).toBe(before);
	// One beaten boss opens the first two, so 14 locked rows stand for a list of 16.
	expect(screen.getAllByLabelText("Locked boss")).toHaveLength(14);

	await game.pressTwice(/Jeff/);
	// The first two pages, Plovan and ChooseChallenger, are cut off.
	expect(game.stack().slice(2)).toEqual(["BossList", "PickTeam"]);
	expect(run()).toMatchObject({
		challengeType: ChallengeType.uber,
		encounters: [{ uberBossId: 2 }],
	});
});
