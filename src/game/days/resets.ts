import { ONE_DAY } from "#/lib/time";

const resetHour = 7;

/** The first 07:00 UTC strictly after the date. */
export function getNextResetDate(date: Date): Date {
	const reset = new Date(date);
	reset.setUTCHours(resetHour, 0, 0, 0);
	return reset > date ? reset : new Date(reset.getTime() + ONE_DAY);
}

/** The first 27th of a month, 07:00 UTC, strictly after the date. */
export function getNextMonthlyResetDate(date: Date): Date {
	const ofMonth = (month: number) =>
		new Date(Date.UTC(date.getUTCFullYear(), month, 27, resetHour));
	const reset = ofMonth(date.getUTCMonth());
	return reset > date ? reset : ofMonth(date.getUTCMonth() + 1);
}

/** The latest 07:00 UTC by the phone's clock. A quest day begins with it. */
export function getLastDailyResetDate(): Date {
	return new Date(getNextDailyResetDate().getTime() - ONE_DAY);
}

export function getNextDailyResetDate(): Date {
	return getNextResetDate(new Date());
}
