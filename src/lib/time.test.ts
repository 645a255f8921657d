import { afterEach, expect, test, vi } from "vitest";
import {
	getDayString,
	getPrevDayString,
	hasMissedZone,
	isPastDt,
} from "./time";

afterEach(() => {
	vi.useRealTimers();
	vi.restoreAllMocks();
});

test("days are those of the phone's calendar", () => {
	vi.useFakeTimers({ now: new Date(2024, 2, 1, 23, 59) });
	expect(getDayString()).toBe("2024-03-01");
	expect(getPrevDayString()).toBe("2024-02-29");
	vi.setSystemTime(new Date(2026, 0, 1, 0, 0));
	expect(getPrevDayString()).toBe("2025-12-31");
	expect(isPastDt(Date.now())).toBe(false);
	expect(isPastDt(Date.now() - 1)).toBe(true);
});

test("an engine that reckons in the old zone is noticed after a flight, and not where it always differs", async () => {
	const options = new Intl.DateTimeFormat().resolvedOptions();
	const offset = new Date().getTimezoneOffset();
	/** The engine reckons so many minutes beside what it formats. */
	const arrive = (timeZone: string, beside: number) => {
		vi.spyOn(Intl.DateTimeFormat.prototype, "resolvedOptions").mockReturnValue({
			...options,
			timeZone,
		});
		vi.spyOn(Date.prototype, "getTimezoneOffset").mockReturnValue(
			offset + beside,
		);
		return hasMissedZone();
	};
	expect(arrive("Europe/Berlin", 60)).toBe(false);
	expect(arrive("Europe/Berlin", 60)).toBe(false);
	expect(arrive("Europe/Paris", 0)).toBe(false);
	expect(arrive("America/New_York", 360)).toBe(true);
	expect(arrive("Asia/Kolkata", -30)).toBe(true);
	expect(arrive("Pacific/Apia", 1440)).toBe(true);
	vi.resetModules();
	const startedAnew = await import("./time");
	expect(startedAnew.hasMissedZone()).toBe(false);
});
