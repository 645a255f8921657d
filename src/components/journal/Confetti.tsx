import { useState } from "react";
import { View } from "react-native";
import Animated, {
	Easing,
	type SharedValue,
	useAnimatedStyle,
} from "react-native-reanimated";
import { useTimeout } from "#/ui/hooks/timers";
import { useOneShotProgress } from "#/ui/motion/useOneShotProgress";
import {
	bodyColor,
	egoColor,
	spiritColor,
	woodColor,
	zoltSecondaryColor,
} from "#/ui/theme";

const DURATION = 1800;
const colors = [
	bodyColor,
	egoColor,
	spiritColor,
	woodColor,
	zoltSecondaryColor,
];
const pieces = Array.from({ length: 30 }, (_, index) => index);

/** Steps of the golden angle spread the pieces evenly, without a pattern to the eye. */
const GOLDEN_ANGLE = 2.39996;

function Piece({ index, time }: { index: number; time: SharedValue<number> }) {
	const reach = 50 + 28 * Math.sqrt(index);
	// More go left, over the page, than off the screen's edge.
	const x = reach * (Math.cos(index * GOLDEN_ANGLE) - 0.5);
	const y = reach * (0.8 * Math.sin(index * GOLDEN_ANGLE) - 0.2);
	const flying = useAnimatedStyle(() => {
		const thrown = 1 - (1 - time.value) ** 4;
		return {
			opacity: Math.min(1, 4 * (1 - time.value)),
			transform: [
				{ translateX: x * thrown },
				{ translateY: y * thrown + 140 * time.value ** 2 },
				{ rotate: `${index * 40 + time.value * (index % 2 ? 500 : -400)}deg` },
				{ scale: Math.min(1, 10 * time.value) },
			],
		};
	});
	const isRound = index % 3 === 0;
	return (
		<Animated.View
			style={[
				{
					backgroundColor: colors[index % colors.length],
					borderRadius: isRound ? 4 : 2,
					height: isRound ? 8 : 12,
					position: "absolute",
					width: isRound ? 8 : 6,
				},
				flying,
			]}
		/>
	);
}

/** Bursts once from a point near its parent's top right corner. */
export function Confetti(from: { top: number; right: number }) {
	const time = useOneShotProgress(DURATION, 0, Easing.linear);
	const [isOver, setOver] = useState(false);
	useTimeout(() => setOver(true), DURATION);
	if (isOver) return null;
	return (
		<View
			aria-hidden
			pointerEvents="none"
			style={{ position: "absolute", ...from }}
		>
			{pieces.map((index) => (
				<Piece key={index} index={index} time={time} />
			))}
		</View>
	);
}
