/*
 * Pins the random helpers down in two ways: seeded calls are compared with fixed results, and
 * unseeded ones get their draws from a stubbed `Math.random`. The hook restores the real function
 * after each test.
 */
import { afterEach, expect, test, vi } from "vitest";
import {
	choose,
	randInt,
	randIntGauss,
	rollChance,
	seededDraws,
	shuffleArray,
} from "./random";

afterEach(() => vi.restoreAllMocks());

/**
 * Once the listed draws are used up, the spy calls the real `Math.random`.
 */
function stubDraws(...draws: number[]) {
	const random = vi.spyOn(Math, "random");
	for (const draw of draws) random.mockReturnValueOnce(draw);
	return random;
}

test("a seed gives the same draws for ever", () => {
	// Stored pets, plants and eggs depend on these numbers: never change them.
	const draw = seededDraws("Brecht");
	expect(Array.from({ length: 5 }, draw)).toEqual([
		0.5136136116925627, 0.5124387305695564, 0.8805278735235333,
		0.9340853213798255, 0.13934894325211644,
	]);
	expect(
		["45", "46", "someseed", "", "é🌱"].map((seed) => seededDraws(seed)()),
	).toEqual([
		0.783752471441403, 0.09062504069879651, 0.32801940594799817,
		0.5636194369290024, 0.8295395947061479,
	]);
});

test("seeds that differ in one sign or in their ending draw independently", () => {
	const count = 20_000;
	const together = (first: (i: number) => string, second: typeof first) => {
		let sum = 0;
		for (let i = 0; i < count; i++) {
			sum += (seededDraws(first(i))() - 0.5) * (seededDraws(second(i))() - 0.5);
		}
		// A uniform draw has a variance of 1/12, so this is the size of the correlation. Chance
		// alone gives about 0.007 for 20,000 pairs, well below the limit.
		return Math.abs((sum / count) * 12);
	};
	expect(together(String, (i) => String(i + 1))).toBeLessThan(0.03);
	expect(
		together(
			(i) => `${i}row`,
			(i) => `${i}col`,
		),
	).toBeLessThan(0.03);
});

test("helpers share the first draw of a seed; an empty seed is none", () => {
	for (const seed of ["a", "b", "c", "45"]) {
		expect(randInt(1, 5, seed)).toBe(randInt(0, 4, seed) + 1);
		expect(choose([0, 1, 2, 3, 4], seed)).toBe(randInt(0, 4, seed));
	}
	stubDraws(0, 0.999, 0.5, 0.25);
	expect(randInt(0, 15, "")).toBe(0);
	expect(randInt(0, 15)).toBe(15);
	// The comparison is strict: a draw of 0.5 misses a chance of 0.5.
	expect(rollChance(0.5)).toBe(false);
	expect(rollChance(0.5)).toBe(true);
	expect(choose([])).toBeUndefined();
});

test("a bell draw outside the range goes on with the same generator", () => {
	// The 0 is skipped, since its logarithm is infinite. 1e-9 and 0.5 give about -0.14, outside
	// the range; 0.5 and 0.25 give 0.5, and 0.5 * 256 is 128.
	const random = stubDraws(0, 1e-9, 0.5, 0.5, 0.25);
	expect(randIntGauss(0, 255)).toBe(128);
	expect(random).toHaveBeenCalledTimes(5);
	// The first two draws of these seeds fall below and above the range.
	expect(randIntGauss(0, 255, "pet314640")).toBe(101);
	expect(randIntGauss(0, 255, "pet3510801")).toBe(119);
	// Still five: seeded draws leave `Math.random` alone.
	expect(random).toHaveBeenCalledTimes(5);
});

test("a shuffle swaps from the end and keeps every element", () => {
	const list = ["a", "b", "c", "d"];
	// Place 3 swaps with 0, giving d b c a; place 2 stays; place 1 swaps with 0.
	stubDraws(0, 0.99, 0);
	shuffleArray(list);
	expect(list).toEqual(["b", "d", "c", "a"]);
});
