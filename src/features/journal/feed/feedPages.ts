import { entryOfDay } from "#/lib/time";
import type { WellnessDayEntry } from "#/state/wellness";

/** One page a day, the oldest first. Today has `blankToday` until something is written. */
export function feedPages(
	history: readonly WellnessDayEntry[],
	blankToday: WellnessDayEntry,
): WellnessDayEntry[] {
	const pages = entryOfDay(history, blankToday.day)
		? [...history]
		: [blankToday, ...history];
	return pages.sort((a, b) => (a.day < b.day ? -1 : 1));
}
