import { type ReactNode, useEffect, useRef } from "react";
import { setCurrentUserForAnalytics } from "#/platform/analytics";
import { listenToLifeCycle } from "#/platform/appState";
import { releaseAudio } from "#/platform/audioSession";
import { isIos } from "#/platform/build";
import { installId } from "#/platform/installId";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { useSyncHold } from "#/sync/hold";
import { usePlovanSyncTriggers } from "#/sync/triggers";
import { refreshTrustedTime } from "./refreshTrustedTime";

/** Follows the server's clock after every sync on which the screens have waited. */
function useTrustedTime() {
	const released = useSyncHold((hold) => hold.released);
	const hasRefreshed = useRef(false);
	useEffect(() => {
		if (released === 0) return;
		const isFirst = !hasRefreshed.current;
		hasRefreshed.current = true;
		refreshTrustedTime(isFirst).catch(() => {
			// Without an answer everything stays as it was until the next sync.
		});
	}, [released]);
}

async function uploadPushToken(): Promise<void> {
	const { pushToken, hasSentPushToken, set } = useGeneralStore.getState();
	if (!pushToken || hasSentPushToken) return;
	const { apiClient } = await import("#/platform/apiClient");
	await apiClient.public.savePushToken.mutate({
		token: pushToken,
		appDeviceId: useMainStore.getState().nbDeviceId || (await installId()),
	});
	// The phone may have got another one meanwhile.
	if (useGeneralStore.getState().pushToken === pushToken) {
		set({ hasSentPushToken: true });
	}
}

/** Ties the game to the phone's life: it draws nothing and lives as long as the run. */
export function ZoltProvider({ children }: { children: ReactNode }) {
	usePlovanSyncTriggers();
	useTrustedTime();
	useEffect(() => {
		const stopListening = listenToLifeCycle((state) => {
			if (isIos && state === "background") releaseAudio().catch(() => {});
		});
		setCurrentUserForAnalytics();
		uploadPushToken().catch(() => {
			// The next start tries again.
		});
		return stopListening;
	}, []);
	return children;
}
