import { useEffect, useState } from "react";
import Animated, {
	useAnimatedStyle,
	useSharedValue,
	withDelay,
	withTiming,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { plovanText } from "#/i18n";
import { useTimeout } from "#/ui/hooks/timers";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { MyText } from "#/ui/text/MyText";
import { smDarkColor } from "#/ui/theme";
import { tw } from "#/ui/tw";

const SHOWN_MS = 2000;
const LEAVING_MS = 250;

/** Flashes each new amount; 0 is none. `top` is the safe area's unless given. */
export function XpBadge(props: { xp: number; top?: number }) {
	return props.xp > 0 ? <Flash key={props.xp} {...props} /> : null;
}

function Flash({ xp, top }: { xp: number; top?: number }) {
	const insets = useSafeAreaInsets();
	const { width } = useViewDimensions();
	const [isOver, setOver] = useState(false);
	useTimeout(() => setOver(true), SHOWN_MS + LEAVING_MS);
	const gone = useSharedValue(0);
	useEffect(() => {
		gone.value = withDelay(SHOWN_MS, withTiming(1, { duration: LEAVING_MS }));
	}, [gone]);
	// A narrow phone has less room to the right.
	const shift = Math.min(150, width / 2 - 56);
	const leaving = useAnimatedStyle(() => ({
		transform: [
			{ translateX: shift },
			{ translateY: -30 * gone.value },
			{ scale: 1 - gone.value },
		],
	}));
	if (isOver) return null;
	return (
		<Animated.View
			pointerEvents="none"
			style={[
				tw("absolute self-center"),
				{ top: top ?? (insets.top || 12) },
				leaving,
			]}
		>
			<AppearanceAnimation
				style={[
					tw("rounded-full px-3 py-1 shadow-md"),
					{ backgroundColor: smDarkColor },
				]}
			>
				<MyText white fs={14} role="status">
					{plovanText("ui:xp_8797b7caf0", "+{{value1}} XP", { value1: xp })}
				</MyText>
			</AppearanceAnimation>
		</Animated.View>
	);
}
