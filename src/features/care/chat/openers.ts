import { plovanText } from "#/i18n";

/** The pets know them from `server/chat/sentences`, in each language, and answer to the point. */
export const openers = () => [
	plovanText(
		"ui:got_any_ideas_for_something_577c53a3b2",
		"Got any ideas for something fun to do?",
	),
	plovanText(
		"ui:can_you_share_a_poem_7b4fa50ecf",
		"Can you share a poem with me?",
	),
	plovanText(
		"ui:what_have_you_been_up_c407399382",
		"What have you been up to today?",
	),
	plovanText(
		"ui:what_s_a_cool_new_bccd86b1e3",
		"What's a cool new place you've explored?",
	),
	plovanText(
		"ui:got_any_self_care_activities_b60cc61cf1",
		"Got any self care activities I should try?",
	),
];
