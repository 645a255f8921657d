/*
 * Lets fifteen white dots rise and shrink to nothing within one second of mounting. One shared
 * progress drives them all, and each dot's index and random numbers give it a path of its own.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
	Easing,
	type SharedValue,
	useAnimatedStyle,
	useSharedValue,
	withTiming,
} from "react-native-reanimated";
import { randInt } from "#/lib/random";

function Particle({
	index,
	progress,
}: {
	index: number;
	progress: SharedValue<number>;
}) {
	// Drawn once per dot and kept in state, so a new render doesn't make it jump. The sine keeps
	// the rise between -140 and 0.
	const [{ right, rise }] = useState(() => ({
		right: `${randInt(10, 90)}%` as const,
		rise: -70 + 70 * Math.sin(randInt(0, 20) / Math.PI),
	}));
	const rising = useAnimatedStyle(() => {
		// Later dots start further up their path: with a rise of -70, index 0 starts at 0 and
		// index 10 at -35, and both end at -70.
		const start = (rise * index) / 20;
		return {
			transform: [
				{ translateY: start + (rise - start) * progress.value },
				{ scale: 1 - progress.value },
			],
		};
	});
	return (
		<Animated.View
			style={[
				{
					backgroundColor: "white",
					borderRadius: 2,
					bottom: "30%",
					height: 4,
					position: "absolute",
					right,
					width: 4,
				},
				rising,
			]}
		/>
	);
}

const PARTICLES = Array.from({ length: 15 }, (_, index) => index);

/** Bubbles out of the ground, once. */
export function BubblingAnimation() {
	const progress = useSharedValue(0);
	useEffect(() => {
		progress.value = withTiming(1, { duration: 1000, easing: Easing.linear });
	}, [progress]);
	return (
		<View pointerEvents="none" style={StyleSheet.absoluteFill}>
			{PARTICLES.map((index) => (
				<Particle key={index} index={index} progress={progress} />
			))}
		</View>
	);
}
