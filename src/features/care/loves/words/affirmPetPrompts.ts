/*
 * Holds the words of one short conversation: a pet's worry, the two answers open to the player,
 * and the pet's thanks. AffirmPetScreen picks a worry by the pet's id, lets the pet speak the
 * prompt and turns the options into buttons. The chosen option goes to ViewAffirmationScreen,
 * which shows it in large type and then picks from `affirmationThanks` with the same id for the
 * screen after it. The entries are messages, not finished text, so they become strings only when a
 * screen calls `renderPlovanMessage`. Both lists are built once, when the module loads, and are
 * typed as read-only because the screens share them.
 */
import { type PlovanMessage, plovanMessage } from "#/i18n";

/**
 * One worry with the answers written for it. The parts must move together, since an answer often
 * picks up an image from its prompt: "Let it buzz for now" fits only the pet with a buzzing in its
 * middle. Prompts have keys that begin with `ui:` and answers have keys that begin with `data:`.
 * After that come the first words of the English text and a suffix, and the suffix matters: three
 * answers share the words `you_don_t_have_to` and are told apart only by `898d35713b`,
 * `4790c202d5` and `109a9016fe`.
 */
export interface Worry {
	/**
	 * The pet's own words, in the first person, given to the asking page as its speech. The prompt
	 * is not passed on to the next screen, so the player sees the chosen answer there without the
	 * question beside it. A new prompt should therefore be one whose answers still read well
	 * alone, as "Yes, with some left over." does.
	 */
	prompt: PlovanMessage;
	/**
	 * The player's words to the pet. The tuple type demands exactly two, so an entry with one or
	 * three answers fails to compile. Neither is marked as the better one: both lead to the same
	 * screen, and only the text shown there differs. Their order is visible, because the first
	 * becomes the upper button and appears at a delay of 300, the second at 600. Their place also
	 * serves as the React key, which works because the pair never changes its order while it is on
	 * screen. Keep them short, as the chosen one is shown again at font size 32 with a line height
	 * of 42.
	 */
	options: readonly [PlovanMessage, PlovanMessage];
}

/** A pet picks its worry by its id: never reorder them. */
export const affirmPetPrompts: readonly Worry[] = [
	{
		prompt: plovanMessage(
			"ui:i_saw_myself_in_a_a7b9a9bb18",
			"I saw myself in a puddle today. Am I supposed to be this shape?",
		),
		options: [
			plovanMessage(
				"data:it_s_my_favorite_shape_f954e25311",
				"It's my favorite shape. I'd know it anywhere.",
			),
			plovanMessage(
				"data:puddles_wobble_everything_you_look_018fc84fd4",
				"Puddles wobble everything. You look lovely from here.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:the_snail_knows_where_he_247e77f9bf",
			"The snail knows where he's going. I don't even know what I want to be when I'm big.",
		),
		options: [
			plovanMessage(
				"data:you_don_t_need_the_540e077919",
				"You don't need the whole map. Start with what makes you curious.",
			),
			plovanMessage(
				"data:plenty_of_good_lives_were_3e4c0c4522",
				"Plenty of good lives were found by wandering around.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:everything_is_happening_at_once_a3514239ef",
			"Everything is happening at once and I can't find the bottom of my breath.",
		),
		options: [
			plovanMessage(
				"data:let_s_take_just_the_fb9b15bcce",
				"Let's take just the next breath. I'll do it with you.",
			),
			plovanMessage(
				"data:nothing_needs_you_for_the_38a049d157",
				"Nothing needs you for the next minute. Sit down by me.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:sometimes_i_think_that_if_0cbbb96e4e",
			"Sometimes I think that if I rolled under a bush, nobody would come looking.",
		),
		options: [
			plovanMessage(
				"data:i_would_come_looking_and_f9d4e34f14",
				"I would come looking, and I'd bring a lamp.",
			),
			plovanMessage(
				"data:you_are_loved_even_on_95a365aaf8",
				"You are loved, even on the days you can't feel it.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:i_did_my_special_dance_8b3c37312b",
			"I did my special dance in front of my crush. All of it, even the part with the noises.",
		),
		options: [
			plovanMessage(
				"data:that_took_courage_somebody_is_37c7de214c",
				"That took courage. Somebody is going to love the noises.",
			),
			plovanMessage(
				"data:you_ll_remember_it_far_ac67784152",
				"You'll remember it far longer than they will. Keep dancing.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:the_leaves_are_a_different_db807214ae",
			"The leaves are a different color and nobody asked me. What if everything keeps changing?",
		),
		options: [
			plovanMessage(
				"data:you_ve_come_through_every_7d89ce8a1c",
				"You've come through every change so far, and you're still you.",
			),
			plovanMessage(
				"data:it_s_all_right_to_5d8e7d2d8c",
				"It's all right to be scared. You can go slowly.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:if_you_added_all_of_d1aaee230b",
			"If you added all of me up, do you think it would come to enough?",
		),
		options: [
			plovanMessage(
				"data:you_were_enough_before_you_407cb49fa1",
				"You were enough before you started counting.",
			),
			plovanMessage(
				"data:yes_with_some_left_over_6c80cfc590",
				"Yes, with some left over.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:this_is_a_silly_question_e654814ec7",
			"This is a silly question, so I'll ask it quickly. Is there anything you like about me?",
		),
		options: [
			plovanMessage(
				"data:i_like_that_you_ask_7370f71f9d",
				"I like that you ask things even when your voice shakes.",
			),
			plovanMessage(
				"data:the_whole_garden_feels_friendlier_bf850f896b",
				"The whole garden feels friendlier when you're in it.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:i_ve_been_pushing_the_53f3688b50",
			"I've been pushing the same pebble at work for months. I think it's where it started.",
		),
		options: [
			plovanMessage(
				"data:maybe_the_pebble_hasn_t_5f237be071",
				"Maybe the pebble hasn't changed, but you've grown stronger.",
			),
			plovanMessage(
				"data:slow_stretches_happen_to_everyone_ca313be559",
				"Slow stretches happen to everyone. Your effort still counts.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:when_i_say_something_important_e5ecbcf28b",
			'When I say something important, everyone goes "aww" and pats me.',
		),
		options: [
			plovanMessage(
				"data:what_you_think_matters_tell_4e76e89c9d",
				"What you think matters. Tell me, I'm listening.",
			),
			plovanMessage(
				"data:you_can_be_small_and_009633f4e4",
				"You can be small and still be right.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:i_want_to_start_a_628be78880",
			"I want to start a company that sells interesting sticks. But what if it fails?",
		),
		options: [
			plovanMessage(
				"data:then_you_ll_know_more_29df09e020",
				"Then you'll know more than you do now, and I'll still be proud.",
			),
			plovanMessage(
				"data:you_can_be_afraid_and_055633a782",
				"You can be afraid and begin anyway. Put me down for two sticks.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:i_m_writing_a_book_b22fa8615f",
			"I'm writing a book about moss, and it's getting long. What if nobody reads it?",
		),
		options: [
			plovanMessage(
				"data:somebody_out_there_has_been_fe4cfbcb41",
				"Somebody out there has been waiting for exactly this book.",
			),
			plovanMessage(
				"data:if_you_loved_writing_it_3e0a6ba1d9",
				"If you loved writing it, it has already done some good.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:i_failed_my_exam_i_422af9ca35",
			"I failed my exam. I knew the answers the night before, but they got out.",
		),
		options: [
			plovanMessage(
				"data:one_exam_can_t_measure_c49f444e85",
				"One exam can't measure everything that's in you.",
			),
			plovanMessage(
				"data:that_stings_rest_tonight_and_2b36ddbd9f",
				"That stings. Rest tonight, and we'll round them up tomorrow.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:how_do_i_make_my_8df86deea2",
			"How do I make my crush like me? I could try being taller.",
		),
		options: [
			plovanMessage(
				"data:stay_your_own_size_the_1a6dfba77e",
				"Stay your own size. The right one will be glad to bend down.",
			),
			plovanMessage(
				"data:you_don_t_have_to_898d35713b",
				"You don't have to turn into someone else to be worth liking.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:my_ex_used_to_say_26e3c63c1a",
			"My ex used to say I took up too much of the log. So why do I miss them?",
		),
		options: [
			plovanMessage(
				"data:you_can_miss_someone_and_5132aef00c",
				"You can miss someone and still be better off without them.",
			),
			plovanMessage(
				"data:you_deserve_somebody_who_scoots_7033d65882",
				"You deserve somebody who scoots over to make room.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:acorns_turn_into_whole_trees_bd44057dc4",
			"Acorns turn into whole trees. What if I never turn into anything?",
		),
		options: [
			plovanMessage(
				"data:you_re_already_somebody_and_26f282fbd3",
				"You're already somebody, and I'm glad I met them.",
			),
			plovanMessage(
				"data:an_oak_looks_like_nothing_07a6e963b8",
				"An oak looks like nothing much for years. Give yourself time.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:i_ve_been_walking_through_5cda7dd5cb",
			"I've been walking through my life for quite a while now. Is this even the right way?",
		),
		options: [
			plovanMessage(
				"data:if_it_isn_t_you_0c5ba79bfa",
				"If it isn't, you're allowed to turn. None of the walk is wasted.",
			),
			plovanMessage(
				"data:you_keep_checking_what_matters_e4d7589087",
				"You keep checking what matters to you. That's a good compass.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:one_of_my_friends_can_4688c5ae04",
			"One of my friends can fly and another one glows. I'll never be as good as they are.",
		),
		options: [
			plovanMessage(
				"data:they_chose_you_for_a_be0070c45e",
				"They chose you for a friend. They see something you're missing.",
			),
			plovanMessage(
				"data:their_shine_takes_nothing_away_a80c22f3aa",
				"Their shine takes nothing away from yours.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:i_d_love_a_nap_0efff342b6",
			"I'd love a nap, but I also want to be promoted to Senior Burrower. Can I really stop digging?",
		),
		options: [
			plovanMessage(
				"data:rest_is_part_of_the_bb88ccfc8f",
				"Rest is part of the job. The hole will wait for you.",
			),
			plovanMessage(
				"data:you_matter_more_than_the_433e92a9f3",
				"You matter more than the title. Have the nap.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:i_get_up_i_blink_467e43d217",
			"I get up, I blink a few times, and it's evening. Who is taking all my time?",
		),
		options: [
			plovanMessage(
				"data:you_don_t_have_to_4790c202d5",
				"You don't have to fit it all in. Pick one thing that matters.",
			),
			plovanMessage(
				"data:whatever_you_got_to_today_58d7fa9571",
				"Whatever you got to today was enough for today.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:there_s_a_buzzing_in_e434ff741f",
			"There's a buzzing in my middle that says something bad is coming. I checked, and it isn't a bee.",
		),
		options: [
			plovanMessage(
				"data:that_sounds_tiring_a_feeling_2935deee1c",
				"That sounds tiring. A feeling can be loud and still be wrong.",
			),
			plovanMessage(
				"data:let_it_buzz_for_now_8f71781c61",
				"Let it buzz for now. I'll stay until it gets quieter.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:i_ve_been_standing_between_60e1a95f6d",
			"I've been standing between two paths since Tuesday. What if I pick the wrong one?",
		),
		options: [
			plovanMessage(
				"data:choose_with_what_you_know_01d691f745",
				"Choose with what you know today. That's all anyone can do.",
			),
			plovanMessage(
				"data:i_trust_you_to_handle_e8f92a445d",
				"I trust you to handle either one.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:i_start_things_with_so_cf4115a75d",
			"I start things with so much whoosh, and then the whoosh leaks out. How do I keep going?",
		),
		options: [
			plovanMessage(
				"data:make_the_next_step_so_cd581cac55",
				"Make the next step so small that it needs no whoosh.",
			),
			plovanMessage(
				"data:it_comes_and_goes_for_233d9c8bed",
				"It comes and goes for everybody. Look how far you already got.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:all_i_did_today_was_27dfe5d982",
			"All I did today was watch a cloud. The ants built a whole new wing.",
		),
		options: [
			plovanMessage(
				"data:you_don_t_have_to_109a9016fe",
				"You don't have to earn your place here by being busy.",
			),
			plovanMessage(
				"data:somebody_had_to_watch_that_bd6393ecc7",
				"Somebody had to watch that cloud. I'm glad it was you.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:i_carry_my_work_home_1da0ad2d51",
			"I carry my work home in my cheeks every night. There's no room left for dinner.",
		),
		options: [
			plovanMessage(
				"data:you_re_allowed_to_put_653d64124b",
				"You're allowed to put it down at the door.",
			),
			plovanMessage(
				"data:your_evenings_belong_to_you_df2cdf75fc",
				"Your evenings belong to you. Try keeping one this week.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:my_pile_of_things_to_8517b294b6",
			"My pile of things to do has fallen over, and I'm under it.",
		),
		options: [
			plovanMessage(
				"data:pass_me_the_top_one_aad0ca7b50",
				"Pass me the top one. We'll go one at a time.",
			),
			plovanMessage(
				"data:that_is_a_lot_for_094e8e4501",
				"That is a lot for anyone. It's fine to ask for help.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:i_had_a_good_idea_0f9409c599",
			"I had a good idea at work and nobody heard it. Then a goose said it louder.",
		),
		options: [
			plovanMessage(
				"data:it_was_your_idea_and_d458edb9d8",
				"It was your idea, and it was good. Say so, calmly.",
			),
			plovanMessage(
				"data:being_quiet_doesn_t_make_9098a1bae4",
				"Being quiet doesn't make you less capable. Keep speaking up.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:my_school_project_is_a_ca89646f3f",
			"My school project is a volcano, and so far it's a damp lump. It's due so soon.",
		),
		options: [
			plovanMessage(
				"data:every_volcano_starts_as_a_31cb13262c",
				"Every volcano starts as a lump. Do a little more today.",
			),
			plovanMessage(
				"data:finding_it_hard_means_you_efc775dcf8",
				"Finding it hard means you're learning. Ask when you get stuck.",
			),
		],
	},
	{
		prompt: plovanMessage(
			"ui:everyone_says_to_follow_my_4ab382ff72",
			"Everyone says to follow my passion. I've looked under every rock, and I don't think I have one.",
		),
		options: [
			plovanMessage(
				"data:start_with_things_you_like_b0391fdcd8",
				"Start with things you like a little. Some of them will grow.",
			),
			plovanMessage(
				"data:there_s_no_deadline_turning_de8d0cb88d",
				"There's no deadline. Turning over rocks is a fine way to live.",
			),
		],
	},
];

/**
 * What the pet says after it has been comforted. The line is picked by the pet's id and nothing
 * else, so the worry and the chosen answer have no say in it. Each line must therefore suit every
 * worry above, from a failed exam to a crush, and may not mention a detail of one of them. The
 * same pet gives the same thanks whichever of its two answers was pressed. As with the worries,
 * the order counts: swapping the lines would change which pet says which.
 */
export const affirmationThanks: readonly PlovanMessage[] = [
	plovanMessage(
		"ui:oh_you_made_me_smile_c4b48eedb7",
		"Oh! You made me smile, and I wasn't sure I had the parts for it.",
	),
	plovanMessage(
		"ui:phew_my_day_weighs_a_13855d3b6c",
		"Phew! My day weighs a little less now that I've heard that.",
	),
];
