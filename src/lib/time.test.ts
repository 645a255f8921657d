import { afterEach, expect, test, vi } from "vitest";
import { getDayString, getPrevDayString, isPastDt } from "./time";

afterEach(() => vi.useRealTimers());

test("days are those of the phone's calendar", () => {
	vi.useFakeTimers({ now: new Date(2024, 2, 1, 23, 59) });
	expect(getDayString()).toBe("2024-03-01");
	expect(getPrevDayString()).toBe("2024-02-29");
	vi.setSystemTime(new Date(2026, 0, 1, 0, 0));
	expect(getPrevDayString()).toBe("2025-12-31");
	expect(isPastDt(Date.now())).toBe(false);
	expect(isPastDt(Date.now() - 1)).toBe(true);
});
