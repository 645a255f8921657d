/*
 * Plays short decorative animations: a burst of discs and sparks, an item being eaten, and steam.
 * The one-shot effects take a shared value from `useOnce` that runs from 0 to 1, and derive
 * opacity, position and scale from it in animated styles, so frames need no React render. The
 * pulsing circles own no clock and follow the value their caller passes in. `Steamer` instead runs
 * on an interval and mounts a new `Puff` each time.
 */
import { type ReactNode, useEffect, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, {
	Easing,
	interpolate,
	type SharedValue,
	useAnimatedStyle,
	useSharedValue,
	withDelay,
	withTiming,
} from "react-native-reanimated";
import type { ItemId } from "#/data/itemIds";
import { randInt } from "#/data/random";
import { isAndroid } from "#/platform/build";
import { ItemSprite, SvgSteam } from "./pictures";

// Each of these plays once from the moment it is mounted. To play it again,
// mount a new one under a fresh key.

/** From 0 to 1 in `duration`, after `delay`. */
function useOnce(duration: number, delay = 0, easing = smooth) {
	const progress = useSharedValue(0);
	useEffect(() => {
		// Changed arguments run the effect again; without this reset a finished value would
		// already be at 1, with nothing left to animate.
		progress.value = 0;
		progress.value = withDelay(delay, withTiming(1, { duration, easing }));
	}, [progress, duration, delay, easing]);
	return progress;
}

const smooth = Easing.inOut(Easing.quad);

/**
 * A width of 150% shifted left by 25% overhangs the parent equally on both sides. The height
 * follows from `aspectRatio`, so vertical centring is left to `Centred`.
 */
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

/**
 * Progress ranges, by `index`, that map to a scale of 0 to 1. The second disc starts at 0.2 / 1.7,
 * about 0.12, and ends at 1.2 / 1.7, about 0.71; the third goes from about 0.17 to 0.58.
 */
const growthOfDisc = [
	[0, 1],
	[-0.2, 1.5],
	[-0.4, 2],
];

export type PulsingCircleProps = {
	progress: SharedValue<number>;
	index: 0 | 1 | 2;
	color?: string;
	customStyle?: StyleProp<ViewStyle>;
};

/** One of the three discs of a burst, as far as its caller has brought it. */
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

function Spark({ progress }: { progress: SharedValue<number> }) {
	// Drawn once in the state initialiser, so a render in mid-flight doesn't change the spark's
	// target. x falls between -90 and 50, y between -140 and 0.
	const [{ x, y }] = useState(() => ({
		x: -20 + 70 * Math.cos(randInt(0, 20) / Math.PI),
		y: -70 + 70 * Math.sin(randInt(0, 20) / Math.PI),
	}));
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

/**
 * Android gets no sparks, just the discs.
 */
const sparks = Array.from({ length: isAndroid ? 0 : 15 }, (_, i) => i);

/** The soft burst behind something won. Covers its parent. */
export function MildSuccessAnimation(props: {
	duration?: number;
	delay?: number;
	style?: StyleProp<ViewStyle>;
}) {
	const progress = useOnce(props.duration ?? 1000, props.delay);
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

const bites = [1, 2, 2, 2, 1, 0.7, 0.7, 0.5, 0.5, 0.2, 0.2, 0];
/**
 * Twelve sizes spread evenly over 0 to 1 in steps of 1/11; `interpolate` pairs the two arrays by
 * position, so their lengths must match.
 */
const biteTimes = bites.map((_, i) => i / (bites.length - 1));

/** A thing that rises into place and is eaten up in bites. */
export function EatItem({ itemId }: { itemId: ItemId }) {
	const progress = useOnce(1000);
	// The rise ends at progress 0.2, which the quadratic easing reaches after about 316 ms, not
	// 200.
	const eaten = useAnimatedStyle(() => ({
		transform: [
			{ translateY: interpolate(progress.value, [0, 0.2, 1], [100, 0, 0]) },
			{ scale: interpolate(progress.value, biteTimes, bites) },
		],
	}));
	return (
		<View
			pointerEvents="none"
			style={[
				StyleSheet.absoluteFill,
				{ alignItems: "center", justifyContent: "center" },
			]}
		>
			<MildSuccessAnimation delay={200} />
			<Animated.View style={eaten}>
				<ItemSprite itemId={itemId} frameSize={50} />
			</Animated.View>
		</View>
	);
}

function Puff({ left }: { left: number }) {
	const progress = useOnce(5000);
	// Scale stands first, so it also multiplies the shifts: at the end -30 and -100 amount to -60
	// and -200.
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
	useEffect(() => {
		const timer = setInterval(() => {
			const at = Date.now();
			// A puff has faded out after 5000 ms, so dropping it past 7500 ms doesn't show, and
			// the list stays short.
			setPuffs((before) => [
				{ at, left: randInt(50, 100) },
				...before.filter((puff) => at - puff.at <= 7500),
			]);
		}, 1000);
		return () => clearInterval(timer);
	}, []);
	// The start time as key keeps older puffs mounted, and their animation running, while new ones
	// go in front.
	return puffs.map(({ at, left }) => <Puff key={at} left={left} />);
}
