import type { IdentityClient, IdentityCredential } from "nimbrel-id-ui/client";
import { reportError } from "#/platform/crashReports";
import {
	identityClient,
	withTrialSession,
} from "#/services/account/identityClient";
import { apiClient } from "#/services/apiClient";
import { appPlatform } from "#/services/gameServer";
import { useMainStore } from "#/state/main";
import {
	accountToBe,
	isAnAccountsPlovan,
	wouldCopyThisPlovan,
} from "../sync/ownership";
import {
	declineSignIn,
	joinAccount,
	mayLoad,
	type SignedIn,
	whileSigningIn,
} from "./finishSignIn";
import {
	type LoginFailure,
	type LoginProvider,
	sheetError,
	USER_NOT_FOUND,
} from "./loginErrors";

/** A declined replacement and a failed join are "done" too: they show their own dialogs. */
export type SignInOutcome =
	{ kind: "done" } | { kind: "failed"; error: LoginFailure };

interface NimbrelIdSignIn {
	credential: IdentityCredential;
	/** "check" only finds an account; "login" also makes one. */
	mode: "check" | "login";
	appDeviceId: string;
	/** Completes once the sheet is hidden. */
	closeSheet: () => Promise<void>;
}

type Keep = () => Promise<void>;

const done = { kind: "done" } as const;

const refused = (error: string, provider: LoginProvider): SignInOutcome => ({
	kind: "failed",
	error: sheetError(error, provider),
});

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

/** The session is kept once this is its account's install, or will be as soon as the join gets through. */
async function joinWithSession(
	appDeviceId: string,
	account: SignedIn,
	keep: Keep,
): Promise<void> {
	await joinAccount(appDeviceId, account, true);
	// A full device still holds the last account's world, and starts with it next time.
	const isStored = await useMainStore.flush().then(
		() => true,
		() => false,
	);
	if (!isStored || accountToBe() !== account.accountTag) return;
	await keep().then(() => givePlayerId(account.data.username), reportError);
}

/** No Nimbrel ID is made until the player has agreed and the game server commits. */
async function signInWithTicket(
	ticket: string,
	{ credential, mode, appDeviceId, closeSheet }: NimbrelIdSignIn,
	client: IdentityClient,
	keep: Keep,
): Promise<SignInOutcome> {
	const { preparePendingIdentity, commitPendingIdentity } = apiClient.public;
	const prepared = await preparePendingIdentity.mutate({ ticket, mode });
	if ("error" in prepared) return refused(prepared.error, credential.provider);
	if (wouldCopyThisPlovan(prepared)) {
		return refused(USER_NOT_FOUND, credential.provider);
	}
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
		await client.acceptSession(answer.session);
		await joinWithSession(appDeviceId, answer, keep);
		return done;
	});
}

function signInWithSession(
	{ credential, mode, appDeviceId, closeSheet }: NimbrelIdSignIn,
	client: IdentityClient,
	keep: Keep,
): Promise<SignInOutcome> {
	const { checkNimbrelIdLogin, loginWithNimbrelId } = apiClient.public;
	const login = mode === "check" ? checkNimbrelIdLogin : loginWithNimbrelId;
	return whileSigningIn(async () => {
		const answer = await login.mutate({
			accessToken: await client.accessToken(),
			appDeviceId,
			platform: appPlatform,
		});
		if ("error" in answer) return refused(answer.error, credential.provider);
		if (wouldCopyThisPlovan(answer)) {
			await declineSignIn(appDeviceId);
			return refused(USER_NOT_FOUND, credential.provider);
		}
		await closeSheet();
		if (await mayLoad(answer)) await joinWithSession(appDeviceId, answer, keep);
		else await declineSignIn(appDeviceId);
		return done;
	});
}

/** Signs in with a Google or Apple credential. Rejects when a server can't be reached. */
export const signInWithNimbrelId = (
	given: NimbrelIdSignIn,
): Promise<SignInOutcome> =>
	withTrialSession(async (client, keep) => {
		const signIn: NimbrelIdSignIn = isAnAccountsPlovan()
			? { ...given, mode: "check" }
			: given;
		const start = await client.beginPlovanSignIn(signIn.credential);
		if (start.kind === "pending") {
			try {
				return await signInWithTicket(
					start.pendingTicket,
					signIn,
					client,
					keep,
				);
			} catch (error) {
				if (!isPendingIdentityUnsupported(error)) throw error;
				await client.signIn(signIn.credential);
			}
		}
		return signInWithSession(signIn, client, keep);
	});
