import { useIsFocused } from "@react-navigation/native";
import type { ReactNode } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import type { Entrance } from "./screens";

export type { Entrance };

/**
 * The browser can't: a screen that React sets aside plays its exit animations
 * and comes back without those parts. Screens ask `useCovered` instead.
 */
export function letCoveredScreensRest(): void {}

/** The browser's navigator shows a screen at once, so this lets it come in. */
export function ScreenEntrance({
	children,
	animation,
	duration = 250,
}: Entrance & { children: ReactNode }) {
	const time = { animationDuration: `${duration}ms` } as ViewStyle;
	// Tab doesn't reach a covered screen. `absorbDoubleClicks` looks for the mark.
	const marks = { inert: !useIsFocused(), dataSet: { screen: true } };
	return (
		<View {...marks} style={[styles.frame, styles[animation], time]}>
			{children}
		</View>
	);
}

const comesIn = (from: object, to: object) =>
	({
		animationKeyframes: { from, to },
		animationTimingFunction: "ease-out",
	}) as ViewStyle;

const styles = StyleSheet.create({
	frame: { flex: 1 },
	none: {},
	fade: comesIn({ opacity: 0 }, { opacity: 1 }),
	slide_from_bottom: comesIn(
		{ transform: "translateY(100%)" },
		{ transform: "none" },
	),
	slide_from_right: comesIn(
		{ transform: "translateX(100%)" },
		{ transform: "none" },
	),
});
