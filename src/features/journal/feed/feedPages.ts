import { entryOfDay } from "#/lib/time";
import type { WellnessDayEntry } from "#/state/wellness";

/** One page a day, the oldest first. Today and a day with a draft have a blank one until something is stored. */
export function feedPages(
	history: readonly WellnessDayEntry[],
	blankToday: WellnessDayEntry,
	draftedDays: readonly string[] = [],
): WellnessDayEntry[] {
	const blankPages = [...new Set([blankToday.day, ...draftedDays])]
		.filter((day) => !entryOfDay(history, day))
		.map((day) => ({ ...blankToday, day }));
	return [...blankPages, ...history].sort((a, b) => (a.day < b.day ? -1 : 1));
}
