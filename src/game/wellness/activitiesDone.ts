import {
	activitiesOfWeek,
	activityOfDay,
	type WeekdayActivity,
} from "#/data/activities";
import { entryOfDay, getDayString } from "#/lib/time";
import type { WellnessDayEntry } from "#/state/wellness";

const isOfToday = (entry?: WellnessDayEntry): entry is WellnessDayEntry =>
	entry?.day === getDayString();

export function hasCompletedTodaysActivity(
	history: readonly WellnessDayEntry[],
): boolean {
	return hasDoneToday(activityOfDay().key, entryOfDay(history));
}

export function hasDoneAnActivityToday(entry?: WellnessDayEntry): boolean {
	return isOfToday(entry) && activitiesOfWeek.some(({ key }) => key in entry);
}

export function hasDoneAllActivitiesToday(entry?: WellnessDayEntry): boolean {
	return isOfToday(entry) && activitiesOfWeek.every(({ key }) => key in entry);
}

export function hasDoneToday(
	key: WeekdayActivity["key"],
	entry?: WellnessDayEntry,
): boolean {
	return isOfToday(entry) && key in entry;
}
