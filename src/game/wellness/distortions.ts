import { type PlovanMessage, plovanMessage } from "#/i18n";

export interface NegativeThoughtCheckResult {
	thought: string;
	/** Ids of `distortions`. */
	distortions: string[];
	reframe: string;
}

export interface Distortion {
	id: string;
	/** One emoji. */
	icon: string;
	title: PlovanMessage;
	description: PlovanMessage;
	example: PlovanMessage;
}

/** The habits of thought that make a bad feeling louder. The journal stores their ids. */
export const distortions: readonly Distortion[] = [
	{
		id: "blackWhite",
		icon: "🏁",
		title: plovanMessage(
			"ui:black_white_thinking_3685cb7dba",
			"Black & white thinking",
		),
		description: plovanMessage(
			"ui:seeing_things_as_all_good_4219704051",
			"Seeing things as all good or all bad, with no room for anything in between.",
		),
		example: plovanMessage(
			"ui:i_missed_one_workout_so_d2fcf41532",
			"I missed one workout, so the whole week is ruined.",
		),
	},
	{
		id: "overgeneralization",
		icon: "☂️",
		title: plovanMessage(
			"ui:overgeneralization_41cad3fb6c",
			"Overgeneralization",
		),
		description: plovanMessage(
			"ui:taking_one_bad_moment_as_43d18d2001",
			"Taking one bad moment as proof of how things always go.",
		),
		example: plovanMessage(
			"ui:they_said_no_to_coffee_fecbf92d8d",
			"They said no to coffee. Nobody ever wants to spend time with me.",
		),
	},
	{
		id: "filter",
		icon: "🙈",
		title: plovanMessage("ui:mental_filter_f62ce460fb", "Mental filter"),
		description: plovanMessage(
			"ui:noticing_only_what_went_wrong_afe3558a29",
			"Noticing only what went wrong, and overlooking all that went right.",
		),
		example: plovanMessage(
			"ui:five_people_liked_my_talk_7c6a03e7a5",
			"Five people liked my talk, but I keep thinking about the one who yawned.",
		),
	},
	{
		id: "magnification",
		icon: "🔍",
		title: plovanMessage("ui:magnification_cfa7941697", "Magnification"),
		description: plovanMessage(
			"ui:making_a_flaw_or_a_3e5e583686",
			"Making a flaw or a slip look much bigger than it is, and your strengths much smaller.",
		),
		example: plovanMessage(
			"ui:i_got_her_name_wrong_eaabae3e09",
			"I got her name wrong. That is a huge, unforgivable thing to do.",
		),
	},
	{
		id: "emotionalReasoning",
		icon: "🌥️",
		title: plovanMessage(
			"ui:emotional_reasoning_d4a007c3b4",
			"Emotional reasoning",
		),
		description: plovanMessage(
			"ui:believing_that_something_must_be_16a5ac5015",
			"Believing that something must be true because it feels true.",
		),
		example: plovanMessage(
			"ui:i_feel_nervous_on_planes_af86521771",
			"I feel nervous on planes, so flying must be dangerous.",
		),
	},
	{
		id: "should",
		icon: "🗣️",
		title: plovanMessage(
			"ui:should_statements_bb815031c1",
			"Should statements",
		),
		description: plovanMessage(
			"ui:holding_yourself_or_others_to_c2a0e5b688",
			"Holding yourself or others to strict rules about how people must be or feel.",
		),
		example: plovanMessage(
			"ui:i_should_be_over_this_41f25f4cda",
			"I should be over this by now. I shouldn't need a rest.",
		),
	},
	{
		id: "labeling",
		icon: "🏷️",
		title: plovanMessage("ui:labeling_e807debfd7", "Labeling"),
		description: plovanMessage(
			"ui:summing_up_a_whole_person_013ffe9ebd",
			"Summing up a whole person in one harsh word because of something they did.",
		),
		example: plovanMessage(
			"ui:i_forgot_to_pay_the_e8b4fe5b7b",
			"I forgot to pay the bill. I'm such an idiot.",
		),
	},
	{
		id: "fortuneTelling",
		icon: "🔮",
		title: plovanMessage("ui:fortune_telling_557c00f6fb", "Fortune telling"),
		description: plovanMessage(
			"ui:deciding_that_things_will_go_d56404b855",
			"Deciding that things will go badly before they have had a chance to happen.",
		),
		example: plovanMessage(
			"ui:there_s_no_point_in_c19dd6f74a",
			"There's no point in applying. I already know I won't get the job.",
		),
	},
	{
		id: "mindReading",
		icon: "🧠",
		title: plovanMessage("ui:mind_reading_d53a8ab17f", "Mind reading"),
		description: plovanMessage(
			"ui:assuming_you_know_what_someone_0a1a92cef9",
			"Assuming you know what someone thinks of you, without having asked.",
		),
		example: plovanMessage(
			"ui:my_friend_hasn_t_texted_059bc34816",
			"My friend hasn't texted back. She must be tired of me.",
		),
	},
	{
		id: "catastrophizing",
		icon: "🌋",
		title: plovanMessage("ui:catastrophizing_02f36fceef", "Catastrophizing"),
		description: plovanMessage(
			"ui:jumping_to_the_worst_possible_3a5cf8bf93",
			"Jumping to the worst possible outcome, and expecting that you couldn't cope with it.",
		),
		example: plovanMessage(
			"ui:my_boss_wants_to_talk_864ee8d08f",
			"My boss wants to talk. I'm going to be fired, and then I'll lose everything.",
		),
	},
	{
		id: "personalization",
		icon: "🙋‍♀️",
		title: plovanMessage("ui:personalization_f4e08fefef", "Personalization"),
		description: plovanMessage(
			"ui:blaming_yourself_for_things_that_d7ad475897",
			"Blaming yourself for things that have many causes, or that aren't about you at all.",
		),
		example: plovanMessage(
			"ui:everyone_was_quiet_at_dinner_f8ffff0b83",
			"Everyone was quiet at dinner. I must have spoiled the mood.",
		),
	},
];

export const findDistortion = (id: string) =>
	distortions.find((it) => it.id === id);
