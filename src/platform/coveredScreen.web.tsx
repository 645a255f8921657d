/*
 * Draws a screen in a frame that plays its entrance as a CSS animation, and suspends the content
 * while it is hidden. Suspense then shows its empty fallback, but React keeps the state of
 * children that were already mounted, so they continue where they were once `hidden` turns false.
 */
import { type ReactNode, Suspense, use } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import type { Entrance } from "./coveredScreen";

export type { Entrance };

export function letCoveredScreensRest(): void {}

/**
 * Shared and never settled: only a render without `Rest` ends the suspension.
 */
const never = new Promise<never>(() => {});

function Rest(): null {
	return use(never);
}

/** The browser's navigator neither moves screens nor lets hidden ones rest, so this does. */
export function ScreenFrame({
	children,
	entrance: { animation, duration = 250 },
	hidden,
}: {
	children: ReactNode;
	entrance: Entrance;
	hidden: boolean;
}) {
	return (
		<View
			style={[
				styles.frame,
				styles[animation],
				{ animationDuration: `${duration}ms` } as ViewStyle,
			]}
		>
			<Suspense fallback={null}>
				{hidden && <Rest />}
				{children}
			</Suspense>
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
