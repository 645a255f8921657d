/*
 * Checks which release is due at a given time, that the notes fit their species, when the game
 * opens the notes by itself, and that the screen swaps highlights for full notes and back.
 */
import { expect, test } from "vitest";
import { TutProgress } from "#/data/ids";
import { latestReleaseDay } from "#/data/releaseDays";
import { SpeciesId } from "#/data/species";
import { renderPlovanMessage } from "#/i18n";
import { useGeneralStore } from "#/state/general";
import { renderGame, renderScreen, screen } from "#/testing/renderScreen";
import { releaseNotes } from "./releaseNotes";

// A release falls due to the second: one second before 19:00 it is still 20. Times before the
// first release, and text that is no date, give none.
test.each([
	["2026-10-01T19:00:00Z", 21],
	["2026-10-01T18:59:59Z", 20],
	["2026-05-15T00:00:00Z", 16],
	["2024-04-02T00:00:00Z", undefined],
	["", undefined],
	["soon", undefined],
])("at %j release %s is due", (now, id) => {
	expect(latestReleaseDay(now)?.id).toBe(id);
});

test("every release names the species that it shows", () => {
	for (const { petInfo, highlightNotes } of releaseNotes) {
		// SpeciesId maps the number back to its name, which the first highlight has to contain.
		expect(renderPlovanMessage(highlightNotes[0]?.subtitle)).toContain(
			SpeciesId[petInfo.speciesId ?? -1],
		);
	}
});

// Release 16 is due at the time used here, so having seen 15 opens the notes and having seen 16
// does not. A player still in the tutorial is not interrupted, yet 16 is marked as seen.
test.each([
	[TutProgress.done, 15, true],
	[TutProgress.done, 16, false],
	[TutProgress.placeTree, 0, false],
])(
	"the world at tutorial step %i, having seen %i, opens the notes: %s",
	async (tutProgress, updateSeen, opens) => {
		const game = await renderGame({
			main2: { tutProgress, shownCurrTutModal: true },
			general2: { trustedNowIso: "2026-05-15T00:00:00Z", updateSeen },
		});
		await game.wait(100);
		expect(game.route()).toBe(opens ? "ReleaseNotesModal" : "Plovan");
		expect(useGeneralStore.getState().updateSeen).toBe(16);
		// The second press must not close the world underneath.
		if (opens) await game.pressTwice("Okay!");
		await game.wait(1000);
		expect(game.stack()).toEqual(["Plovan"]);
	},
);

test("the full notes take the highlights' place", async () => {
	const game = await renderScreen("ReleaseNotesModal", undefined, {
		general2: { trustedNowIso: "2024-05-01T00:00:00Z", updateSeen: 1 },
	});
	await game.press("See more");
	// Mischief's nine and eleven items.
	expect(screen.getAllByText(/^• /)).toHaveLength(20);
	expect(screen.queryByText("New items")).toBeNull();
	await game.press("See less");
	screen.getByText("New items");
});
