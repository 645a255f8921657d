import { useEffect, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import Animated, {
	interpolate,
	useAnimatedStyle,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { plovanPlural, plovanText } from "#/i18n";
import { listenToLifeCycle } from "#/platform/appState";
import { useWellnessStore } from "#/state/wellness";
import { Card } from "#/ui/layout/Card";
import { AppearanceAnimation, FadeIn } from "#/ui/motion/entrance";
import { useOneShotProgress } from "#/ui/motion/useOneShotProgress";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { Tag } from "#/ui/text/tags";
import { darkTheme, mindColor, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { askForReview } from "../askForReview";
import { SvgStreakDetermination } from "./SvgStreakDetermination";
import { countStreakDay, isVividDay, STREAK_WEEK } from "./streak";

const days = Array.from({ length: STREAK_WEEK }, (_, day) => day);

export function BouncingCircle({ i }: { i: number }) {
	const progress = useOneShotProgress(500, 2000 + 100 * i);
	const popping = useAnimatedStyle(() => ({
		transform: [
			{ translateY: interpolate(progress.value, [0, 0.5, 1], [0, -3, 0]) },
			{ scale: interpolate(progress.value, [0, 0.5, 1], [0, 1.5, 1]) },
		],
	}));
	return (
		<Animated.View style={[styles.dot, { backgroundColor: "#fff" }, popping]} />
	);
}

export function WaterStreakScreen() {
	const navigation = useNavigation();
	const asksForReview = useRouteParams("WaterStreak")?.showStoreReviewPopUp;
	const { top } = useSafeAreaInsets();
	const [streak] = useState(() => useWellnessStore.getState().streakCount + 1);
	const filled = streak % STREAK_WEEK || STREAK_WEEK;

	// The day's activity is done, so every way out counts the day: the tap, the
	// system's back, and leaving the app, which may never come back to this screen.
	useEffect(() => {
		const stopWatchingApp = listenToLifeCycle((state) => {
			if (state !== "active") countStreakDay(streak);
		});
		const stopWatchingScreen = navigation.addListener("beforeRemove", () => {
			countStreakDay(streak);
			if (asksForReview) void askForReview();
		});
		return () => {
			stopWatchingApp();
			stopWatchingScreen();
		};
	}, [navigation, streak, asksForReview]);

	return (
		<ThemeProvider theme={darkTheme}>
			<Pressable
				role="button"
				onPress={() => navigation.popToTop()}
				style={[styles.backdrop, { paddingTop: top + 100 }]}
			>
				<AppearanceAnimation delay={1250}>
					<Tag style={styles.tag} textStyle={tw("text-base")}>
						{plovanPlural(
							"ui:day_streak_12a87c1597_count",
							"{{count}} day streak!",
							"{{count}} day streak!",
							streak,
						)}
					</Tag>
					<View style={styles.week}>
						{days.map((day) => (
							<View key={day} style={styles.dot}>
								{day < filled && <BouncingCircle i={day} />}
							</View>
						))}
					</View>
				</AppearanceAnimation>
				<AppearanceAnimation delay={500} style={styles.news}>
					<Card noPadding style={styles.card}>
						<MyText fs={18} style={tw("text-center")}>
							{isVividDay(streak)
								? plovanText(
										"ui:a_vivid_determination_has_appeared_ebeac4f3d3",
										"A Vivid determination has appeared!",
									)
								: plovanText(
										"ui:determination_has_appeared_800c874338",
										"Determination has appeared!",
									)}
						</MyText>
						<MyText secondary fs={13} style={tw("mt-1 text-center")}>
							{plovanText(
								"ui:your_consistent_efforts_have_attracted_53dfe37feb",
								"Your consistent efforts have attracted a special pet.",
							)}
						</MyText>
					</Card>
					<SvgStreakDetermination width={299} height={100} style={styles.art} />
				</AppearanceAnimation>
				<FadeIn delay={2800}>
					<MyLabel white fs={12}>
						{plovanText(
							"ui:tap_anywhere_to_continue_b069fbe9af",
							"Tap anywhere to continue",
						)}
					</MyLabel>
				</FadeIn>
			</Pressable>
		</ThemeProvider>
	);
}

const styles = StyleSheet.create({
	backdrop: {
		alignItems: "center",
		backgroundColor: "rgba(0, 0, 0, 0.7)",
		flex: 1,
		gap: 24,
		paddingHorizontal: 24,
	},
	tag: { backgroundColor: mindColor, paddingHorizontal: 14 },
	week: { alignSelf: "center", flexDirection: "row", gap: 10, marginTop: 8 },
	dot: {
		backgroundColor: "rgba(255, 255, 255, 0.3)",
		borderRadius: 5,
		height: 10,
		width: 10,
	},
	news: { maxWidth: 340, paddingTop: 70, width: "100%" },
	card: {
		borderColor: mindColor,
		borderWidth: 3,
		padding: 20,
		paddingTop: 44,
	},
	art: { alignSelf: "center", position: "absolute", top: 0 },
});
