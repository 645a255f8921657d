/*
 * Picks what a pet says after a lost battle. A roll first decides between the two lists: about one
 * loss in a hundred takes a wry remark at random, and the others take a gentle one that is tied to
 * the pet's id, so the same pet repeats itself from loss to loss. The lists are built once, when
 * the module loads, and therefore hold messages instead of finished text; the chosen message is
 * handed out as it is, for the caller to put into words.
 */
import { type PlovanMessage, plovanMessage } from "#/i18n";
import { choose, rollChance } from "#/lib/random";

/**
 * Drawn without the pet's id, so a pet that gets here twice may say something different each time.
 * With thirteen remarks and an even draw, a given one turns up in about one loss in 1300. Entries
 * can be added or moved without a lasting effect on any pet, but the list must not become empty,
 * because the cast in `chooseDefeatRemark` would hide a missing remark from the type checker. No
 * remark has a placeholder, so none needs values to be shown.
 */
const wryRemarks = [
	plovanMessage(
		"ui:i_would_like_it_noted_f202d180c4",
		"I would like it noted that the ground started it.",
	),
	plovanMessage(
		"ui:i_was_winning_right_up_452e6aba82",
		"I was winning right up until the part with the battle.",
	),
	plovanMessage(
		"ui:please_don_t_trade_me_73f6ebfbc2",
		"Please don't trade me in, I've just learned where the snacks are.",
	),
	plovanMessage(
		"ui:the_sun_was_in_my_b874e12eef",
		"The sun was in my eyes, however many of those I have.",
	),
	plovanMessage(
		"ui:i_blocked_every_single_attack_c3ee1d85f9",
		"I blocked every single attack, with my face.",
	),
	plovanMessage(
		"ui:nobody_told_me_they_were_93efbb5f6a",
		"Nobody told me they were allowed to have a turn too.",
	),
	plovanMessage(
		"ui:this_isn_t_fainting_it_64054fe2a5",
		"This isn't fainting, it's a very low fighting stance.",
	),
	plovanMessage(
		"ui:i_m_a_feeling_i_1f86de540e",
		"I'm a feeling, I don't know why anyone thought I could punch.",
	),
	plovanMessage(
		"ui:if_you_re_leaving_me_dfbf76d59a",
		"If you're leaving me here, at least point me at the view.",
	),
	plovanMessage(
		"ui:my_lucky_pebble_and_i_3d557cc007",
		"My lucky pebble and I are going to have a talk.",
	),
	plovanMessage(
		"ui:i_peaked_during_the_walk_cf9123214b",
		"I peaked during the walk over.",
	),
	plovanMessage(
		"ui:tell_the_others_it_was_38da5b0d60",
		"Tell the others it was a much bigger one.",
	),
	plovanMessage(
		"ui:you_re_still_taking_me_f515771dfe",
		"You're still taking me home, right, even the dented side?",
	),
];

/**
 * Drawn with the pet's id as the second argument, which is what keeps a pet to one remark. The
 * pick can depend on the length and the order of this list, so adding, removing or moving an entry
 * may give pets a new remark, while rewording one in place leaves the pick alone. The lines are
 * spoken by the pet to its owner and name no species, move or challenger, since nothing about the
 * battle is known here. A new line has to fit any pet after any defeat.
 */
const gentleRemarks = [
	plovanMessage(
		"ui:i_think_i_d_like_7fc5e5106e",
		"I think I'd like to lie in the grass for a bit.",
	),
	plovanMessage(
		"ui:can_we_take_the_long_a107980449",
		"Can we take the long way home, past the ducks?",
	),
	plovanMessage(
		"ui:i_know_one_more_thing_2097df04b9",
		"I know one more thing than I did this morning.",
	),
	plovanMessage(
		"ui:a_nap_first_and_then_7464166916",
		"A nap first, and then I'll be brave again.",
	),
	plovanMessage(
		"ui:is_there_any_of_that_c1c9de4630",
		"Is there any of that soup left?",
	),
	plovanMessage(
		"ui:i_could_hear_you_the_a58d3d1af7",
		"I could hear you the whole time, and it helped.",
	),
	plovanMessage(
		"ui:let_s_try_again_tomorrow_d1ae3d448e",
		"Let's try again tomorrow, after breakfast.",
	),
	plovanMessage(
		"ui:would_you_carry_me_just_ebaf59a04a",
		"Would you carry me, just as far as the gate?",
	),
	plovanMessage(
		"ui:my_legs_are_done_but_a5cff9a546",
		"My legs are done, but the rest of me had a nice time.",
	),
	plovanMessage(
		"ui:i_d_like_a_warm_f084838c26",
		"I'd like a warm towel and no questions.",
	),
	plovanMessage(
		"ui:we_nearly_had_them_for_16c0c6ba74",
		"We nearly had them, for a second there in the middle.",
	),
	plovanMessage(
		"ui:let_s_sit_on_the_4029270c9e",
		"Let's sit on the step until the streetlights come on.",
	),
	plovanMessage(
		"ui:i_want_to_see_how_ec571c8f09",
		"I want to see how our plants are doing.",
	),
	plovanMessage(
		"ui:half_a_sandwich_would_fix_a59d54bf3c",
		"Half a sandwich would fix most of this.",
	),
	plovanMessage(
		"ui:next_time_i_m_going_584e60fa70",
		"Next time I'm going to try ducking.",
	),
	plovanMessage(
		"ui:it_s_still_a_nice_fa4644212b",
		"It's still a nice day out, I checked while I was lying down.",
	),
	plovanMessage(
		"ui:i_m_glad_it_was_70d1e15f46",
		"I'm glad it was you I lost with.",
	),
	plovanMessage(
		"ui:could_we_do_something_easy_6ea47c72e0",
		"Could we do something easy now, like clouds?",
	),
	plovanMessage(
		"ui:i_ll_be_all_right_360a0a7b51",
		"I'll be all right once I've been under a blanket.",
	),
	plovanMessage(
		"ui:that_one_was_hard_and_c619aec63c",
		"That one was hard, and we went anyway.",
	),
	plovanMessage(
		"ui:let_s_go_put_our_a4212e98c0",
		"Let's go put our feet in the lake.",
	),
	plovanMessage(
		"ui:i_ve_saved_a_little_d30cdc24a5",
		"I've saved a little bit of try for next time.",
	),
	plovanMessage(
		"ui:tell_me_the_part_again_a1429d190b",
		"Tell me the part again where I did well.",
	),
	plovanMessage(
		"ui:i_d_like_some_cocoa_1d096e5488",
		"I'd like some cocoa, in the big mug.",
	),
	plovanMessage(
		"ui:can_i_lean_on_you_5eb2193e02",
		"Can I lean on you while my head stops spinning?",
	),
	plovanMessage(
		"ui:they_were_good_and_i_9c2b4f6546",
		"They were good, and I'm going to borrow that move.",
	),
	plovanMessage(
		"ui:let_s_both_drink_some_18cf1485a9",
		"Let's both drink some water and look at a tree.",
	),
	plovanMessage(
		"ui:i_don_t_need_cheering_c613f6a014",
		"I don't need cheering up, just scoot over.",
	),
	plovanMessage(
		"ui:we_can_leave_the_rematch_77591d90f7",
		"We can leave the rematch out overnight, it'll keep.",
	),
	plovanMessage(
		"ui:i_found_a_good_stick_b4d1aa86da",
		"I found a good stick down here, so the trip wasn't wasted.",
	),
	plovanMessage(
		"ui:wake_me_when_it_s_2f59d9914c",
		"Wake me when it's time to go somewhere together.",
	),
];

/** A pet has its own remark, and keeps to it but for one loss in a hundred. */
export const chooseDefeatRemark = (petId: string) =>
	(rollChance(0.01)
		? choose(wryRemarks)
		: choose(gentleRemarks, petId)) as PlovanMessage;
