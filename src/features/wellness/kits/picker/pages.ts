import { SelfCareId, StickerId } from "#/data/ids";
import { type PlovanMessage, plovanMessage } from "#/i18n";

export interface OfferedKit {
	selfCareId: SelfCareId;
	sticker: StickerId;
	subtitle: PlovanMessage;
}

export const kitPages: readonly {
	id: string;
	title: PlovanMessage;
	kits: readonly OfferedKit[];
}[] = [
	{
		id: "firstAid",
		title: plovanMessage("ui:first_aid_d4d7b17c5d", "First aid"),
		kits: [
			{
				selfCareId: SelfCareId.physicalCheckIn,
				sticker: StickerId.Resistance,
				subtitle: plovanMessage(
					"ui:how_is_your_body_feeling_8015e99f2c",
					"How is your body feeling?",
				),
			},
			{
				selfCareId: SelfCareId.grounding,
				sticker: StickerId.Grumpy,
				subtitle: plovanMessage(
					"ui:find_calm_in_the_present_6d57add521",
					"Find calm in the present moment.",
				),
			},
			{
				selfCareId: SelfCareId.hopeBox,
				sticker: StickerId.Envy,
				subtitle: plovanMessage(
					"ui:curate_resources_of_joy_and_84049d920c",
					"Curate resources of joy and support.",
				),
			},
			{
				selfCareId: SelfCareId.panicRelief,
				sticker: StickerId.Panic,
				subtitle: plovanMessage(
					"ui:soothing_affirmations_for_anxiety_and_59f3b4922e",
					"Soothing affirmations for anxiety and panic attacks",
				),
			},
		],
	},
	{
		id: "deepDive",
		title: plovanMessage("ui:deep_dive_280213f51e", "Deep dive"),
		kits: [
			{
				selfCareId: SelfCareId.negativeThoughtCheck,
				sticker: StickerId.Disdain,
				subtitle: plovanMessage(
					"ui:challenge_cognitive_distortions_946bb5427d",
					"Challenge cognitive distortions.",
				),
			},
			{
				selfCareId: SelfCareId.overthinkTimer,
				sticker: StickerId.Lonely,
				subtitle: plovanMessage(
					"ui:let_your_worries_flow_out_9095e0efe7",
					"Let your worries flow out of your head.",
				),
			},
			{
				selfCareId: SelfCareId.vent,
				sticker: StickerId.Wrath,
				subtitle: plovanMessage(
					"ui:visualize_a_safe_space_to_df2f60877f",
					"Visualize a safe space to let out your feelings.",
				),
			},
		],
	},
];
