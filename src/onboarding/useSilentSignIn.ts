import { useEffect, useState } from "react";
import {
	isRestoreCredentialsAvailable,
	restoreSignInFromRestoreCredential,
} from "#/platform/restoreCredentials";

const PATIENCE_MS = 8000;

/**
 * Looks once whether this phone can bring the player's world back by itself.
 * True while the player has to wait for it.
 */
export function useSilentSignIn(): boolean {
	const [restoring, setRestoring] = useState(isRestoreCredentialsAvailable);
	useEffect(() => {
		if (!isRestoreCredentialsAvailable()) return;
		let wanted = true;
		const giveUp = () => {
			wanted = false;
			setRestoring(false);
		};
		const timer = setTimeout(giveUp, PATIENCE_MS);
		const stopTimer = () => clearTimeout(timer);
		restoreSignInFromRestoreCredential({
			isStillWanted: () => wanted,
			// From here on the service's own limit counts.
			onSubmitting: stopTimer,
		})
			.catch(() => false)
			.then(() => {
				stopTimer();
				if (wanted) setRestoring(false);
			});
		return () => {
			wanted = false;
			stopTimer();
		};
	}, []);
	return restoring;
}
