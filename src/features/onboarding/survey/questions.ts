/*
 * Describes the survey as plain data: the shapes of questions, options and icons, and the list
 * itself. The list is built by a function, so the texts are looked up at each call and not once
 * when the module loads. OnboardingSurvey finds a question by its position, and that position is
 * what the onboarding state remembers. Adding, removing or moving a question therefore changes
 * where a player who is halfway through will resume. Ids are stored and tracked, while texts are
 * only shown and may be reworded freely.
 */
import { StickerId } from "#/data/ids";
import { plovanText } from "#/i18n";
import { isAndroid } from "#/platform/build";
import type { IconName } from "#/ui/icons/Icon";

/**
 * An icon has one of three forms, told apart by the key it carries. The component that draws it
 * looks for a sticker, then for a mood, and takes what remains as a glyph, so a further form needs
 * its own branch before that last case. A mood is a key into moodIcons, and one without a face
 * there draws nothing. "tiktok" is named apart from the other glyphs because it has its own
 * drawing.
 */
export type OptionIcon =
	{ glyph: IconName | "tiktok" } | { mood: number } | { sticker: StickerId };

/**
 * Ids must be unique within a question, since they serve as list keys and are compared with the
 * stored answer: two options with the same id would light up together. The same id under another
 * question does no harm, as answers are kept per question.
 */
export interface SurveyOption {
	/** The stored answer. */
	id: string;
	/**
	 * May differ by language or platform while the id stays the same. The store option reads
	 * differently on Android and elsewhere, yet both save "app-store"; likewise "65 and over" is
	 * saved as "65+".
	 */
	text: string;
	/**
	 * The age and gender options go without one.
	 */
	icon?: OptionIcon;
	/** A plain row of text instead of a raised button. */
	textButton?: boolean;
}

/**
 * The id must be unique in the whole survey. Besides keying the answer, it ends the name of the
 * tracked event and keys the animated page. Two neighbours with the same id would share an answer,
 * and the page would change without sliding.
 */
export interface SurveyQuestion {
	/** The key of the stored answer. */
	id: string;
	/**
	 * Stands above the title and scrolls with the question.
	 */
	stickerId: StickerId;
	/**
	 * Also read out as the name of the option group, so it has to make sense without the subtitle.
	 */
	title: string;
	/**
	 * Without it the options follow the title directly.
	 */
	subtitle?: string;
	/**
	 * Decides both the stored shape and the way on. A single choice stores one id and moves on by
	 * itself; a multiple choice stores a list of ids and offers Next once something is ticked.
	 * After a change of type, an answer stored in the old shape shows as nothing chosen.
	 */
	type: "single-choice" | "multiple-choice";
	/**
	 * Applies to the raised buttons of a single choice; a multiple choice ignores it, as it
	 * ignores textButton.
	 */
	centered?: boolean;
	/**
	 * Shown in this order. It must not be empty: a single choice moves on only by a tap on an
	 * option, and a multiple choice shows Next only after a tick.
	 */
	options: SurveyOption[];
}

/** In the order asked, with today's language. Age ranges read the same in all. */
export const surveyQuestions = (): SurveyQuestion[] => [
	{
		id: "Age",
		stickerId: StickerId.Sadge,
		title: plovanText("ui:how_old_are_you_9b181de483", "How old are you?"),
		subtitle: plovanText(
			"ui:this_helps_us_personalize_your_7a1cc55906",
			"This helps us personalize your experience",
		),
		type: "single-choice",
		centered: true,
		options: [
			{
				id: "under-18",
				text: plovanText("ui:under_18_eaf7be3c12", "Under 18"),
			},
			...["18-24", "25-34", "35-44", "45-54", "55-64"].map((range) => ({
				id: range,
				text: range,
			})),
			{
				id: "65+",
				text: plovanText("ui:65_and_over_9bad6b1617", "65 and over"),
			},
		],
	},
	{
		id: "Gender",
		stickerId: StickerId.Wonder,
		title: plovanText(
			"ui:what_is_your_gender_e7933a0f9f",
			"What is your gender?",
		),
		type: "single-choice",
		centered: true,
		options: [
			{ id: "male", text: plovanText("ui:male_03f8c1273e", "Male") },
			{ id: "female", text: plovanText("ui:female_e8cca808ae", "Female") },
			{
				id: "non-binary",
				text: plovanText("ui:non_binary_ec63fa8ed2", "Non-binary"),
			},
			{
				id: "prefer-not-to-say",
				text: plovanText(
					"ui:prefer_not_to_say_51fcc57e9b",
					"Prefer not to say",
				),
				textButton: true,
			},
		],
	},
	{
		id: "HowDidYouHearAboutUs",
		stickerId: StickerId.DownBad,
		title: plovanText(
			"ui:how_did_you_hear_about_6a55d538eb",
			"How did you hear about Nimbrel?",
		),
		type: "single-choice",
		options: [
			{
				id: "facebook/instagram",
				text: plovanText(
					"ui:facebook_instagram_74847b8495",
					"Facebook/Instagram",
				),
				icon: { glyph: "facebook" },
			},
			{
				id: "app-store",
				text: isAndroid
					? "Google Play Store"
					: plovanText("ui:app_store_c4424d160b", "App Store"),
				icon: { glyph: isAndroid ? "google-play" : "apple" },
			},
			{
				id: "google",
				text: plovanText("ui:found_on_google_48e47ab76e", "Found on Google"),
				icon: { glyph: "magnify" },
			},
			{
				id: "tiktok",
				text: plovanText("ui:tiktok_1bb6fcfbf1", "TikTok"),
				icon: { glyph: "tiktok" },
			},
			{
				id: "therapist",
				text: plovanText(
					"ui:therapist_medical_professional_b598aa640f",
					"Therapist/medical professional",
				),
				icon: { glyph: "medical-bag" },
			},
			{
				id: "friends/family",
				text: plovanText("ui:friends_family_93b686bb32", "Friends/family"),
				icon: { glyph: "account-group" },
			},
			{
				id: "youtube",
				text: plovanText("ui:youtube_fb7accfff8", "YouTube"),
				icon: { glyph: "youtube" },
			},
			{
				id: "news/articles/blogs",
				text: plovanText(
					"ui:news_articles_blogs_414dab79cd",
					"News/articles/blogs",
				),
				icon: { glyph: "newspaper" },
			},
			{
				id: "other",
				text: plovanText("ui:other_f97e9da0e3", "Other"),
				icon: { glyph: "dots-horizontal" },
			},
		],
	},
	{
		id: "HowOftenOverwhelmed",
		stickerId: StickerId.Panic,
		title: plovanText(
			"ui:how_often_do_you_feel_660dedab72",
			"How often do you feel overwhelmed?",
		),
		type: "single-choice",
		options: [
			{
				id: "weekly",
				text: plovanText(
					"ui:several_days_each_week_7847d9c59b",
					"Several days each week",
				),
				icon: { mood: 0 },
			},
			{
				id: "monthly",
				text: plovanText(
					"ui:a_few_days_a_month_e444d4b4ff",
					"A few days a month",
				),
				icon: { mood: 2 },
			},
			{
				id: "rarely",
				text: plovanText(
					"ui:i_manage_stress_well_2bbf355929",
					"I manage stress well",
				),
				icon: { mood: 4 },
			},
		],
	},
	{
		id: "HowHappyWithRoutine",
		stickerId: StickerId.Curious,
		title: plovanText(
			"ui:how_happy_are_you_with_a1e5f67857",
			"How happy are you with your current routine?",
		),
		type: "single-choice",
		options: [
			{
				id: "completely",
				text: plovanText(
					"ui:very_happy_i_look_after_9cca88b234",
					"Very happy, I look after myself well",
				),
				icon: { sticker: StickerId.DownBadLove },
			},
			{
				id: "slightly",
				text: plovanText(
					"ui:somewhat_i_d_like_to_61f8ad8511",
					"Somewhat, I'd like to see some improvements",
				),
				icon: { sticker: StickerId.PrinceSanctimony },
			},
			{
				id: "not-at-all",
				text: plovanText(
					"ui:my_routine_needs_a_major_eb5abacdd4",
					"My routine needs a major overhaul",
				),
				icon: { sticker: StickerId.StudyWrath },
			},
		],
	},
	{
		id: "WhyDoYouPutThingsOff",
		stickerId: StickerId.Rejection,
		title: plovanText(
			"ui:why_do_you_think_you_03877ada23",
			"Why do you think you put things off?",
		),
		type: "multiple-choice",
		options: [
			{
				id: "overwhelmed",
				text: plovanText(
					"ui:i_get_overwhelmed_9eb9221bb2",
					"I get overwhelmed",
				),
				icon: { sticker: StickerId.DizzyParanoia },
			},
			{
				id: "bored",
				text: plovanText(
					"ui:the_task_is_boring_f43a975245",
					"The task is boring",
				),
				icon: { sticker: StickerId.RecyclingAbandonment },
			},
			{
				id: "not-motivated",
				text: plovanText(
					"ui:i_can_t_find_the_a2ed31dec6",
					"I can't find the motivation",
				),
				icon: { sticker: StickerId.ConfusedGrumpy },
			},
			{
				id: "scared-of-success",
				text: plovanText(
					"ui:i_m_scared_of_success_b60a18ffbc",
					"I'm scared of success",
				),
				icon: { sticker: StickerId.BirthdayDetermination },
			},
			{
				id: "scared-of-failure",
				text: plovanText(
					"ui:i_worry_i_ll_mess_2c1204440a",
					"I worry I'll mess it up",
				),
				icon: { sticker: StickerId.BalloonsWonder },
			},
			{
				id: "i-dont-make-time",
				text: plovanText(
					"ui:i_don_t_make_time_8a823ecfef",
					"I don't make time for it",
				),
				icon: { sticker: StickerId.SurfGreed },
			},
		],
	},
	{
		id: "WhatAreasWouldYouLikeSupportWith",
		stickerId: StickerId.Apathy,
		title: plovanText(
			"ui:what_areas_would_you_like_783f0ec02e",
			"What areas would you like support with?",
		),
		type: "multiple-choice",
		options: [
			{
				id: "detox-bad-habits",
				text: plovanText(
					"ui:breaking_bad_habits_c24950594f",
					"Breaking bad habits",
				),
				icon: { sticker: StickerId.IceCreamLonely },
			},
			{
				id: "manage-stress",
				text: plovanText(
					"ui:handling_stress_and_anxiety_abf23784b4",
					"Handling stress and anxiety",
				),
				icon: { sticker: StickerId.PondSonder },
			},
			{
				id: "boost-focus",
				text: plovanText(
					"ui:boosting_focus_and_productivity_9658248758",
					"Boosting focus and productivity",
				),
				icon: { sticker: StickerId.PaintSloth },
			},
			{
				id: "self-acceptance",
				text: plovanText(
					"ui:building_confidence_and_self_acceptance_a24aab4fd2",
					"Building confidence and self-acceptance",
				),
				icon: { sticker: StickerId.MerryLove },
			},
			{
				id: "social-connections",
				text: plovanText(
					"ui:improving_relationships_and_social_skills_3d1174722c",
					"Improving relationships and social skills",
				),
				icon: { sticker: StickerId.PlovanDesperate },
			},
		],
	},
];
