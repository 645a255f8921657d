import { TimeoutError, withTimeout } from "#/lib/withTimeout";
import { maybeOpenUrl } from "#/platform/links";
import { readStoreVersion, storeListingUrl } from "#/platform/storeListing";
import {
	checkForUpdate,
	updatesEnabled,
	type WaitingUpdate,
} from "#/platform/updates";
import { appVersion } from "#/platform/version";

export const OTA_UPDATE_CHECK_TIMEOUT_MS = 15_000;
export const APP_STORE_UPDATE_CHECK_TIMEOUT_MS = 15_000;

/** Code that the app can fetch and start by itself. */
export interface OtaUpdate {
	kind: "ota";
	updateId: string | null;
	downloaded: boolean;
}

export type UpdateCheckResult =
	OtaUpdate | { kind: "store" | "unknown" | "none" };

function isNewer(version: string, than: string): boolean {
	const [parts, others] = [version, than].map((text) =>
		text.split(".").map((part) => {
			if (!/^\d+$/.test(part)) throw new Error(`No version: ${text}`);
			return Number(part);
		}),
	) as [number[], number[]];
	for (let place = 0; place < Math.max(parts.length, others.length); place++) {
		const difference = (parts[place] ?? 0) - (others[place] ?? 0);
		if (difference !== 0) return difference > 0;
	}
	return false;
}

/** Null when the store can't be asked. */
export async function storeHasNewer(): Promise<boolean | null> {
	try {
		const version = await withTimeout(
			readStoreVersion(),
			APP_STORE_UPDATE_CHECK_TIMEOUT_MS,
			new TimeoutError("The store version check timed out."),
		);
		return isNewer(version, appVersion());
	} catch {
		return null;
	}
}

/** Looks for newer code first and for a newer version in the store after that. Never fails; `onError` hears why the look for code did. */
export async function findUpdate(
	downloaded: () => WaitingUpdate | undefined = () => undefined,
	onError?: (error: unknown) => void,
): Promise<UpdateCheckResult> {
	const waiting = (): OtaUpdate | undefined => {
		const update = downloaded();
		return update && { kind: "ota", ...update, downloaded: true };
	};
	const early = waiting();
	if (early) return early;

	let failed = false;
	if (updatesEnabled) {
		try {
			const update = await withTimeout(
				checkForUpdate(),
				OTA_UPDATE_CHECK_TIMEOUT_MS,
				new TimeoutError("The OTA update check timed out."),
			);
			if (update) return { kind: "ota", ...update, downloaded: false };
		} catch (error) {
			onError?.(error);
			failed = true;
		}
		const meanwhile = waiting();
		if (meanwhile) return meanwhile;
	}

	const newerInStore = await storeHasNewer();
	const late = waiting();
	if (late) return late;
	if (newerInStore) return { kind: "store" };
	return { kind: newerInStore === null || failed ? "unknown" : "none" };
}

export function openStore(): Promise<void> {
	return maybeOpenUrl(storeListingUrl);
}
