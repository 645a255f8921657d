/** Keeps exactly one credential on the phone, for the id under which the world is linked. */
import { trackEvent } from "#/platform/analytics";
import { reportError } from "#/platform/crashReports";
import { silentGoogleIdToken } from "#/platform/googleSignIn";
import {
	clearRestoreCredential,
	createRestoreCredential,
	isRestoreCredentialsAvailable,
} from "#/platform/restoreCredentials";
import { isRestoreUnavailable } from "#/platform/restoreUnavailable";
import { identityClient } from "#/services/account/identityClient";
import { apiClient } from "#/services/apiClient";
import { useMainStore } from "#/state/main";
import { isJoining } from "../sync/engine";

const RATE_LIMITED = "Too many requests, try again soon.";

let queue = Promise.resolve();
let isEnsureQueued = false;
/** Every forget raises it, so that work which began before drops its result. */
let epoch = 0;
/** The server's permission for one registration. */
let cachedGrant: string | undefined;

export function reportUnexpected(error: unknown): void {
	if (!isRestoreUnavailable(error)) reportError(error);
}

function enqueue(job: () => Promise<void>): Promise<void> {
	queue = queue.then(job).catch(reportUnexpected);
	return queue;
}

/** The linked id, as long as no credential is known to be backed up for it. Before a join is through it would be the last account's. */
function unregisteredId(): string {
	if (isJoining()) return "";
	const { nbDeviceId, restoreCredentialDeviceId } = useMainStore.getState();
	return nbDeviceId === restoreCredentialDeviceId ? "" : nbDeviceId;
}

const grantOf = (
	answer: { restoreEnrollmentGrant?: string } | { error: string },
) => ("error" in answer ? undefined : answer.restoreEnrollmentGrant);

const grantForToken = (appDeviceId: string, accessToken: string) =>
	apiClient.public.getRestoreEnrollmentGrantWithNimbrelId
		.mutate({ appDeviceId, accessToken })
		.then(grantOf);

async function getEnrollmentGrant(appDeviceId: string) {
	if (cachedGrant) return cachedGrant;
	if (await identityClient.hasSession()) {
		const token = await identityClient.accessToken();
		const grant = await grantForToken(appDeviceId, token);
		if (grant) return grant;
	}
	const idToken = await silentGoogleIdToken();
	if (!idToken) return undefined;
	return apiClient.public.getRestoreEnrollmentGrantWithGoogle
		.mutate({ appDeviceId, idToken })
		.then(grantOf);
}

async function registerRestoreCredential(appDeviceId: string, since: number) {
	const grant = await getEnrollmentGrant(appDeviceId);
	if (!grant) return;
	const dropGrant = () => {
		if (cachedGrant === grant) cachedGrant = undefined;
	};
	const options =
		await apiClient.public.getRestoreCredentialRegistrationOptions.mutate({
			appDeviceId,
			grant,
		});
	if ("error" in options) {
		if (options.error !== RATE_LIMITED) dropGrant();
		return;
	}
	const { responseJson, cloudBackupEnabled } = await createRestoreCredential(
		options.requestJson,
	);
	const answer = await apiClient.public.registerRestoreCredential.mutate({
		appDeviceId,
		responseJson,
	});
	dropGrant();
	if ("error" in answer) {
		trackEvent("RestoreCredentialRegistrationRejected", {
			error: answer.error,
		});
		return;
	}
	trackEvent("RestoreCredentialRegistered", { cloudBackupEnabled });
	// One that isn't backed up is made again at the next start, when it may be.
	if (cloudBackupEnabled && epoch === since) {
		useMainStore.getState().set({ restoreCredentialDeviceId: appDeviceId });
	}
}

/** Queues a registration where one is due. */
export function ensureRestoreCredential(): void {
	if (isEnsureQueued || !isRestoreCredentialsAvailable()) return;
	if (!unregisteredId()) return;
	isEnsureQueued = true;
	const since = epoch;
	enqueue(async () => {
		if (epoch !== since) return;
		isEnsureQueued = false;
		const appDeviceId = unregisteredId();
		if (appDeviceId) await registerRestoreCredential(appDeviceId, since);
	});
}

export function setRestoreEnrollmentGrant(grant: string | undefined): void {
	if (!grant) return;
	cachedGrant = grant;
	ensureRestoreCredential();
}

export async function forgetRestoreCredential(
	ensureAfter = true,
): Promise<void> {
	epoch++;
	isEnsureQueued = false;
	cachedGrant = undefined;
	useMainStore.getState().set({ restoreCredentialDeviceId: "" });
	if (!isRestoreCredentialsAvailable()) return;
	await enqueue(clearRestoreCredential);
	if (ensureAfter) ensureRestoreCredential();
}

/** A credential made under a login that was replaced must not open the account any more. */
export async function renewRestoreCredential(
	accessToken: () => Promise<string>,
): Promise<void> {
	const { nbDeviceId } = useMainStore.getState();
	if (!isRestoreCredentialsAvailable() || !nbDeviceId) return;
	const forgotten = forgetRestoreCredential(false);
	const since = epoch;
	const isCurrent = () =>
		epoch === since && useMainStore.getState().nbDeviceId === nbDeviceId;
	await forgotten;
	if (!isCurrent()) return;
	try {
		const grant = await grantForToken(nbDeviceId, await accessToken());
		if (isCurrent()) setRestoreEnrollmentGrant(grant);
	} catch (error) {
		reportUnexpected(error);
	}
}
