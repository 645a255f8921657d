/*
 * Supplies the questions that the player answers in writing, as messages that are rendered later
 * and not as finished strings. Lists without the pet's name are plain arrays, built once when the
 * module loads; those that name it are functions, because the name has to be put into each message
 * when the list is made. The goal list goes to the text prompter whole, while gratitude and
 * friendship first pass through `usePickedPrompt`, which settles on one position. In
 * `stressSequences` an entry is itself a pair of questions, so picking one entry yields both steps
 * in their order.
 */
import { plovanMessage } from "#/i18n";

// The lists are walked through week by week. `value1` is the pet's name.

export const goalPrompts = (value1: string) => [
	plovanMessage(
		"data:tell_about_a_goal_you_f5d8376ef0",
		"Tell {{value1}} about a goal you want to achieve.",
		{ value1 },
	),
];

/**
 * A pick from this list is held as a position, and the position of a begun activity is handed back
 * as `kept`. Moving or inserting entries therefore puts another question over a pick that was
 * already made; a kept position past the end is dropped for a fresh pick. On the guided plan's day
 * the week number is the position, with no offset, so the 29 entries run from week 0 to week 28
 * and week 29 starts over. Week 52 gives 52 % 29 = 23, the 24th entry, and January returns to the
 * first.
 */
export const gratitudePrompts = [
	plovanMessage(
		"data:what_is_one_thing_that_758c8f30b4",
		"What is one thing that went a little better today than it had to?",
	),
	plovanMessage(
		"data:which_memory_do_you_take_66694f24eb",
		"Which memory do you take out when you need warming up?",
	),
	plovanMessage(
		"data:where_is_a_place_that_834161bdec",
		"Where is a place that always seems glad to see you?",
	),
	plovanMessage(
		"data:what_can_your_hands_do_4d51901e4a",
		"What can your hands do now that they once had to learn?",
	),
	plovanMessage(
		"data:who_have_you_helped_and_b1e432809a",
		"Who have you helped, and what did it leave you with?",
	),
	plovanMessage(
		"data:which_meal_would_you_thank_db9fd3bdaa",
		"Which meal would you thank in person, if you could?",
	),
	plovanMessage(
		"data:what_do_you_own_that_a04907e225",
		"What do you own that is old, worn and irreplaceable?",
	),
	plovanMessage(
		"data:which_song_has_kept_you_7fd6c01ee1",
		"Which song has kept you company through something?",
	),
	plovanMessage(
		"data:when_was_a_stranger_kinder_6963f81de2",
		"When was a stranger kinder to you than they needed to be?",
	),
	plovanMessage(
		"data:what_can_you_see_from_e9321d62c6",
		"What can you see from where you are that you would miss if it were gone?",
	),
	plovanMessage(
		"data:which_animal_has_made_your_9d9f516bed",
		"Which animal has made your life better, even for a minute?",
	),
	plovanMessage(
		"data:what_did_an_earlier_you_00d4246d59",
		"What did an earlier you do that you are glad of now?",
	),
	plovanMessage(
		"data:which_smell_takes_you_somewhere_ea2350df7c",
		"Which smell takes you somewhere good?",
	),
	plovanMessage(
		"data:what_made_you_laugh_most_347243d09c",
		"What made you laugh most recently, even just through your nose?",
	),
	plovanMessage(
		"data:who_taught_you_something_you_b61885378a",
		"Who taught you something you still use?",
	),
	plovanMessage(
		"data:which_part_of_an_ordinary_6d1d02355b",
		"Which part of an ordinary day do you quietly look forward to?",
	),
	plovanMessage(
		"data:what_has_your_body_done_2f15566095",
		"What has your body done for you this week without any thanks?",
	),
	plovanMessage(
		"data:which_book_film_or_game_2bcce6d93b",
		"Which book, film or game turned up just when you needed it?",
	),
	plovanMessage(
		"data:what_kind_of_weather_feels_73037b8ce0",
		"What kind of weather feels as if it were made for you?",
	),
	plovanMessage(
		"data:what_were_you_dreading_that_6797400a20",
		"What were you dreading that turned out all right?",
	),
	plovanMessage(
		"data:whose_work_makes_your_day_626432a735",
		"Whose work makes your day easier, though you may never meet?",
	),
	plovanMessage(
		"data:what_is_the_most_comfortable_69dcc01c0c",
		"What is the most comfortable thing in your home?",
	),
	plovanMessage(
		"data:which_gift_showed_that_someone_4273762128",
		"Which gift showed that someone had been paying attention?",
	),
	plovanMessage(
		"data:what_is_something_you_no_5f51aa55cb",
		"What is something you no longer have to put up with?",
	),
	plovanMessage(
		"data:which_sound_tells_you_that_737614fb5d",
		"Which sound tells you that you are safe?",
	),
	plovanMessage(
		"data:what_did_somebody_once_say_97ec36e835",
		"What did somebody once say to you that you have kept?",
	),
	plovanMessage(
		"data:which_wrong_turn_led_you_2cf8e138f3",
		"Which wrong turn led you to something good?",
	),
	plovanMessage(
		"data:what_do_you_have_today_736d87329e",
		"What do you have today that you once only hoped for?",
	),
	plovanMessage(
		"data:which_small_invention_would_you_c0cf65e929",
		"Which small invention would you hate to spend a week without?",
	),
];

/**
 * With seven entries the weekly pick comes round every seven weeks: week 6 gives the last one,
 * week 7 the first again, and week 52 gives 52 % 7 = 3, the fourth. Outside the guided plan's day
 * the first pick is any entry. A reroll adds between 1 and 6 to the position and wraps, so it
 * cannot land on the question that is already showing. From position 5, a step of 4 gives 9 % 7 =
 * 2. Both the pick and the reroll read the length from the array, so a new entry needs no other
 * change.
 */
export const friendshipPrompts = [
	plovanMessage(
		"data:think_of_someone_who_showed_65fee54048",
		"Think of someone who showed up when things were hard. What would you like them to know?",
	),
	plovanMessage(
		"data:who_makes_you_laugh_until_c0e8a83ec0",
		"Who makes you laugh until it hurts? Remind them of one of those times.",
	),
	plovanMessage(
		"data:think_of_a_friend_or_a70a9e8c96",
		"Think of a friend or relative you admire. What do they do well that they may not see themselves?",
	),
	plovanMessage(
		"data:who_is_easy_to_be_ae8449c7c6",
		"Who is easy to be quiet with? Tell them what that is worth to you.",
	),
	plovanMessage(
		"data:think_of_someone_you_haven_7830d002fd",
		"Think of someone you haven't spoken to in a while. What still reminds you of them?",
	),
	plovanMessage(
		"data:which_of_your_good_habits_8300757477",
		"Which of your good habits did you pick up from someone you love? Tell them you still have it.",
	),
	plovanMessage(
		"data:someone_once_did_you_a_a9d95a3769",
		"Someone once did you a small kindness and has probably forgotten. Thank them for it here.",
	),
];

/** First the trouble is told, then the pet asks what might help. */
export const stressSequences = (value1: string) => [
	[
		plovanMessage(
			"ui:has_moved_over_to_make_10f563e297",
			"{{value1}} has moved over to make room. What is weighing on you?",
			{ value1 },
		),
		plovanMessage(
			"ui:thinks_it_over_with_you_5af9bfcc8a",
			"{{value1}} thinks it over with you. Which part of this, however small, could you change?",
			{ value1 },
		),
	],
	[
		plovanMessage(
			"ui:has_all_day_and_no_85ac0a718e",
			"{{value1}} has all day and no opinions. What went wrong?",
			{ value1 },
		),
		plovanMessage(
			"ui:thinks_that_sounds_hard_what_3a8e99e84d",
			"{{value1}} thinks that sounds hard. What would you say to a friend who told you the same thing?",
			{ value1 },
		),
	],
	[
		plovanMessage(
			"ui:noticed_you_sighing_which_worry_6452446e27",
			"{{value1}} noticed you sighing. Which worry keeps coming back?",
			{ value1 },
		),
		plovanMessage(
			"ui:will_keep_an_eye_on_c78b9dc4de",
			"{{value1}} will keep an eye on that worry for you. What is one way it could turn out better than you fear?",
			{ value1 },
		),
	],
	[
		plovanMessage(
			"ui:tell_what_is_stressing_you_6c41243bf9",
			"Tell {{value1}} what is stressing you. It doesn't have to come out in order.",
			{ value1 },
		),
		plovanMessage(
			"ui:heard_every_word_and_is_abd8831bdf",
			"{{value1}} heard every word and is still here. What helped the last time you felt like this?",
			{ value1 },
		),
	],
	[
		plovanMessage(
			"ui:has_brought_an_empty_basket_26e897e28e",
			"{{value1}} has brought an empty basket. What would you like to put down?",
			{ value1 },
		),
		plovanMessage(
			"ui:drags_the_basket_a_little_1b8ced10fb",
			"{{value1}} drags the basket a little way off. Who or what could help you carry it from here?",
			{ value1 },
		),
	],
	[
		plovanMessage(
			"ui:is_good_with_secrets_what_ca295d1e6e",
			"{{value1}} is good with secrets. What has been the hardest part of today?",
			{ value1 },
		),
		plovanMessage(
			"ui:is_glad_you_said_it_8cb6e8e8aa",
			"{{value1}} is glad you said it. What is one kind thing you could do for yourself before bed?",
			{ value1 },
		),
	],
];

/**
 * Each call builds a new array in the same order, so a position still fits after the pet is
 * renamed, while an array kept from an earlier call holds the old name. The shorthand `{ value1 }`
 * makes the parameter's name the key that `{{value1}}` in the text refers to; renaming the
 * parameter alone would part the two. Picked by week without an offset, four entries give 52 % 4 =
 * 0 for the last days of December, so the first question stays on through the first week of
 * January.
 */
export const goodDayPrompts = (value1: string) => [
	plovanMessage(
		"ui:can_tell_something_good_has_62bbc5f89b",
		"{{value1}} can tell something good has happened, and wants details. What was it?",
		{ value1 },
	),
	plovanMessage(
		"ui:is_saving_up_happy_thoughts_f95c262eac",
		"{{value1}} is saving up happy thoughts for winter. Which of yours should go in the jar?",
		{ value1 },
	),
	plovanMessage(
		"ui:would_like_to_feel_the_e351ad4fd2",
		"{{value1}} would like to feel the way you do. What is the recipe?",
		{ value1 },
	),
	plovanMessage(
		"ui:is_ready_to_cheer_and_6f29ebcadd",
		"{{value1}} is ready to cheer and only needs a reason. What are you pleased with yourself for?",
		{ value1 },
	),
];

/**
 * A flat list like the one for good days: an entry is one complete question, with no second step
 * as in `stressSequences`. The name opens all six texts as the subject of the sentence, so the
 * caller has to pass a name that can be shown; an empty one would leave the sentence without its
 * subject. Picked by week without an offset, week 6 returns to the first entry, and week 52 gives
 * 52 % 6 = 4, the fifth.
 */
export const unsurePrompts = (value1: string) => [
	plovanMessage(
		"ui:often_doesn_t_know_either_3b1657fcc1",
		"{{value1}} often doesn't know either. Wait a moment together: what is the first thought that wanders by?",
		{ value1 },
	),
	plovanMessage(
		"ui:wonders_what_the_weather_is_a81d6f77d8",
		"{{value1}} wonders what the weather is like inside you. Fog counts. How would you describe it?",
		{ value1 },
	),
	plovanMessage(
		"ui:would_like_a_story_what_99cb5a6578",
		"{{value1}} would like a story. What is a small memory that you are fond of?",
		{ value1 },
	),
	plovanMessage(
		"ui:wants_to_go_somewhere_calm_815eaf6b74",
		"{{value1}} wants to go somewhere calm with you. Where would you go, and what would you hear there?",
		{ value1 },
	),
	plovanMessage(
		"ui:wants_to_paint_a_picture_2cd2e4d625",
		"{{value1}} wants to paint a picture of your day. Which color comes first?",
		{ value1 },
	),
	plovanMessage(
		"ui:is_looking_for_one_thing_0451045230",
		"{{value1}} is looking for one thing that is all right today. Can you spot one?",
		{ value1 },
	),
];
