import { expect, test, vi } from "vitest";
import { restartApp, saveBeforeRestart } from "./restart";
import * as updates from "./updates";

test.each([
	["is saved", async () => true, 1],
	["finds no room", async () => false, 0],
	["can't even be tried", () => new Promise<boolean>(() => {}), 0],
])(
	"where the last change %s, the code starts anew or not",
	async (_, save, times) => {
		vi.useFakeTimers();
		const reload = vi.spyOn(updates, "reloadApp").mockResolvedValue();
		saveBeforeRestart(save);
		const restart = restartApp().catch(() => {});
		await vi.advanceTimersByTimeAsync(60_000);
		await restart;
		expect(reload).toHaveBeenCalledTimes(times);
		reload.mockRestore();
		vi.useRealTimers();
	},
);
