import { plovanMessage } from "#/i18n";

/** A pet picks its line by its id: never reorder them. */
export const keepThanks = [
	plovanMessage(
		"ui:i_was_having_a_lumpy_7af060aaa4",
		"I was having a lumpy sort of day, and you smoothed it out.",
	),
	plovanMessage(
		"ui:nobody_has_ever_been_that_c38a2a1004",
		"Nobody has ever been that nice to me on purpose.",
	),
	plovanMessage(
		"ui:i_feel_warm_all_the_df541ef617",
		"I feel warm all the way to my edges.",
	),
	plovanMessage(
		"ui:i_had_a_knot_in_ce78f635dd",
		"I had a knot in my middle since breakfast, and now I can't find it.",
	),
	plovanMessage(
		"ui:i_m_going_to_keep_b49988bdd4",
		"I'm going to keep this afternoon somewhere dry.",
	),
	plovanMessage(
		"ui:i_was_about_to_cry_f6b84a1987",
		"I was about to cry into a leaf when you came along.",
	),
	plovanMessage(
		"ui:i_didn_t_know_i_a1c2c1c516",
		"I didn't know I needed that until it was happening.",
	),
	plovanMessage(
		"ui:i_ve_been_rained_on_242402c754",
		"I've been rained on twice today, so thank you for being the other thing.",
	),
	plovanMessage(
		"ui:i_like_how_you_didn_07504f0d28",
		"I like how you didn't rush me.",
	),
	plovanMessage(
		"ui:my_worries_have_all_sat_d4fd7bb077",
		"My worries have all sat down for a bit, thanks to you.",
	),
	plovanMessage(
		"ui:i_only_came_for_the_57bc8fd354",
		"I only came for the shade, but you were better.",
	),
	plovanMessage(
		"ui:i_ve_been_feeling_very_76d2f0f4a7",
		"I've been feeling very small, and you made it a cozy kind of small.",
	),
	plovanMessage(
		"ui:i_m_going_to_tell_255e3ce46c",
		"I'm going to tell every beetle I know about you.",
	),
	plovanMessage(
		"ui:i_think_that_noise_i_19ecd6f015",
		"I think that noise I just made was me being happy.",
	),
	plovanMessage(
		"ui:i_got_lost_three_times_0ab06b45a2",
		"I got lost three times today, and I'm glad I ended up here.",
	),
	plovanMessage(
		"ui:i_was_bracing_for_something_4c94e0228b",
		"I was bracing for something, and it turned out to be kindness.",
	),
	plovanMessage(
		"ui:i_d_forgotten_how_nice_f0a93c3a2b",
		"I'd forgotten how nice it is to have someone nearby.",
	),
	plovanMessage("ui:thank_you_3afdda2c09", "Thank you!"),
];
