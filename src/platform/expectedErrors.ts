/** How a request that got no answer fails in Expo, React Native, Chromium, Firefox and Safari. */
const networkFailure =
	/(^|: )(fetch failed|Failed to fetch$|Load failed$)|Network request (failed|timed out)|NetworkError when attempting to fetch/;

export const isNetworkFailure = (message: string) =>
	networkFailure.test(message);

/**
 * Failures that are part of life on a phone and tell the team nothing. A text
 * matches when the message contains it, a pattern when it finds a match.
 */
export const plovanSentryIgnoreErrors: readonly (string | RegExp)[] = [
	"Failed to schedule the notification. Trigger of type: calendar is not supported on Android.",
	networkFailure,
	/ViewGroup\.(dispatchDraw|dispatchGetDisplayList)/,
	/contains null child at index/,
	/ExpoUpdates\.checkForUpdateAsync/,
	/Failed to download remote update/,
	/expo-updates emergency launch/,
	"NETWORK_ERROR",
	/A network error has occurred/,
	"Sign-in in progress",
	"Sign in in progress",
	/appsflyersdk\.com/i,
	/com\.appsflyer\.internal/i,
	/Unable to resolve host "[^"]*appsflyer[^"]*"/i,
	/Failed to connect to .*appsflyer/i,
	/SQLITE_FULL/i,
	/database or disk is full/,
	/NSPOSIXErrorDomain Code=28/,
	/NSCocoaErrorDomain Code=640/,
	/No space left on device/,
	/ENOSPC/,
	/DEVELOPER_ERROR/,
	/Developer_Error/i,
	/Follow troubleshooting instructions at https:\/\/react-native-google-signin\.github\.io/i,
	/Source is not authorized/,
	/UNAuthorizationStatus[=:]?\s*Denied/i,
	/UNErrorDomain Code=2003/,
	/Unable to open URL/,
	/Cannot prompt to authenticate until the request has finished loading/i,
	/Status code failure 400/i,
	/ExpoPushTokenManager\.getDevicePushTokenAsync/i,
	/User interaction is not allowed/i,
];

const attributionNetworkFailures = [
	/appsflyersdk\.com/i,
	/com\.appsflyer\.internal/i,
	/Unable to resolve host/i,
	/Failed to connect to /i,
	/No address associated with hostname/i,
	/NETWORK_ERROR/i,
	/A network error has occurred/i,
];

/** The message of anything that can be thrown. */
export function errorMessageOf(thrown: unknown): string {
	if (typeof thrown === "string") return thrown;
	if (typeof thrown === "object" && thrown !== null && "message" in thrown) {
		if (typeof thrown.message === "string") return thrown.message;
	}
	try {
		return String(thrown);
	} catch {
		return "";
	}
}

export function matchesPlovanSentryIgnore(message: string): boolean {
	return plovanSentryIgnoreErrors.some((expected) =>
		typeof expected === "string"
			? message.includes(expected)
			: expected.test(message),
	);
}

export function isExpectedAppsFlyerInitError(error: unknown): boolean {
	const message = errorMessageOf(error);
	return attributionNetworkFailures.some((expected) => expected.test(message));
}

/** Whether a caught error of a store or a sign-in needs no report. */
export function isExpectedStoreOrAuthError(error: unknown): boolean {
	const message = errorMessageOf(error);
	if (message === "") return false;
	if (matchesPlovanSentryIgnore(message)) return true;
	if (typeof error !== "object" || error === null || !("code" in error)) {
		return false;
	}
	return ["DEVELOPER_ERROR", "10"].includes(String(error.code));
}
