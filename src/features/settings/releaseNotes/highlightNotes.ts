import { plovanText } from "#/i18n";

export interface HighlightNote {
	readonly title: string;
	readonly subtitle: string;
}

const note = (title: () => string, subtitle: () => string): HighlightNote => ({
	get title() {
		return title();
	},
	get subtitle() {
		return subtitle();
	},
});

const newNimbrel = (subtitle: () => string) =>
	note(() => plovanText("ui:new_nimbrel_2b8ad38ce6", "New Nimbrel"), subtitle);

/** By the id of the release. */
export const highlightNotes: Record<number, HighlightNote[]> = {
	21: [
		newNimbrel(() =>
			plovanText(
				"ui:dauntless_has_been_spotted_1ffe8fb567",
				"Dauntless has been spotted...",
			),
		),
	],
	20: [
		newNimbrel(() =>
			plovanText(
				"ui:rancor_has_been_spotted_67cc80d708",
				"Rancor has been spotted...",
			),
		),
	],
	19: [
		newNimbrel(() =>
			plovanText(
				"ui:malice_has_been_spotted_91d02d2abf",
				"Malice has been spotted...",
			),
		),
	],
	18: [
		newNimbrel(() =>
			plovanText(
				"ui:bummer_has_been_spotted_42de501a7f",
				"Bummer has been spotted...",
			),
		),
	],
	17: [
		newNimbrel(() =>
			plovanText(
				"ui:denial_has_been_spotted_1f09a8c8cb",
				"Denial has been spotted...",
			),
		),
	],
	16: [
		newNimbrel(() =>
			plovanText(
				"ui:humble_has_been_spotted_37e89c764b",
				"Humble has been spotted...",
			),
		),
	],
	15: [
		newNimbrel(() =>
			plovanText(
				"ui:temperance_has_been_spotted_94dee8557c",
				"Temperance has been spotted...",
			),
		),
	],
	14: [
		newNimbrel(() =>
			plovanText(
				"ui:chastity_has_been_spotted_f0954b7451",
				"Chastity has been spotted...",
			),
		),
	],
	13: [
		newNimbrel(() =>
			plovanText(
				"ui:rapture_has_been_spotted_2349f5c51c",
				"Rapture has been spotted...",
			),
		),
	],
	12: [
		newNimbrel(() =>
			plovanText(
				"ui:kind_has_been_spotted_1433057aaf",
				"Kind has been spotted...",
			),
		),
	],
	11: [
		newNimbrel(() =>
			plovanText(
				"ui:devotion_has_been_spotted_c947b6f291",
				"Devotion has been spotted...",
			),
		),
	],
	10: [
		newNimbrel(() =>
			plovanText(
				"ui:petulance_has_been_spotted_9a9eb13c7e",
				"Petulance has been spotted...",
			),
		),
	],
	9: [
		newNimbrel(() =>
			plovanText(
				"ui:charity_has_been_spotted_3a64e86db2",
				"Charity has been spotted...",
			),
		),
	],
	8: [
		note(
			() => plovanText("ui:new_nimbrels_7f60b5ba88", "New Nimbrels"),
			() =>
				plovanText(
					"ui:diligence_patience_has_been_spotted_78a43817e9",
					"Diligence & Patience has been spotted...",
				),
		),
	],
	7: [
		newNimbrel(() =>
			plovanText(
				"ui:scorn_has_been_spotted_6140f1a867",
				"Scorn has been spotted...",
			),
		),
	],
	6: [
		newNimbrel(() =>
			plovanText(
				"ui:wistful_has_been_spotted_3663147b0a",
				"Wistful has been spotted...",
			),
		),
		note(
			() => plovanText("ui:me_tab_50cfc120c1", "Me tab"),
			() =>
				plovanText(
					"ui:see_your_journal_stats_23402fd615",
					"See your journal stats",
				),
		),
	],
	5: [
		newNimbrel(() =>
			plovanText(
				"ui:joy_has_been_spotted_52157b7958",
				"Joy has been spotted...",
			),
		),
	],
	4: [
		newNimbrel(() =>
			plovanText(
				"ui:conviction_has_been_spotted_af35082779",
				"Conviction has been spotted...",
			),
		),
	],
	3: [
		newNimbrel(() =>
			plovanText(
				"ui:ambition_has_been_spotted_878fea4b89",
				"Ambition has been spotted...",
			),
		),
	],
	2: [
		newNimbrel(() =>
			plovanText(
				"ui:persistence_has_been_spotted_c0ce1b1459",
				"Persistence has been spotted...",
			),
		),
		note(
			() => plovanText("ui:daily_quests_88796f183e", "Daily Quests"),
			() =>
				plovanText(
					"ui:complete_quests_to_earn_ghost_c995d2becb",
					"Complete quests to earn ghost mushrooms",
				),
		),
	],
	1: [
		newNimbrel(() =>
			plovanText(
				"ui:mischief_has_been_spotted_24305b5456",
				"Mischief has been spotted...",
			),
		),
		note(
			() => plovanText("ui:new_items_d1c52b60ef", "New items"),
			() =>
				plovanText(
					"ui:rejuvenation_root_and_cleansing_tea_59cd259b90",
					"Rejuvenation root and cleansing tea to reset your pets",
				),
		),
		note(
			() => plovanText("ui:revised_self_care_8ce07e6ace", "Revised self care"),
			() =>
				plovanText(
					"ui:redesigned_to_reduce_burnout_71070ab7e8",
					"Redesigned to reduce burnout",
				),
		),
	],
};
