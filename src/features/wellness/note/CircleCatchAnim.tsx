import { useState } from "react";
import Animated, {
	interpolate,
	type SharedValue,
	useAnimatedProps,
	useAnimatedReaction,
	useAnimatedStyle,
	useSharedValue,
	withTiming,
} from "react-native-reanimated";
import Svg, { Circle, Path } from "react-native-svg";
import { scheduleOnRN } from "react-native-worklets";
import { vibrate } from "#/platform/haptics";
import { isHapticsEnabled } from "#/ui/sound/switches";

const AnimatedPath = Animated.createAnimatedComponent(Path);

export const POP_MS = 200;

/** Where each pulse begins; they come closer together towards the end. */
const PULSES = [0, 0.2, 0.4, 0.6, 0.7, 0.8, 0.9, 0.95];

function pulseAt(progress: number): number {
	"worklet";
	if (progress > 0.95) return PULSES.length - 1;
	return PULSES.findIndex((from) => progress > from && progress < from + 0.05);
}

const pulse = () => void vibrate("heavy");

/** A ring that fills clockwise with a progress, can be felt while it does, and pops when it is full. */
export function CircleCatchAnim({
	size,
	progress,
	strokeWidth = 10,
	noAbsolute,
}: {
	size: number;
	progress: SharedValue<number>;
	strokeWidth?: number;
	/** Takes its place in the layout instead of lying over it. */
	noAbsolute?: boolean;
}) {
	const [isFelt] = useState(isHapticsEnabled);
	const pop = useSharedValue(0);
	const middle = size / 2;
	const radius = (size - strokeWidth) / 2;
	const length = 2 * Math.PI * radius;

	useAnimatedReaction(
		() => pulseAt(progress.value),
		(now, before) => {
			if (isFelt && now >= 0 && now !== before) scheduleOnRN(pulse);
		},
	);
	useAnimatedReaction(
		() => progress.value === 1,
		(isFull, wasFull) => {
			if (isFull && !wasFull) pop.value = withTiming(1, { duration: POP_MS });
		},
	);
	const arc = useAnimatedProps(() => ({
		strokeDashoffset:
			length * (1 - (progress.value === 1 ? 0.99 : progress.value % 1)),
	}));
	const popping = useAnimatedStyle(() => ({
		opacity: 1 - pop.value,
		transform: [{ scale: interpolate(pop.value, [0, 0.5, 1], [1, 1.2, 0]) }],
	}));

	const halfTurn = (dy: number) => `a${radius} ${radius} 0 0 1 0 ${dy}`;
	const line = { fill: "none", stroke: "white", strokeWidth };
	return (
		<Animated.View
			pointerEvents="none"
			style={[!noAbsolute && { position: "absolute" }, popping]}
		>
			<Svg width={size} height={size}>
				<Circle
					cx={middle}
					cy={middle}
					r={radius}
					{...line}
					strokeOpacity={0.3}
				/>
				<AnimatedPath
					d={`M${middle} ${middle - radius}${halfTurn(2 * radius)}${halfTurn(-2 * radius)}`}
					{...line}
					strokeLinecap="round"
					strokeDasharray={[length, length]}
					animatedProps={arc}
				/>
			</Svg>
		</Animated.View>
	);
}
