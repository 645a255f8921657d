import type { ComponentType } from "react";
import { Keyboard } from "react-native";
import { ActivityType, WellnessPlanId } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { begunActivity } from "#/game/wellness/begunActivity";
import {
	getPetDisplayName,
	type PlovanMessage,
	renderPlovanMessage,
} from "#/i18n";
import { randInt } from "#/lib/random";
import { isAndroid } from "#/platform/build";
import { useMainStore } from "#/state/main";
import { type ActivityResults, useWellnessStore } from "#/state/wellness";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MeditateActivity } from "../meditation/MeditateActivity";
import { affirmations } from "./affirmations";
import { NameEmotionActivity } from "./NameEmotionActivity";
import { PositivityActivity } from "./PositivityActivity";
import { pickPrompt, usePickedPrompt } from "./pickPrompt";
import { friendshipPrompts, goalPrompts, gratitudePrompts } from "./prompts";
import { TextPrompter } from "./TextPrompter";

/** What the card gives the exercise that it holds. */
interface ExerciseProps {
	pet: Pet;
	isActivityOfDay: boolean;
	setSkipLayoutAnimation: (skip: boolean) => void;
	setTranslucent: (translucent: boolean) => void;
	onComplete: (result: ActivityResults) => void;
	/** Shows the text on a card of its own, which completes the activity. */
	openNote: (text: string) => void;
}

interface Exercise {
	/** It fills the card once it has started. */
	Body?: ComponentType<ExerciseProps>;
	/** What stands on the card meanwhile. */
	figure?: "pet" | "ore";
	/** The keyboard comes up at the start. */
	isWritten?: true;
	/** In place of a body: the text that is shown at once on a card of its own. */
	pickNote?: (isActivityOfDay: boolean) => string;
}

/** This week's prompt on its day, if the player follows the guided plan. */
function usePromptFor(
	activityType: ActivityType,
	prompts: readonly PlovanMessage[],
	isActivityOfDay: boolean,
) {
	const isGuided = useWellnessStore(
		(state) => state.planId === WellnessPlanId.guided,
	);
	const { index, prompt, reroll } = usePickedPrompt(
		prompts,
		isGuided && isActivityOfDay,
		begunActivity(activityType)?.question,
	);
	return {
		activityType,
		prompt: [prompt],
		rerollPrompt: reroll,
		origin: { question: index },
	};
}

function GoalActivity(props: ExerciseProps) {
	const { pet, setSkipLayoutAnimation, onComplete } = props;
	return (
		<TextPrompter
			activityType={ActivityType.Goal}
			prompt={goalPrompts(getPetDisplayName(pet))}
			setSkipLayoutAnimation={setSkipLayoutAnimation}
			onComplete={(goal, goalSize) => onComplete({ goal, goalSize })}
		/>
	);
}

function GratitudeActivity(props: ExerciseProps) {
	const { isActivityOfDay, setSkipLayoutAnimation, onComplete } = props;
	return (
		<TextPrompter
			{...usePromptFor(
				ActivityType.Gratitude,
				gratitudePrompts,
				isActivityOfDay,
			)}
			setSkipLayoutAnimation={setSkipLayoutAnimation}
			onComplete={(gratitude) => onComplete({ gratitude })}
		/>
	);
}

function FriendshipActivity(props: ExerciseProps) {
	const { isActivityOfDay, setSkipLayoutAnimation, openNote } = props;
	return (
		<TextPrompter
			{...usePromptFor(
				ActivityType.Friendship,
				friendshipPrompts,
				isActivityOfDay,
			)}
			setSkipLayoutAnimation={setSkipLayoutAnimation}
			onComplete={(letter) => {
				if (isAndroid) Keyboard.dismiss();
				tapFeedback({ key: "unlock" });
				openNote(letter);
			}}
		/>
	);
}

/** Each player starts at another place in the list. */
function pickAffirmation(isActivityOfDay: boolean): string {
	const offset = randInt(0, affirmations.length, useMainStore.getState().id);
	return renderPlovanMessage(pickPrompt(affirmations, isActivityOfDay, offset));
}

/** What the player does in each activity. */
export const exercises: Record<ActivityType, Exercise> = {
	[ActivityType.Goal]: { Body: GoalActivity, figure: "pet", isWritten: true },
	[ActivityType.Meditate]: { Body: MeditateActivity },
	[ActivityType.NameEmotion]: { Body: NameEmotionActivity, figure: "ore" },
	[ActivityType.CBT]: { Body: PositivityActivity, figure: "pet" },
	[ActivityType.Affirmation]: { pickNote: pickAffirmation },
	[ActivityType.Friendship]: {
		Body: FriendshipActivity,
		figure: "ore",
		isWritten: true,
	},
	[ActivityType.Gratitude]: {
		Body: GratitudeActivity,
		figure: "pet",
		isWritten: true,
	},
};
