import { type ParamListBase, useNavigation } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";
import { type ReactNode, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { enableFreeze } from "react-native-screens";

/** A covered screen keeps its state and isn't drawn again until it shows. */
export function letCoveredScreensRest(): void {
	enableFreeze(true);
}

export type Entrance = {
	animation: "none" | "fade" | "slide_from_bottom" | "slide_from_right";
	duration?: number;
	/** The screen below shows through. */
	isOverlay?: boolean;
};

/** Longer than any entrance: no screen stays shut if its end isn't told. */
const LONGEST_ENTRANCE_MS = 1000;

/**
 * The navigator moves the screens by itself. Android lets a screen that still
 * comes in take touches, where it will stand: until then, the second of two
 * quick taps would press something that the player hasn't seen.
 */
export function ScreenEntrance({
	children,
	animation,
}: Entrance & { children: ReactNode }) {
	const screen = useNavigation<NativeStackNavigationProp<ParamListBase>>();
	const [isEntering, setEntering] = useState(animation !== "none");
	useEffect(() => {
		const arrive = () => setEntering(false);
		const stopListening = screen.addListener("transitionEnd", arrive);
		const timer = setTimeout(arrive, LONGEST_ENTRANCE_MS);
		return () => {
			stopListening();
			clearTimeout(timer);
		};
	}, [screen]);
	return (
		<View
			collapsable={false}
			pointerEvents={isEntering ? "none" : "box-none"}
			style={styles.frame}
		>
			{children}
		</View>
	);
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
