import { expect, test } from "vitest";
import { linesAllowed } from "./linesAllowed";

test.each([
	[["Entschlossen", "heit"], undefined, 1],
	[["Яркое ", "сверкаю", "щее"], 3, 2],
	[["Vivid-", "Strauch\n", "im Park"], undefined, 3],
	[["Softeis ", "aus dem ", "Park"], 2, 2],
	[["きらめく", "氷の木"], 2, 2],
])("of %j, with a limit of %s, %i lines may stay", (lines, atMost, allowed) => {
	expect(linesAllowed(lines, atMost)).toBe(allowed);
});
