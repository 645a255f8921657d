/*
 * Scatters fading hearts around the finger while a cuddle is going on. A timer reads the finger's
 * shared position and adds a heart to the state, and each heart then runs its own animation once
 * from birth. Old hearts are cleared out whenever a new one is added, so the list stays short.
 */
import { memo, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
	useAnimatedStyle,
	useSharedValue,
	withTiming,
} from "react-native-reanimated";
import { randInt } from "#/lib/random";
import { randomUuid } from "#/lib/uuid";
import { isAndroid } from "#/platform/build";
import { vibrate } from "#/platform/haptics";
import { useInterval } from "#/ui/hooks/timers";
import { Icon } from "#/ui/icons/Icon";
import { isHapticsEnabled } from "#/ui/sound/switches";
import { bodyColor } from "#/ui/theme";
import { tw } from "#/ui/tw";
import type { Finger } from "./useCuddle";

const HEART_EVERY_MS = 100;
const HEART_LIFE_MS = 1000;
const SCATTER = 20;
const shift = isAndroid ? { x: 0, y: 0 } : { x: -20, y: -50 };

interface Heart {
	id: string;
	x: number;
	y: number;
	/** When it was born. */
	dt: number;
}

export const Particle = memo(function Particle({
	x,
	y,
}: Pick<Heart, "x" | "y">) {
	const age = useSharedValue(0);
	useEffect(() => {
		age.value = withTiming(1, { duration: HEART_LIFE_MS });
	}, [age]);
	// At half its age a heart is 50 up and 50 to the left, half as large and half as opaque. The
	// moves come before the scale, so shrinking does not shorten them.
	const rising = useAnimatedStyle(() => ({
		opacity: 1 - age.value,
		transform: [
			{ translateX: -100 * age.value },
			{ translateY: -100 * age.value },
			{ scale: 1 - age.value },
		],
	}));
	return (
		<Animated.View style={[tw("absolute"), { left: x, top: y }, rising]}>
			<Icon name="heart" size={30} color={bodyColor} />
		</Animated.View>
	);
});

/** Hearts that rise from under the finger. It covers its parent. */
export function CuddleParticleGenerator({ started, x, y }: Finger) {
	const [hearts, setHearts] = useState<Heart[]>([]);

	function addHeart() {
		// An x of 0 is taken to mean that there is no finger position yet.
		if (x.value === 0) return;
		if (isHapticsEnabled()) void vibrate("light");
		const heart = {
			id: randomUuid(),
			x: x.value + randInt(-SCATTER, SCATTER) + shift.x,
			y: y.value + randInt(-SCATTER, SCATTER) + shift.y,
			dt: performance.now(),
		};
		// A heart is dropped at an age of 1000 ms; with one every 100 ms, about ten remain. After
		// the last one is added nothing is cleared, but those left have faded to nothing.
		setHearts((old) => [
			heart,
			...old.filter(({ dt }) => heart.dt - dt < HEART_LIFE_MS),
		]);
	}
	useInterval(addHeart, started ? HEART_EVERY_MS : null);

	// New hearts go to the front of the list, so the key must be the id: an index would hand a
	// running animation to another heart.
	return (
		<View pointerEvents="none" style={[StyleSheet.absoluteFill, tw("z-20")]}>
			{hearts.map((heart) => (
				<Particle key={heart.id} x={heart.x} y={heart.y} />
			))}
		</View>
	);
}
