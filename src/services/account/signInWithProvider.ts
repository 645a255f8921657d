import { sha256 } from "@noble/hashes/sha2.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import {
	appleWebSignIn,
	type IdentityCredential,
	type IdentityProvider,
} from "nimbrel-id-ui/client";
import { openAuthSession, returnAddress } from "#/platform/browserSession";
import {
	appleServiceId,
	appleSignInUrl,
	nimbrelIdUrl,
} from "#/platform/buildSettings";
import { reportError } from "#/platform/crashReports";
import { isExpectedStoreOrAuthError } from "#/platform/expectedErrors";
import { askGoogle } from "#/platform/googleSignIn";

const APPLE_RETURN = "com.nimbrel://nimbrel-id/apple";

interface ProviderOptions {
	/** Proving a linked login again, or picking the one that replaces it. */
	purpose: "reauthenticate" | "replacement";
}

async function signInWithGoogle(
	signOutFirst: boolean,
): Promise<IdentityCredential | null> {
	const outcome = await askGoogle(signOutFirst).catch((error) => {
		if (!isExpectedStoreOrAuthError(error)) reportError(error);
		throw new Error("Something went wrong with Google Sign-In");
	});
	switch (outcome.kind) {
		case "cancelled":
			return null;
		case "inProgress":
			throw new Error("Sign in already in progress");
		case "noPlayServices":
			throw new Error("Google Play Services are not available or outdated");
		case "signedIn":
			if (!outcome.idToken) throw new Error("Something went wrong.");
			return { provider: "google", idToken: outcome.idToken };
	}
}

async function signInWithAppleWeb(ephemeral: boolean) {
	try {
		const request = appleWebSignIn({
			identityUrl: nimbrelIdUrl,
			returnUrl: returnAddress(APPLE_RETURN),
			sha256Hex: (text) => bytesToHex(sha256(utf8ToBytes(text))),
			clientId: appleServiceId,
			appleUrl: appleSignInUrl,
		});
		const returned = await openAuthSession(request.url, APPLE_RETURN, {
			ephemeral,
		});
		return returned === null ? null : request.credential(returned);
	} catch (error) {
		reportError(error);
		throw new Error("Something went wrong.");
	}
}

/** Asks the provider who the player is. Null when they cancelled; a failure's message is for `describePlovanError`. */
export const signInWithProvider = (
	provider: IdentityProvider,
	options?: ProviderOptions,
): Promise<IdentityCredential | null> =>
	provider === "apple"
		? signInWithAppleWeb(options?.purpose === "replacement")
		: signInWithGoogle(options !== undefined);
