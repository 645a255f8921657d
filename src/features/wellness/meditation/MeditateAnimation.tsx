import { StyleSheet } from "react-native";
import Animated, {
	interpolate,
	type SharedValue,
	useAnimatedStyle,
} from "react-native-reanimated";
import { useBreathing } from "./breathing";

type Anchor = readonly [x: number, y: number];

const anchors: readonly Anchor[] = [
	[-50, -50],
	[-50, 0],
	[-50, 50],
	[0, 50],
	[50, 50],
	[50, 0],
	[50, -50],
	[0, -50],
];

/** A spot at its widest: drawn large and scaled down, its edge stays sharp. */
const SPOT = 180;

interface BreathProps {
	progress: SharedValue<number>;
	color: string;
}

function Spot({
	progress,
	color,
	from,
	to,
}: BreathProps & { from: Anchor; to: Anchor }) {
	const drifting = useAnimatedStyle(() => {
		const at = progress.value;
		const turns = [0, 0.25, 0.5, 0.75, 1];
		return {
			opacity: interpolate(at, [0, 0.5, 1], [0.1, 0.2, 0.1]),
			transform: [
				{ translateX: interpolate(at, turns, [0, from[0], to[0], from[0], 0]) },
				{ translateY: interpolate(at, turns, [0, from[1], to[1], from[1], 0]) },
				{ scale: interpolate(at, [0, 0.5, 1], [1 / 3, 1, 1 / 3]) },
			],
		};
	});
	return (
		<Animated.View
			pointerEvents="none"
			style={[styles.spot, { backgroundColor: color }, drifting]}
		/>
	);
}

/** Drives the breath, and draws the spots that open and close with it around its parent's middle. */
export function MeditateAnimation({ progress, color }: BreathProps) {
	useBreathing(progress);
	return anchors.map((from, i) => (
		<Spot
			key={from.join()}
			progress={progress}
			color={color}
			from={from}
			to={anchors[(i + 6) % anchors.length] as Anchor}
		/>
	));
}

const styles = StyleSheet.create({
	spot: {
		borderRadius: SPOT / 2,
		height: SPOT,
		position: "absolute",
		width: SPOT,
	},
});
