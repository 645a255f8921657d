import { useEffect } from "react";
import { ONE_MINUTE } from "#/lib/time";
import { lifeCycleState, listenToLifeCycle } from "#/platform/appState";
import { type SyncMode, useSyncStore } from "#/state/sync";
import { type SyncTrigger, syncPlovan } from "./engine";
import { holdUntilSettled } from "./hold";

const pollPeriod: Record<SyncMode, number> = {
	"single-device": 5 * ONE_MINUTE,
	"multi-device": ONE_MINUTE,
};

/** Another device may have changed a shared world, so its screens wait for the sync. */
function syncThenRelease(trigger: SyncTrigger, cover: boolean): void {
	const sync = syncPlovan(trigger);
	const isShared = useSyncStore.getState().mode === "multi-device";
	holdUntilSettled(sync, { cover: cover && isShared, holdScreens: isShared });
}

/** Syncs at launch, on leaving and coming back, and every few minutes in between. */
export function startSyncTriggers(): () => void {
	syncThenRelease("launch", true);

	let state = lifeCycleState();
	let wasInBackground = state === "background";
	const stopListening = listenToLifeCycle((next) => {
		if (next === "background") wasInBackground = true;
		if (next === "active" && state !== "active") {
			syncThenRelease("foreground", wasInBackground);
			wasInBackground = false;
		} else if (next !== "active" && state === "active") {
			syncPlovan("background");
		}
		state = next;
	});

	const poll = () =>
		setInterval(() => {
			if (lifeCycleState() === "active") syncPlovan("interval");
		}, pollPeriod[useSyncStore.getState().mode]);
	let polling = poll();
	const stopFollowing = useSyncStore.subscribe(({ mode }, previous) => {
		if (mode === previous.mode) return;
		clearInterval(polling);
		polling = poll();
	});

	return () => {
		stopListening();
		stopFollowing();
		clearInterval(polling);
	};
}

export function usePlovanSyncTriggers(): void {
	useEffect(startSyncTriggers, []);
}
