/*
 * Draws the top row of the survey: the way back, and a bar that glides to the current progress.
 * The parent works out the percentage and decides whether there is a way back.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
	useAnimatedStyle,
	useSharedValue,
	withTiming,
} from "react-native-reanimated";
import { plovanText } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { smColor } from "#/ui/theme";

/** The widest that questions get on a tablet. */
export const SURVEY_WIDTH = 560;

/** How far the survey is, and the way back to the question before. */
export function SurveyHeader(props: {
	/** In percent. */
	progress: number;
	/** Not at the first question. */
	onBack?: () => void;
}) {
	const { progress, onBack } = props;
	// Starts at the first progress given, so the bar does not grow from zero when the header
	// appears.
	const shown = useSharedValue(progress);
	useEffect(() => {
		// The header stays mounted between questions, so the bar runs on from where it stands:
		// from 12.5 to 25 percent when the first of seven questions gives way to the second.
		shown.value = withTiming(progress, { duration: 500 });
	}, [shown, progress]);
	const filled = useAnimatedStyle(() => ({ width: `${shown.value}%` }));
	return (
		<View style={styles.row}>
			{onBack ? (
				<Touchable
					label={plovanText("ui:go_back_6aadac2f2b", "Go back")}
					reach={6}
					onPress={() => {
						tapFeedback();
						onBack();
					}}
				>
					<Icon name="chevron-left" size={40} />
				</Touchable>
			) : (
				<View style={styles.corner} />
			)}
			<View
				accessible
				role="progressbar"
				aria-label={plovanText(
					"ui:survey_progress_228253d593",
					"Survey progress",
				)}
				aria-valuemin={0}
				aria-valuemax={100}
				aria-valuenow={progress}
				style={styles.track}
			>
				<Animated.View style={[styles.bar, filled]} />
			</View>
			<View style={styles.corner} />
		</View>
	);
}

/**
 * The corner is as large as the back icon. It stands in for the arrow at the first question and
 * balances the row on the right, so the track stays centred.
 */
const styles = StyleSheet.create({
	row: {
		alignItems: "center",
		alignSelf: "center",
		flexDirection: "row",
		gap: 8,
		maxWidth: SURVEY_WIDTH,
		paddingHorizontal: 12,
		paddingVertical: 8,
		width: "100%",
	},
	corner: { height: 40, width: 40 },
	track: {
		backgroundColor: "rgba(0, 0, 0, 0.1)",
		borderRadius: 4,
		flex: 1,
		height: 8,
		overflow: "hidden",
	},
	bar: { backgroundColor: smColor, borderRadius: 4, height: 8 },
});
