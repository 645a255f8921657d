import { answersOf } from "./answers";
import type { RestoreAttempt } from "./restoreCredentials";

export type { RestoreAttempt };

const answers = answersOf("restoreCredentials", {
	available: false,
	/** Milliseconds until the phone has looked for its credential. */
	searching: 0,
	/** Milliseconds that the server takes with the credential found; none is found without. */
	submitting: undefined as number | undefined,
});

const pause = (duration: number) =>
	new Promise((resolve) => setTimeout(resolve, duration));

export const isRestoreCredentialsAvailable = () => answers.available;

export async function restoreSignInFromRestoreCredential({
	isStillWanted,
	onSubmitting,
}: RestoreAttempt): Promise<boolean> {
	await pause(answers.searching);
	if (answers.submitting === undefined || !isStillWanted()) return false;
	onSubmitting();
	await pause(answers.submitting);
	return false;
}
