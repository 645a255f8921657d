/*
 * Plays through the map in the rendered game: the course of a run, leaving it, the wandering foes
 * and the banner. Tests change the battle store directly to stand for a won fight, then check the
 * screen, the navigation stack and the store. Walks and pauses are passed with `game.wait`.
 */
import { expect, test, vi } from "vitest";
import { ChallengeType } from "#/data/ids";
import { Npc } from "#/data/npcs";
import { type BattleFields, useBattleStore } from "#/state/battle";
import { useGeneralStore } from "#/state/general";
import { fighter } from "#/testing/arena";
import { renderGame, screen, weekPets } from "#/testing/renderScreen";
import { makeEncounter } from "../runs/encounters";

// Keeps the other settings and sets the address, without which the banner is not drawn.
vi.mock("#/platform/buildSettings", async (original) => ({
	...(await original<object>()),
	siblingGameUrl: "https://store.example/drovik",
}));
// Never calls `onFinish`, so once a move has begun its marker stays and the pet doesn't walk on.
vi.mock("./PlayMoveAnimation", () => ({
	PlayMoveAnimation: () => <div data-testid="move" />,
}));

/**
 * The fields of `battle` come last and win over the defaults of a regular run at depth 1.
 */
const onTheMap = (battle: Partial<BattleFields>, answers = {}) =>
	renderGame({
		answers,
		battle: {
			active: true,
			depth: 1,
			challengeType: ChallengeType.regular,
			petIds: [weekPets.starter.id],
			...battle,
		},
	});
const run = () => useBattleStore.getState();
const horde = () => ({ encounters: [makeEncounter([fighter("Foe", 1)])] });

test("after the horde comes the challenger's team, and after that the challenger", async () => {
	const game = await onTheMap(horde());
	screen.getByText("Clear the horde to advance!");
	expect(screen.queryByLabelText("Tilde")).toBeNull();

	// Emptying the list is what a victory leaves behind. The map then fills the run again, this
	// time with the challenger's team.
	await game.act(() => run().set({ encounters: [] }));
	screen.getByText("Defeat Tilde team!");
	await game.pressTwice("Tilde");
	expect(game.params()).toEqual({ encounterId: run().encounters[0]?.id });
	await game.back();

	// The same step once more, but after depth 2 nothing is refilled, so the press leads to the
	// defeat screen, alone on the stack.
	await game.act(() => run().set({ encounters: [] }));
	await game.pressTwice("Tilde");
	expect(game.stack()).toEqual(["ChallengerDefeated"]);
});

test.each([
	[ChallengeType.regular, "QUIT", ["Plovan", "ChooseChallenger"], undefined],
	[ChallengeType.wilds, "End run", ["WildsRunEnded"], { wildsRunTotalXP: 70 }],
])(
	"run %i ends by %s only after a yes, and leaves no map behind",
	async (challengeType, button, stack, params) => {
		const game = await onTheMap({
			challengeType,
			npc: Npc.Wilds,
			wildsRunTotalXP: 70,
		});
		// A no comes first, to show that the run survives it and that the button still works
		// afterwards.
		await game.press(button);
		await game.press("No");
		expect(run().active).toBe(true);
		await game.pressTwice(button);
		await game.press("Yes");
		expect([game.stack(), game.params()]).toEqual([stack, params]);
		// The parameters above still hold 70 while the store is at 0, so the total was handed over
		// before it was cleared.
		expect(run()).toMatchObject({ active: false, wildsRunTotalXP: 0 });
	},
);

test("a foe shows a move after its second walk, and rests under the preview", async () => {
	const game = await onTheMap(horde());
	await game.wait(9000);
	await game.press("Foe");
	// A minute would be ample for a move on the open map, so finding none shows that the covered
	// map stood still.
	await game.wait(60_000);
	expect(screen.queryByTestId("move")).toBeNull();
	await game.back();
	// Once uncovered, the foe gets sixteen seconds to finish its walks, turn if it has to, and
	// begin.
	for (let second = 0; second < 16; second++) await game.wait(1000);
	screen.getByTestId("move");
});

test("on an old Android the foes only walk", async () => {
	const game = await onTheMap(horde(), { device: { isAndroid9OrLower: true } });
	// Nearly twice the time in which the test above sees a move.
	for (let second = 0; second < 30; second++) await game.wait(1000);
	expect(screen.queryByTestId("move")).toBeNull();
});

test("the banner opens the store, and stays away once it is closed", async () => {
	const game = await onTheMap(horde());
	// Keeps the press from opening a real window.
	vi.stubGlobal("open", vi.fn());
	await game.press(/^NIMBREL DROVIK/);
	expect(JSON.stringify(game.recorded("links"))).toContain("store.example");
	await game.press("Close");
	expect(useGeneralStore.getState().hideBanner).toEqual({ drovik: true });
	expect(screen.queryByText(/DROVIK/)).toBeNull();
});
