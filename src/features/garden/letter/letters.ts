import { plovanMessage } from "#/i18n";

/** What a pet leaves behind when it goes out for the day. */
export const petLetters = [
	plovanMessage(
		"ui:i_have_gone_for_a_fa6f3bfadc",
		"I have gone for a walk in the woods to see how the ferns are getting on. They unroll about a finger's width a day, and nobody tells them to hurry. I thought of you.",
	),
	plovanMessage(
		"ui:gone_up_the_big_hill_5fb3d64fa5",
		"Gone up the big hill with two sandwiches. I ate both at the bottom, so it may be a short climb. Whatever your hill is today, I'm on your side of it.",
	),
	plovanMessage(
		"ui:i_m_at_the_beach_58a022dfd6",
		"I'm at the beach, looking for a stone that fits your hand. So far there are twenty finalists, lined up by size. I miss you.",
	),
	plovanMessage(
		"ui:i_m_at_the_caf_761d6730d3",
		"I'm at the café, in the seat by the radiator. I put my scarf on the other chair out of habit, in case you came. I hope someone brings you something warm today.",
	),
	plovanMessage(
		"ui:out_running_errands_string_soap_3a28c41e0b",
		"Out running errands: string, soap, and a third thing I have already forgotten. Two out of three is a good day's work. That goes for you as well.",
	),
	plovanMessage(
		"ui:i_m_at_a_friend_e216033b00",
		"I'm at a friend's place, helping to move a sofa. It has been stuck on the stairs since ten, so we are sitting on it. I've been telling everyone about you.",
	),
	plovanMessage(
		"ui:i_am_lying_in_the_0d59866003",
		"I am lying in the grass with a map, planning our trip to the sea. We needn't go soon. I just like that there is a seat in it for you.",
	),
	plovanMessage(
		"ui:off_to_a_battle_two_44f77ad367",
		"Off to a battle two gardens over. My knees are shaking and I'm going anyway. I learned that from watching you.",
	),
	plovanMessage(
		"ui:gone_to_the_library_to_b7a4c1d467",
		"Gone to the library to return a book I only slept on. They said that counts as using it. I hope people are that easy on you today.",
	),
	plovanMessage(
		"ui:i_followed_a_snail_to_4b137b0d40",
		"I followed a snail to see where it was going, and we have nearly reached the gate. It's good company, but it isn't you.",
	),
	plovanMessage(
		"ui:i_m_down_at_the_4b65934638",
		"I'm down at the pond, being ignored by the ducks. It is surprisingly restful. If you get five quiet minutes today, think of them as ours.",
	),
	plovanMessage(
		"ui:went_out_early_to_see_2f0c64896a",
		"Went out early to see the sun come up. It took its time and looked pretty gray at first, and everyone was still glad it came. That's how I feel when you turn up.",
	),
	plovanMessage(
		"ui:i_m_at_the_market_e489547347",
		"I'm at the market, knocking on melons. None has answered yet. Please eat something today, even if it's only toast.",
	),
	plovanMessage(
		"ui:gone_hiking_along_the_ridge_b5e91aa2ab",
		"Gone hiking along the ridge. I keep turning around to see how far I've come, which the others say is slowing us down. You have come a long way too; I was there for some of it.",
	),
	plovanMessage(
		"ui:i_ve_taken_the_blankets_b2bfbc74ea",
		"I've taken the blankets to the laundromat and am watching them go around. The warmest one is yours when I get back.",
	),
	plovanMessage(
		"ui:a_friend_is_having_a_8453ef16a7",
		"A friend is having a heavy day, so I've gone over to sit nearby and not say much. You did that for me once. It worked.",
	),
	plovanMessage(
		"ui:i_got_on_the_bus_a2752fcf77",
		"I got on the bus to find out where it ends. If it's anywhere nice, I'll take you next time. You can have the window.",
	),
	plovanMessage(
		"ui:out_jumping_in_puddles_i_dc84b7911e",
		"Out jumping in puddles. I misjudged one and am writing this from a towel. I hope your day is shallower than it looks.",
	),
	plovanMessage(
		"ui:i_entered_a_tournament_across_71426fe185",
		"I entered a tournament across the river and lost in the first round, to someone very polite. I'm all right, because I know you like me either way. The same goes for you, you know.",
	),
	plovanMessage(
		"ui:i_m_at_the_bakery_f93edf1a34",
		"I'm at the bakery, waiting for the four o'clock buns. It is nine in the morning. Some things are worth waiting for, so come by whenever you're ready.",
	),
	plovanMessage(
		"ui:camping_in_the_far_meadow_4a2485e1cf",
		"Camping in the far meadow tonight, where there are more stars than I can use. I've put the small steady one aside for you. Sleep as well as you can.",
	),
	plovanMessage(
		"ui:i_m_at_the_station_1c117f54bc",
		"I'm at the station, watching the night train and imagining us on it, with bunk beds and a bag of oranges. One day, maybe. Until then, I'm glad that I live where you are.",
	),
	plovanMessage(
		"ui:gone_to_the_post_office_9ba866b6b9",
		"Gone to the post office to mail you this letter, then remembered where you live. I'm taking the long way back, past the lilacs. There is no news; I just like you.",
	),
];
