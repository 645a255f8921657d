import { wellnessHistoryMap } from "#/components/wellness/wellnessHistoryMap";
import { wellnessEntryKeys } from "#/data/activities";
import { type RowKey, type RowRecord, rowKeysOf } from "#/game/journal/entry";
import { randomUuid } from "#/lib/uuid";
import type {
	DecorationId,
	EntrySticker,
	WellnessDayEntry,
	WellnessExtra,
} from "#/state/wellness";

export const MAX_STICKERS = 5;

/** The editor's working copy of a day. */
export type Draft = Omit<WellnessDayEntry, "extras"> & {
	/** By their places at opening, which they keep when one is deleted. */
	extras?: Record<number, WellnessExtra>;
};

export type Change = (draft: Draft) => Draft;

/** A copy in which every row has its sentence. */
export function stringifyEntryValues<Entry extends RowRecord>(
	entry: Entry,
	withSelfCare = false,
): Entry {
	const filled: RowRecord = { ...entry };
	for (const key of rowKeysOf(entry, withSelfCare)) {
		filled[`${key}_text`] ||= wellnessHistoryMap[key].descFn(entry[key]);
	}
	return filled as Entry;
}

export function toDraft({ extras, ...entry }: WellnessDayEntry): Draft {
	const draft = stringifyEntryValues(entry);
	if (!extras) return draft;
	return {
		...draft,
		extras: { ...extras.map((extra) => stringifyEntryValues(extra, true)) },
	};
}

export function toEntry({ extras, ...entry }: Draft): WellnessDayEntry {
	return extras ? { ...entry, extras: Object.values(extras) } : entry;
}

export const hasWriting = (draft: Draft) =>
	Boolean(draft.reflection) || wellnessEntryKeys.some((key) => draft[key]);

export function without<Fields extends object>(
	record: Fields,
	...keys: (keyof Fields)[]
): Fields {
	const rest = { ...record };
	for (const key of keys) delete rest[key];
	return rest;
}

export function setFields(fields: Partial<Draft>): Change {
	return (draft) => ({ ...draft, ...fields });
}

export function removeField(key: keyof Draft): Change {
	return (draft) => without(draft, key);
}

export function setMood(moodScore: number): Change {
	return setFields({
		moodScore,
		moodScore_text: wellnessHistoryMap.moodScore.descFn(moodScore),
	});
}

export function removeRow(key: RowKey): Change {
	return (draft) =>
		without<Draft & RowRecord>(
			key === "goal" ? without(draft, "goalSize") : draft,
			key,
			`${key}_text`,
		);
}

export function setRowSticker(key: RowKey, stickerId: DecorationId): Change {
	return (draft) => ({
		...draft,
		crystalStickerMap: { ...draft.crystalStickerMap, [key]: stickerId },
	});
}

export function changeExtra(place: number, fields: WellnessExtra): Change {
	return (draft) => ({
		...draft,
		extras: {
			...draft.extras,
			[place]: { ...draft.extras?.[place], ...fields },
		},
	});
}

export function removeExtra(place: number): Change {
	return (draft) => ({ ...draft, extras: without(draft.extras ?? {}, place) });
}

export function addSticker(stickerId: DecorationId): Change {
	return (draft) => ({
		...draft,
		stickers: [
			...(draft.stickers ?? []),
			{ stickerId, instanceId: randomUuid() },
		],
	});
}

export function changeSticker(
	instanceId: string,
	fields: Partial<EntrySticker>,
): Change {
	return (draft) => ({
		...draft,
		stickers: draft.stickers?.map((sticker) =>
			sticker.instanceId === instanceId ? { ...sticker, ...fields } : sticker,
		),
	});
}

export function removeSticker(instanceId: string): Change {
	return (draft) => ({
		...draft,
		stickers: draft.stickers?.filter(
			(sticker) => sticker.instanceId !== instanceId,
		),
	});
}

/** The paper's colour stays. */
export const resetDecorations: Change = (draft) => {
	const bare = {
		...without(draft, "fontId", "tapeId"),
		crystalStickerMap: {},
		stickers: [],
	};
	if (!draft.extras) return bare;
	const extras = Object.entries(draft.extras).map(([place, extra]) => [
		place,
		without(extra, "stickerId"),
	]);
	return { ...bare, extras: Object.fromEntries(extras) };
};
