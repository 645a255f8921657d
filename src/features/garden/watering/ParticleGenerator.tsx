/*
 * Makes the rain: while `started` is true, a timer adds a few drops around the shared `x`, and
 * each drop then runs its own fall. The list is cut to its newest entries on every tick, so it
 * can't grow however long the rain is held.
 */
import { memo, type RefObject, useRef, useState } from "react";
import Animated, {
	type SharedValue,
	useAnimatedStyle,
} from "react-native-reanimated";
import { choose, randInt } from "#/lib/random";
import { vibrate } from "#/platform/haptics";
import { useInterval } from "#/ui/hooks/timers";
import { useOneShotProgress } from "#/ui/motion/useOneShotProgress";
import { SvgRainDrop } from "#/ui/pictures/scenery";
import { isHapticsEnabled } from "#/ui/sound/switches";

const vividRain = [
	"#52FF00",
	"#DF18FF",
	"#377BFF",
	"#FFB039",
	"#59E1FF",
	"#FF00B8",
];

const TICK_MS = 100;
const FALL_MS = 1000;
const DROPS_A_TICK = 2;
/**
 * (1000 / 100) * 2 = 20 drops, one whole fall's worth: a drop leaves the list ten ticks after it
 * came, when its fall is over.
 */
const MOST_DROPS = (FALL_MS / TICK_MS) * DROPS_A_TICK;

/**
 * The list changes on every tick; memo spares the older drops a render, as their props stay equal.
 */
export const Particle = memo(function Particle(props: {
	x: number;
	color?: string;
	/** The screen's. */
	height: number;
	toxic?: boolean;
}) {
	const { x, color, height, toxic } = props;
	const fall = useOneShotProgress(FALL_MS);
	// Halfway, on a height of 800, a drop is 960 down, at half size and 0.75 opacity. The shift
	// stands before the scale, so it isn't shrunk with the drop.
	const falling = useAnimatedStyle(() => ({
		opacity: 1 - fall.value / 2,
		transform: [
			{ translateY: 2.4 * height * fall.value },
			{ scale: 1 - fall.value },
		],
	}));
	return (
		<Animated.View
			pointerEvents="none"
			style={[{ left: x, position: "absolute", top: 50 }, falling]}
		>
			<SvgRainDrop width={30} height={50} fill={toxic ? color : undefined} />
		</Animated.View>
	);
});

/** Drops under the finger, for as long as the rain is held. */
export function ParticleGenerator(props: {
	x: SharedValue<number>;
	started: boolean;
	toxic?: boolean;
	height: number;
	doneRef: RefObject<boolean>;
}) {
	const { x, started, toxic, height, doneRef } = props;
	const [drops, setDrops] = useState<
		{ id: number; x: number; color?: string }[]
	>([]);
	// Counts on for good: an index would change as old drops are cut, and restart their falls.
	const nextId = useRef(0);
	useInterval(
		() => {
			if (doneRef.current) return;
			if (isHapticsEnabled()) void vibrate("light");
			// Half of the drop's width of 30, so that the drops spread evenly about `x`.
			const middle = x.get() - 15;
			const fresh = Array.from({ length: DROPS_A_TICK }, () => ({
				id: nextId.current++,
				x: middle + randInt(-70, 70),
				color: choose(vividRain),
			}));
			setDrops((falling) => [...falling, ...fresh].slice(-MOST_DROPS));
		},
		started ? TICK_MS : null,
	);
	return drops.map(({ id, ...drop }) => (
		<Particle key={id} {...drop} height={height} toxic={toxic} />
	));
}
