import { pad } from "./wording";

export const ONE_MINUTE = 60_000;
export const ONE_HOUR = 60 * ONE_MINUTE;
export const ONE_DAY = 24 * ONE_HOUR;
export const ONE_WEEK = 7 * ONE_DAY;
export const HOUR = ONE_HOUR;

/** True when the instant (epoch milliseconds) lies strictly before now. */
export function isPastDt(instant: number): boolean {
	return instant < Date.now();
}

export function sleep(duration: number): Promise<void> {
	return new Promise((resolve) => setTimeout(resolve, duration));
}

/** The local calendar day as "2026-03-07"; such texts compare in calendar order. */
export function getDayString(date: Date = new Date()): string {
	const year = String(date.getFullYear()).padStart(4, "0");
	return `${year}-${pad(date.getMonth() + 1)}-${pad(date.getDate())}`;
}

export function getPrevDayString(): string {
	const date = new Date();
	date.setDate(date.getDate() - 1);
	return getDayString(date);
}
