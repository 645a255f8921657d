import { useEffect } from "react";
import {
	cancelAnimation,
	type SharedValue,
	withRepeat,
	withSequence,
	withTiming,
} from "react-native-reanimated";
import { useCovered } from "#/ui/navigation/navigation";

/** Breathe in, hold, breathe out, hold. 0 and 1 are the same resting pose. */
const BREATH = [0.5, 0.55, 0.95, 1];
const STEP_MS = 4000;

/** Drives `progress` by the breath's rhythm, over and over. */
export function useBreathing(progress: SharedValue<number>): void {
	const isCovered = useCovered();
	useEffect(() => {
		if (isCovered) return;
		progress.value = 0;
		const steps = BREATH.map((to) => withTiming(to, { duration: STEP_MS }));
		progress.value = withRepeat(withSequence(...steps), -1);
		return () => cancelAnimation(progress);
	}, [progress, isCovered]);
}
