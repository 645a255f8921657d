import { useState } from "react";
import { Pressable, StyleSheet, View, type ViewProps } from "react-native";
import { useTimeout } from "../hooks/timers";

/** Longer than the pause within a double tap. */
const SETTLE_MS = 400;

/**
 * Blocks touches at first: the second tap of a double tap isn't meant for
 * what has just come under the finger.
 */
export function DoubleTapShield({ children, ...rest }: ViewProps) {
	const [settled, setSettled] = useState(false);
	useTimeout(() => setSettled(true), SETTLE_MS);
	return (
		<View {...rest}>
			{children}
			{!settled && (
				// A plain view would hand the tap on to a backdrop around it.
				<Pressable
					accessible={false}
					tabIndex={-1}
					onPress={() => {}}
					style={[StyleSheet.absoluteFill, { zIndex: 3 }]}
				/>
			)}
		</View>
	);
}
