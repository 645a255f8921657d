import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import Animated, {
	Easing,
	SlideOutDown,
	SlideOutLeft,
	SlideOutRight,
	useAnimatedStyle,
} from "react-native-reanimated";
import { usePlayOnce } from "#/components/move/usePlayOnce";

const edges = {
	left: { x: -320, y: 0, exiting: SlideOutLeft },
	right: { x: 320, y: 0, exiting: SlideOutRight },
	below: { x: 0, y: 200, exiting: SlideOutDown },
};

/** Comes in from an edge of the screen, and leaves by it. */
export function SlideIn(props: {
	from: keyof typeof edges;
	duration?: number;
	style?: StyleProp<ViewStyle>;
	children?: ReactNode;
}) {
	const { x, y, exiting } = edges[props.from];
	const progress = usePlayOnce({
		duration: props.duration ?? 400,
		easing: Easing.out(Easing.cubic),
	});
	const sliding = useAnimatedStyle(() => ({
		transform: [
			{ translateX: x * (1 - progress.value) },
			{ translateY: y * (1 - progress.value) },
		],
	}));
	return (
		<Animated.View exiting={exiting} style={props.style}>
			<Animated.View style={sliding}>{props.children}</Animated.View>
		</Animated.View>
	);
}
