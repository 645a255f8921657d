import { beforeEach, expect, test, vi } from "vitest";
import { trackEvent } from "#/platform/analytics";
import { captureJpeg } from "#/platform/capture";
import { shareJpeg } from "#/platform/sharing";
import { useWellnessStore } from "#/state/wellness";
import { screen } from "#/testing/renderScreen";
import { days, openListOn } from "#/testing/wellnessWeek";

vi.mock("#/platform/analytics", { spy: true });
vi.mock("#/platform/capture");
vi.mock("#/platform/sharing");
beforeEach(() => vi.resetAllMocks());

test("the day's affirmation stays the same, and a repeat of it is filed once", async () => {
	const entry = { day: days.affirmation, affirmation: "I can." };
	const game = await openListOn(days.affirmation, {
		wellness4: { history: [entry] },
	});
	await game.press("Do again");
	const { text } = game.params() as { text: string };
	await game.back();
	await game.press("Do again");

	await game.press(/TAP AND HOLD/);
	await game.wait(4500);
	await game.press("Share");
	expect(trackEvent).toHaveBeenLastCalledWith(
		"WellnessNoteShare",
		expect.objectContaining({ text }),
	);
	await game.pressTwice("Next");
	expect(useWellnessStore.getState().history).toEqual([
		{ ...entry, extras: [{ affirmation: text }] },
	]);
	expect(game.route()).toBe("TodayWellnessCard");
});

test("who goes back from an affirmation gets another one", async () => {
	const game = await openListOn(days.affirmation);
	await game.press("Start");
	await game.press(/TAP AND HOLD/);
	await game.wait(4500);
	await game.press("Next");
	expect(game.route()).toBe("TransformGem");
	await game.back();
	await game.back();
	await game.press("Start");
	screen.getByRole("button", { name: /TAP AND HOLD/ });
});

test("a letter can be shared after a failed capture, and never reaches analytics", async () => {
	// Even one that happens to be a text of the game.
	const letter = "I can breathe out now.";
	vi.mocked(captureJpeg)
		.mockRejectedValueOnce(new Error("No room"))
		.mockResolvedValue("note.jpg");
	const game = await openListOn(days.letter);
	await game.press("Start");
	await game.type(letter);
	await game.press("Next");
	await game.wait(1000);

	await game.press("Share");
	expect(game.alert()).toContain("An error occured.");
	await game.press("OK");
	await game.pressTwice("Share");
	expect(shareJpeg).toHaveBeenCalledExactlyOnceWith("note.jpg");
	expect(JSON.stringify(vi.mocked(trackEvent).mock.calls)).not.toContain(
		letter,
	);

	await game.press("Next");
	expect(game.route()).toBe("TransformGem");
	expect(game.params()).toMatchObject({
		wellnessUpdateData: { friendship: letter },
	});
});
