import { useEffect, useState } from "react";
import { Gesture } from "react-native-gesture-handler";
import {
	cancelAnimation,
	Easing,
	type SharedValue,
	useSharedValue,
	withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useFrameLeft } from "#/platform/frame";
import { useLatest } from "#/ui/hooks/useLatest";
import { useCovered, useNavigation } from "#/ui/navigation/navigation";
import { loopSound, pauseSound, stopSound } from "#/ui/sound/sounds";

/** How long a finger must stay, in all, to fill the bar. */
const CUDDLE_MS = 2000;

export interface Finger {
	started: boolean;
	x: SharedValue<number>;
	y: SharedValue<number>;
}

/** A finger on a pet: where it is, the purr, and how long it has stayed. */
export function useCuddle(
	options: {
		/** Positions count from the screen's corner, else from the touched view's. */
		onScreen?: boolean;
		/** Without it a cuddle has no progress and no end. */
		onFull?: () => void;
	} = {},
) {
	const { onScreen = false } = options;
	const hasEnd = options.onFull !== undefined;
	const navigation = useNavigation();
	const covered = useCovered();
	const [started, setStarted] = useState(false);
	const x = useSharedValue(0);
	const y = useSharedValue(0);
	const progress = useSharedValue(0);
	const finish = useLatest(() => options.onFull?.());

	function begin(atX: number, atY: number) {
		"worklet";
		x.value = atX;
		y.value = atY;
		scheduleOnRN(setStarted, true);
		if (!hasEnd || progress.value >= 1) return;
		const duration = CUDDLE_MS * (1 - progress.value);
		progress.value = withTiming(
			1,
			{ duration, easing: Easing.linear },
			(isFull) => {
				if (isFull) scheduleOnRN(finish);
			},
		);
	}

	function end() {
		"worklet";
		x.value = 0;
		y.value = 0;
		cancelAnimation(progress);
		scheduleOnRN(setStarted, false);
	}

	useEffect(() => {
		if (!started) return;
		loopSound("purr");
		return () => pauseSound("purr");
	}, [started]);
	useEffect(() => () => stopSound("purr"), []);

	// Phones don't draw a covered screen again, so no effect would end the purr.
	const onBlur = useLatest(() => {
		pauseSound("purr");
		end();
	});
	useEffect(() => navigation.addListener("blur", onBlur), [navigation, onBlur]);

	const frameLeft = useFrameLeft();
	const gesture = Gesture.Pan()
		.enabled(!covered)
		.minDistance(0)
		.onBegin((touch) => {
			if (onScreen) begin(touch.absoluteX - frameLeft, touch.absoluteY);
			else begin(touch.x, touch.y);
		})
		.onUpdate((touch) => {
			x.value = onScreen ? touch.absoluteX - frameLeft : touch.x;
			y.value = onScreen ? touch.absoluteY : touch.y;
		})
		.onFinalize(end);

	const finger: Finger = { started, x, y };
	return { gesture, finger, progress, begin };
}
