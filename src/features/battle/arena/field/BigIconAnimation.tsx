import type { ReactNode } from "react";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { usePlayOnce } from "#/components/move/usePlayOnce";
import { wordEasing } from "#/components/move/WordAnimation";

/** An icon that swells, and fades over the last third of the way. */
export function BigIconAnimation(props: {
	children?: ReactNode;
	duration?: number;
}) {
	const progress = usePlayOnce({
		duration: props.duration ?? 1000,
		easing: wordEasing,
	});
	const swelling = useAnimatedStyle(() => ({
		opacity: Math.min(3 * (1 - progress.value), 1),
		transform: [{ scale: 1.5 * progress.value }],
	}));
	return <Animated.View style={swelling}>{props.children}</Animated.View>;
}
