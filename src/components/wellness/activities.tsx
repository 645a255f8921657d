// biome-ignore-all lint/correctness/noComponentHookFactories: each activity's drawings are made once, for the table
import type { ComponentType } from "react";
import type { SvgProps } from "react-native-svg";
import {
	activitiesOfWeek,
	type WeekdayActivity,
	WellnessActivityBgId,
} from "#/data/activities";
import { ActivityType } from "#/data/ids";
import {
	displayEmotionInSentence,
	type PlovanMessage,
	plovanMessage,
	renderPlovanMessage,
} from "#/i18n";
import { ActivityGem } from "#/ui/pictures/ActivityGem";
import { ActivityOre } from "#/ui/pictures/ActivityOre";

interface ActivityCrystal {
	/** Its quality. */
	summaryName: PlovanMessage;
	Ore: ComponentType<SvgProps>;
	Gem: ComponentType<SvgProps>;
}

interface Activity extends ActivityCrystal {
	title: PlovanMessage;
	shortTitle: PlovanMessage;
	desc: PlovanMessage;
	dayTag: PlovanMessage;
	dayDescription: PlovanMessage;
	/** The landscape behind it. */
	bgId: WellnessActivityBgId;
	icon: ComponentType<SvgProps>;
	disabledIcon: ComponentType<SvgProps>;
	/** Over its row in the journal. */
	rowTitle: PlovanMessage;
	/** The row's sentence, where the player writes none. */
	describe?: (value: unknown) => PlovanMessage;
	/** Its name among the kinds of activities, if not the short title. */
	name?: PlovanMessage;
}

function drawingsOf(activity: ActivityType) {
	const Gem = (props: SvgProps) => (
		<ActivityGem activity={activity} {...props} />
	);
	const Ore = (props: SvgProps) => (
		<ActivityOre activity={activity} {...props} />
	);
	return { Gem, Ore, icon: Gem, disabledIcon: Gem };
}

/**
 * What an activity is. Its exercise stands in `features/wellness/activities/`,
 * its weekday in `data/activities.ts`.
 */
const activities: Record<ActivityType, Activity> = {
	[ActivityType.Goal]: {
		...drawingsOf(ActivityType.Goal),
		title: plovanMessage("ui:set_a_goal_8e331a71fb", "Set a goal"),
		shortTitle: plovanMessage("ui:goal_cdbf6975e8", "Goal"),
		desc: plovanMessage(
			"ui:focus_your_energy_on_progress_238d0f9062",
			"Focus your energy on progress.",
		),
		dayTag: plovanMessage("ui:sunday_0ab739b9b1", "SUNDAY"),
		dayDescription: plovanMessage(
			"ui:sunday_is_for_setting_goals_bfb05cd2af",
			"Sunday is for setting goals",
		),
		bgId: WellnessActivityBgId.ManifestSummit,
		summaryName: plovanMessage(
			"ui:crystal_quality_determination",
			"determination",
		),
		rowTitle: plovanMessage("ui:goal_cdbf6975e8", "Goal"),
	},
	[ActivityType.Meditate]: {
		...drawingsOf(ActivityType.Meditate),
		title: plovanMessage("ui:meditate_7fc5797ead", "Meditate"),
		shortTitle: plovanMessage("ui:meditation_5f2d6f6074", "Meditation"),
		desc: plovanMessage(
			"ui:let_your_body_rest_and_20feba477f",
			"Let your body rest and breathe.",
		),
		dayTag: plovanMessage("ui:monday_1dcddd5bd3", "MONDAY"),
		dayDescription: plovanMessage(
			"ui:monday_is_for_meditation_dc9af52764",
			"Monday is for meditation",
		),
		bgId: WellnessActivityBgId.MirrorLagoon,
		summaryName: plovanMessage("ui:crystal_quality_calmness", "calmness"),
		rowTitle: plovanMessage("ui:meditation_5f2d6f6074", "Meditation"),
		describe: () =>
			plovanMessage("ui:i_meditated_today_4abecd18b1", "I meditated today."),
	},
	[ActivityType.NameEmotion]: {
		...drawingsOf(ActivityType.NameEmotion),
		title: plovanMessage(
			"ui:name_your_emotions_e313becea2",
			"Name your emotions",
		),
		shortTitle: plovanMessage("ui:emotion_aca7d726ea", "Emotion"),
		desc: plovanMessage(
			"ui:engage_your_conscious_mind_to_241693aac9",
			"Engage your conscious mind to heal.",
		),
		dayTag: plovanMessage("ui:tuesday_4638944f51", "TUESDAY"),
		dayDescription: plovanMessage(
			"ui:it_s_tuesday_how_do_9b35653df9",
			"It's Tuesday. How do you feel?",
		),
		bgId: WellnessActivityBgId.DistillationCave,
		summaryName: plovanMessage(
			"ui:self_awareness_134d3bc9eb",
			"self awareness",
		),
		rowTitle: plovanMessage("ui:named_emotion_fca0067b57", "Named emotion"),
		describe: (word) =>
			plovanMessage("ui:wellness.namedEmotion", "I am feeling {{emotion}}.", {
				emotion: displayEmotionInSentence(String(word ?? "")),
			}),
	},
	[ActivityType.CBT]: {
		...drawingsOf(ActivityType.CBT),
		title: plovanMessage("ui:think_positive_013ccea5c6", "Think positive"),
		shortTitle: plovanMessage("ui:positivity_549d8c70fe", "Positivity"),
		desc: plovanMessage(
			"ui:energize_with_optimism_928645d9bd",
			"Energize with optimism.",
		),
		dayTag: plovanMessage("ui:wednesday_1b2f1a476c", "WEDNESDAY"),
		dayDescription: plovanMessage(
			"ui:on_wednesday_we_wish_well_e8070f738e",
			"On Wednesday, we wish well",
		),
		bgId: WellnessActivityBgId.ForestOfFelicity,
		summaryName: plovanMessage(
			"ui:crystal_quality_thoughtfulness",
			"thoughtfulness",
		),
		rowTitle: plovanMessage(
			"ui:positive_thought_6b3c50866e",
			"Positive thought",
		),
		name: plovanMessage("ui:cbt_e6112bada3", "CBT"),
	},
	[ActivityType.Affirmation]: {
		...drawingsOf(ActivityType.Affirmation),
		title: plovanMessage(
			"ui:receive_affirmation_9ea5f150ab",
			"Receive Affirmation",
		),
		shortTitle: plovanMessage("ui:affirmation_6856b59084", "Affirmation"),
		desc: plovanMessage(
			"ui:manifest_powerful_energy_0cac46b9b6",
			"Manifest powerful energy.",
		),
		dayTag: plovanMessage("ui:thursday_88854c40fd", "THURSDAY"),
		dayDescription: plovanMessage(
			"ui:it_s_thursday_how_do_d6fdc93953",
			"It's Thursday. How do you feel?",
		),
		bgId: WellnessActivityBgId.AffirmationCanyon,
		summaryName: plovanMessage("ui:crystal_quality_power", "power"),
		rowTitle: plovanMessage("ui:affirmation_6856b59084", "Affirmation"),
	},
	[ActivityType.Friendship]: {
		...drawingsOf(ActivityType.Friendship),
		title: plovanMessage(
			"ui:letter_to_a_friend_62a5fd80c0",
			"Letter to a Friend",
		),
		shortTitle: plovanMessage("ui:letter_1bf163f269", "Letter"),
		desc: plovanMessage(
			"ui:share_your_appreciation_for_others_a37c593ea7",
			"Share your appreciation for others.",
		),
		dayTag: plovanMessage("ui:friday_bf9d9bf7fc", "FRIDAY"),
		dayDescription: plovanMessage(
			"ui:it_s_friday_how_do_0ccf355bbf",
			"It's Friday. How do you feel?",
		),
		bgId: WellnessActivityBgId.ButterflyGlade,
		summaryName: plovanMessage("ui:crystal_quality_friendship", "friendship"),
		rowTitle: plovanMessage("ui:friendship_380c1a7758", "Friendship"),
		name: plovanMessage("ui:friendship_380c1a7758", "Friendship"),
	},
	[ActivityType.Gratitude]: {
		...drawingsOf(ActivityType.Gratitude),
		title: plovanMessage(
			"ui:practice_gratitude_74f71d5ef9",
			"Practice gratitude",
		),
		shortTitle: plovanMessage("ui:gratitude_ce512d5c8e", "Gratitude"),
		desc: plovanMessage(
			"ui:recharge_with_thankful_thoughts_31c15d34f8",
			"Recharge with thankful thoughts.",
		),
		dayTag: plovanMessage("ui:saturday_af9e96e498", "SATURDAY"),
		dayDescription: plovanMessage(
			"ui:saturday_is_for_gratitude_8d9c53faa8",
			"Saturday is for gratitude",
		),
		bgId: WellnessActivityBgId.BountifulHillside,
		summaryName: plovanMessage("ui:crystal_quality_warmth", "warmth"),
		rowTitle: plovanMessage("ui:gratitude_ce512d5c8e", "Gratitude"),
	},
};

export const activityGemMap: Record<ActivityType, ActivityCrystal> = activities;

export type WellnessActivity = WeekdayActivity & Activity;

/** The week's activities, Sunday first. */
export const wellnessActivityList: readonly WellnessActivity[] =
	activitiesOfWeek.map((it) => ({ ...it, ...activities[it.activity] }));

export function wellnessActivityOf(type: ActivityType): WellnessActivity {
	return wellnessActivityList.find(
		({ activity }) => activity === type,
	) as WellnessActivity;
}

/** A later version may have stored a type that this one doesn't know. */
export function getPlovanActivityName(type: ActivityType): string {
	const known: Activity | undefined = activities[type];
	return renderPlovanMessage(
		known?.name ??
			known?.shortTitle ??
			plovanMessage("ui:unknown_activity", "Activity"),
	);
}
