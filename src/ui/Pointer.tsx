import { useEffect } from "react";
import type { ImageStyle, StyleProp } from "react-native";
import Animated, {
	useAnimatedStyle,
	useSharedValue,
	withRepeat,
	withTiming,
} from "react-native-reanimated";
import hand from "../../assets/imgs/pointer.png";

/** The tutorial's hand: points down, or up with `reverse`, and nudges. */
export function Pointer({
	size = 20,
	style,
	reverse,
}: {
	size?: number;
	style?: StyleProp<ImageStyle>;
	reverse?: boolean;
}) {
	const nudge = useSharedValue(-4);
	useEffect(() => {
		nudge.value = withRepeat(withTiming(4, { duration: 1000 }), -1, true);
	}, [nudge]);
	const nudging = useAnimatedStyle(() => ({
		transform: [
			{ rotate: reverse ? "270deg" : "90deg" },
			{ translateX: nudge.value },
		],
	}));
	return (
		<Animated.Image
			source={hand}
			alt=""
			style={[
				{
					alignSelf: "center",
					height: size,
					position: "absolute",
					width: size,
					zIndex: 10,
				},
				style,
				nudging,
			]}
		/>
	);
}
