import { useEffect } from "react";
import {
	Easing,
	useSharedValue,
	withDelay,
	withTiming,
} from "react-native-reanimated";

/** From 0 to 1 in `duration`, `delay` after mounting. To play it again, mount anew under a fresh key. */
export function useOneShotProgress(
	duration: number,
	delay = 0,
	easing = smooth,
) {
	const progress = useSharedValue(0);
	useEffect(() => {
		progress.value = 0;
		progress.value = withDelay(delay, withTiming(1, { duration, easing }));
	}, [progress, duration, delay, easing]);
	return progress;
}

const smooth = Easing.inOut(Easing.quad);
