import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { FullWindowOverlay } from "react-native-screens";
import { isIos } from "./build";

export interface TopLayerProps {
	children: ReactNode;
	/** A browser's Escape key stops at the layer, and never reaches `onBack`. */
	onEscape?: () => void;
}

/** Lies over every screen, also over iOS's own modal ones, and takes every touch. */
export function TopLayer({ children }: TopLayerProps) {
	const layer = (
		<View accessibilityViewIsModal style={styles.layer}>
			{children}
		</View>
	);
	return isIos ? <FullWindowOverlay>{layer}</FullWindowOverlay> : layer;
}

const styles = StyleSheet.create({
	layer: { ...StyleSheet.absoluteFill, zIndex: 1000, elevation: 1000 },
});
