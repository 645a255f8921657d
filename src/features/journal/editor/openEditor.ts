import { useStore } from "zustand";
import { useShallow } from "zustand/react/shallow";
import { createStore } from "zustand/vanilla";
import { entryOfDay, type RowRecord } from "#/game/journal/entry";
import { trackEvent } from "#/platform/analytics";
import { useWellnessStore } from "#/state/wellness";
import { type Change, type Draft, toDraft, toEntry } from "./draft";
import { mergeDraft } from "./mergeDraft";

/** One visit to a day's page. Nothing is stored before `save`. */
export function openEditor(day: string) {
	const { history, defaultFontId, defaultBgColorId } =
		useWellnessStore.getState();
	const opened = entryOfDay(history, day);
	const start = toDraft(
		opened ?? { day, fontId: defaultFontId, bgColorId: defaultBgColorId },
	);
	const draft = createStore(() => start);
	return {
		start,
		draft,
		edit: (change: Change) => draft.setState(change, true),
		save() {
			const { history, upsertFromJournal } = useWellnessStore.getState();
			const stored = entryOfDay(history, day);
			const entry =
				stored && stored !== opened
					? mergeDraft(start, draft.getState(), stored)
					: toEntry(draft.getState());
			upsertFromJournal(entry);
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
