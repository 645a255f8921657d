import { useMemo } from "react";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, {
	useAnimatedStyle,
	useSharedValue,
	withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import {
	keepOnPaper,
	STICKER_SIZE,
	usePaperSize,
} from "#/components/journal/page/StickerLayer";
import { stickerName } from "#/components/journal/StickerSheet";
import { isAndroid } from "#/platform/build";
import type { EntrySticker } from "#/state/wellness";
import { useLatest } from "#/ui/hooks/useLatest";
import { Sticker } from "#/ui/stickers/Sticker";

const MIN_SCALE = 0.6;
const MAX_SCALE = 2;
const HOLD_MS = 700;
const quickly = { duration: 150 };

/** A sticker that is dragged, pinched and held. It owns its place, and reports it when a gesture ends. */
export function EditableSticker(props: {
	sticker: EntrySticker;
	size?: number;
	/** It was held. */
	onTap: () => void;
	onMove: (x: number, y: number, scale: number) => void;
	animateIn?: boolean;
}) {
	const { sticker, size = STICKER_SIZE, animateIn } = props;
	const onTap = useLatest(props.onTap);
	const onMove = useLatest(props.onMove);
	const paper = usePaperSize();
	const x = useSharedValue(sticker.x ?? 0);
	const y = useSharedValue(sticker.y ?? 0);
	const scale = useSharedValue(sticker.scale ?? 1);
	const start = useSharedValue({ x: sticker.x ?? 0, y: sticker.y ?? 0 });
	const savedScale = useSharedValue(sticker.scale ?? 1);
	const pressScale = useSharedValue(1);
	const opacity = useSharedValue(1);

	const gestures = useMemo(() => {
		const pinch = Gesture.Pinch()
			.onUpdate((event) => {
				scale.value = Math.min(
					MAX_SCALE,
					Math.max(MIN_SCALE, savedScale.value * event.scale),
				);
			})
			.onEnd(() => {
				savedScale.value = scale.value;
				scheduleOnRN(onMove, x.value, y.value, scale.value);
			});
		const drag = Gesture.Pan()
			// Sooner than the page starts to scroll under the finger.
			.minDistance(4)
			.averageTouches(true)
			.onUpdate(({ translationX, translationY }) => {
				const from = keepOnPaper(start.value.x, start.value.y, paper);
				const to = keepOnPaper(
					from.x + translationX,
					from.y + translationY,
					paper,
				);
				x.value = to.x;
				y.value = to.y;
			})
			.onEnd(() => {
				start.value = { x: x.value, y: y.value };
				scheduleOnRN(onMove, x.value, y.value, savedScale.value);
			});
		const hold = Gesture.LongPress()
			.minDuration(HOLD_MS)
			.onBegin(() => {
				opacity.value = withTiming(0.5, quickly);
			})
			.onStart(() => {
				pressScale.value = withTiming(1.1, quickly);
				scheduleOnRN(onTap);
			})
			.onFinalize(() => {
				opacity.value = withTiming(1, quickly);
				pressScale.value = withTiming(1, quickly);
			});
		return Gesture.Simultaneous(pinch, drag, hold);
	}, [
		x,
		y,
		scale,
		start,
		savedScale,
		pressScale,
		opacity,
		paper,
		onMove,
		onTap,
	]);

	const following = useAnimatedStyle(() => {
		const place = keepOnPaper(x.value, y.value, paper);
		return {
			opacity: opacity.value,
			transform: [
				{ translateX: place.x },
				{ translateY: place.y },
				{ scale: scale.value * pressScale.value },
			],
		};
	});

	return (
		<GestureDetector gesture={gestures}>
			<Animated.View
				testID="placed-sticker"
				accessible
				role="img"
				aria-label={stickerName(sticker.stickerId)}
				// A screen reader's double tap stands in for the hold.
				accessibilityActions={isAndroid ? [{ name: "activate" }] : undefined}
				onAccessibilityAction={onTap}
				onAccessibilityTap={onTap}
				// Or a browser clicks on the sheet that a hold has opened under the finger.
				onTouchEnd={(event) => event.cancelable && event.preventDefault()}
				style={[
					{ position: "absolute", right: 0, top: 0, zIndex: 1 },
					following,
				]}
			>
				<Sticker
					id={Number(sticker.stickerId)}
					size={size}
					animateIn={animateIn}
					style={{ pointerEvents: "none" }}
				/>
			</Animated.View>
		</GestureDetector>
	);
}
