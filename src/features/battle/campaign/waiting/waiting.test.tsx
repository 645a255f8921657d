/*
 * Runs the waiting screen against a fixed opening time and a mocked update service. An update is
 * found by default, but its download is rejected, so the tests cover both ways an update can fail.
 */
import { expect, test, vi } from "vitest";
import { checkForUpdate } from "#/platform/updates";
import { renderScreen, screen } from "#/testing/renderScreen";

vi.mock("#/platform/buildSettings", async (original) => ({
	...(await original<object>()),
	newAreaOpensAt: new Date("2026-03-02T10:01:01").toISOString(),
}));
vi.mock("#/platform/updates", async (original) => ({
	...(await original<object>()),
	updatesEnabled: true,
	checkForUpdate: vi.fn(async () => ({ updateId: "next" })),
	downloadUpdate: () => Promise.reject(new Error("No room")),
}));

test("the update is offered at zero, and a failed download brings the screen back", async () => {
	const game = await renderScreen("BattleWaiting", undefined, {
		at: "2026-03-01T09:00",
	});
	// The start lies one day, one hour, one minute and one second before the opening. The minutes
	// may already read 00 if more than a second passes while rendering.
	expect(screen.getByRole("timer").textContent).toMatch(
		/^01Days01Hours0[01]Mins/,
	);
	expect(screen.queryByText("Get the latest version")).toBeNull();
	// Moves the clock past the opening, and a single tick then ends the countdown.
	vi.setSystemTime(new Date("2026-03-03"));
	await game.wait(1000);

	await game.press("Get the latest version");
	await game.press("OK");
	expect(JSON.stringify(game.alert())).toContain(
		"Something went wrong trying to update.",
	);
	expect(game.takeErrors()).toHaveLength(1);
	await game.press("OK");
	// The arrow is hidden during a download, so finding it shows that the loading state was
	// cleared.
	await game.press("Go back");
	expect(game.stack()).toEqual(["Plovan"]);
});

test("a check that fails is reported, and points to the store", async () => {
	// Rejects one call, after which the mock finds an update again.
	vi.mocked(checkForUpdate).mockRejectedValueOnce(new Error("No answer"));
	const game = await renderScreen("BattleWaiting", undefined, {
		at: "2026-03-03T09:00",
	});
	await game.wait(1000);
	await game.press("Get the latest version");
	expect(JSON.stringify(game.alert())).toContain("Try checking the app store.");
	expect(game.takeErrors()).toHaveLength(1);
});
