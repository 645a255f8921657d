import { getDayString } from "#/lib/time";

export interface DayCell {
	day: string;
	/** Its local midnight. */
	date: Date;
	/** Today counts as past. */
	isPast: boolean;
	isInMonth: boolean;
}

/** The weeks, Sunday to Saturday, that hold the month of this date. */
export function monthGrid(month: Date, now = new Date()): DayCell[][] {
	// By the calendar and not by the clock: not every day has 24 hours.
	const dayOfMonth = (day: number) =>
		new Date(month.getFullYear(), month.getMonth(), day);
	const daysBefore = dayOfMonth(1).getDay();
	const length = new Date(
		month.getFullYear(),
		month.getMonth() + 1,
		0,
	).getDate();
	return Array.from(
		{ length: Math.ceil((daysBefore + length) / 7) },
		(_, week) =>
			Array.from({ length: 7 }, (_, weekday) => {
				const date = dayOfMonth(week * 7 + weekday + 1 - daysBefore);
				return {
					day: getDayString(date),
					date,
					isPast: date <= now,
					isInMonth: date.getMonth() === month.getMonth(),
				};
			}),
	);
}
