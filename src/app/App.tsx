import { NimbrelIdHostProvider } from "nimbrel-id-ui/host";
import { NimbrelIdI18nProvider } from "nimbrel-id-ui/translation";
import { StatusBar, StyleSheet } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { ReducedMotionConfig, ReduceMotion } from "react-native-reanimated";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { plovanI18n, plovanText, usePlovanLanguage } from "#/i18n";
import { AlertHost } from "#/platform/alerts";
import { onBack } from "#/platform/back";
import { appleRelayDomain } from "#/platform/buildSettings";
import { withCrashReports } from "#/platform/crashReports";
import { lightTheme, ThemeProvider } from "#/ui/theme";
import { ErrorBoundary } from "./errors/ErrorBoundary";
import { SplashScreen } from "./SplashScreen";
import { start } from "./start";

start();

const accountHost = { onBack, relayDomain: appleRelayDomain };

/** Outside the gate and the boundary: a failure to start must be shown, too. */
function Alerts() {
	usePlovanLanguage();
	return <AlertHost okLabel={plovanText("ui:ok_565339bc4d", "OK")} />;
}

function PlovanApp() {
	return (
		<NimbrelIdI18nProvider i18n={plovanI18n}>
			<ErrorBoundary>
				<SafeAreaProvider>
					<ThemeProvider theme={lightTheme}>
						<GestureHandlerRootView style={styles.root}>
							<NimbrelIdHostProvider host={accountHost}>
								<SplashScreen />
							</NimbrelIdHostProvider>
							<ReducedMotionConfig mode={ReduceMotion.Never} />
						</GestureHandlerRootView>
					</ThemeProvider>
					<StatusBar barStyle="dark-content" />
				</SafeAreaProvider>
			</ErrorBoundary>
			<Alerts />
		</NimbrelIdI18nProvider>
	);
}

const styles = StyleSheet.create({ root: { flex: 1 } });

export const App = withCrashReports(PlovanApp);
