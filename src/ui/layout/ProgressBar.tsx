import { useEffect } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import Animated, {
	type SharedValue,
	useAnimatedStyle,
	useSharedValue,
	withTiming,
} from "react-native-reanimated";
import { mindColor, primaryColors, spiritColor } from "../theme";

const rounded = { borderRadius: 20 };

function Fill(props: {
	percent: SharedValue<number>;
	style: StyleProp<ViewStyle>;
}) {
	const { percent } = props;
	// Reads the shared value inside the animated style, so the bar moves without a new render. It
	// comes last in the style list, so a `width` in `props.style` can't hold the bar still.
	const filled = useAnimatedStyle(() => ({ width: `${percent.value}%` }));
	return (
		<Animated.View style={[{ height: "100%" }, rounded, props.style, filled]} />
	);
}

type ProgressBarProps = {
	/** What it measures, for screen readers. */
	label: string;
	/** The fill in percent. */
	width: number | string;
	height?: number;
	style?: StyleProp<ViewStyle>;
	progressStyle?: StyleProp<ViewStyle>;
};

/** Fills from empty when it is first shown, later from where it stands. */
export function ProgressBar({
	label,
	width,
	height = 20,
	style,
	progressStyle,
}: ProgressBarProps) {
	// Takes numbers and strings alike: "60%" gives 60, and text without a leading number gives NaN
	// and so 0. Above 100 the fill is cut off by the track's `overflow`, while screen readers are
	// told 100.
	const goal = Number.parseFloat(String(width)) || 0;
	const percent = useSharedValue(0);
	useEffect(() => {
		// A goal that changes midway starts a new 500 ms run from the width reached so far.
		percent.value = withTiming(goal, { duration: 500 });
	}, [percent, goal]);
	return (
		<View
			role="progressbar"
			aria-label={label}
			aria-valuemin={0}
			aria-valuemax={100}
			aria-valuenow={Math.round(Math.min(goal, 100))}
			style={[
				rounded,
				{
					backgroundColor: primaryColors[50],
					borderColor: primaryColors[50],
					borderWidth: 3,
					height,
					maxWidth: 300,
					overflow: "hidden",
					width: "100%",
				},
				style,
			]}
		>
			<Fill
				percent={percent}
				style={[{ backgroundColor: mindColor }, progressStyle]}
			/>
		</View>
	);
}

/** The journal's bar after a to-do: it follows a percentage of its caller's. */
export function TodoProgressBar({ prog }: { prog: SharedValue<number> }) {
	return (
		<View
			style={[
				rounded,
				{
					backgroundColor: primaryColors[50],
					height: 20,
					marginBottom: 12,
					marginHorizontal: 12,
					overflow: "hidden",
				},
			]}
		>
			<Fill
				percent={prog}
				style={{
					backgroundColor: spiritColor,
					borderColor: primaryColors[50],
					borderWidth: 3,
				}}
			/>
		</View>
	);
}
