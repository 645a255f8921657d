/*
 * Holds the fixed facts about the self-care kits and derives two views from them. `kits` is keyed
 * by the names of `SelfCareId`; `selfCareKits` turns it into a list whose entries carry the id
 * itself, and `selfCareKitTitleMap` then indexes the titles of that list by id. Both views are
 * built once at module load, so a kit is added or changed in `kits` alone.
 */
import { SelfCareId, StickerId } from "#/data/ids";
import { type PlovanMessage, plovanMessage } from "#/i18n";

interface SelfCareKit {
	title: PlovanMessage;
	subtitle: PlovanMessage;
	sticker: StickerId;
	/** Where the picker offers it. */
	page: "firstAid" | "deepDive";
}

/**
 * What a kit is, in the order of the picker. What the player does in it stands
 * in `features/wellness/kits/`.
 */
export const kits: Record<keyof typeof SelfCareId, SelfCareKit> = {
	physicalCheckIn: {
		title: plovanMessage(
			"ui:physical_check_in_6d7f34fc11",
			"Physical check in",
		),
		subtitle: plovanMessage(
			"ui:how_is_your_body_feeling_8015e99f2c",
			"How is your body feeling?",
		),
		sticker: StickerId.Resistance,
		page: "firstAid",
	},
	grounding: {
		title: plovanMessage("ui:selfCare.grounding", "Grounding"),
		subtitle: plovanMessage(
			"ui:find_calm_in_the_present_6d57add521",
			"Find calm in the present moment.",
		),
		sticker: StickerId.Grumpy,
		page: "firstAid",
	},
	hopeBox: {
		title: plovanMessage("ui:hope_box_e3f73f8520", "Hope box"),
		subtitle: plovanMessage(
			"ui:curate_resources_of_joy_and_84049d920c",
			"Curate resources of joy and support.",
		),
		sticker: StickerId.Envy,
		page: "firstAid",
	},
	panicRelief: {
		title: plovanMessage("ui:panic_relief_d1dbfd14d0", "Panic relief"),
		subtitle: plovanMessage(
			"ui:soothing_affirmations_for_anxiety_and_59f3b4922e",
			"Soothing affirmations for anxiety and panic attacks",
		),
		sticker: StickerId.Panic,
		page: "firstAid",
	},
	negativeThoughtCheck: {
		title: plovanMessage(
			"ui:negative_thought_check_c36a4363e0",
			"Negative thought check",
		),
		subtitle: plovanMessage(
			"ui:challenge_cognitive_distortions_946bb5427d",
			"Challenge cognitive distortions.",
		),
		sticker: StickerId.Disdain,
		page: "deepDive",
	},
	overthinkTimer: {
		title: plovanMessage("ui:overthink_timer_de82516f60", "Overthink timer"),
		subtitle: plovanMessage(
			"ui:let_your_worries_flow_out_9095e0efe7",
			"Let your worries flow out of your head.",
		),
		sticker: StickerId.Lonely,
		page: "deepDive",
	},
	vent: {
		title: plovanMessage("ui:vent_retreat_0b14bfc45a", "Vent retreat"),
		subtitle: plovanMessage(
			"ui:visualize_a_safe_space_to_df2f60877f",
			"Visualize a safe space to let out your feelings.",
		),
		sticker: StickerId.Wrath,
		page: "deepDive",
	},
};

export interface OfferedKit extends SelfCareKit {
	selfCareId: SelfCareId;
}

/**
 * `Object.entries` keeps the written order of these names, so moving a kit in `kits` moves it here
 * too. It also widens the names to `string`, hence the cast before the enum lookup: "grounding"
 * becomes `SelfCareId.grounding`, joined with that kit's title, subtitle, sticker and page.
 */
export const selfCareKits = Object.entries(kits).map(
	([name, kit]): OfferedKit => ({
		selfCareId: SelfCareId[name as keyof typeof SelfCareId],
		...kit,
	}),
);

/**
 * The cast holds because the key type of `kits` demands an entry for each name in `SelfCareId`.
 */
export const selfCareKitTitleMap = Object.fromEntries(
	selfCareKits.map(({ selfCareId, title }) => [selfCareId, title]),
) as Record<SelfCareId, PlovanMessage>;
