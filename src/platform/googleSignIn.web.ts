import { randomUuid } from "#/lib/uuid";
import { openAuthSession, returnAddress } from "./browserSession";
import { googleWebClientId, nimbrelIdUrl } from "./buildSettings";
import type { GoogleOutcome } from "./googleSignIn";

export type { GoogleOutcome };

const APP_LINK = "com.nimbrel://nimbrel-id/google";

let isAsking = false;

/** The stand-in's page plays Google's dialog, and always asks which account is meant. */
export async function askGoogle(
	_signOutFirst: boolean,
): Promise<GoogleOutcome> {
	if (isAsking) return { kind: "inProgress" };
	isAsking = true;
	try {
		const state = randomUuid();
		const query = new URLSearchParams({
			client_id: googleWebClientId,
			redirect_uri: returnAddress(APP_LINK),
			state,
		});
		const returned = await openAuthSession(
			`${nimbrelIdUrl}/auth/google?${query}`,
			APP_LINK,
		);
		if (returned === null) return { kind: "cancelled" };
		const answer = new URLSearchParams(returned.split("#")[1]);
		if (answer.get("state") !== state) {
			throw new Error("Google sign-in: state mismatch");
		}
		if (answer.has("error")) return { kind: "cancelled" };
		return { kind: "signedIn", idToken: answer.get("id_token") ?? "" };
	} finally {
		isAsking = false;
	}
}

export async function silentGoogleIdToken(): Promise<string | null> {
	return null;
}
