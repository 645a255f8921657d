/*
 * Gathers three pools of short sentences in a pet's voice: about hunger, about food just eaten and
 * about changed looks. Each entry is a message made by plovanMessage from a key and its English
 * text, not a plain string, so it has to be rendered before it can be shown, as useFeeding does
 * with a refusal's title. The arrays are built once, when the module loads, and no choice among
 * the lines is made here.
 */
import { plovanMessage } from "#/i18n";

/**
 * These lines speak of an empty stomach, so they suit a pet that has not been fed yet. None has a
 * placeholder, so a line can be rendered without a name or other values.
 */
export const greetingLines = [
	plovanMessage(
		"ui:that_noise_was_my_tummy_e61a2e67a7",
		"That noise was my tummy. It says hello.",
	),
	plovanMessage(
		"ui:is_that_a_snack_or_b770c499d8",
		"Is that a snack, or do you always smell this nice?",
	),
	plovanMessage(
		"ui:i_ve_had_nothing_all_6d5b17331b",
		"I've had nothing all day but a bit of fog.",
	),
	plovanMessage(
		"ui:i_brought_my_mouth_just_9ff1f24ba9",
		"I brought my mouth, just in case.",
	),
	plovanMessage(
		"ui:i_m_not_hungry_i_273bbaa0cd",
		"I'm not hungry. I'm only hollow and staring.",
	),
	plovanMessage(
		"ui:i_licked_a_rock_earlier_a061831a3b",
		"I licked a rock earlier. It wasn't enough.",
	),
	plovanMessage(
		"ui:i_saved_some_room_all_191a738cad",
		"I saved some room. All of it, actually.",
	),
];

/**
 * These lines take for granted that something was just eaten and is gone, so they make no sense
 * before a meal. They name no particular food.
 */
export const afterMealLines = [
	plovanMessage(
		"ui:i_don_t_know_where_0c8ee4d420",
		"I don't know where it goes, but it's happy there.",
	),
	plovanMessage(
		"ui:i_meant_to_chew_next_2cb888bff9",
		"I meant to chew. Next time.",
	),
	plovanMessage(
		"ui:my_middle_has_its_lights_91fa1d2fb2",
		"My middle has its lights on.",
	),
	plovanMessage(
		"ui:was_i_supposed_to_eat_f419529ec9",
		"Was I supposed to eat the dish?",
	),
	plovanMessage(
		"ui:that_s_my_favorite_now_d74c3f0080",
		"That's my favorite now. Sorry, acorns.",
	),
	plovanMessage(
		"ui:i_m_keeping_one_crumb_a5e5d58375",
		"I'm keeping one crumb to remember it by.",
	),
	plovanMessage(
		"ui:excuse_me_that_burp_was_bc10d344f4",
		"Excuse me. That burp was a compliment.",
	),
	plovanMessage(
		"ui:i_may_have_to_be_4fa8b53b5c",
		"I may have to be rolled home.",
	),
	plovanMessage(
		"ui:it_tasted_like_being_looked_0cc58bc1a4",
		"It tasted like being looked after.",
	),
	plovanMessage(
		"ui:oh_it_s_gone_we_b05b9be16e",
		"Oh, it's gone. We had so little time together.",
	),
	plovanMessage(
		"ui:i_felt_that_all_the_3af2a69cdf",
		"I felt that all the way down to my shadow.",
	),
	plovanMessage(
		"ui:have_you_eaten_too_you_8f9075a468",
		"Have you eaten too? You should, it's wonderful.",
	),
	plovanMessage(
		"ui:so_that_s_what_the_377d163f7a",
		"So that's what the grumbling was about.",
	),
];

/**
 * These lines speak of a new colour and of still being the same pet inside. They suit a food that
 * changes the looks, not one that only adds training points.
 */
export const makeoverLines = [
	plovanMessage(
		"ui:quick_where_s_the_nearest_38c968193c",
		"Quick, where's the nearest puddle? I need to see.",
	),
	plovanMessage(
		"ui:i_think_i_ve_always_3acba40768",
		"I think I've always been this color on the inside.",
	),
	plovanMessage(
		"ui:that_tickled_did_anything_happen_a03c36a833",
		"That tickled! Did anything happen?",
	),
	plovanMessage(
		"ui:it_s_still_me_in_c86096ff30",
		"It's still me in here, don't worry.",
	),
	plovanMessage(
		"ui:the_moths_are_going_to_f7fb2abee8",
		"The moths are going to be all over me.",
	),
];
