import { useStore } from "zustand";
import { useShallow } from "zustand/react/shallow";
import { createStore } from "zustand/vanilla";
import type { RowRecord } from "#/game/journal/entry";
import {
	draftedPlaces,
	forgetDraft,
	keepDraft,
	keptDraft,
} from "#/game/wellness/drafts";
import { entryOfDay } from "#/lib/time";
import { trackEvent } from "#/platform/analytics";
import { useDraftStore } from "#/state/drafts";
import { recordWith, text } from "#/state/shapes";
import { useWellnessStore } from "#/state/wellness";
import { type Change, type Draft, toDraft, toEntry } from "./draft";
import { mergeDraft } from "./mergeDraft";

/** What the player made of a page, and the page that they began with. */
interface Kept {
	start: Draft;
	mine: Draft;
}

const draftShape = recordWith({ day: text });
const keptShape = recordWith({ start: draftShape, mine: draftShape });

const placeOf = (day: string) => `entry ${day}`;

/** The days on whose pages something is written that isn't stored yet. */
export const useDraftedDays = (): string[] =>
	useDraftStore(() =>
		draftedPlaces().flatMap((place) => {
			const day = place.split(" ")[1] ?? "";
			return place === placeOf(day) ? day : [];
		}),
	);

/** One visit to a day's page. No entry is stored before `save`; what is written outlasts a closed app. */
export function openEditor(day: string) {
	const { history, defaultFontId, defaultBgColorId } =
		useWellnessStore.getState();
	const opened = entryOfDay(history, day);
	const start = toDraft(
		opened ?? { day, fontId: defaultFontId, bgColorId: defaultBgColorId },
	);
	const place = placeOf(day);
	const draft = createStore(() => {
		const kept = keptDraft<Kept>(place, keptShape);
		return kept ? mergeDraft(kept.start, kept.mine, toEntry(start)) : start;
	});
	draft.subscribe((mine) => keepDraft(place, { start, mine }));
	return {
		start,
		draft,
		edit: (change: Change) => draft.setState(change, true),
		forget: () => forgetDraft(place),
		save() {
			const { history, upsertFromJournal } = useWellnessStore.getState();
			const stored = entryOfDay(history, day);
			const mine = draft.getState();
			const entry = toEntry(
				stored && stored !== opened ? mergeDraft(start, mine, stored) : mine,
			);
			upsertFromJournal(entry);
			forgetDraft(place);
			trackEvent("JournalSaved", {
				hasTape: Boolean(entry.tapeId),
				hasCustomFont: Boolean(entry.fontId),
				hasCustomBgColor: Boolean(entry.bgColorId),
				numStickers: entry.stickers?.length ?? 0,
			});
		},
	};
}

export type Editor = ReturnType<typeof openEditor>;

/** Each widget selects what it draws, so a keystroke redraws its own row alone. */
export function useDraft<Picked>(
	editor: Editor,
	pick: (draft: Draft & RowRecord) => Picked,
): Picked {
	return useStore(editor.draft, useShallow(pick));
}
