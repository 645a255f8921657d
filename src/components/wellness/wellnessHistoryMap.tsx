/*
 * Maps each kind of stored wellness value to a title, an icon and a function that turns the value
 * into the journal's sentence. Free texts pass through `asWritten`, while meditation, emotion and
 * mood build their wording from messages. Titles are stored as messages for the reader to render,
 * but `descFn` returns a finished string. The icons are made once at module load, which keeps
 * their component types stable between renders.
 */
import type { ComponentType } from "react";
import type { SvgProps } from "react-native-svg";
import { ActivityType } from "#/data/ids";
import {
	displayEmotionInSentence,
	type PlovanMessage,
	plovanMessage,
	plovanText,
	renderPlovanMessage,
} from "#/i18n";
import type { ActivityKey } from "#/state/wellness";
import { ActivityGem } from "#/ui/pictures/ActivityGem";
import { SvgSelfCareIcon } from "#/ui/pictures/selfCare";

/** By mood score, like `moodIcons`. */
export const moodTexts = [
	plovanMessage("ui:mood.1", "Bad"),
	plovanMessage("ui:mood.2", "Meh"),
	plovanMessage("ui:mood.3", "Fine"),
	plovanMessage("ui:mood.4", "Well"),
	plovanMessage("ui:mood.5", "Great"),
];

/**
 * Adding a key here makes the compiler demand a row in `wellnessHistoryMap`.
 */
type WellnessHistoryKey = ActivityKey | "reflection" | "overthink" | "vent";

interface WellnessHistoryRow {
	title: PlovanMessage;
	Icon: ComponentType<SvgProps>;
	/** The sentence that the journal shows for a stored value. */
	descFn: (value: unknown) => string;
}

/**
 * Each call returns a new component type, even for the same activity: `reflection` and `gratitude`
 * draw the same gem through two separate components. Don't call it during a render, or React would
 * remount the icon each time.
 */
const gem =
	(activity: ActivityType): ComponentType<SvgProps> =>
	(props) => <ActivityGem activity={activity} {...props} />;

/**
 * `??` replaces only `null` and `undefined`, so a stored 0 or `false` still appears as "0" or
 * "false".
 */
const asWritten = (value: unknown) => String(value ?? "");
const meditated = () =>
	plovanText("ui:i_meditated_today_4abecd18b1", "I meditated today.");

export const wellnessHistoryMap: Readonly<
	Record<WellnessHistoryKey, WellnessHistoryRow>
> = {
	reflection: {
		title: plovanMessage("ui:reflection_7538c2135b", "Reflection"),
		Icon: gem(ActivityType.Gratitude),
		descFn: asWritten,
	},
	cbt: {
		title: plovanMessage("ui:positive_thought_6b3c50866e", "Positive thought"),
		Icon: gem(ActivityType.CBT),
		descFn: asWritten,
	},
	goal: {
		title: plovanMessage("ui:goal_cdbf6975e8", "Goal"),
		Icon: gem(ActivityType.Goal),
		descFn: asWritten,
	},
	gratitude: {
		title: plovanMessage("ui:gratitude_ce512d5c8e", "Gratitude"),
		Icon: gem(ActivityType.Gratitude),
		descFn: asWritten,
	},
	friendship: {
		title: plovanMessage("ui:friendship_380c1a7758", "Friendship"),
		Icon: gem(ActivityType.Friendship),
		descFn: asWritten,
	},
	affirmation: {
		title: plovanMessage("ui:affirmation_6856b59084", "Affirmation"),
		Icon: gem(ActivityType.Affirmation),
		descFn: asWritten,
	},
	meditateTimer: {
		title: plovanMessage("ui:meditation_5f2d6f6074", "Meditation"),
		Icon: gem(ActivityType.Meditate),
		descFn: meditated,
	},
	emotion: {
		title: plovanMessage("ui:named_emotion_fca0067b57", "Named emotion"),
		Icon: gem(ActivityType.NameEmotion),
		// The stored word is made a string first, then fitted for use inside a sentence, and only
		// then put in place of `{{emotion}}`.
		descFn: (word) =>
			plovanText("ui:wellness.namedEmotion", "I am feeling {{emotion}}.", {
				emotion: displayEmotionInSentence(asWritten(word)),
			}),
	},
	moodScore: {
		title: plovanMessage("ui:mood_780fe43f6e", "Mood"),
		Icon: gem(ActivityType.NameEmotion),
		// The score is a zero-based index: 0 gives "Bad" and 4 gives "Great". A missing or
		// non-numeric score falls back to 0 and so reads as "Bad"; scores above 4 have no text.
		descFn: (score) => renderPlovanMessage(moodTexts[Number(score) || 0]),
	},
	overthink: {
		title: plovanMessage("ui:overthink_3b576ff1e5", "Overthink"),
		Icon: SvgSelfCareIcon,
		descFn: asWritten,
	},
	vent: {
		title: plovanMessage("ui:vent_retreat_0b14bfc45a", "Vent retreat"),
		Icon: SvgSelfCareIcon,
		descFn: asWritten,
	},
};
