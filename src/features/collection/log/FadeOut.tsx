import { useId } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Defs, LinearGradient, Rect, Stop } from "react-native-svg";

/** A list runs out into its ground before it reaches the round button. */
export function FadeOut({ color, height }: { color: string; height: number }) {
	const id = useId();
	return (
		<View pointerEvents="none" style={[styles.bottom, { height }]}>
			<Svg width="100%" height="100%" preserveAspectRatio="none">
				<Defs>
					<LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
						<Stop offset={0} stopColor={color} stopOpacity={0} />
						<Stop offset={0.4} stopColor={color} />
					</LinearGradient>
				</Defs>
				<Rect width="100%" height="100%" fill={`url(#${id})`} />
			</Svg>
		</View>
	);
}

const styles = StyleSheet.create({
	bottom: { bottom: 0, left: 0, position: "absolute", right: 0 },
});
