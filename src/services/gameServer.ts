import { isIos } from "#/platform/build";
import { nbApiUrl } from "#/platform/buildSettings";
import { appVersion } from "#/platform/version";

/** Grows when the app and the server would misunderstand each other. */
export const PLOVAN_PROTOCOL = "1";

let readDeviceKey: () => Promise<string | null> = async () => null;

/** The accounts room holds the key that tells this phone from a copy of its storage. */
export function sendDeviceKey(read: () => Promise<string | null>): void {
	readDeviceKey = read;
}

export async function nbApiHeaders(): Promise<Record<string, string>> {
	const deviceKey = await readDeviceKey();
	return {
		"x-app-version": appVersion(),
		"x-app-protocol": PLOVAN_PROTOCOL,
		"x-app-platform": isIos ? "ios" : "android",
		...(deviceKey && { "x-device-key": deviceKey }),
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
