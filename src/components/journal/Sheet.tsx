import type { ReactNode } from "react";
import { useWindowDimensions, View } from "react-native";
import Animated, { Easing, useAnimatedStyle } from "react-native-reanimated";
import { useOneShotProgress } from "#/ui/motion/useOneShotProgress";
import { MyLabel } from "#/ui/text/MyText";
import { Overlay } from "./Overlay";

const slowing = Easing.out(Easing.cubic);

/** A white panel that rises from the bottom edge, shown while it is mounted. */
export function Sheet(props: {
	title: string;
	onClose: () => void;
	/** Lies over the dimmed screen, right above the panel. */
	above?: ReactNode;
	children: ReactNode;
}) {
	const height = Math.floor(0.4 * useWindowDimensions().height);
	const risen = useOneShotProgress(240, 0, slowing);
	const rising = useAnimatedStyle(() => ({
		transform: [{ translateY: (1 - risen.value) * height }],
	}));
	return (
		<Overlay at="flex-end" onClose={props.onClose}>
			{props.above}
			<Animated.View
				style={[
					{
						backgroundColor: "#fff",
						borderTopLeftRadius: 24,
						borderTopRightRadius: 24,
						height,
					},
					rising,
				]}
			>
				<MyLabel
					role="heading"
					fs={12}
					style={{ marginBottom: 8, marginTop: 16, textAlign: "center" }}
				>
					{props.title}
				</MyLabel>
				<View style={{ flex: 1 }}>{props.children}</View>
			</Animated.View>
		</Overlay>
	);
}
