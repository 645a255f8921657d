import { useSyncExternalStore } from "react";
import { getDayString, ONE_MINUTE } from "#/lib/time";
import { listenToLifeCycle } from "#/platform/appState";

function watchTheDay(onChange: () => void) {
	const stopListening = listenToLifeCycle(onChange);
	const checking = setInterval(onChange, ONE_MINUTE);
	return () => {
		stopListening();
		clearInterval(checking);
	};
}

/** Today's local day. Redraws soon after midnight, and when the player comes back on another day. */
export const useToday = () =>
	useSyncExternalStore(watchTheDay, () => getDayString());
