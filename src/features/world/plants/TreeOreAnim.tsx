/*
 * Shows the activity's ore bobbing gently, with three white discs that swell and fade behind it.
 * The discs share one animation and differ only in their delay, while the lift moves the ore and
 * discs together. The caller's height sets where the ore's middle hovers.
 */
import { useEffect } from "react";
import { View, type ViewStyle } from "react-native";
import Animated, {
	Easing,
	useAnimatedStyle,
	useSharedValue,
	withDelay,
	withRepeat,
	withSequence,
	withTiming,
} from "react-native-reanimated";
import { activityOfDay } from "#/data/activities";
import { ActivityOre } from "#/ui/pictures/ActivityOre";

const SIZE = 40;

/**
 * Absolute, so the discs take no room and the ore alone gives the box its height.
 */
const disc: ViewStyle = {
	backgroundColor: "white",
	borderRadius: SIZE / 2,
	height: SIZE,
	position: "absolute",
	width: SIZE,
};

function Circle({ index }: { index: number }) {
	const progress = useSharedValue(0);
	useEffect(() => {
		const growth = withTiming(1, { duration: 2000, easing: Easing.linear });
		// The discs set out at 0, 500 and 1000 ms. The delay is outside the repeat, so these gaps
		// last from round to round.
		progress.value = withDelay(index * 500, withRepeat(growth, -1));
	}, [progress, index]);
	// Halfway through, a disc has 1.25 times its size and half its opacity. It ends at double size
	// and invisible, so the jump back to the start isn't seen.
	const growing = useAnimatedStyle(() => ({
		// Nothing shows before its first run.
		opacity: progress.value === 0 ? 0 : 1 - progress.value,
		transform: [{ scale: 0.5 + 1.5 * progress.value }],
	}));
	return <Animated.View style={[disc, growing]} />;
}

/** The ore of the day's activity, hovering over the plant that bears it. */
export function TreeOreAnim({ height }: { height: number }) {
	const lift = useSharedValue(0);
	useEffect(() => {
		lift.value = withRepeat(
			withSequence(
				withTiming(0, { duration: 1000 }),
				withTiming(-4, { duration: 1000 }),
			),
			-1,
			true,
		);
	}, [lift]);
	const hovering = useAnimatedStyle(() => ({
		transform: [{ translateY: lift.value }],
	}));
	// Half the ore's size is taken off, so with a height of 140 the box starts at 120 and the
	// ore's middle is at 140.
	return (
		<View
			pointerEvents="none"
			style={{ bottom: height - SIZE / 2, position: "absolute", zIndex: 1 }}
		>
			<Animated.View style={hovering}>
				<Circle index={0} />
				<Circle index={1} />
				<Circle index={2} />
				<View>
					<ActivityOre
						activity={activityOfDay().activity}
						width={SIZE}
						height={SIZE}
					/>
				</View>
			</Animated.View>
		</View>
	);
}
