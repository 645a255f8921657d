import { type ReactNode, useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
	Easing,
	useAnimatedStyle,
	useSharedValue,
	withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useLatest } from "#/ui/hooks/useLatest";

const easing = Easing.inOut(Easing.ease);

function within(fraction: number) {
	"worklet";
	return Math.min(Math.max(fraction || 0, 0), 1);
}

/** From red over yellow to green. */
function hpColor(fraction: number) {
	"worklet";
	const channel = (share: number) => Math.round(255 * within(2 * share));
	return `rgb(${channel(1 - fraction)}, ${channel(fraction)}, 0)`;
}

/** A bar slides out of its track instead of changing its width, which would lay the screen out again. */
function filledTo(percent: number) {
	"worklet";
	return { transform: [{ translateX: `${percent - 100}%` as const }] };
}

function Track({ children }: { children: ReactNode }) {
	return <View style={styles.track}>{children}</View>;
}

/** Glides to each new `percent`, a fraction from 0 to 1. */
export function HpBar({ percent }: { percent: number }) {
	const shown = useSharedValue(within(percent));
	useEffect(() => {
		shown.value = withTiming(within(percent), { duration: 1000, easing });
	}, [shown, percent]);
	const filled = useAnimatedStyle(() => ({
		backgroundColor: hpColor(shown.value),
		...filledTo(Math.floor(shown.value * 100)),
	}));
	return (
		<Track>
			<Animated.View testID="hp" style={[styles.bar, filled]} />
		</Track>
	);
}

/** A living pet keeps a sliver. */
const visible = (fraction: number) =>
	fraction > 0 ? Math.max(within(fraction), 0.01) : 0;

/** Follows `percent` at once, over a pale bar that stays behind until it is told to catch up. */
export function LaggingHpBar(props: {
	startingPercent: number;
	percent: number;
	/** Each id is acted on once. */
	catchUp?: { id: string; duration: number };
	onCaughtUp?: (id: string) => void;
}) {
	const shown = visible(props.percent);
	const lagging = useSharedValue(visible(props.startingPercent));
	const handled = useRef<string>(undefined);
	const caughtUp = useLatest((id: string) => props.onCaughtUp?.(id));
	const { id, duration } = props.catchUp ?? {};
	useEffect(() => {
		if (id === undefined || id === handled.current) return;
		handled.current = id;
		// Also one that the next cuts short has ended.
		lagging.value = withTiming(shown, { duration, easing }, () =>
			scheduleOnRN(caughtUp, id),
		);
	}, [id, duration, shown, lagging, caughtUp]);
	const behind = useAnimatedStyle(() => filledTo(lagging.value * 100));
	const color = { backgroundColor: hpColor(shown) };
	return (
		<Track>
			<Animated.View
				testID="lagging-hp"
				style={[styles.bar, color, { opacity: 0.6 }, behind]}
			/>
			<View testID="hp" style={[styles.bar, color, filledTo(shown * 100)]} />
		</Track>
	);
}

const styles = StyleSheet.create({
	track: {
		backgroundColor: "rgba(255, 255, 255, 0.3)",
		borderRadius: 3,
		height: 6,
		overflow: "hidden",
		width: "100%",
	},
	bar: { ...StyleSheet.absoluteFill, borderRadius: 3 },
});
