import * as Updates from "expo-updates";
import { useEffect, useRef } from "react";

/** An id is null when the service doesn't tell it. */
export type WaitingUpdate = { updateId: string | null };

export interface UpdateProgress {
	/** An update that is downloaded and waits for a restart. */
	downloaded: () => WaitingUpdate | undefined;
	/** Grows while a download runs. */
	progress: () => number;
}

export const updatesEnabled = Updates.isEnabled;
export const runningUpdateId = Updates.updateId;
export const isEmbeddedLaunch = Updates.isEmbeddedLaunch;
export const runtimeVersion = Updates.runtimeVersion ?? "";

export async function checkForUpdate(): Promise<WaitingUpdate | undefined> {
	const { isAvailable, manifest } = await Updates.checkForUpdateAsync();
	return isAvailable ? { updateId: manifest?.id ?? null } : undefined;
}

export async function downloadUpdate(): Promise<void> {
	await Updates.fetchUpdateAsync();
}

/** Saves nothing: that is for `restartApp`. */
export function reloadApp(): Promise<void> {
	return Updates.reloadAsync();
}

export function useUpdateProgress(): UpdateProgress {
	const { downloadedUpdate, isUpdatePending, downloadProgress } =
		Updates.useUpdates();
	const live = useRef({ downloadedUpdate, isUpdatePending, downloadProgress });
	useEffect(() => {
		live.current = { downloadedUpdate, isUpdatePending, downloadProgress };
	});
	return useRef({
		downloaded: () =>
			live.current.isUpdatePending
				? { updateId: live.current.downloadedUpdate?.updateId ?? null }
				: undefined,
		progress: () => live.current.downloadProgress ?? 0,
	}).current;
}
