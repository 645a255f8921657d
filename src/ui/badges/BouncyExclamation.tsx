/*
 * Draws a round badge with an exclamation mark and keeps it hopping: an effect starts an endless
 * animation on a shared value, and the animated style turns that value into a vertical shift.
 */
import { useEffect } from "react";
import Animated, {
	useAnimatedStyle,
	useSharedValue,
	withDelay,
	withRepeat,
	withSequence,
	withTiming,
} from "react-native-reanimated";
import { Icon } from "../icons/Icon";
import { smColor } from "../theme";
import { tw } from "../tw";

/** Marks something new. Hops twice every two seconds. */
export function BouncyExclamation(props: { bold?: boolean; bgColor?: string }) {
	const { bold, bgColor = bold ? smColor : "#3DD6B1" } = props;
	const size = bold ? 20 : 16;
	const offset = useSharedValue(0);
	useEffect(() => {
		// Each round lasts 2000 ms, half of it the rest before the first hop. It must end at 0, or
		// the repeat would jump.
		offset.value = withRepeat(
			withSequence(
				withDelay(1000, withTiming(-4, { duration: 200 })),
				withTiming(0, { duration: 400 }),
				withTiming(-4, { duration: 200 }),
				withTiming(0, { duration: 200 }),
			),
			-1,
		);
	}, [offset]);
	const hopping = useAnimatedStyle(() => ({
		transform: [{ translateY: offset.value }],
	}));
	return (
		<Animated.View
			style={[
				tw("items-center justify-center rounded-full"),
				{ backgroundColor: bgColor, height: size, width: size },
				hopping,
			]}
		>
			<Icon name="exclamation-thick" size={bold ? 16 : 10} color="white" />
		</Animated.View>
	);
}
