import { type ReactNode, useEffect } from "react";
import Animated, {
	cancelAnimation,
	Easing,
	interpolate,
	useAnimatedStyle,
	useSharedValue,
	withRepeat,
	withTiming,
} from "react-native-reanimated";
import { createEvenInput } from "#/ui/motion/createEvenInput";

const LEG_MS = 2000;
const LEGS = 8;
export const BREAK_MS = LEG_MS * LEGS;

const wiggles = [0, -10, 10, -10, 10, 0];
const wiggleTimes = createEvenInput(wiggles, [2, 3]);

/** A dip, a turn and a wiggle, forwards and backwards until the break is over. */
export function Exercise(props: { moving: boolean; children: ReactNode }) {
	const { moving } = props;
	const step = useSharedValue(0);
	useEffect(() => {
		if (!moving) return;
		step.value = withRepeat(
			withTiming(3, { duration: LEG_MS, easing: Easing.linear }),
			LEGS,
			true,
		);
		return () => cancelAnimation(step);
	}, [step, moving]);
	const moves = useAnimatedStyle(() => {
		const dip = interpolate(step.value, [0, 0.5, 1], [0, 50, 0], "clamp");
		const turn = interpolate(step.value, [1, 2], [0, 360], "clamp");
		const wiggle = interpolate(step.value, wiggleTimes, wiggles, "clamp");
		return {
			transform: [
				{ translateY: dip },
				{ rotate: `${turn + wiggle}deg` },
				{ translateX: wiggle },
				{ translateY: wiggle },
			],
		};
	});
	return <Animated.View style={moves}>{props.children}</Animated.View>;
}
