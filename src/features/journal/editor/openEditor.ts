import { useStore } from "zustand";
import { useShallow } from "zustand/react/shallow";
import { createStore } from "zustand/vanilla";
import type { RowRecord } from "#/game/journal/entry";
import { keepDraft, keptDraft } from "#/game/wellness/drafts";
import { entryOfDay } from "#/lib/time";
import { trackEvent } from "#/platform/analytics";
import { useWellnessStore } from "#/state/wellness";
import { type Change, type Draft, toDraft, toEntry } from "./draft";
import { mergeDraft } from "./mergeDraft";

interface Kept {
	start: Draft;
	mine: Draft;
}

/** On the device what is alike is no longer the same record, and would pass for a change. */
function reopen({ start, mine }: Kept): Kept {
	const unchanged = Object.entries(start).filter(
		([key, value]) =>
			JSON.stringify(value) === JSON.stringify(mine[key as keyof Draft]),
	);
	return { start, mine: { ...mine, ...Object.fromEntries(unchanged) } };
}

/** One visit to a day's page. No entry is stored before `save`; what is written outlasts a closed app. */
export function openEditor(day: string) {
	const { history, defaultFontId, defaultBgColorId } =
		useWellnessStore.getState();
	const opened = entryOfDay(history, day);
	const key = `entry ${day}`;
	const kept = keptDraft(key) as Kept | undefined;
	const fresh = toDraft(
		opened ?? { day, fontId: defaultFontId, bgColorId: defaultBgColorId },
	);
	const { start, mine } = kept ? reopen(kept) : { start: fresh, mine: fresh };
	const draft = createStore(() => mine);
	let isDecided = false;
	function forget() {
		isDecided = true;
		keepDraft(key, undefined);
	}
	return {
		start,
		draft,
		edit(change: Change) {
			isDecided = false;
			draft.setState(change, true);
		},
		keep() {
			if (!isDecided && draft.getState() !== start)
				keepDraft(key, { start, mine: draft.getState() });
		},
		forget,
		save() {
			forget();
			const { history, upsertFromJournal } = useWellnessStore.getState();
			const stored = entryOfDay(history, day);
			const entry =
				stored && (kept || stored !== opened)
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
