import type { ComponentType } from "react";
import type { SvgProps } from "react-native-svg";
import { ActivityType } from "#/data/ids";
import { displayEmotionInSentence, plovanText, plovanTextList } from "#/i18n";
import type { ActivityKey } from "#/state/wellness";
import { ActivityGem } from "#/ui/pictures/ActivityGem";
import { SvgSelfCareIcon } from "#/ui/pictures/selfCare";

/** By mood score, like `moodIcons`. */
export const moodTexts = plovanTextList([
	() => plovanText("ui:mood.1", "Bad"),
	() => plovanText("ui:mood.2", "Meh"),
	() => plovanText("ui:mood.3", "Fine"),
	() => plovanText("ui:mood.4", "Well"),
	() => plovanText("ui:mood.5", "Great"),
]);

type WellnessHistoryKey = ActivityKey | "reflection" | "overthink" | "vent";

interface WellnessHistoryRow {
	/** Translated whenever it is read. */
	readonly title: string;
	Icon: ComponentType<SvgProps>;
	/** The sentence that the journal shows for a stored value. */
	descFn: (value: unknown) => string;
}

const gem =
	(activity: ActivityType): ComponentType<SvgProps> =>
	(props) => <ActivityGem activity={activity} {...props} />;

const asWritten = (value: unknown) => String(value ?? "");

const row = (
	title: () => string,
	Icon: ComponentType<SvgProps>,
	descFn = asWritten,
): WellnessHistoryRow => ({
	get title() {
		return title();
	},
	Icon,
	descFn,
});

export const wellnessHistoryMap: Readonly<
	Record<WellnessHistoryKey, WellnessHistoryRow>
> = {
	reflection: row(
		() => plovanText("ui:reflection_7538c2135b", "Reflection"),
		gem(ActivityType.Gratitude),
	),
	cbt: row(
		() => plovanText("ui:positive_thought_6b3c50866e", "Positive thought"),
		gem(ActivityType.CBT),
	),
	goal: row(
		() => plovanText("ui:goal_cdbf6975e8", "Goal"),
		gem(ActivityType.Goal),
	),
	gratitude: row(
		() => plovanText("ui:gratitude_ce512d5c8e", "Gratitude"),
		gem(ActivityType.Gratitude),
	),
	friendship: row(
		() => plovanText("ui:friendship_380c1a7758", "Friendship"),
		gem(ActivityType.Friendship),
	),
	affirmation: row(
		() => plovanText("ui:affirmation_6856b59084", "Affirmation"),
		gem(ActivityType.Affirmation),
	),
	meditateTimer: row(
		() => plovanText("ui:meditation_5f2d6f6074", "Meditation"),
		gem(ActivityType.Meditate),
		() => plovanText("ui:i_meditated_today_4abecd18b1", "I meditated today."),
	),
	emotion: row(
		() => plovanText("ui:named_emotion_fca0067b57", "Named emotion"),
		gem(ActivityType.NameEmotion),
		(word) =>
			plovanText("ui:wellness.namedEmotion", "I am feeling {{emotion}}.", {
				emotion: displayEmotionInSentence(asWritten(word)),
			}),
	),
	moodScore: row(
		() => plovanText("ui:mood_780fe43f6e", "Mood"),
		gem(ActivityType.NameEmotion),
		(score) => moodTexts[Number(score) || 0] ?? "",
	),
	overthink: row(
		() => plovanText("ui:overthink_3b576ff1e5", "Overthink"),
		SvgSelfCareIcon,
	),
	vent: row(
		() => plovanText("ui:vent_retreat_0b14bfc45a", "Vent retreat"),
		SvgSelfCareIcon,
	),
};
