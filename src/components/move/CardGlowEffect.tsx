/*
 * Three copies of one layer swell and fade in turn, all driven by a single shared progress, so
 * that they stay a third of a cycle apart. A selected card also gets a steady layer beneath them.
 */
import { useEffect } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import Animated, {
	cancelAnimation,
	Easing,
	type SharedValue,
	useAnimatedStyle,
	useSharedValue,
	withRepeat,
	withTiming,
} from "react-native-reanimated";

function Pulse(props: {
	progress: SharedValue<number>;
	i: number;
	swell: number;
	style: ViewStyle;
}) {
	const { progress, i, swell } = props;
	const pulsing = useAnimatedStyle(() => {
		// Progress 0 puts the three layers at 0, 1/3 and 2/3, and progress 2 puts them at 2/3, 0
		// and 1/3. The same three looks are present at both ends, so the jump back to 0 doesn't
		// show.
		const spread = ((progress.value + i) % 3) / 3;
		return { opacity: 1 - spread, transform: [{ scale: 1 + swell * spread }] };
	});
	return <Animated.View pointerEvents="none" style={[props.style, pulsing]} />;
}

/** Pulses out from under a card: put it first among the card's layers. */
export function CardGlowEffect(props: {
	isSelected?: boolean;
	isTight?: boolean;
	color?: string;
	zIndex?: number;
}) {
	const { isSelected, isTight, color, zIndex } = props;
	const progress = useSharedValue(0);
	useEffect(() => {
		progress.value = withRepeat(
			withTiming(2, { duration: 1000, easing: Easing.linear }),
			-1,
		);
		// The repeat has no end of its own, so it is cancelled on unmount.
		return () => cancelAnimation(progress);
	}, [progress]);
	const layer: ViewStyle = {
		...StyleSheet.absoluteFill,
		backgroundColor: color ?? (isSelected ? "#00C2FF" : "#11ff5c"),
		borderRadius: 12,
		zIndex,
	};
	return (
		<>
			{isSelected && <View pointerEvents="none" style={layer} />}
			{[0, 1, 2].map((i) => (
				<Pulse
					key={i}
					progress={progress}
					i={i}
					swell={isTight ? 0.1 : 0.2}
					style={layer}
				/>
			))}
		</>
	);
}
