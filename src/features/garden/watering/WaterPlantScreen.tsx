/*
 * Lets the player rain on the plant by holding a finger on the sky, then moves on to the next
 * screen. useRain supplies the gesture and the shared values, and the animated styles turn those
 * into the cloud, the darkened page, the hint and the filling bar. The route's `toxic` decides the
 * cloud, the drops, the first number given to useRain and the screen that follows.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { plovanText } from "#/i18n";
import { PageWrapper } from "#/ui/layout/PageWrapper";
import { Surface } from "#/ui/layout/Surface";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { SvgRainCloud, SvgVividCloud } from "#/ui/pictures/scenery";
import { PlantSprite } from "#/ui/sprites/PlantSprite";
import { MyText } from "#/ui/text/MyText";
import { mindColor, primaryColors, secondaryColors } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { withActivePlant } from "../withActivePlant";
import { ParticleGenerator } from "./ParticleGenerator";
import { useRain } from "./useRain";

/**
 * Used for both the drawing and its centring, which must agree.
 */
const CLOUD_WIDTH = 200;

/** The player holds the rain over the plant. Nothing is stored here. */
export const WaterPlantScreen = withActivePlant(function WaterPlant({ plant }) {
	const params = useRouteParams("WaterPlant");
	const { toxic } = params;
	const navigation = useNavigation();
	const { width, height } = useViewDimensions();
	// A bottom inset of 0 counts as 20. With an inset of 34 this is 104: the plant's bottom margin
	// is 104 and the meadow is 148 high.
	const ground = (useSafeAreaInsets().bottom || 20) + 70;
	// The params travel on unchanged, so the reward still knows the activity and the pet. Vivid
	// water goes by way of DecideVividTree, which puts one more page on the stack; the reward's
	// way back counts on that.
	const { hold, start, x, appear, waterProgress, started, doneRef } = useRain(
		toxic ? 2000 : 3000,
		() =>
			navigation.navigate(toxic ? "DecideVividTree" : "WaterReward", params),
	);

	const darkening = useAnimatedStyle(() => ({ opacity: 0.3 * appear.value }));
	// The hint gives way as the cloud appears. Once the progress is full it stays hidden, even if
	// `appear` falls back to 0.
	const hinting = useAnimatedStyle(() => ({
		opacity: waterProgress.value < 1 ? 1 - appear.value : 0,
	}));
	const filling = useAnimatedStyle(() => ({
		width: `${waterProgress.value * 100}%`,
	}));
	// The cloud lies at left 0 and is moved by its middle: with x at 195 its left edge is at 95.
	const following = useAnimatedStyle(() => ({
		opacity: appear.value,
		transform: [{ translateX: x.value - CLOUD_WIDTH / 2 }],
	}));
	const Cloud = toxic ? SvgVividCloud : SvgRainCloud;
	// There is no finger to follow here, so the rain is started at the middle of the width.
	const rainByItself = () => start(width / 2);

	// The order sets the layers: the overcast darkens the meadow but lies under the PageWrapper,
	// whose transparent ground lets both show through. Within the sky, plant, drops and cloud take
	// no touches, so a finger on them still reaches the hold gesture. `collapsable={false}` keeps
	// the sky as a native view on Android, which the GestureDetector needs to attach to.
	return (
		<Surface style={styles.page}>
			<View style={[styles.meadow, { height: ground + 44 }]} />
			<Animated.View style={[styles.overcast, darkening]} />
			<PageWrapper
				noClose
				bgColor="transparent"
				title={plovanText("ui:water_7ca7dea906", "Water")}
			>
				<View style={styles.bar}>
					<Animated.View style={[styles.water, filling]} />
				</View>
				<GestureDetector gesture={hold}>
					<View collapsable={false} style={styles.sky}>
						<Animated.View pointerEvents="none" style={[styles.hint, hinting]}>
							{/* For screen readers and keyboards, which can't hold; fingers pass through. */}
							<Pressable
								role="button"
								onPress={rainByItself}
								onAccessibilityTap={rainByItself}
							>
								<MyText selectable={false} style={tw("text-center")}>
									{plovanText(
										"ui:tap_and_hold_to_make_3b8bbaa653",
										"Tap and hold to make it rain.",
									)}
								</MyText>
							</Pressable>
						</Animated.View>
						<View pointerEvents="none" style={{ marginBottom: ground }}>
							<PlantSprite
								plant={plant}
								frameSize={Math.min(width - 40, 300)}
							/>
						</View>
						<ParticleGenerator {...{ x, started, toxic, height, doneRef }} />
						<Animated.View
							pointerEvents="none"
							style={[styles.cloud, following]}
						>
							<Cloud width={CLOUD_WIDTH} height={100} />
						</Animated.View>
					</View>
				</GestureDetector>
			</PageWrapper>
		</Surface>
	);
});

/**
 * `sky` clips its content because the drops travel up to 2.4 times the view's height. It also
 * pushes the plant to the bottom, where `ground` lifts it again.
 */
const styles = StyleSheet.create({
	page: { backgroundColor: secondaryColors[500], flex: 1, paddingTop: 16 },
	meadow: {
		backgroundColor: secondaryColors[650],
		borderTopLeftRadius: "50%",
		borderTopRightRadius: "50%",
		bottom: 0,
		left: 0,
		position: "absolute",
		right: 0,
	},
	overcast: { backgroundColor: "black", inset: 0, position: "absolute" },
	bar: {
		alignSelf: "center",
		backgroundColor: primaryColors[50],
		borderRadius: 10,
		height: 20,
		marginVertical: 8,
		maxWidth: 300,
		overflow: "hidden",
		width: "80%",
	},
	water: { backgroundColor: mindColor, borderRadius: 10, height: "100%" },
	sky: {
		alignItems: "center",
		flex: 1,
		justifyContent: "flex-end",
		overflow: "hidden",
	},
	hint: { paddingHorizontal: 24, position: "absolute", top: 40 },
	cloud: { left: 0, position: "absolute", top: 4 },
});
