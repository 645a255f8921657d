import { type ReactNode, useEffect } from "react";
import { StyleSheet } from "react-native";
import Animated, {
	Easing,
	FadeOutLeft,
	useAnimatedStyle,
	useSharedValue,
	withTiming,
} from "react-native-reanimated";

const SLIDE_MS = 400;
/** A short way and a fade: a panel that crosses the whole screen would rush. */
const SLIDE_POINTS = 48;

export const { panel } = StyleSheet.create({
	panel: {
		backgroundColor: "rgba(255, 255, 255, 0.4)",
		borderRadius: 24,
		gap: 12,
		marginHorizontal: 12,
		padding: 12,
	},
});

/** The answers of one step. Give each step its own key: it slides in, and out to the left. */
export function StepPanel({
	fromLeft,
	children,
}: {
	fromLeft?: boolean;
	children: ReactNode;
}) {
	const arrival = useSharedValue(0);
	const start = useSharedValue(fromLeft ? -SLIDE_POINTS : SLIDE_POINTS);
	useEffect(() => {
		arrival.value = withTiming(1, {
			duration: SLIDE_MS,
			easing: Easing.out(Easing.quad),
		});
	}, [arrival]);
	const arriving = useAnimatedStyle(() => ({
		// Late, so that its words aren't printed over those that are leaving.
		opacity: arrival.value ** 3,
		transform: [{ translateX: (1 - arrival.value) * start.value }],
	}));
	return (
		<Animated.View exiting={FadeOutLeft.duration(SLIDE_MS / 2)}>
			<Animated.View style={[panel, arriving]}>{children}</Animated.View>
		</Animated.View>
	);
}
