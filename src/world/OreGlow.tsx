import { useEffect, useId } from "react";
import { StyleSheet } from "react-native";
import Animated, {
	Easing,
	useAnimatedStyle,
	useSharedValue,
	withRepeat,
	withTiming,
} from "react-native-reanimated";
import Svg, {
	Circle,
	Defs,
	Path,
	RadialGradient,
	Stop,
} from "react-native-svg";

const RAYS = Array.from({ length: 9 }, (_, i) => i * 40);

/** Slow rays of light behind the plant that bears the ore. */
export function OreGlow() {
	const id = useId();
	const turn = useSharedValue(0);
	useEffect(() => {
		const round = withTiming(360, { duration: 40_000, easing: Easing.linear });
		turn.value = withRepeat(round, -1);
	}, [turn]);
	const turning = useAnimatedStyle(() => ({
		transform: [{ rotate: `${turn.value}deg` }],
	}));
	return (
		<Animated.View
			pointerEvents="none"
			style={[
				StyleSheet.absoluteFill,
				{ alignItems: "center", justifyContent: "center" },
				turning,
			]}
		>
			<Svg width={180} height={180} viewBox="-100 -100 200 200">
				<Defs>
					<RadialGradient id={id} gradientUnits="userSpaceOnUse" r={100}>
						<Stop offset={0} stopColor="#FFF8DC" stopOpacity={0.75} />
						<Stop offset={0.5} stopColor="#FFF8DC" stopOpacity={0.25} />
						<Stop offset={1} stopColor="#FFF8DC" stopOpacity={0} />
					</RadialGradient>
				</Defs>
				<Circle r={90} fill={`url(#${id})`} />
				{RAYS.map((angle) => (
					<Path
						key={angle}
						d="M0 0 -11 -98 11 -98Z"
						fill={`url(#${id})`}
						transform={`rotate(${angle})`}
					/>
				))}
			</Svg>
		</Animated.View>
	);
}
