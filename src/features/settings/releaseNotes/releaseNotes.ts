/*
 * Joins each release day with its notes and the pet to draw, and picks the entry to show. The list
 * is built once at load; only the choice among its entries depends on the store.
 */
import { latestReleaseDay, releaseDays } from "#/data/releaseDays";
import { Vivid } from "#/data/vivids";
import { type PlovanMessage, plovanMessage } from "#/i18n";
import { useGeneralStore } from "#/state/general";
import type { PetSpriteOptions } from "#/ui/sprites/PetSprite";
import { fullNotes, type NotesSection } from "./fullNotes";
import { type HighlightNote, highlightNotes } from "./highlightNotes";

export interface ReleaseNotesEntry {
	id: number;
	title?: PlovanMessage;
	dt: Date;
	petInfo: PetSpriteOptions;
	highlightNotes: HighlightNote[];
	fullNotes: NotesSection[];
}

/**
 * The entry with this id gets no title, and the screen leaves a blank line in its place.
 */
const UNTITLED_RELEASE = 7;

/** Newest first. */
export const releaseNotes: readonly ReleaseNotesEntry[] = releaseDays.map(
	({ id, dt, speciesId }) => ({
		id,
		title:
			id === UNTITLED_RELEASE
				? undefined
				: plovanMessage("ui:here_s_what_s_new_14e9803039", "Here's what's new"),
		dt,
		petInfo: { speciesId, stage: 3, variant: Vivid.Phantom, isVivid: true },
		highlightNotes: highlightNotes[speciesId],
		fullNotes: fullNotes[speciesId] ?? [],
	}),
);

/** The newest entry that is due by the server's time, whatever the phone's clock says. */
export function getLatestReleaseNotes(): ReleaseNotesEntry | undefined {
	const due = latestReleaseDay(useGeneralStore.getState().trustedNowIso);
	// When nothing is due, the id compared with is undefined and matches no entry, so the result
	// is undefined and the screen says that there are no notes.
	return releaseNotes.find(({ id }) => id === due?.id);
}
