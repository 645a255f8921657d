import { type ReactNode, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { FullWindowOverlay } from "react-native-screens";
import { create } from "zustand";
import { isIos } from "./build";

export interface TopLayerProps {
	children: ReactNode;
	/** A browser's Escape key stops at the layer, and never reaches `onBack`. */
	onEscape?: () => void;
}

const useLayers = create(() => ({ count: 0 }));

const addLayers = (change: 1 | -1) =>
	useLayers.setState(({ count }) => ({ count: count + change }));

/** Lies over every screen, also over iOS's own modal ones, and takes every touch. */
export function TopLayer({ children }: TopLayerProps) {
	useEffect(() => {
		addLayers(1);
		return () => addLayers(-1);
	}, []);
	const layer = (
		<View accessibilityViewIsModal style={styles.layer}>
			{children}
		</View>
	);
	return isIos ? <FullWindowOverlay>{layer}</FullWindowOverlay> : layer;
}

/** Android's screen reader would go on to what lies under a layer, and press it there. */
export function UnderTopLayers({ children }: { children: ReactNode }) {
	const isCovered = useLayers(({ count }) => count > 0);
	return (
		<View collapsable={false} aria-hidden={isCovered} style={styles.under}>
			{children}
		</View>
	);
}

const styles = StyleSheet.create({
	layer: { ...StyleSheet.absoluteFill, zIndex: 1000, elevation: 1000 },
	under: { flex: 1 },
});
