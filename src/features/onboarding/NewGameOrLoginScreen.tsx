import { useEffect } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { plovanText } from "#/i18n";
import { trackEvent } from "#/platform/analytics";
import { __prod__ } from "#/platform/build";
import { useMainStore } from "#/state/main";
import { MyButton } from "#/ui/buttons/MyButton";
import { Touchable } from "#/ui/buttons/Touchable";
import { AppearanceAnimation, FadeIn } from "#/ui/motion/entrance";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyText } from "#/ui/text/MyText";
import { useOnboardingNavigation } from "./navigation";
import { useSilentSignIn } from "./silentSignIn";
import { TitleSticker } from "./TitleSticker";

/**
 * An iPhone keeps the session of a game that was deleted. Left to the new world, that
 * world's "Delete account" would delete the old one's account. Where the player has just
 * signed in, it is the new world's own. Says whether there was one.
 */
async function endLeftSession(): Promise<boolean> {
	const { endNimbrelIdSession, identityClient } = await import(
		"#/services/account/identityClient"
	);
	const hasSession = await identityClient.hasSession();
	const isLeft = hasSession && !useMainStore.getState().nbDeviceId;
	if (isLeft) await endNimbrelIdSession();
	return hasSession;
}

function Choices() {
	const navigation = useOnboardingNavigation();
	function start() {
		endLeftSession()
			.catch(() => false)
			.then((nimbrelIdSession) =>
				trackEvent("StartNewGame", { nimbrelIdSession }),
			);
		navigation.replace("PickStarter");
	}
	function signIn() {
		tapFeedback();
		trackEvent("ViewLoadBackupFromNewGame");
		navigation.navigate("LoadBackup", { loadBackup: true });
	}
	return (
		<AppearanceAnimation delay={500} style={styles.choices}>
			<MyButton
				color="secondary"
				textStyle={{ fontSize: 18 }}
				innerStyle={{ minHeight: 56 }}
				onPress={start}
			>
				{plovanText("ui:start_e4bb9f1ece", "Start")}
			</MyButton>
			<Touchable onPress={signIn} style={styles.link} reach={8}>
				<MyText>{plovanText("ui:sign_in_bfd402b2f6", "Sign in")}</MyText>
			</Touchable>
		</AppearanceAnimation>
	);
}

/** The title: a new world, or the way back into an old one. */
export function NewGameOrLoginScreen() {
	const navigation = useOnboardingNavigation();
	const { bottom } = useSafeAreaInsets();
	const restoring = useSilentSignIn();
	useEffect(() => {
		trackEvent("ViewNewGameOrLoginScreen");
	}, []);
	return (
		<View style={{ flex: 1 }}>
			<View style={styles.title}>
				<TitleSticker />
				<FadeIn duration={900} style={{ alignItems: "center", marginTop: 12 }}>
					<MyText fs={32} role="heading">
						{plovanText("ui:nimbrel_plovan_bfb971d401", "Nimbrel Plovan")}
					</MyText>
					<MyText secondary>
						{plovanText(
							"ui:mental_health_made_magical_234a3cb76b",
							"Mental health made magical",
						)}
					</MyText>
				</FadeIn>
			</View>
			<View style={[styles.bottom, { paddingBottom: (bottom || 12) + 12 }]}>
				{restoring ? (
					<ActivityIndicator color="white" size="large" />
				) : (
					<Choices />
				)}
				{!__prod__ && (
					<Touchable
						onPress={() => navigation.navigate("DevSandbox")}
						style={[styles.link, { opacity: 0.5 }]}
					>
						<MyText fs={12}>
							{plovanText("ui:dev_menu_40abff7eeb", "Dev Menu")}
						</MyText>
					</Touchable>
				)}
			</View>
		</View>
	);
}

const styles = StyleSheet.create({
	title: { alignItems: "center", flex: 1, justifyContent: "center" },
	bottom: { alignItems: "center", minHeight: 190, width: "100%" },
	choices: { maxWidth: 400, paddingHorizontal: 24, width: "100%" },
	link: { alignSelf: "center", marginTop: 24, padding: 4 },
});
