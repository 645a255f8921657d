import type { ReactNode } from "react";
import { Pressable, View } from "react-native";
import Animated, {
	type SharedValue,
	useAnimatedReaction,
	useAnimatedStyle,
	useSharedValue,
	withSequence,
	withTiming,
} from "react-native-reanimated";
import { renderPlovanMessage } from "#/i18n";
import { Pointer } from "#/ui/motion/Pointer";
import { PulsingCircleAnimation } from "#/ui/motion/PulsingCircle";
import { MyText } from "#/ui/text/MyText";
import { isInside, type PlacedTarget } from "./menuTargets";

export interface Finger {
	x: SharedValue<number>;
	y: SharedValue<number>;
}

const quick = { duration: 100 };

/** How far its name stands over the picture. */
export const NAME_ABOVE = 30;

/** A place to go to, by a tap or by a finger that comes from the menu button. */
export function DropTarget({
	target,
	origin,
	flight,
	finger,
	pointed,
	onPress,
	children,
}: {
	target: PlacedTarget;
	/** The middle of the menu button, out of which it flies. */
	origin: { x: number; y: number };
	/** 0 in the button, 1 in its place. */
	flight: SharedValue<number>;
	finger: Finger;
	/** The tutorial's hand is over it. */
	pointed: boolean;
	onPress: () => void;
	children: ReactNode;
}) {
	const { left, top, size } = target;
	const away = {
		x: origin.x - (left + size / 2),
		y: origin.y - (top + size / 2),
	};
	const growth = useSharedValue(0);
	// At 1 it has faded: nothing glows before the first touch.
	const glow = useSharedValue(1);
	useAnimatedReaction(
		() => isInside({ left, top, size }, finger.x.value, finger.y.value),
		(isOver, wasOver) => {
			if (isOver === !!wasOver) return;
			growth.value = withTiming(isOver ? 1 : 0, quick);
			if (isOver) {
				glow.value = 0;
				glow.value = withTiming(1, { duration: 500 });
			}
		},
		[left, top, size],
	);
	const flying = useAnimatedStyle(() => ({
		transform: [
			{ translateX: away.x * (1 - flight.value) },
			{ translateY: away.y * (1 - flight.value) },
			{ scale: flight.value },
		],
	}));
	const growing = useAnimatedStyle(() => ({
		transform: [{ scale: 1 + 0.2 * growth.value }],
	}));
	return (
		<Animated.View
			style={[
				{
					height: size,
					left,
					position: "absolute",
					top,
					width: size,
					zIndex: 1003,
				},
				flying,
			]}
		>
			<Pressable
				role="button"
				onPress={onPress}
				onPressIn={() => {
					growth.value = withSequence(
						withTiming(1, quick),
						withTiming(0, quick),
					);
				}}
			>
				<Animated.View style={[{ height: size, width: size }, growing]}>
					{pointed && <Pointer size={40} style={{ top: -80 }} />}
					<PulsingCircleAnimation progress={glow} />
					<View
						style={{
							alignItems: "center",
							left: -size / 2,
							position: "absolute",
							top: -NAME_ABOVE,
							width: 2 * size,
						}}
					>
						<MyText numberOfLines={1} adjustsFontSizeToFit>
							{renderPlovanMessage(target.label)}
						</MyText>
					</View>
					<View>{children}</View>
				</Animated.View>
			</Pressable>
		</Animated.View>
	);
}
