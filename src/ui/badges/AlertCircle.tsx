/*
 * Draws a red dot with an orange border, and a wrapper that pins this dot to the top right corner
 * of its children while it is active.
 */
import type { ReactNode } from "react";
import {
	type StyleProp,
	View,
	type ViewProps,
	type ViewStyle,
} from "react-native";

export function AlertCircle({
	size = 12,
	style,
	...rest
}: ViewProps & { size?: number }) {
	// The outer width is `size + 2`, border included: 14 for the default of 12. `style` is applied
	// last, which is how the wrapper positions the dot.
	return (
		<View
			{...rest}
			style={[
				{
					backgroundColor: "#ff2156",
					borderColor: "#FFA132",
					borderRadius: 999,
					borderWidth: 2,
					height: size + 2,
					width: size + 2,
				},
				style,
			]}
		/>
	);
}

/** Its children, with a red dot at their top right while `active`. */
export function AlertCircleWrapper(props: {
	active?: boolean;
	size?: number;
	style?: StyleProp<ViewStyle>;
	circleStyle?: StyleProp<ViewStyle>;
	children?: ReactNode;
}) {
	return (
		<View style={props.style}>
			{props.children}
			{props.active && (
				<AlertCircle
					size={props.size}
					style={[
						{ position: "absolute", right: 0, top: -8, zIndex: 1 },
						props.circleStyle,
					]}
				/>
			)}
		</View>
	);
}
