import { DefaultTheme, NavigationContainer } from "@react-navigation/native";
import { useFonts } from "expo-font";
import { useEffect, useLayoutEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { repairStarter } from "#/game/pets/starter";
import { useSyncHold } from "#/game/sync/hold";
import { loadOtherLanguages } from "#/i18n";
import { shareAudio } from "#/platform/audioSession";
import { followBrowserBack } from "#/platform/back";
import {
	reportError,
	tagCrashReports,
	watchRoutes,
} from "#/platform/crashReports";
import { hideNavigationBar } from "#/platform/navigationBar";
import { loadEmoji } from "#/platform/scriptFonts";
import { hideNativeSplash } from "#/platform/splash";
import { appVersion } from "#/platform/version";
import { useActivePetStore } from "#/state/activePets";
import { useBattleStore } from "#/state/battle";
import { useDraftStore } from "#/state/drafts";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { usePetLogStore } from "#/state/petLog";
import { usePetStore } from "#/state/pets";
import { usePlantStore } from "#/state/plants";
import { useShopStore } from "#/state/shop";
import { useSyncStore } from "#/state/sync";
import { useWellnessStore } from "#/state/wellness";
import { navigationRef } from "#/ui/navigation/navigation";
import { kitFontFiles } from "#/ui/text/fontFiles";
import { lightTheme } from "#/ui/theme";
import { AppRoot, fetchFirstScreen } from "./AppRoot";
import { ForegroundGate } from "./ForegroundGate";
import { plovanLinking } from "./linking";
import { SplashCover, SplashImage } from "./SplashImage";
import { initializePlovanLocalization } from "./start";
import { startAnewAfterFlight, ZoltProvider } from "./ZoltProvider";

const isLoaded = (store: { _hasHydrated: boolean }) => store._hasHydrated;

/** Whether every store that the game needs has been read. */
function useStoresLoaded(): boolean {
	return [
		useMainStore(isLoaded),
		useBattleStore(isLoaded),
		usePlantStore(isLoaded),
		useActivePetStore(isLoaded),
		usePetStore(isLoaded),
		usePetLogStore(isLoaded),
		useShopStore(isLoaded),
		useWellnessStore(isLoaded),
		useGeneralStore(isLoaded),
		useSyncStore(isLoaded),
		useDraftStore(isLoaded),
	].every(Boolean);
}

/** Whether the stores are read, and agree with each other. */
function useWorldReady(): boolean {
	const storesLoaded = useStoresLoaded();
	const [repaired, setRepaired] = useState(false);
	useLayoutEffect(() => {
		if (storesLoaded) repairStarter();
		setRepaired(storesLoaded);
	}, [storesLoaded]);
	return storesLoaded && repaired;
}

function useLanguageReady(): boolean {
	const [ready, setReady] = useState(false);
	useEffect(() => {
		let gone = false;
		initializePlovanLocalization()
			.catch(reportError)
			.finally(() => {
				if (!gone) setReady(true);
			});
		return () => {
			gone = true;
		};
	}, []);
	return ready;
}

function useFirstScreenFetched(): boolean {
	const isMainStoreLoaded = useMainStore(isLoaded);
	const [fetched, setFetched] = useState(false);
	useEffect(() => {
		if (!isMainStoreLoaded) return;
		// If it fails, the screen tries again and shows the error.
		const done = () => setFetched(true);
		fetchFirstScreen().then(done, done);
	}, [isMainStoreLoaded]);
	return fetched;
}

const linking = plovanLinking();

const theme = {
	...DefaultTheme,
	colors: { ...DefaultTheme.colors, background: lightTheme.pageBg },
};

function goBackInStack(): boolean {
	if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
	navigationRef.goBack();
	return true;
}

/** What can wait until the first screen is shown. */
function loadTheRest() {
	loadEmoji().catch(() => {});
	loadOtherLanguages().catch(() => {
		// A switch to one that is missing fetches it again.
	});
}

/** Shows the splash picture until the game can be played. */
export function SplashScreen() {
	const languageReady = useLanguageReady();
	const worldReady = useWorldReady();
	const screenFetched = useFirstScreenFetched();
	const [fontsLoaded, fontsFailed] = useFonts(kitFontFiles);
	const textsReady = languageReady && (fontsLoaded || fontsFailed !== null);
	useEffect(() => {
		tagCrashReports("pkgVersion", appVersion());
		shareAudio().catch(reportError);
		return followBrowserBack(goBackInStack);
	}, []);
	return (
		<>
			{textsReady && worldReady && screenFetched ? (
				<OpenGate />
			) : (
				<SplashImage />
			)}
			<SplashCover onGone={loadTheRest} />
			<ForegroundGate />
		</>
	);
}

function showGame() {
	hideNativeSplash();
	if (useGeneralStore.getState().immersiveMode !== false) hideNavigationBar();
}

function OpenGate() {
	const world = useSyncStore(({ outdated, lock }) => {
		if (outdated !== null) return "outdated";
		return lock !== null ? "locked" : "unlocked";
	});
	const isShared = useSyncStore(({ mode }) => mode === "multi-device");
	const screensReleased = useSyncHold((hold) => hold.screensReleased);
	return (
		<View style={styles.page} onLayout={showGame}>
			<ZoltProvider>
				{isShared && !screensReleased ? (
					<SplashImage />
				) : (
					// Another state of the world throws away every open screen.
					<NavigationContainer
						key={world}
						ref={navigationRef}
						linking={linking}
						theme={theme}
						documentTitle={{ enabled: false }}
						onReady={() => watchRoutes(navigationRef)}
						onStateChange={startAnewAfterFlight}
					>
						<AppRoot />
					</NavigationContainer>
				)}
			</ZoltProvider>
		</View>
	);
}

const styles = StyleSheet.create({ page: { flex: 1 } });
