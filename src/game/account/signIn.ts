import type { IdentityCredential } from "nimbrel-id-ui/client";
import { reportError } from "#/platform/crashReports";
import {
	endNimbrelIdSession,
	identityClient,
} from "#/services/account/identityClient";
import { apiClient } from "#/services/apiClient";
import { appPlatform } from "#/services/gameServer";
import { useMainStore } from "#/state/main";
import { finishSignIn, mayLoad, whileSigningIn } from "./finishSignIn";
import {
	type LoginFailure,
	type LoginProvider,
	sheetError,
} from "./loginErrors";

/** The game server has linked this install to an account. */
interface LinkedDevice {
	accountTag: string;
	hasBackup: boolean;
	data: {
		username: string | null;
		numPets: number;
		hasVerifiedNumber: boolean;
	};
	restoreEnrollmentGrant?: string;
}

export type DeviceSignInResult = LinkedDevice | { error: string };

/** A declined replacement and a failed join are "done" too: they show their own dialogs. */
export type SignInOutcome =
	{ kind: "done" } | { kind: "failed"; error: LoginFailure };

interface SignInSteps {
	appDeviceId: string;
	/** Stores the link. */
	connect: (linked: LinkedDevice) => void;
	/** Completes once the sheet is hidden. */
	closeSheet: () => Promise<void>;
}

interface NimbrelIdSignIn extends SignInSteps {
	credential: IdentityCredential;
	/** "check" only finds an account; "login" also makes one. */
	mode: "check" | "login";
}

const done = { kind: "done" } as const;

const refused = (error: string, provider: LoginProvider): SignInOutcome => ({
	kind: "failed",
	error: sheetError(error, provider),
});

const claimReward = () => useMainStore.getState().claimNimbrelIdReward();

/** A missing player ID never fails a sign-in: the account row asks for one again. */
export async function givePlayerId(username: string | null): Promise<void> {
	await identityClient
		.generatePlayerId(username || undefined)
		.catch(reportError);
}

/** Whether the game server is too old to know the pending identities. */
export function isPendingIdentityUnsupported(error: unknown): boolean {
	const { code } = Object(Object(error).data);
	return code === "NOT_FOUND" || code === "NOT_IMPLEMENTED";
}

export function signInOnThisPhone({
	appDeviceId,
	provider,
	attempt,
	connect,
	closeSheet,
	onConnected,
}: SignInSteps & {
	provider: LoginProvider;
	attempt: () => Promise<DeviceSignInResult>;
	onConnected?: () => void;
}): Promise<SignInOutcome> {
	return whileSigningIn(async () => {
		const answer = await attempt();
		if ("error" in answer) return refused(answer.error, provider);
		await closeSheet();
		const end = await finishSignIn({
			appDeviceId,
			accountTag: answer.accountTag,
			hasBackup: answer.hasBackup,
			connect: () => connect(answer),
		});
		if (end === "connected") onConnected?.();
		return done;
	});
}

/** No Nimbrel ID is made until the player has agreed and the game server commits. */
async function signInWithTicket(
	ticket: string,
	{ credential, mode, appDeviceId, connect, closeSheet }: NimbrelIdSignIn,
): Promise<SignInOutcome> {
	const { preparePendingIdentity, commitPendingIdentity } = apiClient.public;
	const prepared = await preparePendingIdentity.mutate({ ticket, mode });
	if ("error" in prepared) return refused(prepared.error, credential.provider);
	await closeSheet();
	if (!(await mayLoad(prepared))) return done;
	return whileSigningIn(async () => {
		const answer = await commitPendingIdentity.mutate({
			ticket,
			mode,
			expectedAccountTag: prepared.accountTag,
			expectedHasBackup: prepared.hasBackup,
			appDeviceId,
			platform: appPlatform,
		});
		if ("error" in answer) return refused(answer.error, credential.provider);
		if (!("accountTag" in answer))
			throw new Error("The answer names no account");
		await identityClient.acceptSession(answer.session);
		const end = await finishSignIn({
			appDeviceId,
			accountTag: answer.accountTag,
			// The player was asked already.
			hasBackup: false,
			connect: () => connect(answer),
		});
		if (end === "connected") {
			claimReward();
			await givePlayerId(answer.data.username);
		}
		return done;
	});
}

async function signInWithSession({
	credential,
	mode,
	appDeviceId,
	connect,
	closeSheet,
}: NimbrelIdSignIn): Promise<SignInOutcome> {
	const { checkNimbrelIdLogin, loginWithNimbrelId } = apiClient.public;
	const login = mode === "check" ? checkNimbrelIdLogin : loginWithNimbrelId;
	let linked: LinkedDevice | undefined;
	try {
		const outcome = await signInOnThisPhone({
			appDeviceId,
			provider: credential.provider,
			attempt: async () =>
				login.mutate({
					accessToken: await identityClient.accessToken(),
					appDeviceId,
					platform: appPlatform,
				}),
			connect(answer) {
				linked = answer;
				connect(answer);
			},
			closeSheet,
			onConnected: claimReward,
		});
		if (linked) await givePlayerId(linked.data.username);
		return outcome;
	} finally {
		// No account session outlives a sign-in that failed or was declined.
		if (!linked) await endNimbrelIdSession().catch(reportError);
	}
}

/** Signs in with a Google or Apple credential. Rejects when a server can't be reached. */
export async function signInWithNimbrelId(
	signIn: NimbrelIdSignIn,
): Promise<SignInOutcome> {
	const start = await identityClient.beginPlovanSignIn(signIn.credential);
	if (start.kind === "pending") {
		try {
			return await signInWithTicket(start.pendingTicket, signIn);
		} catch (error) {
			if (!isPendingIdentityUnsupported(error)) throw error;
			await identityClient.signIn(signIn.credential);
		}
	}
	return signInWithSession(signIn);
}
