/*
 * Drives the sync triggers and holds through a pretended phone and a fake clock, with the engine's
 * sync replaced by one that notes its trigger and stays open until `settle` is called. `turn`
 * moves the phone through its states, `triggers` shows which syncs ran, and `hold` reads the state
 * of the screens. Each test keeps its stopper in `stop`, so that nothing it started reaches into
 * the next.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { LifeCycleState } from "#/platform/appState";
import { useMainStore } from "#/state/main";
import { useSyncStore } from "#/state/sync";
import * as engine from "./engine";
import { holdUntilSettled, useSyncHold } from "./hold";
import { startSyncTriggers } from "./triggers";

/**
 * Hoisted, because `vi.mock` is moved above the imports and its factory needs this object.
 */
const phone = vi.hoisted(() => ({
	state: "active" as LifeCycleState,
	listener: (_: LifeCycleState) => {},
}));
vi.mock("#/platform/appState", () => ({
	lifeCycleState: () => phone.state,
	listenToLifeCycle(listener: typeof phone.listener) {
		phone.listener = listener;
		return () => {
			phone.listener = () => {};
		};
	},
}));

function turn(...states: LifeCycleState[]) {
	for (const state of states) {
		// The state changes before the listener hears of it, so `lifeCycleState` already agrees
		// with what the listener is told.
		phone.state = state;
		phone.listener(state);
	}
}

let triggers: string[] = [];
let settle = () => {};
let stop = () => {};

beforeEach(() => {
	vi.useFakeTimers();
	phone.state = "active";
	triggers = [];
	useSyncStore.getState().wipe();
	useSyncHold.setState(useSyncHold.getInitialState(), true);
	vi.spyOn(engine, "syncPlovan").mockImplementation((trigger) => {
		triggers.push(trigger);
		return new Promise((resolve) => {
			// Each new sync overwrites this, so `settle` ends only the latest one.
			settle = () => resolve({ kind: "failed" });
		});
	});
});
afterEach(() => {
	// Stops while the fake clock is still in place, since the timers to be cleared belong to it.
	stop();
	stop = () => {};
	vi.useRealTimers();
	vi.restoreAllMocks();
});

const hold = () => {
	const { covered, released, screensReleased } = useSyncHold.getState();
	return [covered, released, screensReleased];
};

test("a world without an account is skipped, and its hold ends at once", async () => {
	vi.restoreAllMocks();
	useMainStore.getState().reset();
	expect(await engine.syncPlovan("launch")).toEqual({
		kind: "skipped",
		why: "not-linked",
	});
	stop = startSyncTriggers();
	// An unshared world never holds the screens back, so they are released at once; the hold
	// itself ends only when the promise's callbacks have run.
	expect(hold()).toEqual([false, 0, true]);
	await vi.advanceTimersByTimeAsync(0);
	expect(hold()).toEqual([false, 1, true]);
});

test("syncs follow the phone's life and a clock that rests in the background", () => {
	stop = startSyncTriggers();
	// Leaving counts once: "inactive" sends the background sync, and "background" after it sends
	// none. The 300 seconds then bring one interval sync, and the 600 in the background bring
	// none.
	turn("inactive", "background", "active");
	vi.advanceTimersByTime(300_000);
	turn("background");
	vi.advanceTimersByTime(600_000);
	expect(triggers).toEqual([
		"launch",
		"background",
		"foreground",
		"interval",
		"background",
	]);

	turn("active");
	triggers = [];
	useSyncStore.getState().recordInstalls(2);
	vi.advanceTimersByTime(120_000);
	expect(triggers).toEqual(["interval", "interval"]);
	stop();
	vi.advanceTimersByTime(600_000);
	turn("background");
	expect(triggers).toHaveLength(2);
});

test("a shared world waits for the launch, and is covered after the app was away", async () => {
	useSyncStore.getState().recordInstalls(2);
	stop = startSyncTriggers();
	vi.advanceTimersByTime(299);
	expect(hold()).toEqual([false, 0, false]);
	vi.advanceTimersByTime(1);
	expect(hold()).toEqual([true, 0, false]);
	// 299 + 1 + 2700 makes 3000 ms, where the hold ends although the sync is still open.
	vi.advanceTimersByTime(2700);
	expect(hold()).toEqual([false, 1, true]);

	// The app was only inactive, never in the background, so the hold runs without a cover.
	turn("inactive", "active");
	vi.advanceTimersByTime(300);
	expect(hold()).toEqual([false, 1, true]);
	settle();
	await vi.advanceTimersByTimeAsync(0);
	expect(hold()).toEqual([false, 2, true]);

	turn("background", "active");
	vi.advanceTimersByTime(300);
	expect(hold()).toEqual([true, 2, true]);
});

test("of two holds only the newer one covers and releases", async () => {
	const options = { cover: true, holdScreens: true };
	holdUntilSettled(new Promise(() => {}), options);
	vi.advanceTimersByTime(100);
	holdUntilSettled(Promise.reject(new Error("Offline")), options);
	// The second hold ends at once through its rejected sync. The first one's timers still fire,
	// at 300 and 3000 ms after its start, but it is no longer current, so the count stays at 1.
	await vi.advanceTimersByTimeAsync(5000);
	expect(hold()).toEqual([false, 1, true]);
});

test("a shared world syncs when the player pauses, and each minute if they never do", () => {
	const changeSyncs = () => triggers.filter((why) => why === "change").length;
	const playThenWait = (ms: number) => {
		useMainStore.getState().set(({ sm }) => ({ sm: sm + 1 }));
		vi.advanceTimersByTime(ms);
		return changeSyncs();
	};
	stop = startSyncTriggers();
	expect(playThenWait(20_000)).toBe(0);

	useSyncStore.getState().recordInstalls(2);
	expect([14_999, 15_000].map(playThenWait)).toEqual([0, 1]);
	// Every change restarts the 15 seconds of quiet, so ten-second gaps never let them run out.
	// The burst timer from the first change fires at 60 seconds, within the sixth wait.
	expect(Array(6).fill(10_000).map(playThenWait)).toEqual([1, 1, 1, 1, 1, 2]);

	playThenWait(1000);
	// Back to a single device with both timers running: disarming must cancel them, so no third
	// sync follows.
	useSyncStore.getState().recordInstalls(1);
	expect(playThenWait(60_000)).toBe(2);
});
