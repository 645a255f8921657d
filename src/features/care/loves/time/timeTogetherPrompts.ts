/*
 * Lists the small things a pet can ask the player to do together with it, and what it says once
 * they are done. Each entry ties a request to its own reply and to a flag for movement, so the
 * three values belong together and have to be moved or edited as one. The texts are kept as
 * messages with a key and English wording, not as finished strings. There is no logic here:
 * whoever reads the list makes the choice by pet id and renders the text.
 */
import { type PlovanMessage, plovanMessage } from "#/i18n";

/**
 * The flag follows the activity, not the mood of the text. Stretching, wiggling, jumping jacks,
 * dancing and walking have `physical: true`, while sitting, drinking water and closing the eyes
 * have `physical: false`.
 */
export interface Invitation {
	/**
	 * Spoken by the pet, and it ends in a question that the player can accept.
	 */
	text: PlovanMessage;
	response: PlovanMessage;
	/** The pet moves along on screen. */
	physical: boolean;
}

/** A pet picks its invitation by its id: never reorder them. */
export const timeTogetherPrompts: readonly Invitation[] = [
	{
		text: plovanMessage(
			"ui:i_ve_looked_at_my_c2422852ec",
			"I've looked at my phone for so long that I'm turning into a rectangle. Will you stretch with me?",
		),
		response: plovanMessage(
			"ui:something_went_pop_and_now_0c61bce63b",
			"Something went pop, and now I'm my own shape again.",
		),
		physical: true,
	},
	{
		text: plovanMessage(
			"ui:i_m_so_bored_that_00ea7405e4",
			"I'm so bored that I counted my eyes twice. Want to take a quick break and wiggle about?",
		),
		response: plovanMessage(
			"ui:that_s_the_most_that_616c3132e3",
			"That's the most that has happened to me all week!",
		),
		physical: true,
	},
	{
		text: plovanMessage(
			"ui:work_was_all_elbows_today_3cae988b40",
			"Work was all elbows today, and I haven't even got any. Could we just sit here for a bit?",
		),
		response: plovanMessage(
			"ui:we_didn_t_fix_anything_72b72cc343",
			"We didn't fix anything, and I feel better anyway.",
		),
		physical: false,
	},
	{
		text: plovanMessage(
			"ui:i_m_full_of_fizz_3d1b4a9b4f",
			"I'm full of fizz and it has nowhere to go. Will you do some jumping jacks with me?",
		),
		response: plovanMessage(
			"ui:i_was_a_star_then_cb470917fa",
			"I was a star, then a stick, then a star again. The fizz is out!",
		),
		physical: true,
	},
	{
		text: plovanMessage(
			"ui:i_m_as_dry_as_09b9f93eb4",
			"I'm as dry as a moth's sock, and I bet you are too. Shall we both have some water?",
		),
		response: plovanMessage(
			"ui:i_can_hear_myself_slosh_4847c2952c",
			"I can hear myself slosh. It's a happy sound.",
		),
		physical: false,
	},
	{
		text: plovanMessage(
			"ui:there_s_a_song_stuck_6e64a04be6",
			"There's a song stuck in my head, and it only knows one line. Will you help me dance it out?",
		),
		response: plovanMessage(
			"ui:it_s_gone_sorry_if_bd681146d5",
			"It's gone! Sorry if it's in yours now.",
		),
		physical: true,
	},
	{
		text: plovanMessage(
			"ui:i_d_like_to_dance_1050be1717",
			"I'd like to dance, but when I do it alone the birds stare. Would you do it with me?",
		),
		response: plovanMessage(
			"ui:i_forgot_all_about_the_9bf0bcc090",
			"I forgot all about the birds. I hope they took notes.",
		),
		physical: true,
	},
	{
		text: plovanMessage(
			"ui:i_ve_been_sitting_so_9dc2c63d09",
			"I've been sitting so long that a snail has moved in behind me. Can we get up and walk around a little?",
		),
		response: plovanMessage(
			"ui:my_underneath_has_woken_up_2bbbc5631b",
			"My underneath has woken up. It says thank you.",
		),
		physical: true,
	},
	{
		text: plovanMessage(
			"ui:my_eyes_have_been_looking_754e6e8a4d",
			"My eyes have been looking at things all day without a single day off. Shall we close ours together?",
		),
		response: plovanMessage(
			"ui:it_was_nice_in_there_87b0bd3a07",
			"It was nice in there, knowing you were just outside.",
		),
		physical: false,
	},
];
