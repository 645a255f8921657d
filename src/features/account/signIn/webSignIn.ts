/** Discord and TikTok sign in on the game server's own pages. */
import { sha256 } from "@noble/hashes/sha2.js";
import { bytesToHex, randomBytes, utf8ToBytes } from "@noble/hashes/utils.js";
import { isAnAccountsPlovan } from "#/game/sync/ownership";
import { openAuthSession } from "#/platform/browserSession";
import { nbApiUrl } from "#/platform/buildSettings";
import { reportError } from "#/platform/crashReports";
import { apiClient } from "#/services/apiClient";
import { appPlatform, PLOVAN_PROTOCOL } from "#/services/gameServer";
import { useGeneralStore } from "#/state/general";

export type WebProvider = "discord" | "tiktok";

/** Only who knows the verifier can redeem the code that the page hands out (RFC 7636). */
export interface WebSignInVerifier {
	codeVerifier: string;
	codeChallenge: string;
}

export function createWebSignInVerifier(): WebSignInVerifier {
	const codeVerifier = bytesToHex(randomBytes(32));
	const digest = sha256(utf8ToBytes(codeVerifier));
	const codeChallenge = btoa(String.fromCharCode(...digest))
		.replaceAll("+", "-")
		.replaceAll("/", "_")
		.replaceAll("=", "");
	return { codeVerifier, codeChallenge };
}

export function webSignInUrl(
	provider: WebProvider,
	request: {
		appDeviceId: string;
		platform: string;
		loadBackup?: boolean;
		codeChallenge: string;
	},
): string {
	const { appDeviceId, platform, loadBackup, codeChallenge } = request;
	return [
		`${nbApiUrl}/auth/${provider}`,
		`?appDeviceId=${encodeURIComponent(`${appDeviceId}||${platform}`)}`,
		loadBackup ? "&wantsToLoadBackup=true" : "",
		`&codeChallenge=${codeChallenge}`,
		`&plovanProtocol=${PLOVAN_PROTOCOL}`,
	].join("");
}

/** What the page sent back, and the verifier of this visit. */
interface WebSignInReturn {
	query: URLSearchParams;
	codeVerifier: string;
}

/** Shows the provider's page. Null when the player closed it. */
export async function visitSignInPage(
	provider: WebProvider,
	appDeviceId: string,
	loadBackup: boolean,
): Promise<WebSignInReturn | null> {
	// If the system ends the app behind the browser, the next start finishes the sign-in.
	const noteAttempt = (attemptedNimbrelLogin: boolean) => {
		if (!loadBackup) useGeneralStore.getState().set({ attemptedNimbrelLogin });
	};
	noteAttempt(true);
	const { codeVerifier, codeChallenge } = createWebSignInVerifier();
	const url = webSignInUrl(provider, {
		appDeviceId,
		platform: appPlatform,
		loadBackup: loadBackup || isAnAccountsPlovan(),
		codeChallenge,
	});
	const returned = await openAuthSession(url, "nimbrel://").finally(() =>
		noteAttempt(false),
	);
	if (returned === null) return null;
	const query = new URLSearchParams(/\?([^#]*)/.exec(returned)?.[1]);
	return { query, codeVerifier };
}

/** Whether the install is linked now, or the code of what went wrong, if the page named one. */
export async function redeemReturn(
	{ query, codeVerifier }: WebSignInReturn,
	appDeviceId: string,
): Promise<{
	isLinked: boolean;
	error?: string | null;
	restoreEnrollmentGrant?: string;
}> {
	const code = query.get("signInCode");
	if (!code) return { isLinked: query.has("good"), error: query.get("error") };
	try {
		const answer = await apiClient.public.redeemWebSignIn.mutate({
			code,
			appDeviceId,
			codeVerifier,
		});
		if ("error" in answer) return { isLinked: false, error: answer.error };
		return { isLinked: true, ...answer };
	} catch (failure) {
		reportError(failure);
		const error = Object(failure).message || "Something went wrong.";
		return { isLinked: false, error };
	}
}
