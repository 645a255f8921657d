import { wellnessEntryKeys } from "#/data/activities";
import { StickerId } from "#/data/ids";
import { entryOfDay, getDayString } from "#/lib/time";
import { randomUuid } from "#/lib/uuid";
import { trackEvent } from "#/platform/analytics";
import {
	type DecorationId,
	useWellnessStore,
	type WellnessDayEntry,
} from "#/state/wellness";
import { rowKeysOf } from "./entry";

export function canStamp(entry: WellnessDayEntry, xpClaimedDay: string) {
	return (
		entry.day === getDayString() &&
		entry.day !== xpClaimedDay &&
		!entry.isStampPaid &&
		rowKeysOf(entry).length > 0
	);
}

export function journalStampXp(entry: WellnessDayEntry): number {
	const written = [...wellnessEntryKeys, "reflection" as const];
	return 40 + 2 * written.filter((key) => entry[key]).length;
}

/** Sticks the sticker on that day's entry as it is stored now, and pays once a day. Says whether it did. */
export function stampJournalEntry(
	{ day }: Pick<WellnessDayEntry, "day">,
	stickerId: DecorationId,
): boolean {
	const { history, xpClaimedDay, upsertFromJournal } =
		useWellnessStore.getState();
	const entry = entryOfDay(history, day);
	// A sheet left open past midnight must not undo the mark of the new day's stamp.
	if (!entry || entry.isStampPaid) return false;
	if (xpClaimedDay === day || xpClaimedDay === getDayString()) return false;
	const stamp = { stickerId, instanceId: randomUuid() };
	upsertFromJournal(
		{
			...entry,
			stickers: [...(entry.stickers ?? []), stamp],
			isStampPaid: true,
		},
		journalStampXp(entry),
	);
	trackEvent("JournalStamped", { sticker: StickerId[Number(stickerId)] });
	return true;
}
