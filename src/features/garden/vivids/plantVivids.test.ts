/*
 * Checks over many fixed seeds how far each stage reaches in a chart, and that a roll avoids the
 * present vivid.
 */
import { expect, test } from "vitest";
import { vividToRowCol } from "#/data/vivids";
import { getNextPlantVivid } from "./plantVivids";

// The last place of a chart comes once in 2,500 rolls.
const seeds = Array.from({ length: 20_000 }, (_, i) => `0.${i}`);

test.each([
	[1, 3],
	[2, 7],
	[3, 11],
	[4, 13],
	[5, 15],
])("a plant of stage %i reaches place %i of a chart", (stage, last) => {
	// Places count along rows of four: row 3, column 1 is 4 * 3 + 1 = 13, the furthest for stage
	// 4.
	const places = seeds
		.map((nextVividSeed) => getNextPlantVivid({ stage, nextVividSeed }))
		.map(vividToRowCol)
		.map(({ row, col }) => 4 * row + col);
	expect(Math.max(...places)).toBe(last);
});

test("vivid water never offers the vivid that the plant has", () => {
	for (const nextVividSeed of seeds) {
		const vivid = getNextPlantVivid({ stage: 5, nextVividSeed });
		// The same seed repeats the first roll, so a further attempt must answer.
		expect(getNextPlantVivid({ stage: 5, nextVividSeed, vivid })).not.toBe(
			vivid,
		);
	}
});
