/*
 * Plays a burst of three pulsing discs and, except on Android, fifteen sparks. A single progress
 * value drives them all, so they keep in step and are gone together when it reaches 1.
 */
import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, {
	interpolate,
	type SharedValue,
	useAnimatedStyle,
} from "react-native-reanimated";
import { randInt } from "#/lib/random";
import { isAndroid } from "#/platform/build";
import { PulsingCircle } from "./PulsingCircle";
import { useOneShotProgress } from "./useOneShotProgress";

function Spark({ progress }: { progress: SharedValue<number> }) {
	// Drawn once per mounted spark, since a draw in each render would make it jump. With 0 drawn
	// for both, x is -20 + 70 = 50 and y is -70. Overall x stays within -90 to 50 and y within
	// -140 to 0, so sparks fly upwards.
	const [{ x, y }] = useState(() => ({
		x: -20 + 70 * Math.cos(randInt(0, 20) / Math.PI),
		y: -70 + 70 * Math.sin(randInt(0, 20) / Math.PI),
	}));
	// The scale peaks at 0.5 when progress is 0.9 and drops to 0 in the last tenth, so nothing is
	// left lying at the target.
	const flying = useAnimatedStyle(() => ({
		transform: [
			{ translateX: x * progress.value },
			{ translateY: y * progress.value },
			{ scale: interpolate(progress.value, [0, 0.9, 1], [0, 0.5, 0]) },
		],
	}));
	return (
		<Animated.View
			style={[
				{
					backgroundColor: "white",
					borderRadius: 2,
					bottom: "30%",
					height: 4,
					position: "absolute",
					right: "30%",
					width: 4,
				},
				flying,
			]}
		/>
	);
}

const sparks = Array.from({ length: isAndroid ? 0 : 15 }, (_, i) => i);

/** The soft burst behind something won. Covers its parent. */
export function MildSuccessAnimation(props: {
	duration?: number;
	delay?: number;
	style?: StyleProp<ViewStyle>;
}) {
	const progress = useOneShotProgress(props.duration ?? 1000, props.delay);
	return (
		<View
			pointerEvents="none"
			style={[StyleSheet.absoluteFill, props.style]}
			aria-hidden
		>
			<PulsingCircle progress={progress} index={0} />
			<PulsingCircle progress={progress} index={1} />
			<PulsingCircle progress={progress} index={2} />
			{sparks.map((spark) => (
				<Spark key={spark} progress={progress} />
			))}
		</View>
	);
}
