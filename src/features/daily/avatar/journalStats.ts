/*
 * Reduces the journal's history and activity counter to figures for display, without touching any
 * store. Stickers and activities go through the same ranking.
 */
import type { ActivityType } from "#/data/ids";
import type { WellnessDayEntry } from "#/state/wellness";

/** The keys that count more than 0: the highest count first, then the lowest key. */
const ranked = (counts: Partial<Record<number, number>>) =>
	Object.entries(counts)
		.map(([key, count = 0]) => ({ key: Number(key), count }))
		.filter(({ count }) => count > 0)
		.sort((a, b) => b.count - a.count || a.key - b.key);

export function journalStats(history: readonly WellnessDayEntry[]) {
	// Entries without a mood add nothing, yet a score of 0 stays in and counts toward the average.
	const moods = history.flatMap(({ moodScore }) => moodScore ?? []);
	const stickerCounts: Record<number, number> = {};
	for (const { stickerId } of history.flatMap(
		({ stickers }) => stickers ?? [],
	)) {
		const id = Number(stickerId);
		stickerCounts[id] = (stickerCounts[id] ?? 0) + 1;
	}
	// With stickers 7 and 3 used twice each, the tie goes to 3. An empty history leaves both
	// fields undefined and avoids dividing by zero.
	return {
		averageMood: moods.length
			? moods.reduce((sum, mood) => sum + mood, 0) / moods.length
			: undefined,
		favoriteSticker: ranked(stickerCounts)[0]?.key,
	};
}

export const activityRows = (counter: Partial<Record<ActivityType, number>>) =>
	ranked(counter).map(({ key, count }) => ({
		type: key as ActivityType,
		count,
	}));
