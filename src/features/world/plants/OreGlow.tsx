/*
 * Draws a white beam with a bright spot on the ground, and small motes that rise through it
 * without end. The drawing stretches to the height it is given, and each mote gets the same
 * height, so that its path grows with the beam. Each mote runs its own clock, and its start delay
 * keeps it apart from the others.
 */
import { useEffect, useId } from "react";
import { View } from "react-native";
import Animated, {
	Easing,
	useAnimatedStyle,
	useSharedValue,
	withDelay,
	withRepeat,
	withTiming,
} from "react-native-reanimated";
import Svg, {
	Defs,
	Ellipse,
	LinearGradient,
	Path,
	RadialGradient,
	Stop,
} from "react-native-svg";

/**
 * As wide as the view box, so one unit across is one point and the motes' left edges match the
 * drawing. Only the height is stretched.
 */
const WIDTH = 90;

/** From the left edge in points, and how late in the round it sets out. */
const motes = [
	{ left: 28, late: 0 },
	{ left: 58, late: 700 },
	{ left: 42, late: 1500 },
	{ left: 66, late: 2300 },
	{ left: 34, late: 3100 },
] as const;

function Mote({
	left,
	late,
	height,
}: {
	left: number;
	late: number;
	height: number;
}) {
	const progress = useSharedValue(0);
	useEffect(() => {
		const rise = withTiming(1, { duration: 4000, easing: Easing.linear });
		// The delay stands outside the repeat, so it passes once and the motes then keep their
		// distance in time. Inside, it would lengthen every round.
		progress.value = withDelay(late, withRepeat(rise, -1));
	}, [progress, late]);
	// Opacity is 0 at both ends of a round, which hides the jump back to the ground. Halfway, with
	// a height of 140, a mote is fully white and 59.5 points up.
	const rising = useAnimatedStyle(() => ({
		opacity: Math.sin(Math.PI * progress.value),
		transform: [{ translateY: -0.85 * height * progress.value }],
	}));
	return (
		<Animated.View
			style={[
				{
					backgroundColor: "white",
					borderRadius: 3,
					bottom: 8,
					height: 5,
					left,
					position: "absolute",
					width: 5,
				},
				rising,
			]}
		/>
	);
}

/** Light that rises behind a plant to the ore over it. */
export function OreGlow({ height }: { height: number }) {
	// The gradients are found by id, and this keeps the ids of several glows apart.
	const id = useId();
	return (
		<View
			pointerEvents="none"
			style={{ bottom: 0, height, position: "absolute", width: WIDTH }}
		>
			<Svg
				width="100%"
				height="100%"
				viewBox="0 0 90 140"
				preserveAspectRatio="none"
			>
				<Defs>
					<LinearGradient id={`${id}-beam`} x1="0" y1="0" x2="0" y2="1">
						<Stop offset={0} stopColor="white" stopOpacity={0.1} />
						<Stop offset={1} stopColor="white" stopOpacity={0.65} />
					</LinearGradient>
					<RadialGradient id={`${id}-ground`}>
						<Stop offset={0} stopColor="white" stopOpacity={0.9} />
						<Stop offset={1} stopColor="white" stopOpacity={0} />
					</RadialGradient>
				</Defs>
				<Path
					d="M34 0H56L78 131C78 137 12 137 12 131Z"
					fill={`url(#${id}-beam)`}
				/>
				<Ellipse cx={45} cy={131} rx={45} ry={9} fill={`url(#${id}-ground)`} />
			</Svg>
			{motes.map((mote) => (
				<Mote key={mote.late} {...mote} height={height} />
			))}
		</View>
	);
}
