import {
	activitiesOfWeek,
	activityOfDay,
	type WeekdayActivity,
} from "#/data/activities";
import { getDayString } from "#/lib/time";
import type { WellnessDayEntry } from "#/state/wellness";

const isOfToday = (entry?: WellnessDayEntry): entry is WellnessDayEntry =>
	entry?.day === getDayString();

export function hasCompletedTodaysActivity([
	newest,
]: readonly WellnessDayEntry[]): boolean {
	return isOfToday(newest) && activityOfDay().key in newest;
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
