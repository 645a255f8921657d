import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, {
	interpolate,
	type SharedValue,
	useAnimatedStyle,
} from "react-native-reanimated";

const disc: ViewStyle = {
	aspectRatio: 1,
	backgroundColor: "white",
	borderRadius: 9999,
	left: "-25%",
	position: "absolute",
	width: "150%",
};

/** Holds a disc in the middle of its parent, however high that is. */
function Centred(props: { children: ReactNode }) {
	return (
		<View
			pointerEvents="none"
			style={[StyleSheet.absoluteFill, { justifyContent: "center" }]}
		>
			{props.children}
		</View>
	);
}

const growthOfDisc = [
	[0, 1],
	[-0.2, 1.5],
	[-0.4, 2],
];

type PulsingCircleProps = {
	progress: SharedValue<number>;
	index: 0 | 1 | 2;
	color?: string;
	customStyle?: StyleProp<ViewStyle>;
};

/** One of the three discs of a burst, at the progress that its caller gives. */
export function PulsingCircle(props: PulsingCircleProps) {
	const { progress, index, color = "white", customStyle } = props;
	const growth = growthOfDisc[index] as number[];
	const pulsing = useAnimatedStyle(() => ({
		opacity: 0.2 * (1 - progress.value),
		transform: [{ scale: interpolate(progress.value, growth, [0, 1]) }],
	}));
	return (
		<Centred>
			<Animated.View
				style={[disc, { backgroundColor: color }, customStyle, pulsing]}
			/>
		</Centred>
	);
}

/** A white disc that grows out of half its size while it fades. */
export function PulsingCircleAnimation(props: {
	progress: SharedValue<number>;
}) {
	const { progress } = props;
	const pulsing = useAnimatedStyle(() => ({
		opacity: 1 - progress.value,
		transform: [{ scale: 0.5 + progress.value / 2 }],
	}));
	return (
		<Centred>
			<Animated.View style={[disc, pulsing]} />
		</Centred>
	);
}
