import { type PlovanMessage, plovanMessage } from "#/i18n";
import type { ServiceItem } from "../../serviceItemToIcon";

export interface ServiceRequest {
	ask: PlovanMessage;
	/** The label of the button that pays. */
	giftAction: PlovanMessage;
	item: ServiceItem;
	response: PlovanMessage;
	/** In skev matter. */
	cost: number;
}

/** A pet picks its need by its id: never reorder them. */
export const serviceRequests: readonly ServiceRequest[] = [
	{
		ask: plovanMessage(
			"ui:i_want_to_get_strong_60fdeae835",
			"I want to get strong enough to lift a pinecone. I just don't know where one goes to begin.",
		),
		giftAction: plovanMessage(
			"ui:share_a_gym_pass_391f727364",
			"Share a gym pass",
		),
		item: "gym-pass",
		response: plovanMessage(
			"ui:a_whole_building_for_lifting_ff3b39cdb5",
			"A whole building for lifting things! That pinecone had better get ready.",
		),
		cost: 1,
	},
	{
		ask: plovanMessage(
			"ui:my_skin_has_gone_all_c6c0fe218d",
			"My skin has gone all papery, and I rustle when I walk. I think I forgot to drink this week.",
		),
		giftAction: plovanMessage(
			"ui:share_a_water_bottle_32dcd7a4a2",
			"Share a water bottle",
		),
		item: "water-bottle",
		response: plovanMessage(
			"ui:listen_no_rustling_i_could_2614c49c35",
			"Listen! No rustling. I could sneak up on anyone now.",
		),
		cost: 1,
	},
	{
		ask: plovanMessage(
			"ui:i_ve_been_chasing_a_9cb06652a7",
			"I've been chasing a seed since sunrise, and my tongue is stuck to the roof of my mouth.",
		),
		giftAction: plovanMessage(
			"ui:share_a_water_bottle_32dcd7a4a2",
			"Share a water bottle",
		),
		item: "water-bottle",
		response: plovanMessage(
			"ui:there_it_is_my_tongue_5268d65a49",
			"There it is, my tongue is back. I missed it so much.",
		),
		cost: 1,
	},
	{
		ask: plovanMessage(
			"ui:there_s_been_too_much_d9cca78a2f",
			"There's been too much today in today. My head feels like it's floating off without me.",
		),
		giftAction: plovanMessage(
			"ui:share_some_water_a7f34bb10a",
			"Share some water",
		),
		item: "water-bottle",
		response: plovanMessage(
			"ui:sip_by_sip_my_head_47d9bef83d",
			"Sip by sip, my head came back down. Thank you for holding the string.",
		),
		cost: 1,
	},
	{
		ask: plovanMessage(
			"ui:i_woke_up_crusty_i_db15ad6e29",
			"I woke up crusty. I don't know how else to put it, I have a crust.",
		),
		giftAction: plovanMessage(
			"ui:share_some_water_a7f34bb10a",
			"Share some water",
		),
		item: "water-bottle",
		response: plovanMessage(
			"ui:i_m_soft_again_you_ddb529ca3d",
			"I'm soft again! You're a true friend to the crusty.",
		),
		cost: 1,
	},
	{
		ask: plovanMessage(
			"ui:i_wrote_my_grandmother_fourteen_0c8a5ae0b9",
			"I wrote my grandmother fourteen pages, but I have no stamps. The mailbox won't take a wet leaf.",
		),
		giftAction: plovanMessage(
			"ui:share_some_stamps_d48fcf3ed8",
			"Share some stamps",
		),
		item: "stamps",
		response: plovanMessage(
			"ui:she_s_going_to_read_64305dfdaa",
			"She's going to read it out to the whole pond. I'm adding a page about you.",
		),
		cost: 1,
	},
	{
		ask: plovanMessage(
			"ui:i_ve_sat_in_the_5d5a805d9d",
			"I've sat in the same grass all day. I've named every blade, and I'm tired of most of them.",
		),
		giftAction: plovanMessage(
			"ui:share_a_movie_ticket_0e4d10495a",
			"Share a movie ticket",
		),
		item: "movie-ticket",
		response: plovanMessage(
			"ui:a_dark_room_where_things_51758b85a0",
			"A dark room where things happen! The grass will never believe this.",
		),
		cost: 1,
	},
	{
		ask: plovanMessage(
			"ui:my_burrow_is_brown_with_075dda61e4",
			"My burrow is brown, with brown corners. I look at it and feel a bit brown myself.",
		),
		giftAction: plovanMessage(
			"ui:arrange_a_bouquet_6e27169f3c",
			"Arrange a bouquet",
		),
		item: "bouquet",
		response: plovanMessage(
			"ui:i_didn_t_know_a_01331af745",
			"I didn't know a home could have this many colors in it. I may sleep with my eyes open.",
		),
		cost: 2,
	},
	{
		ask: plovanMessage(
			"ui:i_picked_flowers_all_morning_bf452a7dfc",
			"I picked flowers all morning and put them down for one second. The wind has them now.",
		),
		giftAction: plovanMessage("ui:send_a_bouquet_e06fbba037", "Send a bouquet"),
		item: "bouquet",
		response: plovanMessage(
			"ui:these_are_even_better_than_750f3b0ef0",
			"These are even better than the wind's. I'm holding on with everything I've got.",
		),
		cost: 2,
	},
	{
		ask: plovanMessage(
			"ui:where_i_come_from_there_ee072bf87d",
			"Where I come from there's a salty little cracker shaped like a cloud. Nobody here has even heard of it.",
		),
		giftAction: plovanMessage(
			"ui:ship_some_snacks_from_overseas_7123eec48d",
			"Ship some snacks from overseas",
		),
		item: "box",
		response: plovanMessage(
			"ui:it_smells_like_my_mother_a5749b91a6",
			"It smells like my mother's kitchen in here. Give me a moment with the box.",
		),
		cost: 4,
	},
	{
		ask: plovanMessage(
			"ui:i_ve_been_too_busy_8eb062b943",
			"I've been too busy to go to the market. Last night I had half a button for dinner.",
		),
		giftAction: plovanMessage(
			"ui:ship_an_express_delivery_754b03d438",
			"Ship an express delivery",
		),
		item: "box",
		response: plovanMessage(
			"ui:something_green_and_it_crunches_ac109fb76b",
			"Something green, and it crunches! I'll put the rest of the button back on the coat.",
		),
		cost: 2,
	},
	{
		ask: plovanMessage(
			"ui:my_place_has_gotten_so_a2082facc2",
			"My place has gotten so messy that I can't find the floor. I'm fairly sure it came with one.",
		),
		giftAction: plovanMessage(
			"ui:order_cleaning_supplies_06896dfa47",
			"Order cleaning supplies",
		),
		item: "box",
		response: plovanMessage(
			"ui:a_sponge_just_my_size_8ffa47f5d3",
			"A sponge just my size! I'll start with one corner and see who's living there.",
		),
		cost: 2,
	},
	{
		ask: plovanMessage(
			"ui:i_had_a_running_dream_6eebed0a1f",
			"I had a running dream and put my foot through my favorite blanket. Now the night gets in.",
		),
		giftAction: plovanMessage(
			"ui:sew_it_up_for_them_7360e407e1",
			"Sew it up for them",
		),
		item: "blanket",
		response: plovanMessage(
			"ui:you_can_see_the_stitches_49e0b7ed34",
			"You can see the stitches, and I like that. It's where somebody cared.",
		),
		cost: 1,
	},
	{
		ask: plovanMessage(
			"ui:my_pillow_has_a_tear_bbf9b4141a",
			"My pillow has a tear, and it loses a little fluff every night. Soon I'll be sleeping on the idea of a pillow.",
		),
		giftAction: plovanMessage(
			"ui:sew_it_up_for_them_7360e407e1",
			"Sew it up for them",
		),
		item: "blanket",
		response: plovanMessage(
			"ui:it_s_plump_again_i_1a52b20cb4",
			"It's plump again! I can feel a nap coming from a long way off.",
		),
		cost: 1,
	},
	{
		ask: plovanMessage(
			"ui:i_turned_around_too_fast_fd9968caf2",
			"I turned around too fast and scraped my tail on a rock. The rock hasn't apologized.",
		),
		giftAction: plovanMessage(
			"ui:offer_a_bandage_645d928928",
			"Offer a bandage",
		),
		item: "bandage",
		response: plovanMessage(
			"ui:that_s_much_better_i_9618d99587",
			"That's much better. I'm going to walk past that rock very slowly so it can see.",
		),
		cost: 1,
	},
	{
		ask: plovanMessage(
			"ui:i_thought_the_bush_wanted_9521f4d22a",
			"I thought the bush wanted a hug. It was the thorny kind, and it didn't.",
		),
		giftAction: plovanMessage(
			"ui:offer_a_bandage_645d928928",
			"Offer a bandage",
		),
		item: "bandage",
		response: plovanMessage(
			"ui:it_hardly_stings_now_next_26a8a91513",
			"It hardly stings now. Next time I'll just wave.",
		),
		cost: 1,
	},
];

export const serviceDeclineLines = [
	plovanMessage("ui:sorry_i_gotta_go_a56acf9bdb", '"Sorry, I gotta go!"'),
	plovanMessage(
		"ui:i_m_not_sure_how_4834983fe2",
		'"I\'m not sure how I can help."',
	),
	plovanMessage(
		"ui:i_don_t_know_what_ba1be43224",
		'"I don\'t know what to say."',
	),
];
