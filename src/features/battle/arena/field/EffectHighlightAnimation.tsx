import { type ReactNode, useState } from "react";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { usePlayOnce } from "#/components/move/usePlayOnce";
import { wordEasing } from "#/components/move/WordAnimation";

/** A pale, large copy of a picture that settles onto the picture itself. */
export function EffectHighlightAnimation(props: {
	children?: ReactNode;
	duration?: number;
	onFinish?: () => void;
}) {
	const progress = usePlayOnce({
		duration: props.duration ?? 1000,
		easing: wordEasing,
		onFinish: props.onFinish,
	});
	const settling = useAnimatedStyle(() => ({
		transform: [{ scale: 3 - 2 * progress.value }],
	}));
	return (
		<Animated.View
			pointerEvents="none"
			style={[StyleSheet.absoluteFill, { opacity: 0.5 }, settling]}
		>
			{props.children}
		</Animated.View>
	);
}

/** The pictures that are due to flash. One that isn't drawn yet flashes when it is. */
export function useHighlights<Key>() {
	const [flagged, setFlagged] = useState<readonly Key[]>([]);
	const [controls] = useState(() => ({
		flag: (key: Key) =>
			setFlagged((keys) => (keys.includes(key) ? keys : [...keys, key])),
		clear: (key: Key) =>
			setFlagged((keys) => keys.filter((each) => each !== key)),
	}));
	return { flagged, ...controls };
}
