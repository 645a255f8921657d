import { useEffect } from "react";
import { StyleSheet } from "react-native";
import Animated, {
	Easing,
	useAnimatedStyle,
	useSharedValue,
	withDelay,
	withTiming,
} from "react-native-reanimated";

const easeOut = Easing.out(Easing.cubic);

/** A disc that spreads behind its parent's content and is gone, once. */
export function GlowRing({
	i,
	color = "black",
	duration = 700,
}: {
	/** Its place among several rings: each starts a little after the last. */
	i: number;
	color?: string;
	duration?: number;
}) {
	const progress = useSharedValue(0);
	useEffect(() => {
		progress.value = withDelay(
			i * 200,
			withTiming(1, { duration, easing: easeOut }),
		);
	}, [progress, i, duration]);
	const spreading = useAnimatedStyle(() => ({
		opacity: 0.5 * (1 - progress.value),
		transform: [{ scale: 2 * progress.value }],
	}));
	return (
		<Animated.View
			pointerEvents="none"
			style={[
				StyleSheet.absoluteFill,
				{ backgroundColor: color, borderRadius: 9999, zIndex: -1 },
				spreading,
			]}
		/>
	);
}
