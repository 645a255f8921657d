import { useEffect } from "react";
import { Image, type StyleProp, type ViewStyle } from "react-native";
import Animated, {
	useAnimatedStyle,
	useSharedValue,
	withRepeat,
	withTiming,
} from "react-native-reanimated";
import hand from "../../../assets/imgs/pointer.png";

/** The tutorial's hand: points down, or up with `reverse`, and nudges. */
export function Pointer({
	size = 20,
	style,
	reverse,
}: {
	size?: number;
	style?: StyleProp<ViewStyle>;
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
		<Animated.View
			// It points at what is to be touched, and may lie over it.
			pointerEvents="none"
			style={[
				{ alignSelf: "center", position: "absolute", zIndex: 10 },
				style,
				nudging,
			]}
		>
			<Image source={hand} style={{ height: size, width: size }} />
		</Animated.View>
	);
}
