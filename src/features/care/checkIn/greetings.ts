import type { WeekdayActivity } from "#/data/activities";
import { type PlovanMessage, plovanMessage } from "#/i18n";

// A pet picks its line by its id: never reorder them.

export const petCheckInFlavor = [
	plovanMessage(
		"data:oh_it_s_you_i_2c19df25ee",
		"Oh, it's you! I was hoping it would be you.",
	),
	plovanMessage(
		"data:there_you_are_i_saved_884df90080",
		"There you are. I saved you the soft bit of the grass.",
	),
	plovanMessage(
		"data:i_practiced_a_hello_all_21a9028d9a",
		"I practiced a hello all morning, and now I've forgotten it.",
	),
	plovanMessage(
		"data:you_came_my_whole_outline_95bc7ea7f6",
		"You came! My whole outline is wiggling.",
	),
	plovanMessage(
		"data:i_was_just_telling_a_758e0516dd",
		"I was just telling a snail about you.",
	),
	plovanMessage(
		"data:hello_i_found_a_good_4ac3bb57b3",
		"Hello! I found a good pebble, and now you. What a day.",
	),
	plovanMessage(
		"data:i_wasn_t_waiting_i_427a87586c",
		"I wasn't waiting. I was only sitting here, facing the way you come.",
	),
	plovanMessage(
		"data:it_s_nicer_here_when_2d0791b3fa",
		"It's nicer here when you're in it.",
	),
	plovanMessage(
		"data:i_dreamed_we_shared_a_daf543e320",
		"I dreamed we shared a very large berry.",
	),
	plovanMessage(
		"data:i_heard_footsteps_and_hoped_17615968ca",
		"I heard footsteps and hoped as hard as I could.",
	),
	plovanMessage(
		"data:you_don_t_have_to_6549c709d1",
		"You don't have to be cheerful. I like you in every weather.",
	),
	plovanMessage(
		"data:i_came_all_this_way_600a4f4e21",
		"I came all this way to look at you. Worth it.",
	),
	plovanMessage(
		"data:hi_i_brought_you_a_f3ee796e1b",
		"Hi! I brought you a leaf, but I ate it.",
	),
	plovanMessage(
		"data:i_like_you_as_much_7d98ccd2d8",
		"I like you as much as I can hold, and then a bit spills over.",
	),
	plovanMessage(
		"data:come_and_sit_nothing_needs_641ff96c03",
		"Come and sit. Nothing needs doing for a minute.",
	),
	plovanMessage(
		"data:good_you_re_here_now_d9a880f85d",
		"Good, you're here. Now the day has a middle.",
	),
];

/** What a pet says of an older entry, by its activity. */
export const remembranceLines: Record<
	WeekdayActivity["key"],
	readonly PlovanMessage[]
> = {
	goal: [
		plovanMessage(
			"data:i_still_think_about_this_cb8630aa5f",
			"I still think about this goal of yours. I've been cheering in a very small voice.",
		),
		plovanMessage(
			"data:you_wrote_down_where_you_29f0e103f1",
			"You wrote down where you wanted to go. I packed a snack, just in case.",
		),
		plovanMessage(
			"data:remember_this_one_done_or_3aee8914ed",
			"Remember this one? Done or not, I like that you wanted it.",
		),
		plovanMessage(
			"data:after_you_set_this_goal_ebd80bb6fd",
			"After you set this goal, I set one too. Mine was a rock. I'm halfway up.",
		),
		plovanMessage(
			"data:i_found_this_plan_of_59ed50d22c",
			"I found this plan of yours and dusted it. It still looks good on you.",
		),
	],
	cbt: [
		plovanMessage(
			"data:you_turned_this_thought_over_9a41ab63bf",
			"You turned this thought over to see its other side. I do that with stones now.",
		),
		plovanMessage(
			"data:when_my_head_gets_loud_6b59cd3609",
			"When my head gets loud, I remember how gently you answered yours.",
		),
		plovanMessage(
			"data:you_found_a_kinder_way_8e4fe8be04",
			"You found a kinder way to tell this one. I like your version best.",
		),
	],
	gratitude: [
		plovanMessage(
			"data:you_were_thankful_for_this_bf02fc6123",
			"You were thankful for this once. I've been keeping it warm for you.",
		),
		plovanMessage(
			"data:i_read_this_on_gray_27bc0044af",
			"I read this on gray days. It works on me too.",
		),
		plovanMessage(
			"data:i_d_have_walked_right_f38e3209a9",
			"I'd have walked right past this, but you noticed it. Now I look out for them.",
		),
	],
	emotion: [
		plovanMessage(
			"data:you_called_this_feeling_by_f833461b96",
			"You called this feeling by its name. We like that, you know.",
		),
		plovanMessage(
			"data:i_remember_the_day_you_da6da896f3",
			"I remember the day you felt this. You let it sit beside you, and that was brave.",
		),
		plovanMessage(
			"data:this_feeling_came_by_once_6033757d6e",
			"This feeling came by once and you said hello. It still talks about it.",
		),
	],
	meditateTimer: [
		plovanMessage(
			"data:remember_when_we_just_breathed_37e9ced134",
			"Remember when we just breathed? I've been doing it ever since.",
		),
		plovanMessage(
			"data:you_sat_so_still_that_9d9538f87c",
			"You sat so still that day that a moth landed on me.",
		),
		plovanMessage(
			"data:i_saved_a_bit_of_54c3f967de",
			"I saved a bit of the quiet from that day. There's enough for two.",
		),
	],
	affirmation: [
		plovanMessage(
			"data:you_said_this_about_yourself_6120bd0427",
			"You said this about yourself, and I checked. It's true.",
		),
		plovanMessage(
			"data:i_whisper_these_words_of_e2c6f7ef82",
			"I whisper these words of yours to the puddle each morning. We're both doing better.",
		),
		plovanMessage(
			"data:in_case_these_words_fell_7644dd28ce",
			"In case these words fell out of your pocket, I picked them up.",
		),
	],
	friendship: [
		plovanMessage(
			"data:you_wrote_this_about_someone_ce6457dac2",
			"You wrote this about someone dear. There's a lot of love in it.",
		),
		plovanMessage(
			"data:i_didn_t_know_how_7afb82e5b6",
			"I didn't know how friends worked until I read this. I took notes.",
		),
		plovanMessage(
			"data:the_way_you_think_about_d6cb475837",
			"The way you think about your people makes me glad to be one of them.",
		),
	],
};
