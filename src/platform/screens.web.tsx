import { useIsFocused } from "@react-navigation/native";
import { type ReactNode, useEffect, useRef, useState } from "react";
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
	isOverlay = false,
}: Entrance & { children: ReactNode }) {
	const time = { animationDuration: `${duration}ms` } as ViewStyle;
	const frame = useRef<View>(null);
	const [hasArrived, setArrived] = useState(false);
	useEffect(() => {
		const element = frame.current as unknown as HTMLElement;
		const arrive = ({ target }: Event) => {
			if (target === element) setArrived(true);
		};
		element.addEventListener("animationend", arrive);
		element.addEventListener("animationcancel", arrive);
	}, []);
	// A browser would play the entrance again whenever the screen is uncovered.
	const entrance = hasArrived ? "none" : animation;
	// By this mark the page's style sheet keeps what lies beneath in sight. Until
	// the screen stands, the second of two quick taps would press what slides by.
	const entering = entrance !== "none" || undefined;
	// Tab doesn't reach a covered screen. `absorbDoubleClicks` looks for the mark.
	const screen = isOverlay ? "overlay" : "page";
	const marks = { inert: !useIsFocused(), dataSet: { screen, entering } };
	return (
		<View
			ref={frame}
			{...marks}
			style={[
				styles.frame,
				styles[entrance],
				time,
				entering && styles.untouchable,
			]}
		>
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
	untouchable: { pointerEvents: "none" },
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
