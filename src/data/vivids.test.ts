/*
 * Checks how the vivid charts are numbered, how rolls are bounded and weighted, and how the
 * guide's figures follow from both. The roll tests queue two values for Math.random, the row's
 * draw first and the column's second. That works because their options name a chart or a cap, so
 * no draw goes on choosing the chart.
 */
import { afterEach, expect, test, vi } from "vitest";
import { PetElement } from "./elements";
import { vividGuideData } from "./vividGuide";
import {
	getVividRank,
	rollVivid,
	Vivid,
	type VividRollOptions,
	vividTextList,
	vividToRowCol,
} from "./vivids";

afterEach(() => vi.restoreAllMocks());

test("the first chart runs backwards, the others forwards", () => {
	const cells: [Vivid, row: number, col: number][] = [
		[Vivid.Phantom, 0, 0],
		[Vivid.Jaded, 1, 0],
		[Vivid.Tartarean, 3, 3],
		[Vivid.Pithy, 0, 0],
		[Vivid.Verdant, 1, 3],
		[Vivid.Cartesian, 3, 3],
	];
	for (const [vivid, row, col] of cells) {
		expect(vividToRowCol(vivid)).toEqual({ row, col });
	}
	// Tartarean is number 0, which the backwards first chart turns into 15 - 0 = 15, so row
	// floor(15 / 4) = 3. toEqual also passes when `element` is missing altogether.
	expect(getVividRank(Vivid.Tartarean)).toEqual({
		rank: "Absurd",
		color: "#3C2CFF",
		chartIdx: 0,
		vividRankIdx: 3,
		vividNum: 15,
		positionInTable: 15,
		element: undefined,
	});
	expect(getVividRank(Vivid.Stygian)).toMatchObject({
		chartIdx: 4,
		vividRankIdx: 3,
		element: PetElement.Water,
	});
	expect(vividTextList).toHaveLength(96);
	expect([vividTextList[0], vividTextList[95]]).toEqual([
		"Tartarean",
		"Cartesian",
	]);
});

/** Every vivid that comes when row and column are drawn from the whole range. */
function reachable(options: VividRollOptions): Vivid[] {
	// With the standard weights the rows split at 0.5, 0.85 and 0.98, so these steps land in all
	// four; only 0.9999 reaches the last.
	const steps = [0, 0.3, 0.49, 0.6, 0.8, 0.9, 0.97, 0.9999];
	const found = new Set<Vivid>();
	for (const row of steps) {
		for (const col of steps) {
			vi.spyOn(Math, "random")
				.mockReturnValueOnce(row)
				.mockReturnValueOnce(col);
			found.add(rollVivid(options));
		}
	}
	// Without a comparer, sort would order the numbers as text, with 10 before 2.
	return [...found].sort((a, b) => a - b);
}

test("a roll keeps to its chart and bounds", () => {
	const range = (from: number, to: number) =>
		Array.from({ length: to - from + 1 }, (_, i) => from + i);
	// Jaded (11) has chart position 4, row 1 and column 0: all of row 0 is allowed, but just one
	// cell of row 1. In the last case minRow 4 leaves no row to pick, so the row falls back to 0
	// and column 3 gives 16 + 3 = 19, Tangerwick.
	const cases: [VividRollOptions, Vivid[]][] = [
		[{ vividChart: 0 }, range(0, 15)],
		[{ upToThisVivid: Vivid.Verdant }, range(Vivid.Pithy, Vivid.Verdant)],
		[{ upToThisVivid: Vivid.Jaded }, range(Vivid.Jaded, Vivid.Phantom)],
		[{ upToThisVivid: Vivid.Phantom }, [Vivid.Phantom]],
		[{ vividChart: 1, minRow: 3 }, range(Vivid.Malefic, Vivid.Elysian)],
		[
			{ vividChart: 1, minRow: 3, maxCol: { row: 3, value: 2 } },
			[Vivid.Malefic, Vivid.Parasitic],
		],
		[{ vividChart: 1, minRow: 4, minCol: 3 }, [Vivid.Tangerwick]],
	];
	for (const [options, vivids] of cases) {
		expect(reachable(options), JSON.stringify(options)).toEqual(vivids);
	}
});

test("rare rows and columns keep their share", () => {
	const roll = (row: number, col: number, ghost = false) => {
		vi.spyOn(Math, "random").mockReturnValueOnce(row).mockReturnValueOnce(col);
		return rollVivid({ vividChart: 1, useGhostMushroomProbs: ghost });
	};
	expect(roll(0.49, 0.51)).toBe(Vivid.Protean);
	expect(roll(0.86, 0.981)).toBe(Vivid.Succulent);
	expect(roll(0.86, 0.981, true)).toBe(Vivid.Succulent);
	// The ghost weights split at 0.4, 0.7 and 0.9, so 0.91 gives row 3 and 0.41 column 1: 16 + 12
	// + 1 = 29.
	expect(roll(0.91, 0.41, true)).toBe(Vivid.Parasitic);
	expect(rollVivid({ seed: "plant" })).toBe(rollVivid({ seed: "plant" }));
});

test("the guide's figures follow the charts", () => {
	const { Phantom, Tartarean, Pithy, Cartesian } = vividGuideData;
	expect(
		[Phantom, Tartarean, Pithy, Cartesian].map((entry) => [
			entry.visualId,
			entry.element,
			entry.vividRarity,
			entry.dropRate,
		]),
	).toEqual([
		[1, undefined, 1, 2],
		[16, undefined, 4, 65536],
		[17, PetElement.Wood, 1, 2],
		[96, PetElement.Metal, 4, 65536],
	]);
	expect(Phantom.pronunciation).toEqual([
		"[",
		{ text: "fan", type: "bold" },
		"-t",
		{ text: "uh", type: "italic" },
		"m]",
	]);
});
