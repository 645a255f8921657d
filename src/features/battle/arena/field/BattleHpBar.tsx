import { StyleSheet, View } from "react-native";
import Animated, {
	Easing,
	useAnimatedStyle,
	useSharedValue,
	withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { hpColorOf, hpTrack } from "#/components/move/HpBar";
import { DisplayType } from "#/game/battle/engine/displayRecords";
import { clampNum } from "#/lib/numbers";
import { useNewRecords, useRemoveRecord } from "../contexts";

/** A living pet keeps a sliver. */
const shownShare = (share: number) => (share > 0 ? clampNum(share, 0.01, 1) : 0);

/** A hit shortens the bar at once; the pale rest follows when the move is over. */
export function BattleHpBar(props: { startingPercent: number; percent: number }) {
	const share = shownShare(props.percent);
	const lagging = useSharedValue(shownShare(props.startingPercent));
	const remove = useRemoveRecord();
	useNewRecords(({ id, display, duration }) => {
		if (display.type !== DisplayType.laggingHpBar) return;
		const easing = Easing.inOut(Easing.ease);
		lagging.value = withTiming(share, { duration, easing }, () => {
			scheduleOnRN(remove, id);
		});
	});
	const catchingUp = useAnimatedStyle(() => ({
		transform: [{ scaleX: lagging.value }],
	}));
	const backgroundColor = hpColorOf(share);
	return (
		<View style={hpTrack}>
			<Animated.View style={[styles.lagging, { backgroundColor }, catchingUp]} />
			<View style={[styles.front, { backgroundColor, width: `${share * 100}%` }]} />
		</View>
	);
}

const styles = StyleSheet.create({
	lagging: {
		height: "100%",
		opacity: 0.6,
		position: "absolute",
		transformOrigin: "left",
		width: "100%",
	},
	front: { borderRadius: 3, height: "100%" },
});
