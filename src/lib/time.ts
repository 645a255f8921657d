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

/** How far the phone's clock is ahead of the server's, as far as that is known. */
let phoneIsAhead = 0;

/** Takes note of the server's present instant; without one the phone's clock is believed. */
export function compareClocks(trustedTime?: string): void {
	phoneIsAhead = trustedTime ? Date.now() - Date.parse(trustedTime) : 0;
}

/** Now, whatever the phone's clock was set to. Where a rule goes by the phone's own day, it is `new Date()`. */
export const trueNow = () => new Date(Date.now() - phoneIsAhead);

/**
 * How long ago an instant was, in milliseconds and never negative. One that lies
 * ahead was dated by a clock that was wrong. It counts as long past, so that
 * nothing waits until it comes; so does one that can't be read.
 */
export function ageOf(instant: string | number, ifAhead = Infinity): number {
	const at = typeof instant === "string" ? Date.parse(instant) : instant;
	const age = Date.now() - at;
	return age >= 0 ? age : ifAhead;
}

export function sleep(duration: number): Promise<void> {
	return new Promise((resolve) => setTimeout(resolve, duration));
}

/** The local calendar day as "2026-03-07"; such texts compare in calendar order. */
export function getDayString(date: Date = new Date()): string {
	const year = String(date.getFullYear()).padStart(4, "0");
	return `${year}-${pad(date.getMonth() + 1)}-${pad(date.getDate())}`;
}

/** The calendar day before the date's. */
export function getPrevDayString(date: Date = new Date()): string {
	const before = new Date(date);
	before.setDate(date.getDate() - 1);
	return getDayString(before);
}

/** Noon of a local day, which every day has. A bare day would be read as midnight in UTC. */
export const dateOfDay = (day: string) => new Date(`${day}T12:00`);

/** A day's entry, today's if no day is given. It needn't be the first: after a flight the date can go back, and tomorrow's lies before it. */
export const entryOfDay = <Entry extends { day: string }>(
	entries: readonly Entry[],
	day = getDayString(),
): Entry | undefined => entries.find((entry) => entry.day === day);

/** Counts the months, so that those of different years compare. `new Date(2000, count)` begins the month. */
export const monthOf = (date: Date) =>
	12 * (date.getFullYear() - 2000) + date.getMonth();

/**
 * A time of day as text. It names no zone, so that `new Date` reads the same
 * time everywhere, and a day on which no clock is put forward.
 */
export const timeOfDayText = (date: Date) =>
	`2000-01-01T${pad(date.getHours())}:${pad(date.getMinutes())}`;

const wallClock = (timeZone?: string) =>
	new Intl.DateTimeFormat("en", {
		dateStyle: "short",
		timeStyle: "short",
		timeZone,
	});

/** By the phone's database. The engine has one of its own, and where one of them is old the two may always differ. */
function reckonsOtherwise(now = new Date()): boolean {
	const reckoned = now.getTime() - now.getTimezoneOffset() * ONE_MINUTE;
	return wallClock().format(now) !== wallClock("UTC").format(reckoned);
}

let firstZone: string | undefined;

/**
 * Whether the phone has changed its zone since the first call, and the running
 * code hasn't followed. The phones' engine goes on reckoning in the zone in which
 * its code started; only what it formats is as the phone says.
 */
export function hasMissedZone(): boolean {
	const zone = wallClock().resolvedOptions().timeZone;
	firstZone ??= zone;
	return zone !== firstZone && reckonsOtherwise();
}
