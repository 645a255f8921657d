/*
 * Pins the calendar arithmetic of the weekly pick with fixed dates, then checks the finished
 * affirmation list for its size, repeats and line lengths.
 */
import { afterEach, expect, test, vi } from "vitest";
import { plovanTextList } from "#/i18n";
import { affirmations } from "./affirmations";
import { getWeekNumber, pickPrompt } from "./pickPrompt";

afterEach(() => vi.useRealTimers());

test.each([
	["2028-01-01T00:00", 0],
	["2028-01-07T23:59", 0],
	["2028-01-08T00:00", 1],
	["2028-12-31T23:59", 52],
])("%s lies in week %i", (date, week) => {
	expect(getWeekNumber(new Date(date))).toBe(week);
});

test("the pick by week moves on by one each week, from the offset, and wraps", () => {
	const picks = ["01", "08", "15"].map((day) => {
		vi.setSystemTime(`2026-01-${day}T12:00`);
		return pickPrompt(["a", "b", "c"], true, 4);
	});
	// The three dates lie in weeks 0, 1 and 2, so 4 % 3, 5 % 3 and 6 % 3 give positions 1, 2 and
	// 0.
	expect(picks).toEqual(["b", "c", "a"]);
});

test("the affirmations are short enough for the card, and only two come twice", () => {
	expect([affirmations.length, new Set(affirmations).size]).toEqual([121, 119]);
	const lengths = (line: string) => line.split(" ").length;
	expect(
		plovanTextList(affirmations).filter(
			(line) => lengths(line) < 4 || lengths(line) > 15,
		),
	).toEqual([]);
});
