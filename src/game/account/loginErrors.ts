import type { LoginErrorInfo } from "nimbrel-id-ui";
import { providerNames } from "nimbrel-id-ui/providers";
import { describePlovanError, type PlovanMessage, plovanMessage } from "#/i18n";

export type LoginProvider = LoginErrorInfo["provider"];

/** A failed sign-in, whose texts are translated when the sheet shows them. */
export type LoginFailure = Omit<LoginErrorInfo, "title" | "message"> & {
	title: PlovanMessage | string;
	message?: PlovanMessage | string;
};

export const somethingWentWrong = plovanMessage(
	"ui:something_went_wrong_0c953ab32c",
	"Something went wrong.",
);

export const unableToReachServer = plovanMessage(
	"ui:unable_to_reach_server_9e90ae8972",
	"Unable to reach server.",
);

export const noAccount = plovanMessage(
	"ui:account.noAccount",
	"No account found",
);

export const USER_NOT_FOUND = "User not found.";

/** What the sheet says when the game server refuses a sign-in. */
export function sheetError(
	error: string,
	provider: LoginProvider,
): LoginFailure {
	if (error !== USER_NOT_FOUND) {
		return {
			provider,
			title: plovanMessage("ui:could_not_login_11f27ec232", "Could not login"),
			message: describePlovanError(error),
		};
	}
	return {
		provider,
		title: noAccount,
		message: plovanMessage(
			"ui:account.noProviderAccount",
			"There's no account for this {{provider}} login.",
			{ provider: providerNames[provider] },
		),
	};
}

export function webSignInError(
	code: string,
	provider: LoginProvider,
): LoginFailure {
	if (code !== "unknown") {
		return sheetError(
			code === "user-not-found" ? USER_NOT_FOUND : code,
			provider,
		);
	}
	return {
		provider,
		title: plovanMessage(
			"ui:an_unknown_error_occurred_30aa69b29d",
			"An unknown error occurred.",
		),
	};
}
