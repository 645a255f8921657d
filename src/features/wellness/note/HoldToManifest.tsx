import { useRef } from "react";
import { Pressable, StyleSheet } from "react-native";
import Animated, {
	cancelAnimation,
	useAnimatedReaction,
	useAnimatedStyle,
	useSharedValue,
	withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { plovanText } from "#/i18n";
import { usePendingStep } from "#/ui/hooks/timers";
import { useLatest } from "#/ui/hooks/useLatest";
import { playSound } from "#/ui/sound/sounds";
import { darkEdge, MyLabel } from "#/ui/text/MyText";
import { CircleCatchAnim, POP_MS } from "./CircleCatchAnim";

const HOLD_MS = 1000;

/** A second of holding, in one go or several. */
export function HoldToManifest({ onManifest }: { onManifest: () => void }) {
	const progress = useSharedValue(0);
	const wasTouched = useRef(false);
	const step = usePendingStep();

	const manifest = useLatest(() => {
		playSound("affirmation");
		step.plan(onManifest, POP_MS);
	});
	useAnimatedReaction(
		() => progress.value === 1,
		(isFull, wasFull) => {
			if (isFull && !wasFull) scheduleOnRN(manifest);
		},
	);
	const fading = useAnimatedStyle(() => ({
		opacity: progress.value === 1 ? withTiming(0, { duration: POP_MS }) : 1,
	}));

	function fill() {
		progress.value = withTiming(1, {
			duration: HOLD_MS * (1 - progress.value),
		});
	}

	return (
		<Pressable
			role="button"
			// A finger that wanders off still holds.
			pressRetentionOffset={2000}
			onPressIn={() => {
				wasTouched.current = true;
				fill();
			}}
			onPressOut={() => cancelAnimation(progress)}
			// A screen reader can't hold: its one press fills the ring. VoiceOver's
			// would else be a short touch; TalkBack's and a keyboard's come without one.
			onAccessibilityTap={fill}
			onPress={() => {
				if (!wasTouched.current) fill();
				wasTouched.current = false;
			}}
			style={styles.area}
		>
			<Animated.View style={[styles.labels, fading]}>
				<MyLabel white fs={14} selectable={false} style={darkEdge}>
					{plovanText("ui:tap_and_hold_1395d04b3c", "TAP AND HOLD")}
				</MyLabel>
				<MyLabel white fs={14} selectable={false} style={darkEdge}>
					{plovanText("ui:to_manifest_b3e4abf94f", "TO MANIFEST")}
				</MyLabel>
			</Animated.View>

			<CircleCatchAnim size={100} progress={progress} noAbsolute />
		</Pressable>
	);
}

const styles = StyleSheet.create({
	area: {
		alignItems: "center",
		bottom: 0,
		gap: 20,
		left: 0,
		outlineWidth: 0,
		position: "absolute",
		right: 0,
		top: "32%",
	},
	labels: {
		alignItems: "center",
		backgroundColor: "rgba(20, 20, 44, 0.45)",
		borderRadius: 16,
		paddingHorizontal: 18,
		paddingVertical: 8,
	},
});
