/*
 * Renders nothing until a short timer runs out, then mounts the children, faded in unless
 * `noAnimation` is set. Whether to wait is read from `enabled` at mount alone, so a later change
 * of it neither hides nor delays anything.
 */
import { type ComponentProps, type ReactNode, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import Animated from "react-native-reanimated";
import { useTimeout } from "../hooks/timers";
import { FadeIn } from "./entrance";

/** Holds heavy content back for a moment, so that its screen opens at once. */
export function LazyChildren(props: {
	children?: ReactNode;
	enabled?: boolean;
	delay?: number;
	noAnimation?: boolean;
	style?: StyleProp<ViewStyle>;
	exiting?: ComponentProps<typeof Animated.View>["exiting"];
}) {
	const { children, delay = 50, style, exiting } = props;
	const [isWaiting, setWaiting] = useState(!!props.enabled);
	useTimeout(() => setWaiting(false), isWaiting ? delay : null, {
		whileCovered: true,
	});
	if (isWaiting) return null;
	// Returns before `exiting` is looked at, so without the fade there is no exit animation
	// either.
	if (props.noAnimation) return <View style={style}>{children}</View>;
	const fading = (
		<FadeIn duration={300} style={style} pointerEvents="box-none">
			{children}
		</FadeIn>
	);
	// The exit runs on a wrapper of its own, apart from the view whose opacity the fade drives.
	return exiting ? (
		<Animated.View exiting={exiting}>{fading}</Animated.View>
	) : (
		fading
	);
}
