import { WellnessPlanId } from "#/data/ids";
import { entryOfDay, getDayString, trueNow } from "#/lib/time";
import { useWellnessStore } from "#/state/wellness";
import {
	hasCompletedTodaysActivity,
	hasDoneAnActivityToday,
} from "../wellness/activitiesDone";

/**
 * Where a date comes again, after a flight or on a clock that is behind, its
 * activity is done already. Who comes on such a day keeps the streak all the same.
 */
export function countVisit(): void {
	const { planId, history, lastEntryAt, set } = useWellnessStore.getState();
	const isDone =
		planId === WellnessPlanId.guided
			? hasCompletedTodaysActivity(history)
			: hasDoneAnActivityToday(entryOfDay(history));
	const now = trueNow();
	const isOtherDay =
		!!Date.parse(lastEntryAt) &&
		getDayString(new Date(lastEntryAt)) < getDayString(now);
	if (isDone && isOtherDay) set({ lastEntryAt: now.toISOString() });
}
