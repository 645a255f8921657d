/*
 * Shows one sticker at a time, growing and turning into view and shrinking away again, in an
 * endless round. Each turn drives one progress value from 0 to 1, and its end raises `turn`, which
 * picks the next sticker and restarts the effect.
 */
import { useEffect, useState } from "react";
import { useWindowDimensions } from "react-native";
import Animated, {
	cancelAnimation,
	Easing,
	interpolate,
	useAnimatedStyle,
	useSharedValue,
	withDelay,
	withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { StickerId } from "#/data/ids";
import { Sticker } from "#/ui/stickers/Sticker";

const parade = [
	StickerId.Merry,
	StickerId.Lonely,
	StickerId.Sonder,
	StickerId.Pain,
	StickerId.DownBad,
	StickerId.Curious,
	StickerId.Paranoia,
	StickerId.Abandonment,
	StickerId.Sadge,
	StickerId.Grumpy,
];

const STAY_MS = 4000;
const PAUSE_MS = 500;
/**
 * Steep at both ends and flat between, so a sticker lingers near its full size.
 */
const slowInTheMiddle = Easing.bezier(0.12, 0.84, 0.88, 0.11);

/** One creature after the other swings by over the game's name. */
export function TitleSticker() {
	const { height } = useWindowDimensions();
	const [turn, setTurn] = useState(0);
	const progress = useSharedValue(0);
	useEffect(() => {
		progress.value = 0;
		const next = () => setTurn(turn + 1);
		progress.value = withDelay(
			turn === 0 ? 0 : PAUSE_MS,
			withTiming(
				1,
				{ duration: STAY_MS, easing: slowInTheMiddle },
				(finished) => {
					"worklet";
					// A cancelled animation ends with `finished` false, so unmounting starts no
					// further turn. React state has to be set on the RN thread, not in the
					// worklet.
					if (finished) scheduleOnRN(next);
				},
			),
		);
		return () => cancelAnimation(progress);
	}, [turn, progress]);
	const passing = useAnimatedStyle(() => {
		const at = (from: number, middle: number, to: number) =>
			interpolate(progress.value, [0, 0.5, 1], [from, middle, to]);
		return {
			opacity: at(0, 1, 0),
			transform: [{ rotate: `${at(-30, 0, 10)}deg` }, { scale: at(0, 1.2, 0) }],
		};
	});
	// A window 854 high gives 120, one of 1008 gives 160.
	const size = 120 + ((height - 854) * 40) / 154;
	return (
		<Animated.View style={[{ height: size, width: size }, passing]}>
			<Sticker id={parade[turn % parade.length] as StickerId} size={size} />
		</Animated.View>
	);
}
