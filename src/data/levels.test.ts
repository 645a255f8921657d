/*
 * Pins the experience curves to exact figures, then checks how gains carry pets and plants through
 * the levels and how a deviation becomes a size.
 */
import { expect, test } from "vitest";
import {
	getLevelXpCap,
	getPlantLevelCap,
	getWinBattleXp,
	givePlantXp,
	giveXp,
} from "./levels";
import {
	deviationToValue,
	getPetSize,
	sizeDeviationToFrameSize,
} from "./sizes";

test("the level curves hit their rounded values", () => {
	// Level, win, pet cap, plant cap. At level 2 a win is 293.13 * 0.8, rounded up to 235, and the
	// pet's cap builds on that rounded number.
	const rows = [
		[1, 160, 104, 260],
		[2, 235, 175, 300],
		[3, 310, 261, 340],
		[4, 384, 359, 380],
		[10, 831, 1247, 620],
		[50, 3811, 20114, 2220],
		[99, 7462, 73916, 4180],
		[100, 7536, 75360, 4220],
	] as const;
	for (const [level, win, pet, plant] of rows) {
		expect(getWinBattleXp(level)).toBe(win);
		expect(getLevelXpCap(level)).toBe(pet);
		expect(getPlantLevelCap(level)).toBe(plant);
	}
	// Level 100 is left out because nothing passes it; the sums are the whole way from 1 to 100.
	const levels = Array.from({ length: 99 }, (_, i) => i + 1);
	const total = (capOf: (level: number) => number) =>
		levels.reduce((sum, level) => sum + capOf(level), 0);
	expect(total(getLevelXpCap)).toBe(2560294);
	expect(total(getPlantLevelCap)).toBe(219780);
});

test("experience passes several levels at once and ends at the cap", () => {
	const at = (level: number, xp: number) => ({ level, xp });
	expect(giveXp(at(1, 0), 104)).toEqual(at(2, 0));
	expect(giveXp(at(1, 100), 3)).toEqual(at(1, 103));
	// 1100 - 104 - 175 - 261 - 359 leaves 201, too little for level 5.
	expect(giveXp(at(1, 0), 1100)).toEqual(at(5, 201));
	expect(givePlantXp(at(1, 0), 1100)).toEqual(at(4, 200));
	// The 9084 left after level 99 are dropped at the cap.
	expect(giveXp(at(99, 73000), 10000)).toEqual(at(100, 0));
	expect(givePlantXp(at(100, 0), 5)).toEqual(at(100, 0));
});

test("a broken number does not stay in the record", () => {
	expect(giveXp({ level: 3, xp: 7 }, Number.NaN)).toEqual({ level: 3, xp: 7 });
	expect(giveXp({ level: 3, xp: Number.NaN }, 7)).toEqual({ level: 3, xp: 7 });
});

test("sizes follow the deviation", () => {
	const sizes = [0, 28, 56, 128, 200, 228, 255].map(sizeDeviationToFrameSize);
	// The scale steepens: from 128 to 200 it gains 25, over the next 28 steps 50.
	expect(sizes).toEqual([30, 40, 50, 75, 100, 150, 200]);
	expect(getPetSize({ sizeDeviation: 128 }, 200)).toBe(150);
	expect(
		[0, 127, 128, 255].map((deviation) => deviationToValue(deviation, 10, 0.1)),
	).toEqual([6, 10, 11, 14]);
});
