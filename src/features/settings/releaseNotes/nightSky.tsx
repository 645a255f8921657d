/*
 * Draws the backdrop of the release notes with SVG: a still sky that fills its parent, and a wheel
 * of rays that turns for as long as it is mounted. Star places come from seeded draws, and the
 * rays' outline is built once when the module loads.
 */
import { memo, useEffect, useId } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
	cancelAnimation,
	Easing,
	useAnimatedStyle,
	useSharedValue,
	withRepeat,
	withTiming,
} from "react-native-reanimated";
import Svg, {
	Circle,
	Defs,
	LinearGradient,
	Path,
	RadialGradient,
	Rect,
	Stop,
} from "react-native-svg";
import { seededDraws } from "#/lib/random";

/**
 * The units of the viewBox, not of the screen. "slice" scales this area until it covers the view
 * and crops what sticks out.
 */
const SKY = { width: 390, height: 844 };

/**
 * The fixed seed keeps the stars in place from one render to the next. Each star draws x, y and
 * radius in that order, so one more draw would move the stars after it.
 */
function scatterStars() {
	const draw = seededDraws("release notes");
	return Array.from({ length: 110 }, () => {
		const [x, y] = [draw() * SKY.width, draw() * SKY.height];
		// Faint in the middle, where a bright one would read as a full stop.
		const outward = Math.abs(x / SKY.width - 0.5) * 2;
		// Cubing favours small stars: a draw of 0.5 gives a radius of about 0.69, and the limit is
		// 2. Opacity runs from 0.08 in the middle to 0.88 at the sides, with 0.28 halfway.
		return {
			x,
			y,
			r: 0.5 + draw() ** 3 * 1.5,
			opacity: 0.08 + outward ** 2 * 0.8,
		};
	});
}

/**
 * Four curves join the top, right, bottom and left tips. Each has the centre as its control point,
 * which pulls the sides inwards into a star.
 */
const sparkle = (x: number, y: number, r: number) =>
	`M${x} ${y - r}q0 ${r} ${r} ${r}q${-r} 0 ${-r} ${r}q0 ${-r} ${-r} ${-r}q${r} 0 ${r} ${-r}Z`;

export const StarField = memo(function StarField() {
	const gradient = useId();
	return (
		<View pointerEvents="none" style={StyleSheet.absoluteFill}>
			<Svg
				width="100%"
				height="100%"
				viewBox={`0 0 ${SKY.width} ${SKY.height}`}
				preserveAspectRatio="xMidYMid slice"
				aria-hidden
			>
				<Defs>
					<LinearGradient id={gradient} x1="0" y1="0" x2="0" y2="1">
						<Stop offset={0} stopColor="#0F1030" />
						<Stop offset={0.6} stopColor="#24244C" />
						<Stop offset={1} stopColor="#443A72" />
					</LinearGradient>
				</Defs>
				<Rect {...SKY} fill={`url(#${gradient})`} />
				{scatterStars().map(({ x, y, r, opacity }) => (
					<Circle key={x} cx={x} cy={y} r={r} fill="#fff" opacity={opacity} />
				))}
				<Path
					d={
						sparkle(52, 128, 10) +
						sparkle(334, 96, 7) +
						sparkle(350, 214, 11) +
						sparkle(11, 560, 6) +
						sparkle(379, 660, 7)
					}
					fill="#FFF1C2"
				/>
			</Svg>
		</View>
	);
});

/**
 * Each ray fills half of its twelfth: 15 degrees lit, then 15 dark.
 */
const RAYS = 12;
/**
 * Takes a fraction of a full turn: 0 is the rightmost point, "50 0", and 0.25 the lowest, as y
 * grows downwards.
 */
const rim = (turn: number) =>
	`${50 * Math.cos(turn * 2 * Math.PI)} ${50 * Math.sin(turn * 2 * Math.PI)}`;
const rays = Array.from(
	{ length: RAYS },
	(_, i) => `M0 0L${rim(i / RAYS)}L${rim((i + 0.5) / RAYS)}Z`,
).join("");

/** A wheel of light that turns behind whatever stands in its parent's middle. */
export function TurningRays({ size }: { size: number }) {
	const gradient = useId();
	const turn = useSharedValue(0);
	useEffect(() => {
		// Repeats without end from 0 to 1. The jump back is unseen, since 360 degrees looks like
		// 0, and the linear easing keeps the speed even at the seam.
		turn.value = withRepeat(
			withTiming(1, { duration: 24_000, easing: Easing.linear }),
			-1,
		);
		// Without this the endless animation would outlive the component.
		return () => cancelAnimation(turn);
	}, [turn]);
	const turning = useAnimatedStyle(() => ({
		transform: [{ rotate: `${turn.value * 360}deg` }],
	}));
	return (
		<Animated.View style={[{ position: "absolute" }, turning]}>
			<Svg width={size} height={size} viewBox="-50 -50 100 100" aria-hidden>
				<Defs>
					<RadialGradient
						id={gradient}
						cx={0}
						cy={0}
						r={50}
						gradientUnits="userSpaceOnUse"
					>
						<Stop offset={0.3} stopColor="#C9CEFF" stopOpacity={0.7} />
						<Stop offset={1} stopColor="#8D97E4" stopOpacity={0} />
					</RadialGradient>
				</Defs>
				<Circle r={50} fill={`url(#${gradient})`} />
				<Path d={rays} fill={`url(#${gradient})`} />
			</Svg>
		</Animated.View>
	);
}
