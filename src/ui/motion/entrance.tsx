import { type ReactNode, useEffect } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import Animated, {
	Easing,
	LinearTransition,
	type SharedValue,
	useAnimatedStyle,
	useSharedValue,
	withDelay,
	withTiming,
} from "react-native-reanimated";

type EntranceProps = {
	children?: ReactNode;
	/** Milliseconds before anything shows. */
	delay?: number;
	duration?: number;
	style?: StyleProp<ViewStyle>;
	pointerEvents?: "auto" | "box-none" | "none";
};

// Overshoots a little and comes back, so that things seem to land.
const landing = Easing.bezier(0.3, 1.5, 0.5, 1);

/** From 0 to 1 once after mounting, a touch over 1 in between. */
function useArrival(
	delay: number,
	duration: number,
	replayKey = 0,
): SharedValue<number> {
	const arrival = useSharedValue(0);
	useEffect(() => {
		if (replayKey) arrival.value = 0;
		arrival.value = withDelay(
			delay,
			withTiming(1, { duration, easing: landing }),
		);
	}, [arrival, delay, duration, replayKey]);
	return arrival;
}

/** How cards and rows come into sight: they rise a little while fading in. */
export function AppearanceAnimation({
	delay = 0,
	duration = 420,
	replayKey,
	style,
	...rest
}: EntranceProps & {
	/** Counts up to play it again. Unlike a new `key`, it leaves a field inside its focus. */
	replayKey?: number;
}) {
	const arrival = useArrival(delay, duration, replayKey);
	const arriving = useAnimatedStyle(() => ({
		opacity: Math.min(arrival.value * 1.5, 1),
		transform: [
			{ translateY: (1 - arrival.value) * 24 },
			{ scale: 0.92 + arrival.value * 0.08 },
		],
	}));
	return <Animated.View {...rest} style={[style, arriving]} />;
}

/** How the round buttons come into sight: they grow out of their middle. */
export function FocusInAnimation({
	delay = 0,
	duration = 320,
	style,
	...rest
}: EntranceProps) {
	const arrival = useArrival(delay, duration);
	const arriving = useAnimatedStyle(() => ({
		opacity: Math.min(arrival.value * 2, 1),
		transform: [{ scale: 0.5 + arrival.value * 0.5 }],
	}));
	return <Animated.View {...rest} style={[style, arriving]} />;
}

/** Fades in once, after a delay. */
export function FadeIn({
	delay = 0,
	duration = 500,
	style,
	...rest
}: EntranceProps) {
	const opacity = useSharedValue(0);
	useEffect(() => {
		opacity.value = withDelay(delay, withTiming(1, { duration }));
	}, [opacity, delay, duration]);
	const fading = useAnimatedStyle(() => ({ opacity: opacity.value }));
	return <Animated.View {...rest} style={[style, fading]} />;
}

/** Changes of layout glide, but happen at once while `skip` is 1. */
export function createLinearTransition(skip: SharedValue<number>) {
	class SkippableTransition extends LinearTransition {
		override build = () => {
			const glide = new LinearTransition()
				.duration(this.durationV ?? 300)
				.build();
			const jump = new LinearTransition().duration(0).build();
			return (values: Parameters<typeof glide>[0]) => {
				"worklet";
				return skip.value === 1 ? jump(values) : glide(values);
			};
		};
	}
	return new SkippableTransition();
}
