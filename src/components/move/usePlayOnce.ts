import { useEffect, useState } from "react";
import {
	cancelAnimation,
	useSharedValue,
	type WithTimingConfig,
	withDelay,
	withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useLatest } from "#/ui/hooks/useLatest";

/**
 * Runs from 0 to 1 after mounting and reports its end. Unlike
 * `useOneShotProgress`, it doesn't start again when its timing changes.
 */
export function usePlayOnce(play: {
	duration: number;
	delay?: number;
	easing: WithTimingConfig["easing"];
	onFinish?: () => void;
}) {
	const progress = useSharedValue(0);
	const [{ duration, delay = 0, easing }] = useState(play);
	const finish = useLatest(() => play.onFinish?.());
	useEffect(() => {
		const run = withTiming(1, { duration, easing }, (ended) => {
			if (ended) scheduleOnRN(finish);
		});
		progress.value = withDelay(delay, run);
		return () => cancelAnimation(progress);
	}, [progress, duration, delay, easing, finish]);
	return progress;
}
