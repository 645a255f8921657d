/*
 * Adds a puff every second, and each one rises and fades by a five-second progress of its own that
 * starts when it mounts. The state holds only birth times and positions.
 */
import { useState } from "react";
import Animated, {
	interpolate,
	useAnimatedStyle,
} from "react-native-reanimated";
import { randInt } from "#/lib/random";
import { useInterval } from "../hooks/timers";
import { SvgSteam } from "../pictures/symbols";
import { useOneShotProgress } from "./useOneShotProgress";

function Puff({ left }: { left: number }) {
	const progress = useOneShotProgress(5000);
	// The shifts come after the scale and are multiplied by it: at progress 1 the puff has moved
	// 60 to the left and 200 up.
	const rising = useAnimatedStyle(() => ({
		opacity: interpolate(progress.value, [0, 0.2, 1], [0, 1, 0]),
		transform: [
			{ scale: 2 * progress.value },
			{ translateX: -30 * progress.value },
			{ translateY: -100 * progress.value },
		],
	}));
	return (
		<Animated.View
			style={[{ left, position: "absolute", top: 50, zIndex: -1 }, rising]}
		>
			<SvgSteam
				color="#fff"
				width={100}
				height={150}
				preserveAspectRatio="none"
			/>
		</Animated.View>
	);
}

type PuffRecord = { at: number; left: number };

/** Steam from the parent's upper left, a puff a second. */
export function Steamer() {
	const [puffs, setPuffs] = useState<PuffRecord[]>([]);
	useInterval(() => {
		const at = performance.now();
		// A puff is invisible after 5000 ms, so dropping it past 7500 can't be seen and keeps the
		// list at about eight.
		setPuffs((before) => [
			{ at, left: randInt(50, 100) },
			...before.filter((puff) => at - puff.at <= 7500),
		]);
	}, 1000);
	// Newer puffs go in front, so an index as key would hand running animations to the wrong puff.
	return puffs.map(({ at, left }) => <Puff key={at} left={left} />);
}
