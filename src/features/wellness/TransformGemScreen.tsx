/*
 * Celebrates a finished activity: a sound plays, the ore shrinks away while the gem appears in its
 * place, and the number of crystals fades in. The route's `type` chooses the name, the pictures
 * and the landscape, while the count follows from the plan in the wellness store. Nothing is
 * written to that store here. "Next" leads on to `WaterPlant` and takes the remaining route params
 * along.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
	Extrapolation,
	interpolate,
	useAnimatedStyle,
} from "react-native-reanimated";
import {
	activityGemMap,
	wellnessActivityOf,
} from "#/components/wellness/activities";
import { crystalsOfPlan } from "#/data/crystals";
import {
	formatPlovanNumber,
	plovanPlural,
	plovanText,
	renderPlovanMessage,
} from "#/i18n";
import { useWellnessStore } from "#/state/wellness";
import { DoubleTapShield } from "#/ui/buttons/DoubleTapShield";
import { DoneButton } from "#/ui/buttons/roundButtons";
import { PageWrapper } from "#/ui/layout/PageWrapper";
import { AppearanceAnimation, FadeIn } from "#/ui/motion/entrance";
import { MildSuccessAnimation } from "#/ui/motion/MildSuccessAnimation";
import { Steamer } from "#/ui/motion/Steamer";
import { useOneShotProgress } from "#/ui/motion/useOneShotProgress";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { playSound } from "#/ui/sound/sounds";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { skevTheme, ThemeProvider } from "#/ui/theme";
import { behindOverlay, WellnessActivityBg } from "./WellnessActivityBg";

/**
 * Side of the square that ore and gem share, so that the gem appears exactly where the ore was.
 */
const SIZE = 200;

/** The ore turns into its gem. It only shows the crystals: the watering's reward pays them. */
export function TransformGemScreen() {
	const nav = useNavigation();
	// `type` is for this screen; whatever else the route carries is kept in `onward` for
	// `WaterPlant`.
	const { type, ...onward } = useRouteParams("TransformGem");
	const count = useWellnessStore(({ planId }) => crystalsOfPlan[planId]);
	const { summaryName, Ore, Gem } = activityGemMap[type];

	// `void` makes the effect return undefined, since React would take a returned value for a
	// clean-up function. The empty list keeps the sound from playing again when the screen
	// re-renders.
	useEffect(() => void playSound("magic"), []);
	const progress = useOneShotProgress(1000);
	// The ore starts at twice its size, shrinks gently at first and then collapses. Between two
	// stops the scale is linear: a progress of 0.625 lies midway between 0.5 and 0.75 and gives
	// (1.4 + 0.3) / 2 = 0.85. Clamping holds the scale at 2 and 0 beyond the ends, so it can't
	// turn negative, which would show the ore mirrored.
	const shrinking = useAnimatedStyle(() => ({
		transform: [
			{
				scale: interpolate(
					progress.value,
					[0, 0.25, 0.5, 0.75, 1],
					[2, 1.8, 1.4, 0.3, 0],
					Extrapolation.CLAMP,
				),
			},
		],
	}));

	// At scale 2 the ore is 400 wide and reaches 100 beyond its box on each side, so the message
	// has a `zIndex` to stay readable on top of it. The box ignores touches, which keeps the
	// pictures from catching presses. The gem lies over the ore by absolute fill and does not
	// change the column's height.
	return (
		<ThemeProvider theme={skevTheme}>
			<PageWrapper noClose>
				<View style={behindOverlay}>
					<WellnessActivityBg bgId={wellnessActivityOf(type).bgId} />
					<View style={[StyleSheet.absoluteFill, styles.dusk]} />
				</View>
				<View style={styles.column}>
					<FadeIn duration={2000} style={{ zIndex: 1 }}>
						<MyText role="heading" white fs={22} style={styles.message}>
							{plovanPlural(
								"ui:plant_crystals_created",
								"Your {{plant}} created {{count}} crystal.",
								"Your {{plant}} created {{count}} crystals.",
								count,
								{ plant: renderPlovanMessage(summaryName) },
							)}
						</MyText>
					</FadeIn>
					<View pointerEvents="none" style={{ height: SIZE, width: SIZE }}>
						<MildSuccessAnimation />
						<Animated.View style={shrinking}>
							<Ore width={SIZE} height={SIZE} />
						</Animated.View>
						<AppearanceAnimation delay={800} style={StyleSheet.absoluteFill}>
							<Steamer />
							<MildSuccessAnimation delay={800} />
							<Gem width={SIZE} height={SIZE} />
						</AppearanceAnimation>
					</View>
					<FadeIn delay={1000} style={{ alignItems: "center" }}>
						<MyLabel fs={12}>
							{plovanText("ui:quantity_822bab8d41", "Quantity")}
						</MyLabel>
						<MyText white fs={48} style={{ lineHeight: 60 }}>
							{formatPlovanNumber(count)}
						</MyText>
					</FadeIn>
				</View>
				<DoubleTapShield style={StyleSheet.absoluteFill}>
					<DoneButton
						arrowRight
						text={plovanText("ui:next_1ff57a29d7", "Next")}
						onPress={() => {
							tapFeedback();
							// `toxic` and `activityType` come after the spread, so they win over
							// params of the same name in `onward`. The activity goes on under a
							// new name: `type` here, `activityType` there.
							nav.navigate("WaterPlant", {
								...onward,
								toxic: false,
								activityType: type,
							});
						}}
					/>
				</DoubleTapShield>
			</PageWrapper>
		</ThemeProvider>
	);
}

const styles = StyleSheet.create({
	dusk: { backgroundColor: "rgba(0, 0, 0, 0.7)" },
	column: {
		alignItems: "center",
		flex: 1,
		gap: 28,
		justifyContent: "center",
		overflow: "hidden",
		paddingBottom: 110,
		paddingHorizontal: 36,
	},
	message: { textAlign: "center" },
});
