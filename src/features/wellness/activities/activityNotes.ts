/*
 * Holds the texts that explain the activities, one note for each activity type that has one:
 * naming emotions, goals, CBT and gratitude. There is no logic here. `ActivityNoteScreen` looks a
 * note up by the type from its route and turns the messages into text when it renders. The record
 * is partial, so a lookup can give undefined and its reader has to allow for that.
 */
import { ActivityType } from "#/data/ids";
import { type PlovanMessage, plovanMessage } from "#/i18n";

/**
 * One activity's note. All three fields are required, so a part without text has to be an empty
 * list, which the screen shows as no paragraphs. The lists are readonly because each mount of the
 * screen reads the same objects.
 */
interface ActivityNote {
	/**
	 * Becomes the title of the modal and is a single message, unlike the two lists.
	 */
	title: PlovanMessage;
	/**
	 * One message for each paragraph, shown in this order between the ore and the creator's note.
	 * The number is free: the note on naming emotions has three, the one on goals has two.
	 */
	description: readonly PlovanMessage[];
	/**
	 * Also one message for each paragraph, but in smaller type, in a card with a heading of its
	 * own. These are told in the first person, which is why they stay apart from the description.
	 */
	creatorsNote: readonly PlovanMessage[];
}

/** An activity without a note shows no question mark. */
export const activityNotes: Partial<Record<ActivityType, ActivityNote>> = {
	[ActivityType.NameEmotion]: {
		title: plovanMessage("ui:emotional_naming_eca309eb23", "Emotional naming"),
		description: [
			plovanMessage(
				"ui:a_feeling_often_arrives_as_6f9a94cfb8",
				'A feeling often arrives as a tight chest or a hot face, with no explanation attached. Finding a word for it turns that sensation into information. "Lonely" needs something different from "tired", and once you know which it is, you can answer it.',
			),
			plovanMessage(
				"ui:people_who_work_with_feelings_0a26efac73",
				"People who work with feelings have a saying about this, and anyone who has kept an animal knows it too: what you can call by its name is already a little less wild.",
			),
			plovanMessage(
				"ui:the_body_seems_to_listen_191791983b",
				"The body seems to listen. When a feeling is put into words, the alarm that came with it tends to ring more quietly, and there is a bit more room to think.",
			),
		],
		creatorsNote: [
			plovanMessage(
				"ui:for_years_i_had_two_a1ffca1c78",
				'For years I had two words for how I felt, "fine" and "not great". During one bad winter I started looking for better ones, and then I started drawing them. My dread turned out to be small, with enormous ears. It was hard to be quite so afraid of it after that.',
			),
			plovanMessage(
				"ui:what_helped_was_the_distance_9f77a9d91b",
				'What helped was the distance. When I am inside a feeling, it is the whole sky. When I can say "there is my envy again", it is sitting across the table, and I can look at it without having to live there.',
			),
			plovanMessage(
				"ui:i_used_to_think_that_80c6b215b0",
				"I used to think that the sensible thing was to ignore my emotions. But they are facts about me, and ignoring facts has never made anyone more sensible. Admitting what I feel is about the most rational thing I do all day.",
			),
		],
	},
	[ActivityType.Goal]: {
		title: plovanMessage("ui:goal_setting_f37621d043", "Goal setting"),
		description: [
			plovanMessage(
				"ui:writing_down_a_goal_means_977f1a24ff",
				"Writing down a goal means admitting that you want something. That takes some honesty, and it is where change starts: a wish that has been put into a sentence can be looked at, and begun.",
			),
			plovanMessage(
				"ui:it_helps_to_ask_what_f04a23977d",
				"It helps to ask what size it is. How long will it take, how much does it matter to you, and how much effort does it need? A small win may only want ten minutes today. A lifelong aspiration wants a first step, and a lot of patience.",
			),
		],
		creatorsNote: [
			plovanMessage(
				"ui:i_avoided_goals_for_a_e2b72f81be",
				"I avoided goals for a long time, because they looked like a list of ways to let myself down. Now I think of them as favors. They are a kindness to the person I will be, and they tell the person I am today that what I want matters.",
			),
			plovanMessage(
				"ui:when_i_am_low_i_a7f5720008",
				"When I am low, I am quite sure that things will always be exactly like this. I have been sure of it in four different apartments. No part of my life has ever stayed put, including the bad parts.",
			),
			plovanMessage(
				"ui:not_every_wish_of_mine_add022f883",
				"Not every wish of mine has come true. But a surprising number did, slowly and in a slightly different shape, and nearly all of those began as one embarrassed line in a notebook.",
			),
		],
	},
	[ActivityType.CBT]: {
		title: plovanMessage("ui:positivity_549d8c70fe", "Positivity"),
		description: [
			plovanMessage(
				"ui:this_exercise_borrows_loosely_from_4e1b069bb1",
				"This exercise borrows loosely from cognitive behavioral therapy, or CBT. In CBT you learn to spot the biases in your own thinking, so that an unhelpful thought can be taken apart and checked piece by piece.",
			),
			plovanMessage(
				"ui:the_heart_of_it_is_9d766f7591",
				"The heart of it is simple. Notice a gloomy pattern, ask whether it tells the whole story, and look for a kinder way to put it that is still true. You never have to pretend that a hard thing is easy.",
			),
		],
		creatorsNote: [
			plovanMessage(
				"ui:if_you_have_a_spare_60d0f02401",
				"If you have a spare evening, read a little about CBT and the biases it describes. I went down the list as if it were a family album. I knew everybody.",
			),
			plovanMessage(
				"ui:much_of_my_own_gloom_e03009adcc",
				'Much of my own gloom comes from the same three habits. One thing goes wrong and I say "always". Someone is quiet and I assume I know why. Or I hand myself an ultimatum: get this right, or be a failure. They feel like fresh news every time, and they are reruns.',
			),
			plovanMessage(
				"ui:what_you_do_here_is_3593275d6f",
				"What you do here is much simpler than therapy, and no replacement for it. It is only you, a small friend and a question. I keep it around because it shows me, again and again, that when I move my chair a little, the same day looks different and my mood follows.",
			),
		],
	},
	[ActivityType.Gratitude]: {
		title: plovanMessage(
			"ui:gratitude_practice_89668a51af",
			"Gratitude practice",
		),
		description: [
			plovanMessage(
				"ui:troubles_ask_for_your_attention_a790957f09",
				"Troubles ask for your attention by themselves. Good things mostly wait to be noticed. This is a minute set aside for them: to think of something that makes you happy, and to stay with it long enough to feel it.",
			),
			plovanMessage(
				"ui:gratitude_also_tends_to_point_9fe28180af",
				"Gratitude also tends to point at somebody. Noticing what you have been given makes you a little warmer toward the people around you. They often warm up in return, and both your friendships and your mood are the better for it.",
			),
		],
		creatorsNote: [
			plovanMessage(
				"ui:i_try_hard_not_to_9bcba94982",
				"I try hard not to settle for second best, and for a long time I was suspicious of gratitude for that reason. It sounded like being told to stop wanting things. It turns out that I can keep climbing and still like the view.",
			),
			plovanMessage(
				"ui:nobody_has_ever_been_as_0ea7c9d912",
				"Nobody has ever been as hard on me as I am. Left alone, my mind will go through my faults all evening. A brain can't live on that. It needs some happy thoughts, the way the rest of me needs vegetables.",
			),
			plovanMessage(
				"ui:so_i_don_t_wait_e14cc73be2",
				"So I don't wait until I feel thankful. I do this beforehand, like packing a lunch. Some days all I can come up with is toast, and I am often surprised how far I get on it.",
			),
		],
	},
};
