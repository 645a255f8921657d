import { hasJoined } from "#/game/account/finishSignIn";
import {
	forgetRestoreCredential,
	reportUnexpected,
	setRestoreEnrollmentGrant,
} from "#/game/account/restoreCredential";
import { registerForPushNotificationsAsync } from "#/game/reminders/push";
import { joinPlovan } from "#/game/sync/engine";
import { plovanText } from "#/i18n";
import { TimeoutError, withTimeout } from "#/lib/withTimeout";
import { trackEvent } from "#/platform/analytics";
import { installId } from "#/platform/installId";
import {
	getRestoreCredential,
	isRestoreCredentialsAvailable,
} from "#/platform/restoreCredentials";
import { apiClient } from "#/services/apiClient";
import { appPlatform } from "#/services/gameServer";
import { useGeneralStore } from "#/state/general";
import { ownInstallId, useSyncStore } from "#/state/sync";
import { setConnectedUser } from "./connectedUser";

const DEADLINE_MS = 20_000;

interface RestoreAttempt {
	/** Whether the caller still waits for the answer. */
	isStillWanted: () => boolean;
	/** Called right before the credential goes to the server. */
	onSubmitting: () => void;
}

/** The loaded world's push token is that of the old phone. */
async function renewPushToken() {
	const pushToken = await registerForPushNotificationsAsync(true, {
		prompt: false,
	});
	if (!pushToken) return;
	useGeneralStore.getState().set({ pushToken, hasSentPushToken: false });
}

async function submit(id: string, responseJson: string, signal: AbortSignal) {
	const answer = await apiClient.public.signInWithRestoreCredential.mutate(
		{ appDeviceId: id, platform: appPlatform, responseJson },
		{ signal },
	);
	if ("error" in answer) {
		trackEvent("RestoreSignInRejected", { error: answer.error });
		if ("revoked" in answer && answer.revoked) await forgetRestoreCredential();
		return false;
	}
	const { accountTag, hasBackup } = answer;
	const appDeviceId = ownInstallId(id, accountTag);
	const successTitle = plovanText(
		"ui:welcome_back_346181d6c9",
		"Welcome back!",
	);
	const backupLoaded =
		hasBackup &&
		!signal.aborted &&
		hasJoined(
			await joinPlovan({ appDeviceId, accountTag, successTitle, signal }),
		);
	const timedOut = signal.aborted;
	trackEvent("RestoreSignIn", { hasBackup, backupLoaded, timedOut });
	// A world that has come is linked whatever the deadline says, or it would never be saved again.
	if (!backupLoaded && (timedOut || hasBackup)) return false;
	// An empty account is joined by the next sync.
	if (!backupLoaded) {
		useSyncStore.getState().beginJoin({ appDeviceId, accountTag });
	}
	// The join may have given this install a new id.
	setConnectedUser(ownInstallId(appDeviceId, accountTag), answer.data);
	setRestoreEnrollmentGrant(answer.restoreEnrollmentGrant);
	if (backupLoaded) renewPushToken().catch(reportUnexpected);
	return backupLoaded;
}

/** Signs the player back in without a question; true once their world is loaded. */
export async function restoreSignInFromRestoreCredential({
	isStillWanted,
	onSubmitting,
}: RestoreAttempt): Promise<boolean> {
	if (!isRestoreCredentialsAvailable()) return false;
	const submission = new AbortController();
	const deadline = new TimeoutError("The restore sign-in timed out.");
	try {
		const options =
			await apiClient.public.getRestoreCredentialAuthenticationOptions.mutate();
		if ("error" in options) return false;
		const responseJson = await getRestoreCredential(options.requestJson);
		if (!responseJson || !isStillWanted()) return false;
		const id = await installId();
		if (!isStillWanted()) return false;
		onSubmitting();
		const submitted = submit(id, responseJson, submission.signal);
		return await withTimeout(submitted, DEADLINE_MS, deadline);
	} catch (error) {
		if (error === deadline) {
			submission.abort();
			trackEvent("RestoreSignInTimedOut");
		} else {
			trackEvent("RestoreSignInFailed");
			reportUnexpected(error);
		}
		return false;
	}
}
