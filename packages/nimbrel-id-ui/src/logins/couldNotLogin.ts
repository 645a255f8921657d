/*
 * Turns a failed sign-in into texts for the player: `rate_limited` has a message of its own, and
 * any other error reads as a network failure.
 */
import {
	defaultIdentityTranslate,
	type IdentityMessage,
	type IdentityTranslate,
} from "../translator";
import { errorCode } from "./errorCode";
import type { SignInProvider } from "./providers";

export interface LoginErrorInfo {
	provider: SignInProvider;
	title: string;
	message?: string;
	/** Replaces the two texts when shown, in the language of that moment. */
	translation?: { title: IdentityMessage; message?: IdentityMessage };
}

export function couldNotLogin(
	provider: SignInProvider,
	error: unknown,
	translator?: IdentityTranslate,
): LoginErrorInfo {
	const t = translator ?? defaultIdentityTranslate;
	const key =
		errorCode(error) === "rate_limited"
			? "errors.rateLimited"
			: "errors.network";
	const info = { provider, title: t("login.failed"), message: t(key) };
	// Keys go along only if a translator was passed; without them `LoginError` shows the fixed
	// default texts.
	return translator
		? {
				...info,
				translation: { title: { key: "login.failed" }, message: { key } },
			}
		: info;
}
