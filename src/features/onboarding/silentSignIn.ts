import { useEffect, useState } from "react";
import { createTimers } from "#/lib/timers";
import { isRestoreCredentialsAvailable } from "#/platform/restoreCredentials";

const PATIENCE_MS = 8000;

/**
 * Looks once whether this phone can bring the player's world back by itself, and
 * calls `onEnd` when there is nothing more to wait for. Returns a function that cancels.
 */
export function trySilentSignIn(onEnd: () => void): () => void {
	let wanted = true;
	function end() {
		cancelTimeout();
		if (wanted) onEnd();
		wanted = false;
	}
	const cancelTimeout = createTimers().after(PATIENCE_MS, end);
	// Fetched late: what the title imports is part of every start.
	import("./restoreSignIn")
		.then(({ restoreSignInFromRestoreCredential }) =>
			restoreSignInFromRestoreCredential({
				isStillWanted: () => wanted,
				// From here on the service's own limit counts.
				onSubmitting: cancelTimeout,
			}),
		)
		.then(end, end);
	return () => {
		wanted = false;
		cancelTimeout();
	};
}

/** True while the player has to wait for it. */
export function useSilentSignIn(): boolean {
	const [restoring, setRestoring] = useState(isRestoreCredentialsAvailable);
	useEffect(() => {
		if (!isRestoreCredentialsAvailable()) return;
		return trySilentSignIn(() => setRestoring(false));
	}, []);
	return restoring;
}
