/*
 * Decides when syncs run, and when the screens wait for one. Starting it syncs at once, then
 * listens to the phone's life cycle and arms timers that suit the current sync mode. A change of
 * mode swaps those timers for new ones. The stopper ends the listening and the timers, but not a
 * sync or hold already under way.
 */
import { useEffect } from "react";
import { ONE_MINUTE } from "#/lib/time";
import { lifeCycleState, listenToLifeCycle } from "#/platform/appState";
import { type SyncMode, useSyncStore } from "#/state/sync";
import { syncPlovan } from "./engine";
import { holdUntilSettled } from "./hold";
import type { SyncTrigger } from "./sendSync";
import { watchPlovan } from "./snapshot";

const pollPeriod: Record<SyncMode, number> = {
	"single-device": 5 * ONE_MINUTE,
	"multi-device": ONE_MINUTE,
};

const quietPeriod = 15_000;
const longestBurst = ONE_MINUTE;

/** Syncs when the player pauses, and once a minute if they never do. */
function syncAfterChanges(): () => void {
	let quiet: ReturnType<typeof setTimeout> | undefined;
	let burst: typeof quiet;
	function cancel() {
		clearTimeout(quiet);
		clearTimeout(burst);
		// Must be emptied, or `??=` would never start another burst timer. `quiet` is simply
		// overwritten.
		burst = undefined;
	}
	function sync() {
		// Clears the other timer too, so that one burst of changes doesn't sync twice.
		cancel();
		syncPlovan("change");
	}
	const stopWatching = watchPlovan(() => {
		clearTimeout(quiet);
		quiet = setTimeout(sync, quietPeriod);
		burst ??= setTimeout(sync, longestBurst);
	});
	return () => {
		stopWatching();
		cancel();
	};
}

function arm(mode: SyncMode): () => void {
	const polling = setInterval(() => {
		// The timer goes on ticking while the app is away; those ticks are just skipped.
		if (lifeCycleState() === "active") syncPlovan("interval");
	}, pollPeriod[mode]);
	const stopChanges = mode === "multi-device" ? syncAfterChanges() : undefined;
	return () => {
		clearInterval(polling);
		stopChanges?.();
	};
}

/** Another device may have changed a shared world, so its screens wait for the sync. */
function syncThenRelease(trigger: SyncTrigger, cover: boolean): void {
	const sync = syncPlovan(trigger);
	const isShared = useSyncStore.getState().mode === "multi-device";
	holdUntilSettled(sync, { cover: cover && isShared, holdScreens: isShared });
}

/** Syncs at launch, on leaving and coming back, every few minutes in between, and soon after a shared world changes. */
export function startSyncTriggers(): () => void {
	syncThenRelease("launch", true);

	let state = lifeCycleState();
	// Outlasts an "inactive" on the way back, which `state` alone would forget.
	let wasInBackground = state === "background";
	const stopListening = listenToLifeCycle((next) => {
		if (next === "background") wasInBackground = true;
		if (next === "active" && state !== "active") {
			syncThenRelease("foreground", wasInBackground);
			wasInBackground = false;
		} else if (next !== "active" && state === "active") {
			syncPlovan("background");
		}
		// Comes last, since the branches above compare with the state before.
		state = next;
	});

	let disarm = arm(useSyncStore.getState().mode);
	const stopFollowing = useSyncStore.subscribe(({ mode }, previous) => {
		// Other updates of the store must not restart the polling period, or frequent ones could
		// keep it from ever running out.
		if (mode === previous.mode) return;
		disarm();
		disarm = arm(mode);
	});

	return () => {
		stopListening();
		stopFollowing();
		disarm();
	};
}

export function usePlovanSyncTriggers(): void {
	useEffect(startSyncTriggers, []);
}
