import {
	GoogleSignin,
	isErrorWithCode,
	statusCodes,
} from "@react-native-google-signin/google-signin";
import { googleIosClientId, googleWebClientId } from "./buildSettings";

export type GoogleOutcome =
	| { kind: "signedIn"; idToken: string }
	| { kind: "cancelled" | "inProgress" | "noPlayServices" };

let isConfigured = false;

function configureGoogle() {
	if (isConfigured) return;
	GoogleSignin.configure({
		webClientId: googleWebClientId,
		iosClientId: googleIosClientId || undefined,
	});
	isConfigured = true;
}

/** Shows Google's dialog. With `signOutFirst` it asks anew which account is meant. */
export async function askGoogle(signOutFirst: boolean): Promise<GoogleOutcome> {
	configureGoogle();
	try {
		await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
		if (signOutFirst) await GoogleSignin.signOut();
		const answer = await GoogleSignin.signIn();
		if (answer.type !== "success") return { kind: "cancelled" };
		return { kind: "signedIn", idToken: answer.data.idToken ?? "" };
	} catch (error) {
		if (!isErrorWithCode(error)) throw error;
		switch (error.code) {
			case statusCodes.SIGN_IN_CANCELLED:
				return { kind: "cancelled" };
			case statusCodes.IN_PROGRESS:
				return { kind: "inProgress" };
			case statusCodes.PLAY_SERVICES_NOT_AVAILABLE:
				return { kind: "noPlayServices" };
			default:
				throw error;
		}
	}
}

/** The identity token of an earlier sign-in on this phone, without any dialog. */
export async function silentGoogleIdToken(): Promise<string | null> {
	configureGoogle();
	if (!GoogleSignin.hasPreviousSignIn()) return null;
	const answer = await GoogleSignin.signInSilently();
	return answer.type === "success" ? answer.data.idToken : null;
}
