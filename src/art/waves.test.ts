import { expect, test } from "vitest";
import { calcFocusPoint, calcStrengthPoint } from "./statHexagon";
import { computeControlPoints, waveInit } from "./waves";

test.each([
	[
		[0, 3, 6, 9],
		[1, 4, 7],
		[2, 5, 8],
	],
	[[0, 7], [1], [4]],
])("a smooth curve through %j", (knots, p1, p2) => {
	const points = computeControlPoints(knots);
	points.p1.forEach((value, i) => {
		expect(value).toBeCloseTo(p1[i] as number);
	});
	points.p2.forEach((value, i) => {
		expect(value).toBeCloseTo(p2[i] as number);
	});
});

test.each([
	[3, 2],
	[6, 6],
	[9, 9],
	[10, 9],
])("%i layers make %i rows, the same for the same seed", (layerCount, rows) => {
	const waves = { width: 1440, height: 2000, segmentCount: 3, variance: 1 };
	const first = waveInit({ ...waves, layerCount, seed: "a" });
	expect(first.svg.path).toHaveLength(rows);
	expect(waveInit({ ...waves, layerCount, seed: "a" })).toEqual(first);
	expect(waveInit({ ...waves, layerCount, seed: "b" })).not.toEqual(first);
});

test("the stat hexagon ends at its frame and never shrinks to a point", () => {
	const [x0, y0] = calcFocusPoint(0);
	expect(Math.hypot(x0 - 90, y0 - 90)).toBeCloseTo(5.4);
	expect(calcFocusPoint(700)).toEqual(calcFocusPoint(480));
	const [x1, y1] = calcStrengthPoint(480);
	expect(Math.hypot(x1 - 90, y1 - 90)).toBeCloseTo(92.7);
});
