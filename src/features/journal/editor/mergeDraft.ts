import { wellnessHistoryMap } from "#/components/wellness/wellnessHistoryMap";
import { type RowRecord, rowKeysOf } from "#/game/journal/entry";
import type {
	EntrySticker,
	WellnessDayEntry,
	WellnessExtra,
} from "#/state/wellness";
import { type Draft, without } from "./draft";

/** A draft that comes back from the device holds copies. */
const isSame = (a: unknown, b: unknown) =>
	a === b || JSON.stringify(a) === JSON.stringify(b);

/** `theirs`, with every field that differs between `start` and `mine` as it is in `mine`. */
function mergeFields<Fields extends object>(
	start: Fields,
	mine: Fields,
	theirs: Fields,
): Fields {
	const merged = { ...theirs };
	for (const key of Object.keys({ ...start, ...mine }) as (keyof Fields)[]) {
		if (isSame(mine[key], start[key])) continue;
		if (mine[key] === undefined) delete merged[key];
		else merged[key] = mine[key];
	}
	return merged;
}

/** Where both wrote into one text, what came from elsewhere follows the player's. */
function keepBoth(start = "", mine = "", theirs = ""): string {
	const added = theirs.startsWith(start) ? theirs.slice(start.length) : theirs;
	if (mine.includes(added.trim())) return mine;
	return [mine, added.trim()].filter(Boolean).join("\n\n");
}

/** As `mergeFields`, but a sentence that the player worded keeps its row, and nobody's words are dropped. */
function mergeRows<Rows extends RowRecord>(
	start: Rows,
	mine: Rows,
	theirs: Rows,
): Rows {
	const merged: RowRecord = mergeFields(start, mine, theirs);
	for (const key of rowKeysOf(mine, true)) {
		const text = `${key}_text` as const;
		if (mine[text] === start[text]) continue;
		merged[key] ??= mine[key];
		if (theirs[text] !== wellnessHistoryMap[key].descFn(theirs[key])) {
			merged[text] = keepBoth(start[text], mine[text], theirs[text]);
		}
	}
	return merged as Rows;
}

/** Extras have no id. What no edit changes tells them apart. */
function identityOf(extra: WellnessExtra): string {
	const fields = Object.entries(extra).filter(
		([key]) => key !== "stickerId" && !key.endsWith("_text"),
	);
	return JSON.stringify(fields.sort(([a], [b]) => (a < b ? -1 : 1)));
}

function mergeExtras(
	start: Draft["extras"] = {},
	mine: Draft["extras"] = {},
	theirs: WellnessExtra[] = [],
): Draft["extras"] {
	const unmatched = new Map(
		Object.entries(start).map(([place, extra]) => [Number(place), extra]),
	);
	const merged = theirs.map((extra) => {
		const match = [...unmatched].find(
			([, old]) => identityOf(old) === identityOf(extra),
		);
		if (!match) return extra;
		const [place, old] = match;
		unmatched.delete(place);
		return mine[place] && mergeRows(old, mine[place], extra);
	});
	// Deleted elsewhere, but reworded here.
	const reworded = [...unmatched].flatMap(([place, old]) => {
		const own = mine[place];
		const isReworded =
			own &&
			rowKeysOf(own, true).some(
				(key) => own[`${key}_text`] !== old[`${key}_text`],
			);
		return isReworded ? [own] : [];
	});
	// They keep their places in `theirs`, also where one is deleted.
	const extras: Draft["extras"] = {};
	for (const [place, extra] of [...merged, ...reworded].entries()) {
		if (extra) extras[place] = extra;
	}
	return extras;
}

function mergeStickers(
	start?: EntrySticker[],
	mine?: EntrySticker[],
	theirs?: EntrySticker[],
) {
	const byInstance = (stickers: EntrySticker[] = []) =>
		Object.fromEntries(stickers.map((it) => [it.instanceId, it]));
	return Object.values(
		mergeFields(byInstance(start), byInstance(mine), byInstance(theirs)),
	);
}

/** Applies what the player changed since `start` to an entry that has changed meanwhile. */
export function mergeDraft(
	start: Draft,
	mine: Draft,
	theirs: WellnessDayEntry,
): Draft {
	const merged: Draft = mergeRows<Omit<Draft, "extras">>(
		without(start, "extras"),
		without(mine, "extras"),
		without(theirs, "extras"),
	);
	if (theirs.extras || !isSame(mine.extras, start.extras))
		merged.extras = mergeExtras(start.extras, mine.extras, theirs.extras);
	if (mine.reflection !== start.reflection) {
		merged.reflection = keepBoth(
			start.reflection,
			mine.reflection,
			theirs.reflection,
		);
	}
	if (!isSame(mine.stickers, start.stickers))
		merged.stickers = mergeStickers(
			start.stickers,
			mine.stickers,
			theirs.stickers,
		);
	if (!isSame(mine.crystalStickerMap, start.crystalStickerMap)) {
		merged.crystalStickerMap = mergeFields(
			start.crystalStickerMap ?? {},
			mine.crystalStickerMap ?? {},
			theirs.crystalStickerMap ?? {},
		);
	}
	if (start.selfCareKitMap && !mine.selfCareKitMap) {
		const doneSince = mergeFields(
			start.selfCareKitMap,
			{},
			theirs.selfCareKitMap ?? {},
		);
		if (Object.keys(doneSince).length > 0) merged.selfCareKitMap = doneSince;
	}
	return merged;
}
