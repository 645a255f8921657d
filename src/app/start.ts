import { loadAsync } from "expo-font";
import { LogBox } from "react-native";
import { connectSpeciesLimit } from "#/data/speciesLimit";
import { refreshPlovanNotificationLanguage } from "#/game/reminders/language";
import { initializePlovanLanguage, plovanI18n } from "#/i18n";
import { setAnalyticsUser, setIsOrganic } from "#/platform/analytics";
import { listenToLifeCycle } from "#/platform/appState";
import { startAttribution } from "#/platform/attribution";
import {
	reportError,
	startCrashReports,
	tagCrashReports,
} from "#/platform/crashReports";
import { absorbDoubleClicks } from "#/platform/doubleClicks";
import { isExpectedAppsFlyerInitError } from "#/platform/expectedErrors";
import { letKeyboardPlay } from "#/platform/keyboard";
import { loadLanguageFont } from "#/platform/languageFont";
import { forceLeftToRight } from "#/platform/layoutDirection";
import { presentNotificationsBy } from "#/platform/notifications";
import { setPageLanguage } from "#/platform/pageLanguage";
import { letCoveredScreensRest } from "#/platform/screens";
import { shareWithTests } from "#/platform/shareWithTests";
import { holdNativeSplash } from "#/platform/splash";
import { isEmbeddedLaunch, runningUpdateId } from "#/platform/updates";
import { appVersion } from "#/platform/version";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { writeChanges } from "#/state/storage";
import { useSyncStore } from "#/state/sync";
import { navigationRef } from "#/ui/navigation/navigation";
import { kitFontFiles } from "#/ui/text/fontFiles";
import { fetchFirstScreen } from "./AppRoot";
import { handleNotification } from "./handleNotification";
import { loadRoutes } from "./loadRoutes";

/** Hands the tables and ports what they need of the rooms above them. */
function connect() {
	connectSpeciesLimit(() => useGeneralStore.getState().trustedMaxSpeciesId);
	plovanI18n.beforeLanguage(loadLanguageFont);
	setPageLanguage(plovanI18n.language);
	plovanI18n.onLanguageChanged(() => setPageLanguage(plovanI18n.language));

	const onMainStoreChange = () => {
		if (!useMainStore.getState()._hasHydrated) return;
		stopWaiting();
		setAnalyticsUser(() => useMainStore.getState().id);
		// A head start: the splash gate asks again and handles a failure.
		fetchFirstScreen().catch(() => {});
	};
	const stopWaiting = useMainStore.subscribe(onMainStoreChange);
	onMainStoreChange();
}

/** Everything that happens once, before the first frame. */
export function start() {
	presentNotificationsBy(handleNotification);
	startCrashReports();
	letCoveredScreensRest();
	absorbDoubleClicks();
	letKeyboardPlay();
	LogBox.ignoreLogs([
		"Error: Failed to schedule the notification. Trigger of type: calendar is not supported on Android.",
		"Sending `onAnimatedValueUpdate` with no listeners registered.",
		"Error thrown while updating the device push token with the server",
	]);
	tagCrashReports("update-id", runningUpdateId ?? "");
	tagCrashReports("update-embedded", String(isEmbeddedLaunch));
	tagCrashReports("pkg-version", appVersion());
	connect();
	startAttribution(setIsOrganic, (error) => {
		if (!isExpectedAppsFlyerInitError(error)) reportError(error);
	});
	shareWithTests({
		navigation: navigationRef,
		syncStore: useSyncStore,
		loadRoutes,
	});
	// A player who left to free up space expects it to help.
	listenToLifeCycle((state) => {
		if (state === "active") writeChanges();
	});
	holdNativeSplash();
	forceLeftToRight();
	// The gate waits for the typeface: the sooner it is on its way, the better.
	loadAsync(kitFontFiles).catch(() => {});
}

/** Sets the player's language, which scheduled notifications then follow. */
export async function initializePlovanLocalization(): Promise<void> {
	await initializePlovanLanguage();
	refreshPlovanNotificationLanguage({ onlyIfLocaleChanged: true }).catch(
		reportError,
	);
}
