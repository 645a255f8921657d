export interface RestoreAttempt {
	/** Whether the caller still waits for the answer. */
	isStillWanted: () => boolean;
	/** Called right before the credential goes to the server. */
	onSubmitting: () => void;
}

/** Whether this phone keeps a credential across installs of the game. */
export function isRestoreCredentialsAvailable(): boolean {
	return false;
}

/** Signs the player back in without a question; true once their world is loaded. */
export async function restoreSignInFromRestoreCredential(
	_attempt: RestoreAttempt,
): Promise<boolean> {
	return false;
}
