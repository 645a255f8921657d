import { afterEach, expect, test, vi } from "vitest";
import {
	getDayString,
	getPrevDayString,
	isPastDt,
	isZoneOutdated,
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

test("an engine that reckons in the old zone is noticed", () => {
	const offset = new Date().getTimezoneOffset();
	expect(isZoneOutdated()).toBe(false);
	for (const change of [360, -30, 1440]) {
		vi.spyOn(Date.prototype, "getTimezoneOffset").mockReturnValue(
			offset + change,
		);
		expect(isZoneOutdated()).toBe(true);
	}
});
