/*
 * Asks whether the player dares to leave, and turns a yes into a running battle. The buttons come
 * after two seconds. Accepting makes the creature sink and arms a timer, which sets up the run 1.5
 * seconds later and resets the navigation to the map. The shared value `depth` drives both the
 * sinking and the fading of the buttons, while `isLeaving` arms the timer and disables the
 * buttons. Declining goes back at once.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
	interpolate,
	useAnimatedStyle,
	useSharedValue,
	withTiming,
} from "react-native-reanimated";
import { genWildPet } from "#/data/genWildPet";
import { BgId } from "#/data/ids";
import { sharedDillyDna } from "#/game/battle/challengers/pandora";
import { plovanText } from "#/i18n";
import { trackEvent } from "#/platform/analytics";
import { ActionButton } from "#/ui/buttons/ActionButton";
import { LeftArrow } from "#/ui/buttons/roundButtons";
import { useTimeout } from "#/ui/hooks/timers";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { AppearanceAnimation, FadeIn } from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { Thing } from "#/ui/pictures/Thing";
import { playSound } from "#/ui/sound/sounds";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { tw } from "#/ui/tw";
import { resetTo } from "../runs/resetTo";
import { SkevPage } from "../SkevPage";
import { Saying } from "./Saying";
import { setUpTutorialRun } from "./tutorialRun";

const BUTTONS_DELAY = 2000;

/** A creature waits in the whirlpool, and dives ahead once the player dares. */
export function LeavePlovanAnimation() {
	const navigation = useNavigation();
	// The initialiser runs once per mount, so the renders that show the buttons or start the dive
	// keep the same creature.
	const [guide] = useState(() => genWildPet({ ...sharedDillyDna, stage: 5 }));
	const [isLeaving, setLeaving] = useState(false);
	const [buttonsShow, setButtonsShow] = useState(false);
	const depth = useSharedValue(0);
	// At depth 50 the creature is half visible and at 100 it is gone, though `depth` runs on to
	// 400. Without "clamp" the opacity would go on down to -3.
	const sinking = useAnimatedStyle(() => ({
		opacity: interpolate(depth.value, [0, 100], [1, 0], "clamp"),
		transform: [{ translateY: depth.value }],
	}));
	// The buttons fade over the first 8 of the 400 units, so they are gone long before the
	// creature is.
	const fading = useAnimatedStyle(() => ({
		opacity: interpolate(depth.value, [0, 8], [1, 0], "clamp"),
	}));

	useTimeout(() => setButtonsShow(true), BUTTONS_DELAY);
	// The delay is null until the player accepts. The run is set up when the timer fires and not
	// at the press, so a player who goes back during the dive has no battle started.
	useTimeout(
		() => {
			// False means there was no pet to send and no run was started, so the map must not
			// open.
			if (setUpTutorialRun()) resetTo(navigation, "BattleMap");
			else navigation.goBack();
		},
		isLeaving ? 1500 : null,
	);
	// Both answers are tracked, but only a yes sets `isLeaving`. The sinking is set to last 4
	// seconds, and the timer moves on to the map before it ends.
	const decide = usePressOnce((accepted: boolean) => {
		trackEvent("LeavePlovanForBattle", { accepted });
		if (!accepted) return navigation.goBack();
		playSound("magic");
		setLeaving(true);
		depth.value = withTiming(400, { duration: 4000 });
	});

	return (
		<SkevPage
			bgId={BgId.LakeLucidPortal}
			style={tw("items-center justify-center")}
		>
			<LeftArrow />
			<FadeIn delay={1000}>
				<Saying maxWidth={255}>
					{plovanText(
						"ui:it_s_dangerous_to_leave_d5bc2a646e",
						"It's dangerous to leave the plovan... Are you prepared?",
					)}
				</Saying>
			</FadeIn>
			<View style={styles.whirlpool}>
				<FadeIn duration={4000} style={StyleSheet.absoluteFill}>
					<Thing name="portal" width={300} height={300} />
				</FadeIn>
				<AppearanceAnimation>
					<Animated.View style={sinking}>
						<PetSprite pet={guide} size={200} bounce />
					</Animated.View>
				</AppearanceAnimation>
			</View>
			<Animated.View style={[styles.buttonsPlace, fading]}>
				{buttonsShow && (
					<FadeIn style={tw("items-center gap-3")}>
						<ActionButton
							buttonType="Neutral"
							disabled={isLeaving}
							onPress={() => decide(true)}
						>
							{plovanText("ui:explore_the_skev_dbf1e3329f", "Explore the Skev")}
						</ActionButton>
						<ActionButton
							buttonType="Negative"
							disabled={isLeaving}
							onPress={() => decide(false)}
							style={{ minWidth: 140 }}
						>
							{plovanText("ui:go_back_6aadac2f2b", "Go back")}
						</ActionButton>
					</FadeIn>
				)}
			</Animated.View>
		</SkevPage>
	);
}

const styles = StyleSheet.create({
	whirlpool: {
		alignItems: "center",
		height: 300,
		justifyContent: "center",
		width: 300,
	},
	buttonsPlace: { marginTop: 50, minHeight: 112 },
});
