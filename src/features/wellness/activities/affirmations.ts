import { plovanMessage } from "#/i18n";

/** Each player walks through them week by week, so their order stays. */
const lines = [
	plovanMessage(
		"data:i_have_come_through_every_000f0f1dc1",
		"I have come through every night so far.",
	),
	plovanMessage(
		"data:i_can_go_slowly_and_a1fe43be99",
		"I can go slowly and still get there.",
	),
	plovanMessage(
		"data:my_worth_was_never_a_f71c259bfe",
		"My worth was never a matter of how much I finish.",
	),
	plovanMessage(
		"data:i_am_allowed_to_rest_260037d33d",
		"I am allowed to rest before I have earned it.",
	),
	plovanMessage(
		"data:i_can_begin_again_at_0e622189df",
		"I can begin again at three in the afternoon.",
	),
	plovanMessage(
		"data:i_can_say_no_and_b3687e2dc8",
		"I can say no and still be kind.",
	),
	plovanMessage(
		"data:i_take_up_exactly_one_1b58b2c570",
		"I take up exactly one person's worth of room, and it is mine.",
	),
	plovanMessage(
		"data:i_can_be_frightened_and_72f8ecb70f",
		"I can be frightened and put my shoes on anyway.",
	),
	plovanMessage(
		"data:my_feelings_may_visit_without_aec8f7efe1",
		"My feelings may visit without taking over the house.",
	),
	plovanMessage(
		"data:i_am_learning_and_learning_8230f67125",
		"I am learning, and learning is a bit untidy.",
	),
	plovanMessage(
		"data:i_deserve_the_patience_i_339b981670",
		"I deserve the patience I give to other people.",
	),
	plovanMessage(
		"data:i_can_ask_for_help_74dd7e1242",
		"I can ask for help before it is an emergency.",
	),
	plovanMessage(
		"data:some_of_my_favorite_people_98e1f607ae",
		"Some of my favorite people are still strangers to me.",
	),
	plovanMessage(
		"data:i_don_t_have_to_9205daa521",
		"I don't have to believe everything I think at night.",
	),
	plovanMessage(
		"data:my_body_is_doing_its_c22c7f05c4",
		"My body is doing its best for me, even today.",
	),
	plovanMessage(
		"data:i_can_do_one_small_186f099614",
		"I can do one small thing, and it will count.",
	),
	plovanMessage(
		"data:i_am_more_than_the_2ffd556add",
		"I am more than the worst thing I did this week.",
	),
	plovanMessage(
		"data:i_can_let_a_message_7d2d381e17",
		"I can let a message wait until I am ready.",
	),
	plovanMessage(
		"data:i_have_good_days_ahead_286841068b",
		"I have good days ahead that I know nothing about yet.",
	),
	plovanMessage(
		"data:i_am_worth_cooking_a_00c0a1d15b",
		"I am worth cooking a proper meal for.",
	),
	plovanMessage(
		"data:i_can_change_my_mind_2eda9aaf1b",
		"I can change my mind when I know more.",
	),
	plovanMessage("data:my_pace_is_a_real_578e0c1337", "My pace is a real pace."),
	plovanMessage(
		"data:i_did_what_i_could_bc95a1f165",
		"I did what I could with what I knew then.",
	),
	plovanMessage(
		"data:i_can_miss_someone_and_edf7b06069",
		"I can miss someone and still be right to have left.",
	),
	plovanMessage(
		"data:i_notice_small_good_things_3f9a16e28b",
		"I notice small good things, and that is a skill.",
	),
	plovanMessage(
		"data:i_don_t_need_a_2c9dc2d39a",
		"I don't need a reason to be gentle with myself.",
	),
	plovanMessage(
		"data:i_can_carry_this_in_e03e109d62",
		"I can carry this in more than one trip.",
	),
	plovanMessage(
		"data:i_don_t_have_to_cc6f5595d9",
		"I don't have to be useful to be loved.",
	),
	plovanMessage(
		"data:i_can_let_tomorrow_s_1a676b929c",
		"I can let tomorrow's troubles wait until tomorrow.",
	),
	plovanMessage(
		"data:i_am_growing_in_places_fa975492d0",
		"I am growing in places nobody can see yet.",
	),
	plovanMessage(
		"data:my_voice_can_shake_and_fe690b13c9",
		"My voice can shake and still be worth hearing.",
	),
	plovanMessage(
		"data:i_can_disappoint_someone_and_ca60d86fa2",
		"I can disappoint someone and remain a good person.",
	),
	plovanMessage(
		"data:i_get_to_decide_who_81cefe13b5",
		"I get to decide who comes close.",
	),
	plovanMessage(
		"data:i_can_accept_a_compliment_df9e03f10d",
		"I can accept a compliment without arguing with it.",
	),
	plovanMessage(
		"data:i_have_solved_things_that_22d0f9c46e",
		"I have solved things that once kept me awake.",
	),
	plovanMessage(
		"data:i_am_lovable_on_the_a738e57c1d",
		"I am lovable on the days I am no fun.",
	),
	plovanMessage(
		"data:i_can_be_a_beginner_736c42836a",
		"I can be a beginner for as long as it takes.",
	),
	plovanMessage(
		"data:my_best_is_a_different_bf006da868",
		"My best is a different size every day.",
	),
	plovanMessage(
		"data:i_can_put_down_what_424cf8e0b7",
		"I can put down what was never mine to carry.",
	),
	plovanMessage(
		"data:i_am_thankful_for_whoever_354c8e0e93",
		"I am thankful for whoever first thought of blankets.",
	),
	plovanMessage(
		"data:i_can_feel_two_opposite_824581f6d8",
		"I can feel two opposite things and mean both.",
	),
	plovanMessage(
		"data:i_belong_here_as_much_9fa03e0dc1",
		"I belong here as much as the trees do.",
	),
	plovanMessage(
		"data:i_am_enough_with_my_43e4bb23be",
		"I am enough, with my hair like this and the dishes undone.",
	),
	plovanMessage(
		"data:i_can_make_a_mistake_5982b56291",
		"I can make a mistake without making it my name.",
	),
	plovanMessage(
		"data:my_tears_are_allowed_to_f6bd493c43",
		"My tears are allowed to come without an appointment.",
	),
	plovanMessage(
		"data:i_can_try_it_badly_571f818697",
		"I can try it badly first.",
	),
	plovanMessage(
		"data:i_trust_myself_to_handle_608055b977",
		"I trust myself to handle the next ten minutes.",
	),
	plovanMessage(
		"data:i_don_t_owe_anyone_e637258285",
		"I don't owe anyone a cheerful face.",
	),
	plovanMessage(
		"data:i_have_made_someone_s_d83876ddea",
		"I have made someone's day easier without ever finding out.",
	),
	plovanMessage(
		"data:i_can_leave_the_door_4193ed98d5",
		"I can leave the door ajar for something good.",
	),
	plovanMessage(
		"data:my_needs_are_ordinary_and_7098acfc22",
		"My needs are ordinary, and I may say them out loud.",
	),
	plovanMessage(
		"data:i_can_outgrow_things_that_576101a355",
		"I can outgrow things that once fit me well.",
	),
	plovanMessage(
		"data:i_am_not_late_for_c534166a4b",
		"I am not late for my own life.",
	),
	plovanMessage(
		"data:i_can_be_proud_of_52f5a14dbf",
		"I can be proud of something nobody else noticed.",
	),
	plovanMessage(
		"data:my_anger_can_tell_me_5b5722f89e",
		"My anger can tell me what I care about.",
	),
	plovanMessage(
		"data:i_can_stop_when_i_4d72f76b6c",
		"I can stop when I am tired, before I am empty.",
	),
	plovanMessage(
		"data:i_am_good_company_for_c31fbd49c2",
		"I am good company for myself more often than I think.",
	),
	plovanMessage(
		"data:i_can_let_people_help_5f008ca387",
		"I can let people help me and owe them only thanks.",
	),
	plovanMessage(
		"data:this_feeling_has_an_end_6ebeff9b0e",
		"This feeling has an end, even if I can't see it from here.",
	),
	plovanMessage(
		"data:i_can_like_things_just_1a5ba0feec",
		"I can like things just because I like them.",
	),
	plovanMessage(
		"data:i_am_still_here_and_053c5a6578",
		"I am still here, and that took some doing.",
	),
	plovanMessage(
		"data:i_can_speak_to_myself_affcff5619",
		"I can speak to myself the way I would to a tired friend.",
	),
	plovanMessage(
		"data:my_past_explains_me_without_061d9346de",
		"My past explains me without deciding for me.",
	),
	plovanMessage(
		"data:i_can_step_outside_for_8512744662",
		"I can step outside for a moment when a room gets too loud.",
	),
	plovanMessage(
		"data:i_am_grateful_to_my_788ae6297e",
		"I am grateful to my feet for all those stairs.",
	),
	plovanMessage(
		"data:i_can_be_sad_and_5ada851177",
		"I can be sad and still hope a little.",
	),
	plovanMessage(
		"data:i_can_come_with_empty_5e123f9b9c",
		"I can come with empty hands and still be welcome.",
	),
	plovanMessage(
		"data:i_can_take_the_long_6f454f7cba",
		"I can take the long way and call it my way.",
	),
	plovanMessage(
		"data:my_softness_has_survived_a_565083fbeb",
		"My softness has survived a great deal.",
	),
	plovanMessage(
		"data:i_can_say_sorry_without_1a9956935b",
		"I can say sorry without hating myself.",
	),
	plovanMessage(
		"data:i_am_allowed_to_want_608cf81202",
		"I am allowed to want more than getting by.",
	),
	plovanMessage(
		"data:i_can_let_other_people_f51da67637",
		"I can let other people have their own moods.",
	),
	plovanMessage(
		"data:i_know_things_now_that_2e09218484",
		"I know things now that I learned the hard way.",
	),
	plovanMessage(
		"data:i_can_enjoy_a_good_4ae0ab05e3",
		"I can enjoy a good hour without waiting for the bill.",
	),
	plovanMessage(
		"data:my_rest_is_part_of_bedd81a7ec",
		"My rest is part of the work of being alive.",
	),
	plovanMessage(
		"data:i_can_be_unsure_and_0726ff8c4a",
		"I can be unsure and still choose.",
	),
	plovanMessage(
		"data:i_bring_something_to_a_ac725fce6c",
		"I bring something to a room that leaves when I do.",
	),
	plovanMessage("data:i_can_heal_in_a_4444bc3254", "I can heal in a zigzag."),
	plovanMessage(
		"data:i_am_thankful_for_the_ffab9845c9",
		"I am thankful for the people who stayed.",
	),
	plovanMessage(
		"data:i_can_ask_the_question_38d119b01c",
		"I can ask the question everyone else seems to know the answer to.",
	),
	plovanMessage(
		"data:my_home_can_be_messy_ef30e1c3c0",
		"My home can be messy and still hold me.",
	),
	plovanMessage(
		"data:i_can_be_misunderstood_without_dcdb0ba2c1",
		"I can be misunderstood without being wrong.",
	),
	plovanMessage(
		"data:i_have_not_yet_heard_0b8f85fecf",
		"I have not yet heard all of my favorite songs.",
	),
	plovanMessage(
		"data:i_can_keep_one_small_b8ef883720",
		"I can keep one small promise to myself today.",
	),
	plovanMessage(
		"data:i_deserve_friends_i_don_339ab6e876",
		"I deserve friends I don't have to rehearse for.",
	),
	plovanMessage(
		"data:i_can_let_good_enough_856b5d1da6",
		"I can let good enough be the end of it.",
	),
	plovanMessage(
		"data:my_body_deserves_care_in_82ca44a90b",
		"My body deserves care in the shape it has today.",
	),
	plovanMessage(
		"data:i_can_start_before_i_45b213bc9f",
		"I can start before I feel ready.",
	),
	plovanMessage(
		"data:i_am_someone_a_younger_c6aad642be",
		"I am someone a younger me would feel safe with.",
	),
	plovanMessage(
		"data:i_can_grieve_for_as_5f6452b5c8",
		"I can grieve for as long as I need to.",
	),
	plovanMessage(
		"data:another_person_s_good_luck_197e2288d9",
		"Another person's good luck takes nothing from mine.",
	),
	plovanMessage(
		"data:i_can_turn_off_the_01b8aac233",
		"I can turn off the news and still care.",
	),
	plovanMessage(
		"data:i_am_braver_than_i_f925cc27cf",
		"I am braver than I feel from the inside.",
	),
	plovanMessage(
		"data:i_can_come_back_after_13c286a6f7",
		"I can come back after a long silence and simply say hello.",
	),
	plovanMessage(
		"data:my_time_is_mine_to_aaf6348a67",
		"My time is mine to give, and mine to keep.",
	),
	plovanMessage(
		"data:i_can_have_a_bad_48f65f792a",
		"I can have a bad morning and a decent evening.",
	),
	plovanMessage(
		"data:i_am_open_to_being_e0f003b24c",
		"I am open to being pleasantly wrong about today.",
	),
	plovanMessage(
		"data:i_can_be_loved_by_7dbd4dcf27",
		"I can be loved by people who have seen me at my worst.",
	),
	plovanMessage(
		"data:my_small_steps_are_still_f1be33f77f",
		"My small steps are still taking me somewhere.",
	),
	plovanMessage(
		"data:i_can_set_a_limit_573ea97169",
		"I can set a limit without writing an essay about it.",
	),
	plovanMessage(
		"data:i_am_grateful_for_warm_294a0f28f9",
		"I am grateful for warm water and a door that closes.",
	),
	plovanMessage(
		"data:i_can_let_an_old_a499af6867",
		"I can let an old embarrassment finally go to bed.",
	),
	plovanMessage(
		"data:i_have_a_right_to_9116a45209",
		"I have a right to my own taste, my own quiet, my own no.",
	),
	plovanMessage(
		"data:i_can_be_strong_and_26b84fa67d",
		"I can be strong and still need a hug.",
	),
	plovanMessage(
		"data:my_effort_mattered_however_it_52d81ae574",
		"My effort mattered, however it turned out.",
	),
	plovanMessage(
		"data:i_can_lose_my_place_0bda4fa07a",
		"I can lose my place and find it again.",
	),
	plovanMessage(
		"data:i_am_allowed_to_laugh_36286d3db7",
		"I am allowed to laugh in the middle of a hard year.",
	),
	plovanMessage(
		"data:i_can_be_curious_about_6f80fce355",
		"I can be curious about myself instead of annoyed.",
	),
	plovanMessage(
		"data:i_don_t_need_everyone_f99d3c02aa",
		"I don't need everyone to like me to sleep tonight.",
	),
	plovanMessage(
		"data:i_can_make_something_today_49f67c0259",
		"I can make something today that wasn't there this morning.",
	),
	plovanMessage(
		"data:my_heart_keeps_going_without_656ee69932",
		"My heart keeps going without being asked, and I thank it.",
	),
	plovanMessage(
		"data:i_can_trust_slowly_and_a6f16369d2",
		"I can trust slowly and call that wisdom.",
	),
	plovanMessage(
		"data:i_am_worth_looking_after_390b78470a",
		"I am worth looking after.",
	),
	plovanMessage(
		"data:i_can_have_a_winter_e1238d0acf",
		"I can have a winter, like everything else that grows.",
	),
	plovanMessage(
		"data:i_get_to_find_out_bd413e27f4",
		"I get to find out who I am becoming.",
	),
	plovanMessage(
		"data:i_can_leave_some_things_1a3956db61",
		"I can leave some things unfinished and go to sleep.",
	),
	plovanMessage(
		"data:my_kindness_counts_when_i_a26ece51f7",
		"My kindness counts when I spend it on myself, too.",
	),
	plovanMessage(
		"data:i_can_breathe_out_now_2b2ad2c1d1",
		"I can breathe out now.",
	),
	plovanMessage("data:i_am_on_my_own_1b94d43730", "I am on my own side today."),
];

/** Two that bear repeating come round twice. */
export const affirmations = [
	...lines,
	...lines.slice(42, 43),
	...lines.slice(3, 4),
];
