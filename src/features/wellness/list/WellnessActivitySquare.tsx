import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
	useAnimatedStyle,
	useSharedValue,
	withTiming,
	ZoomOut,
} from "react-native-reanimated";
import type { WellnessActivity } from "#/components/wellness/activities";
import { type PlantId, WellnessPlanId } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { begunActivity } from "#/game/wellness/begunActivity";
import { plovanText } from "#/i18n";
import { isAndroid } from "#/platform/build";
import { useWellnessStore } from "#/state/wellness";
import { Touchable } from "#/ui/buttons/Touchable";
import { hexToOpacityRGBA } from "#/ui/formats";
import { Icon } from "#/ui/icons/Icon";
import {
	AppearanceAnimation,
	createLinearTransition,
	FadeIn,
	FocusInAnimation,
} from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { ActivityOre } from "#/ui/pictures/ActivityOre";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyText } from "#/ui/text/MyText";
import { skevTheme, ThemeProvider } from "#/ui/theme";
import { ActivityNoteQuestionMark } from "../activities/ActivityNoteQuestionMark";
import { activityNotes } from "../activities/activityNotes";
import { exercises } from "../activities/exercises";
import { useCompleteActivity } from "../useCompleteActivity";
import { ActivitySummary, SummaryGem } from "./ActivitySummary";

interface SquareProps {
	currentActivity: WellnessActivity;
	isActivityOfDay: boolean;
	noCrystal: boolean;
	/** Today's entry already holds this activity. */
	extra: boolean;
	start: boolean;
	setStart: (start: boolean) => void;
	plantId: PlantId;
	pet: Pet;
}

/** The card that presents an activity, and holds it once it has started. */
export function WellnessActivitySquare(props: SquareProps) {
	const { currentActivity, isActivityOfDay, extra, start, plantId, pet } =
		props;
	const activityType = currentActivity.activity;
	const { Body, figure, isWritten, pickNote } = exercises[activityType];
	const nav = useNavigation();
	const isGuided = useWellnessStore(
		(state) => state.planId === WellnessPlanId.guided,
	);
	const onComplete = useCompleteActivity({ activityType, plantId, pet });
	// A sync may bring today's result while that of another day still waits here.
	const isDone = extra && !begunActivity(activityType);

	const skipsLayout = useSharedValue(0);
	const [transition] = useState(() =>
		createLinearTransition(skipsLayout).duration(500),
	);
	function setSkipLayoutAnimation(skip: boolean) {
		if (!isAndroid) skipsLayout.value = skip ? 1 : 0;
	}

	const [translucent, setTranslucent] = useState(false);
	const backing = useAnimatedStyle(() => ({
		opacity: translucent ? withTiming(0, { duration: 2000 }) : 1,
	}));

	function openNote(text: string) {
		nav.navigate("WellnessNoteShare", {
			text,
			pet,
			plantId,
			activityType,
			extra,
		});
	}

	function begin() {
		tapFeedback();
		// The app ended on the way to the reward. Words can still be changed.
		const { result, answer } = begunActivity(activityType) ?? {};
		if (result && answer === undefined) return onComplete(result);
		if (pickNote) return openNote(pickNote(isActivityOfDay));
		// The keyboard is about to move the card, and two movements would fight.
		if (isWritten) setSkipLayoutAnimation(true);
		props.setStart(true);
	}

	return (
		<ThemeProvider theme={skevTheme}>
			<AppearanceAnimation style={styles.column}>
				{!start && (
					<Animated.View exiting={ZoomOut} style={styles.gem}>
						<SummaryGem
							activity={currentActivity}
							awaitsItsDay={isGuided && props.noCrystal}
							isDone={isDone}
						/>
					</Animated.View>
				)}
				{start && figure && (
					<FocusInAnimation pointerEvents="none" style={styles.figure}>
						{figure === "ore" ? (
							<ActivityOre activity={activityType} width={100} height={100} />
						) : (
							<PetSprite pet={pet} size={100} bounce />
						)}
					</FocusInAnimation>
				)}
				<View>
					<Animated.View layout={transition} style={StyleSheet.absoluteFill}>
						<Animated.View
							style={[
								styles.backing,
								translucent && { borderWidth: 0 },
								backing,
							]}
						/>
					</Animated.View>
					<View style={styles.content}>
						{!start && (
							<ActivitySummary
								activity={currentActivity}
								isDone={isDone}
								onStart={begin}
							/>
						)}
						{start && Body && (
							<Body
								pet={pet}
								isActivityOfDay={isActivityOfDay}
								setSkipLayoutAnimation={setSkipLayoutAnimation}
								setTranslucent={setTranslucent}
								onComplete={onComplete}
								openNote={openNote}
							/>
						)}
					</View>
					{start && activityNotes[activityType] && (
						<ActivityNoteQuestionMark activityType={activityType} noTop />
					)}
				</View>
				{!start && isDone && (
					<FadeIn delay={500} duration={1000} style={styles.below}>
						<Touchable onPress={begin} style={styles.again}>
							<Icon name="repeat" size={18} color="white" />
							<MyText white fs={16}>
								{plovanText("ui:do_again_9de7718cf5", "Do again")}
							</MyText>
						</Touchable>
					</FadeIn>
				)}
			</AppearanceAnimation>
		</ThemeProvider>
	);
}

const styles = StyleSheet.create({
	column: { maxWidth: 400, width: "100%" },
	gem: { alignSelf: "center", marginBottom: -50, zIndex: 1 },
	// Its feet touch the card.
	figure: { alignSelf: "center", marginBottom: -12, zIndex: 1 },
	backing: {
		backgroundColor: hexToOpacityRGBA(skevTheme.pageBg, 0.9),
		borderColor: skevTheme.buttonBg,
		borderRadius: 24,
		borderWidth: 1,
		flex: 1,
	},
	content: { padding: 20 },
	below: { alignSelf: "center", marginTop: 14 },
	again: {
		alignItems: "center",
		backgroundColor: "rgba(20, 20, 44, 0.55)",
		borderRadius: 22,
		flexDirection: "row",
		gap: 6,
		minHeight: 44,
		paddingHorizontal: 18,
	},
});
