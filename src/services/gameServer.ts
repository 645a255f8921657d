import { isIos } from "#/platform/build";
import { nbApiUrl } from "#/platform/buildSettings";
import { appVersion } from "#/platform/version";
import { deviceKey } from "./deviceKey";

/** Grows when the app and the server would misunderstand each other. */
export const PLOVAN_PROTOCOL = "1";

export const appPlatform = isIos ? "ios" : "android";

export async function nbApiHeaders(): Promise<Record<string, string>> {
	const key = await deviceKey();
	return {
		"x-app-version": appVersion(),
		"x-app-protocol": PLOVAN_PROTOCOL,
		"x-app-platform": appPlatform,
		...(key && { "x-device-key": key }),
	};
}

/** A plain request to the game server. Rejects only when no answer came. */
export async function nbApiFetch(
	path: string,
	options: RequestInit = {},
): Promise<Response> {
	return fetch(nbApiUrl + path, {
		...options,
		headers: { ...(await nbApiHeaders()), ...options.headers },
	});
}
