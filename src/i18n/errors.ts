/*
 * Turns whatever was thrown or returned as an error into something that can be shown. The error's
 * code is looked up first in a table of known messages, then its text, with network failures
 * gathered under one code. What the table lacks is shown as its own text, unless that is blank, no
 * string or from an IdentityError, which gives a general message. Known results are untranslated
 * messages, so the language is chosen when they are rendered.
 */
import { USERNAME_PRICE, USERNAME_TOO_DEAR } from "#/data/prices";
import { isNetworkFailure } from "#/platform/expectedErrors";
import { type KeyMessage, type PlovanMessage, plovanMessage } from "./messages";

/**
 * What to say for the codes and texts of servers and sign-in libraries; without
 * any, for the English text itself.
 */
const knownErrors: readonly [KeyMessage, ...codesOrTexts: string[]][] = [
	[
		plovanMessage(
			"ui:error.googleSignIn",
			"Something went wrong with Google Sign-In",
		),
	],
	[
		plovanMessage(
			"ui:something_went_wrong_0c953ab32c",
			"Something went wrong.",
		),
	],
	[plovanMessage("ui:error.unexpected", "Unexpected error.")],
	[
		plovanMessage(
			"ui:error.accountUnavailable",
			"This account is unavailable.",
		),
		"account_unavailable",
	],
	[
		plovanMessage("ui:account.noAccount", "No account found"),
		"account_not_found",
	],
	[
		plovanMessage(
			"ui:error.verifyNimbrelId",
			"Could not verify your Nimbrel ID. Please sign in again.",
		),
		"signed_out",
		"session_changed",
		"invalid_id_token",
		"apple_code_required",
		"apple_code_invalid",
		"Could not verify your Nimbrel ID. Please sign in again.",
	],
	[
		plovanMessage(
			"ui:finish_your_pending_username_change_782c9d1aa3",
			"Finish your pending username change first.",
		),
	],
	[
		plovanMessage(
			"ui:you_need_1_000_gems_022630dd1d",
			"You need {{amount}} gems to change your username.",
			{ amount: USERNAME_PRICE },
		),
		USERNAME_TOO_DEAR,
	],
	[plovanMessage("ui:error.invalidCode", "Invalid code.")],
	[plovanMessage("ui:error.codeClaimed", "Code already claimed.")],
	[
		plovanMessage(
			"ui:error.codeAttempts",
			"Too many attempts. Please try again later.",
		),
	],
	[
		plovanMessage(
			"ui:chat.dailyLimit",
			"You're doing this too much, come back tomorrow.",
		),
	],
	[
		plovanMessage(
			"ui:error.rateLimited",
			"Too many requests. Please try again soon.",
		),
		"rate_limited",
		"TOO_MANY_REQUESTS",
		"Too many requests, try again soon.",
	],
	[
		plovanMessage(
			"ui:error.network",
			"Could not reach the server. Please try again.",
		),
		"network",
		"Can't reach server.",
	],
	[
		plovanMessage("ui:error.usernameTaken", "This username is already taken."),
		"Username taken.",
		"taken",
		"This username is taken.",
		"Username already taken",
	],
	[
		plovanMessage("ui:error.usernameRules", "Use 3–15 letters and numbers"),
		"length",
		"characters",
	],
	[
		plovanMessage("ui:error.usernameNotAllowed", "Choose a different username"),
		"Choose a different username.",
		"not_allowed",
	],
	[
		plovanMessage("ui:error.signInProgress", "Sign-in is already in progress."),
		"Sign in already in progress",
	],
	[
		plovanMessage(
			"ui:error.googleUnavailable",
			"Google Play Services are unavailable or need an update.",
		),
		"Google Play Services are not available or outdated",
	],
	[
		plovanMessage(
			"ui:error.usernameAppropriate",
			"Use 3–15 letters and numbers and an appropriate username.",
		),
	],
	[
		plovanMessage(
			"ui:error.accountChanged",
			"Your account changed. Please reopen this screen.",
		),
	],
	[
		plovanMessage(
			"ui:error.usernameRequestUsed",
			"This username request has already been used.",
		),
	],
	[
		plovanMessage(
			"ui:error.usernameChangeAvailable",
			"You already have a username change available.",
		),
	],
	[
		plovanMessage(
			"ui:error.usernameSignIn",
			"Sign in to change your username.",
		),
	],
	[
		plovanMessage(
			"ui:error.usernameChanged",
			"Your username changed. Please reopen this screen.",
		),
	],
	[
		plovanMessage(
			"ui:error.usernamePurchaseRequired",
			"Buy a username change first.",
		),
	],
	[
		plovanMessage(
			"ui:error.devicePaired",
			"This account is already connected to another device.",
		),
		"User already has a device paired.",
		"This account is already connected to another device.",
	],
	[
		plovanMessage(
			"ui:error.severalPlovanAccounts",
			"This Nimbrel ID's logins belong to more than one Plovan account. Please contact support.",
		),
	],
	[plovanMessage("ui:error.invalidToken", "Invalid token.")],
	[
		plovanMessage(
			"ui:error.anotherNimbrelId",
			"This account uses another Nimbrel ID.",
		),
	],
];

/**
 * Returns the message of the first row that matches exactly, capitals and full stops included. A
 * row without inputs is found by its English source. A row with inputs is found by these alone, so
 * its source counts only if it is listed too, as "Could not verify your Nimbrel ID. Please sign in
 * again." is.
 */
const findKnown = (codeOrText: string) =>
	knownErrors.find(([{ source }, ...inputs]) =>
		(inputs.length > 0 ? inputs : [source]).includes(codeOrText),
	)?.[0];

/** A message for any failure; a server's unknown text is shown as it is. */
export function describePlovanError(error: unknown): PlovanMessage | string {
	// Object() turns null and undefined into an empty object, which can be destructured where null
	// itself would throw. A plain string becomes a String object without code or message, hence
	// the separate case for strings below.
	const { code, message, name } = Object(error);
	const text = typeof error === "string" ? error : message;
	// The code goes first because it is more exact than the text: { code: "taken", message: "?" }
	// finds the row for a taken username though "?" means nothing. A missing code becomes
	// "undefined" and a numeric 7 becomes "7"; neither is in a row, so the text decides. The many
	// wordings of a network failure are replaced by "network", which has a row.
	const known =
		findKnown(String(code)) ??
		findKnown(isNetworkFailure(String(text)) ? "network" : String(text));
	// This comes before the check for IdentityError, so such an error still gets its specific
	// message when its code or text has a row.
	if (known) return known;
	// The account service's own texts are for developers.
	if (typeof text !== "string" || !text.trim() || name === "IdentityError") {
		// Also reached by null, by objects without a message and by texts of blanks only, so the
		// player never gets an empty error.
		return plovanMessage(
			"ui:error.unknown",
			"Something went wrong. Please try again.",
		);
	}
	// Returned untrimmed and in the language in which it came.
	return text;
}
