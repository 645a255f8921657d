import { useEffect, useLayoutEffect } from "react";
import { Image, StyleSheet } from "react-native";
import Animated, { FadeOut } from "react-native-reanimated";
import { create } from "zustand";
import splash from "../../assets/splash.png";

const useWaiting = create(() => ({ places: 0 }));

const wait = (change: 1 | -1) =>
	useWaiting.setState(({ places }) => ({ places: places + change }));

/** Stands where the game can't be shown yet, and keeps the splash picture up meanwhile. */
export function SplashImage(): null {
	useLayoutEffect(() => {
		wait(1);
		return () => wait(-1);
	}, []);
	return null;
}

/** The system's splash picture once more: one for the whole wait, so that it never blinks. */
export function SplashCover({ onGone }: { onGone: () => void }) {
	const isUp = useWaiting(({ places }) => places > 0);
	useEffect(() => (isUp ? onGone : undefined), [isUp, onGone]);
	if (!isUp) return null;
	return (
		<Animated.View exiting={FadeOut.duration(500)} style={styles.page}>
			<Image source={splash} resizeMode="contain" style={styles.picture} />
		</Animated.View>
	);
}

const styles = StyleSheet.create({
	page: {
		...StyleSheet.absoluteFill,
		backgroundColor: "#C1DEDE",
		pointerEvents: "none",
	},
	picture: { width: "100%", height: "100%" },
});
