/*
 * Pins the borders between rolled rarities and the handling of zero weights by replacing
 * Math.random with a fixed draw.
 */
import { afterEach, expect, test, vi } from "vitest";
import { Rarity } from "#/data/elements";
import { rollWeighted } from "#/lib/random";
import { neckAndHeadDropRateMap, rollRarity, smItemsTable } from "./itemRolls";

afterEach(() => vi.restoreAllMocks());
const drawing = (draw: number) =>
	vi.spyOn(Math, "random").mockReturnValue(draw);

// The weights stand as 6 : 6 : 4 : 2 : 1, which makes 19 shares with borders at 6, 12, 16 and 18.
test.each([
	[0, Rarity.common],
	[5.99 / 19, Rarity.common],
	[6.01 / 19, Rarity.uncommon],
	[12.01 / 19, Rarity.rare],
	[16.01 / 19, Rarity.epic],
	[18.01 / 19, Rarity.legendary],
	[0.999999, Rarity.legendary],
])("a draw of %f gives rarity %i", (draw, rarity) => {
	drawing(draw);
	expect(rollRarity()).toBe(rarity);
});

test("every rarity that can be rolled has goods", () => {
	for (const [rarity, weight] of Object.entries(neckAndHeadDropRateMap)) {
		expect(rarity in smItemsTable, rarity).toBe(weight > 0);
	}
});

test("a weighted pick goes by the shares, and without any takes the first", () => {
	drawing(0.26);
	// 0.26 of 4 shares is 1.04, just past "a"; "b" has no share, so "c" is hit.
	expect(rollWeighted([1, 0, 3], ["a", "b", "c"])).toBe("c");
	expect(rollWeighted([0, 0], ["a", "b"])).toBe("a");
});
