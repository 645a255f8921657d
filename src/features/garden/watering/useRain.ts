import { useEffect, useRef, useState } from "react";
import { Gesture } from "react-native-gesture-handler";
import {
	cancelAnimation,
	Easing,
	useAnimatedReaction,
	useSharedValue,
	withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useTimers } from "#/ui/hooks/timers";
import { useLatest } from "#/ui/hooks/useLatest";
import { playSound, stopSound } from "#/ui/sound/sounds";

const CLOUD_MS = 500;
const SOUND_MS = 1950;

/** Two recordings take turns, each starting as the other fades. */
function useRainSound(isRaining: boolean) {
	const timers = useTimers();
	useEffect(() => {
		if (!isRaining) return;
		let turn = 0;
		const playNext = () => void playSound(turn++ % 2 ? "rain2" : "rain");
		playNext();
		const cancel = timers.every(SOUND_MS, playNext);
		return () => {
			cancel();
			stopSound("rain");
			stopSound("rain2");
		};
	}, [isRaining, timers]);
}

/** Rain that falls while a finger is down. `onFull` is called once, after `holdMs` in all. */
export function useRain(holdMs: number, onFull: () => void) {
	const x = useSharedValue(0);
	const appear = useSharedValue(0);
	const waterProgress = useSharedValue(0);
	const [started, setStarted] = useState(false);
	const [done, setDone] = useState(false);
	const doneRef = useRef(false);
	useRainSound(started && !done);

	const complete = useLatest(() => {
		if (doneRef.current) return;
		doneRef.current = true;
		setDone(true);
		appear.value = withTiming(0, { duration: CLOUD_MS });
		void playSound("timer");
		onFull();
	});
	useAnimatedReaction(
		() => waterProgress.value === 1,
		(isFull, wasFull) => {
			if (isFull && !wasFull) scheduleOnRN(complete);
		},
	);

	function start(at: number) {
		"worklet";
		if (waterProgress.value === 1) return;
		x.value = at;
		appear.value = withTiming(1, { duration: CLOUD_MS });
		waterProgress.value = withTiming(1, {
			duration: holdMs * (1 - waterProgress.value),
			easing: Easing.linear,
		});
		scheduleOnRN(setStarted, true);
	}

	const hold = Gesture.Pan()
		.enabled(!done)
		.minDistance(0)
		.onBegin((touch) => start(touch.x))
		.onUpdate((touch) => {
			x.value = touch.x;
		})
		.onFinalize(() => {
			cancelAnimation(waterProgress);
			appear.value = withTiming(0, { duration: CLOUD_MS });
			scheduleOnRN(setStarted, false);
		});

	return {
		hold,
		/** Rains to the end by itself. */
		start,
		x,
		appear,
		waterProgress,
		started: started && !done,
		doneRef,
	};
}
