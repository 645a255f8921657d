/*
 * Pins the limits at which `msToDurationString` changes its unit or rounding, and one colour
 * conversion. Pairs of rows sit 1 ms below a limit and right on it, as with 51w and 1y.
 */
import { expect, test } from "vitest";
import { hexToOpacityRGBA, msToDurationString } from "./formats";

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

test.each([
	[-1500, "-1s"],
	[-500, "0s"],
	[0, "0s"],
	[1, "1s"],
	[MINUTE - 1, "60s"],
	[MINUTE, "1m"],
	[1.5 * MINUTE - 1, "1m"],
	[1.5 * MINUTE, "2m"],
	[HOUR - 1, "60m"],
	[DAY - 1, "24h"],
	[7 * DAY - 1, "6d"],
	[7 * DAY, "1w"],
	[364 * DAY - 1, "51w"],
	[364 * DAY, "1y"],
])("%d ms reads %s", (ms, text) => {
	expect(msToDurationString(ms)).toBe(text);
});

test("a colour takes on an opacity", () => {
	expect(hexToOpacityRGBA("#22A989", 0.5)).toBe("rgba(34,169,137,0.5)");
});
