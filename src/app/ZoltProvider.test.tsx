import { expect, test, vi } from "vitest";
import { keepDraft } from "#/game/wellness/drafts";
import * as time from "#/lib/time";
import * as updates from "#/platform/updates";
import { useSyncStore } from "#/state/sync";
import { renderGame } from "#/testing/renderScreen";

test("after a flight the code starts anew once the world is in front, and cuts nothing short", async () => {
	const reload = vi.spyOn(updates, "reloadApp").mockResolvedValue();
	const game = await renderGame();
	const leaveAndReturn = async () => {
		const state = vi.spyOn(document, "visibilityState", "get");
		for (const next of ["hidden", "visible"] as const) {
			state.mockReturnValue(next);
			await game.act(() =>
				document.dispatchEvent(new Event("visibilitychange")),
			);
		}
		state.mockRestore();
		await game.wait(100);
	};
	// Each throws away the open screens.
	for (const isOutdated of [true, false]) {
		const { recordOutdated } = useSyncStore.getState();
		await game.act(() => recordOutdated(isOutdated));
	}
	await leaveAndReturn();
	await game.goTo("Settings");
	expect(reload).not.toHaveBeenCalled();
	vi.spyOn(time, "hasMissedZone").mockReturnValue(true);
	await leaveAndReturn();
	expect(reload).not.toHaveBeenCalled();
	let onDevice = "";
	reload.mockImplementation(async () => {
		onDevice = JSON.stringify({ ...localStorage });
	});
	keepDraft("chat", { text: "my last word" });
	await game.back();
	expect(reload).toHaveBeenCalledTimes(1);
	expect(onDevice).toContain("my last word");
});
