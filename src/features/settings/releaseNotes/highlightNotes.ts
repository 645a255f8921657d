/*
 * Holds the short notes that a release opens with, from one to three for each species. The map is
 * a full Record over AnnouncedSpeciesId, so a newly announced species does not compile until it
 * has its notes here; that is why releaseNotes.ts can look them up without a fallback, unlike the
 * full notes. newNimbrel builds the usual first note, while Patience writes its own for the plural
 * title. Texts are kept as messages and rendered by the screen.
 */
import type { AnnouncedSpeciesId } from "#/data/releaseDays";
import { SpeciesId } from "#/data/species";
import { type PlovanMessage, plovanMessage } from "#/i18n";

/**
 * Order matters twice. The first note must be the one that names the species, and each later one
 * fades in 200 ms after its neighbour: Mischief's three start at 0, 200 and 400 ms.
 */
export interface HighlightNote {
	/**
	 * Becomes the note's React key once rendered, so titles must differ within a release. Two
	 * calls of newNimbrel under one species would clash; Patience instead announces its pair in a
	 * single note.
	 */
	title: PlovanMessage;
	/**
	 * In the first note this must contain the species' name as SpeciesId spells it, or
	 * releaseNotes.test.tsx fails. "Diligence & Patience has been spotted..." passes for Patience
	 * because the check looks for a part of the text. The screen sets it in a column 200 wide, so
	 * longer texts wrap.
	 */
	subtitle: PlovanMessage;
}

/**
 * Fixes the title and leaves the subtitle to the caller. It takes a whole message rather than a
 * name to insert, so each announcement is a complete sentence with its own id to translate by.
 */
const newNimbrel = (subtitle: PlovanMessage): HighlightNote => ({
	title: plovanMessage("ui:new_nimbrel_2b8ad38ce6", "New Nimbrel"),
	subtitle,
});

/** By the species that the release announces. */
export const highlightNotes: Record<AnnouncedSpeciesId, HighlightNote[]> = {
	[SpeciesId.Dauntless]: [
		newNimbrel(
			plovanMessage(
				"ui:dauntless_has_been_spotted_1ffe8fb567",
				"Dauntless has been spotted...",
			),
		),
	],
	[SpeciesId.Rancor]: [
		newNimbrel(
			plovanMessage(
				"ui:rancor_has_been_spotted_67cc80d708",
				"Rancor has been spotted...",
			),
		),
	],
	[SpeciesId.Malice]: [
		newNimbrel(
			plovanMessage(
				"ui:malice_has_been_spotted_91d02d2abf",
				"Malice has been spotted...",
			),
		),
	],
	[SpeciesId.Bummer]: [
		newNimbrel(
			plovanMessage(
				"ui:bummer_has_been_spotted_42de501a7f",
				"Bummer has been spotted...",
			),
		),
	],
	[SpeciesId.Denial]: [
		newNimbrel(
			plovanMessage(
				"ui:denial_has_been_spotted_1f09a8c8cb",
				"Denial has been spotted...",
			),
		),
	],
	[SpeciesId.Humble]: [
		newNimbrel(
			plovanMessage(
				"ui:humble_has_been_spotted_37e89c764b",
				"Humble has been spotted...",
			),
		),
	],
	[SpeciesId.Temperance]: [
		newNimbrel(
			plovanMessage(
				"ui:temperance_has_been_spotted_94dee8557c",
				"Temperance has been spotted...",
			),
		),
	],
	[SpeciesId.Chastity]: [
		newNimbrel(
			plovanMessage(
				"ui:chastity_has_been_spotted_f0954b7451",
				"Chastity has been spotted...",
			),
		),
	],
	[SpeciesId.Rapture]: [
		newNimbrel(
			plovanMessage(
				"ui:rapture_has_been_spotted_2349f5c51c",
				"Rapture has been spotted...",
			),
		),
	],
	[SpeciesId.Kind]: [
		newNimbrel(
			plovanMessage(
				"ui:kind_has_been_spotted_1433057aaf",
				"Kind has been spotted...",
			),
		),
	],
	[SpeciesId.Devotion]: [
		newNimbrel(
			plovanMessage(
				"ui:devotion_has_been_spotted_c947b6f291",
				"Devotion has been spotted...",
			),
		),
	],
	[SpeciesId.Petulance]: [
		newNimbrel(
			plovanMessage(
				"ui:petulance_has_been_spotted_9a9eb13c7e",
				"Petulance has been spotted...",
			),
		),
	],
	[SpeciesId.Charity]: [
		newNimbrel(
			plovanMessage(
				"ui:charity_has_been_spotted_3a64e86db2",
				"Charity has been spotted...",
			),
		),
	],
	[SpeciesId.Patience]: [
		{
			title: plovanMessage("ui:new_nimbrels_7f60b5ba88", "New Nimbrels"),
			subtitle: plovanMessage(
				"ui:diligence_patience_has_been_spotted_78a43817e9",
				"Diligence & Patience has been spotted...",
			),
		},
	],
	[SpeciesId.Scorn]: [
		newNimbrel(
			plovanMessage(
				"ui:scorn_has_been_spotted_6140f1a867",
				"Scorn has been spotted...",
			),
		),
	],
	[SpeciesId.Wistful]: [
		newNimbrel(
			plovanMessage(
				"ui:wistful_has_been_spotted_3663147b0a",
				"Wistful has been spotted...",
			),
		),
		{
			title: plovanMessage("ui:me_tab_50cfc120c1", "Me tab"),
			subtitle: plovanMessage(
				"ui:see_your_journal_stats_23402fd615",
				"See your journal stats",
			),
		},
	],
	[SpeciesId.Joy]: [
		newNimbrel(
			plovanMessage(
				"ui:joy_has_been_spotted_52157b7958",
				"Joy has been spotted...",
			),
		),
	],
	[SpeciesId.Conviction]: [
		newNimbrel(
			plovanMessage(
				"ui:conviction_has_been_spotted_af35082779",
				"Conviction has been spotted...",
			),
		),
	],
	[SpeciesId.Ambition]: [
		newNimbrel(
			plovanMessage(
				"ui:ambition_has_been_spotted_878fea4b89",
				"Ambition has been spotted...",
			),
		),
	],
	[SpeciesId.Persistence]: [
		newNimbrel(
			plovanMessage(
				"ui:persistence_has_been_spotted_c0ce1b1459",
				"Persistence has been spotted...",
			),
		),
		{
			title: plovanMessage("ui:daily_quests_88796f183e", "Daily Quests"),
			subtitle: plovanMessage(
				"ui:complete_quests_to_earn_ghost_c995d2becb",
				"Complete quests to earn ghost mushrooms",
			),
		},
	],
	[SpeciesId.Mischief]: [
		newNimbrel(
			plovanMessage(
				"ui:mischief_has_been_spotted_24305b5456",
				"Mischief has been spotted...",
			),
		),
		{
			title: plovanMessage("ui:new_items_d1c52b60ef", "New items"),
			subtitle: plovanMessage(
				"ui:rejuvenation_root_and_cleansing_tea_59cd259b90",
				"Rejuvenation root and cleansing tea to reset your pets",
			),
		},
		{
			title: plovanMessage(
				"ui:revised_self_care_8ce07e6ace",
				"Revised self care",
			),
			subtitle: plovanMessage(
				"ui:redesigned_to_reduce_burnout_71070ab7e8",
				"Redesigned to reduce burnout",
			),
		},
	],
};
