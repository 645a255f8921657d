/*
 * Draws the button that starts a challenge, with the levels it is meant for. It slides in from the
 * left when it is mounted and doesn't animate again by itself: a parent that wants a new entrance
 * gives it a new key. What a press leads to is up to onPress.
 */
import { useEffect } from "react";
import { StyleSheet } from "react-native";
import Animated, {
	useAnimatedStyle,
	useSharedValue,
	withTiming,
} from "react-native-reanimated";
import { Npc } from "#/data/npcs";
import type { ChallengerStage } from "#/game/battle/challengers/stage";
import { plovanText } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { darkEdge, MyText } from "#/ui/text/MyText";
import { smColor, smDarkColor } from "#/ui/theme";

export function StartButton(props: {
	npc: Npc;
	/**
	 * Lowest level first, then the highest: [5, 10] reads "Levels 5 to 10". Without a range the
	 * button says that all levels may enter.
	 */
	levelRange: ChallengerStage["levelRange"];
	onPress: () => void;
}) {
	const { npc, levelRange } = props;
	// In percent of the view's own width. At -100 the row lies just beyond its place on the left,
	// at 0 it is there.
	const offset = useSharedValue(-100);
	// Started in an effect, so the first frame is drawn at the starting offset. The shared value
	// stays the same object between renders, and so the effect runs once per mount.
	useEffect(() => {
		offset.value = withTiming(0, { duration: 250 });
	}, [offset]);
	// The const assertion keeps the template's type as a number with a percent sign, where a plain
	// string would not fit the transform's type.
	const slidingIn = useAnimatedStyle(() => ({
		transform: [{ translateX: `${offset.value}%` as const }],
	}));
	return (
		<Animated.View style={[styles.place, slidingIn]}>
			<Touchable
				onPress={() => {
					tapFeedback({ subtle: true });
					props.onPress();
				}}
				style={styles.button}
			>
				<MyText white fs={18} style={[styles.action, darkEdge]}>
					{npc === Npc.Wilds
						? plovanText("ui:explore_wilds_a8634e685d", "Explore wilds")
						: plovanText("ui:start_challenge_e719fc078d", "Start challenge")}
				</MyText>
				<MyText white fs={12}>
					{levelRange
						? plovanText(
								"ui:levels_to_43fae74091",
								"Levels {{value1}} to {{value2}}",
								{
									value1: levelRange[0],
									value2: levelRange[1],
								},
							)
						: plovanText("ui:all_levels_d9c85efd76", "All levels")}
				</MyText>
			</Touchable>
		</Animated.View>
	);
}

const styles = StyleSheet.create({
	place: { alignItems: "center", marginVertical: 10 },
	button: {
		alignItems: "center",
		backgroundColor: smDarkColor,
		borderColor: smColor,
		borderRadius: 36,
		borderWidth: 3,
		minWidth: 220,
		paddingHorizontal: 24,
		paddingVertical: 4,
	},
	action: { lineHeight: 24 },
});
