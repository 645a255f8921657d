import { useState } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import Animated, {
	useAnimatedStyle,
	useSharedValue,
	withTiming,
	ZoomOut,
} from "react-native-reanimated";
import { ActivityType, type PlantId, WellnessPlanId } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { begunActivity } from "#/game/wellness/begunActivity";
import type { WellnessActivity } from "#/game/wellness/wellnessActivityList";
import { getPetDisplayName, plovanText } from "#/i18n";
import { randInt } from "#/lib/random";
import { isAndroid } from "#/platform/build";
import { useMainStore } from "#/state/main";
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
import { affirmations } from "../activities/affirmations";
import { NameEmotionActivity } from "../activities/NameEmotionActivity";
import { PositivityActivity } from "../activities/PositivityActivity";
import { pickPrompt, usePickedPrompt } from "../activities/pickPrompt";
import {
	friendshipPrompts,
	goalPrompts,
	gratitudePrompts,
} from "../activities/prompts";
import { TextPrompter } from "../activities/TextPrompter";
import { useCompleteActivity } from "../completion";
import { MeditateActivity } from "../meditation/MeditateActivity";
import { ActivitySummary, SummaryGem } from "./ActivitySummary";

const { Affirmation, CBT, Friendship, Goal, Gratitude, Meditate, NameEmotion } =
	ActivityType;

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

/** Each player starts at another place in the list. */
function pickAffirmation(isActivityOfDay: boolean): string {
	const offset = randInt(0, affirmations.length, useMainStore.getState().id);
	return pickPrompt(affirmations, isActivityOfDay, offset);
}

/** The card that presents an activity, and holds it once it has started. */
export function WellnessActivitySquare(props: SquareProps) {
	const { currentActivity, isActivityOfDay, extra, start, plantId, pet } =
		props;
	const activityType = currentActivity.activity;
	const nav = useNavigation();
	const isGuided = useWellnessStore(
		(state) => state.planId === WellnessPlanId.guided,
	);
	const onComplete = useCompleteActivity({ activityType, plantId, pet });

	const byWeek = (type: ActivityType) =>
		isGuided && isActivityOfDay && activityType === type;
	const gratitude = usePickedPrompt(
		gratitudePrompts,
		byWeek(Gratitude),
		begunActivity(Gratitude)?.question,
	);
	const friendship = usePickedPrompt(
		friendshipPrompts,
		byWeek(Friendship),
		begunActivity(Friendship)?.question,
	);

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
		// The app ended on the way to the reward.
		const result = begunActivity(activityType)?.result;
		if (result) return onComplete(result);
		if (activityType === Affirmation)
			return openNote(pickAffirmation(isActivityOfDay));
		// The keyboard is about to move the card, and two movements would fight.
		if ([Goal, Gratitude, Friendship].includes(activityType))
			setSkipLayoutAnimation(true);
		props.setStart(true);
	}

	function drawBody() {
		const writing = { activityType, setSkipLayoutAnimation };
		switch (activityType) {
			case Goal:
				return (
					<TextPrompter
						{...writing}
						prompt={goalPrompts(getPetDisplayName(pet))}
						onComplete={(goal, goalSize) => onComplete({ goal, goalSize })}
					/>
				);
			case Gratitude:
				return (
					<TextPrompter
						{...writing}
						prompt={[gratitude.prompt]}
						rerollPrompt={gratitude.reroll}
						origin={{ question: gratitude.index }}
						onComplete={(answer) => onComplete({ gratitude: answer })}
					/>
				);
			case Friendship:
				return (
					<TextPrompter
						{...writing}
						prompt={[friendship.prompt]}
						rerollPrompt={friendship.reroll}
						origin={{ question: friendship.index }}
						onComplete={(answer) => {
							if (isAndroid) Keyboard.dismiss();
							tapFeedback({ key: "unlock" });
							openNote(answer);
						}}
					/>
				);
			case CBT:
				return (
					<PositivityActivity
						pet={pet}
						isActivityOfDay={isActivityOfDay}
						setSkipLayoutAnimation={setSkipLayoutAnimation}
						onComplete={onComplete}
					/>
				);
			case Meditate:
				return (
					<MeditateActivity
						pet={pet}
						setTranslucent={setTranslucent}
						onComplete={onComplete}
					/>
				);
			case NameEmotion:
				return <NameEmotionActivity onComplete={onComplete} />;
		}
	}

	return (
		<ThemeProvider theme={skevTheme}>
			<AppearanceAnimation style={styles.column}>
				{!start && (
					<Animated.View exiting={ZoomOut} style={styles.gem}>
						<SummaryGem
							activity={currentActivity}
							awaitsItsDay={isGuided && props.noCrystal}
							isDone={extra}
						/>
					</Animated.View>
				)}
				{start && activityType !== Meditate && (
					<FocusInAnimation pointerEvents="none" style={styles.figure}>
						{activityType === NameEmotion || activityType === Friendship ? (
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
						{start ? (
							drawBody()
						) : (
							<ActivitySummary
								activity={currentActivity}
								isDone={extra}
								onStart={begin}
							/>
						)}
					</View>
					{start && activityNotes[activityType] && (
						<ActivityNoteQuestionMark activityType={activityType} noTop />
					)}
				</View>
				{!start && extra && (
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
