import { type ReactNode, useEffect, useRef } from "react";
import { followClock } from "#/game/days/followClock";
import { keepRemindersRinging } from "#/game/reminders/keepRinging";
import { schedulePlovanReminderNotif } from "#/game/reminders/ladder";
import { uploadPushToken } from "#/game/reminders/push";
import { isNotificationPermissionDenied } from "#/game/reminders/queue";
import { useSyncHold } from "#/game/sync/hold";
import { usePlovanSyncTriggers } from "#/game/sync/triggers";
import { writeDrafts } from "#/game/wellness/drafts";
import { hasMissedZone } from "#/lib/time";
import { setCurrentUserForAnalytics } from "#/platform/analytics";
import { lifeCycleState, listenToLifeCycle } from "#/platform/appState";
import { releaseAudio } from "#/platform/audioSession";
import { isIos } from "#/platform/build";
import { reportError } from "#/platform/crashReports";
import { restartApp, saveBeforeRestart } from "#/platform/restart";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { writeChanges } from "#/state/storage";
import { useSyncStore } from "#/state/sync";
import { navigationRef } from "#/ui/navigation/navigation";
import { refreshTrustedTime } from "./refreshTrustedTime";

/** Keeps the phone's restore credential in step with the link. An install that never had one loads nothing for it. */
function useRestoreCredential() {
	const nbDeviceId = useMainStore((main) => main.nbDeviceId);
	const isJoining = useSyncStore((sync) => sync.pendingJoin !== null);
	const lastSeen = useRef(nbDeviceId);
	useEffect(() => {
		if (isJoining) return;
		const wasLinked = lastSeen.current !== "";
		lastSeen.current = nbDeviceId;
		if (!nbDeviceId && !wasLinked) return;
		import("#/game/account/restoreCredential")
			.then(({ ensureRestoreCredential, forgetRestoreCredential }) =>
				nbDeviceId ? ensureRestoreCredential() : forgetRestoreCredential(),
			)
			.catch(reportError);
	}, [nbDeviceId, isJoining]);
}

/** The system may have ended the app while its sign-in page was open. */
async function finishInterruptedSignIn(): Promise<void> {
	const { attemptedNimbrelLogin, set } = useGeneralStore.getState();
	if (!attemptedNimbrelLogin) return;
	set({ attemptedNimbrelLogin: false });
	const { getZoltStatus } = await import("#/game/account/finishSignIn");
	await getZoltStatus();
}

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

async function uploadPushTokenOnce(): Promise<void> {
	const { pushToken, hasSentPushToken, set } = useGeneralStore.getState();
	if (!pushToken || hasSentPushToken) return;
	await uploadPushToken(pushToken);
	// The phone's push token may have changed meanwhile.
	if (useGeneralStore.getState().pushToken === pushToken) {
		set({ hasSentPushToken: true });
	}
}

/** The player is here: the reminders to come back move ahead. */
function welcome() {
	followClock();
	keepRemindersRinging().catch(reportError);
	schedulePlovanReminderNotif().catch((error) => {
		if (!isNotificationPermissionDenied(error)) reportError(error);
	});
}

let missesZone = false;

/**
 * After a flight the code starts anew, since only then it knows the new zone. That
 * would cut short a battle, a meditation or a sign-in, so it waits for the world
 * to be in front. Gives false where nothing has begun.
 */
export async function startAnewAfterFlight(): Promise<boolean> {
	if (!missesZone) return false;
	if (navigationRef.getCurrentRoute()?.name !== "Plovan") return false;
	// A full device may have room at the next look. What else can fail would fail again.
	if (!(await saveAll())) return false;
	missesZone = false;
	return restartApp().then(
		() => true,
		() => false,
	);
}

/** What the player typed last isn't even in the stores yet. */
function saveAll(): Promise<boolean> {
	writeDrafts();
	return writeChanges();
}

async function welcomeBack(): Promise<void> {
	missesZone = hasMissedZone();
	if (!(await startAnewAfterFlight())) welcome();
}

/** Ties the game to the phone's life: it draws nothing and lives as long as the run. */
export function ZoltProvider({ children }: { children: ReactNode }) {
	useRestoreCredential();
	usePlovanSyncTriggers();
	useTrustedTime();
	useEffect(() => {
		saveBeforeRestart(saveAll);
		// It remembers the zone in which the code has started.
		hasMissedZone();
		welcome();
		finishInterruptedSignIn().catch(() => {
			// The player can sign in again.
		});
		let last = lifeCycleState();
		const stopListening = listenToLifeCycle((state) => {
			if (last !== "active" && state === "active") welcomeBack();
			last = state;
			if (isIos && state === "background") releaseAudio().catch(() => {});
		});
		setCurrentUserForAnalytics();
		uploadPushTokenOnce().catch(() => {
			// The next start tries again.
		});
		return stopListening;
	}, []);
	return children;
}
