/*
 * Draws drooping mushrooms whose caps shed tears from the hem. The stems come first, in plant
 * coordinates, so that the caps cover their upper ends. Cap, shaded fold, pale spots and tears are
 * drawn around 0, 0 and go through the same motion, which keeps them together at any size and
 * tilt.
 */
import { blob, ellipse, join, type Point, placed, type Shape } from "../draw";
import { at, growing, type PlantStage, trunk } from "./plant";

/** Where a cap hangs, its size and its tilt; the stem comes from the ground below. */
type Cap = readonly [
	x: number,
	y: number,
	size: number,
	turn: number,
	foot: number,
];

const CAPS: Record<PlantStage, Cap[]> = {
	1: [[104, 154, 0.3, 14, 98]],
	2: [[106, 124, 0.52, 14, 96]],
	3: [
		[110, 92, 0.76, 14, 96],
		[56, 150, 0.34, -16, 66],
	],
	4: [
		[112, 72, 0.94, 12, 98],
		[44, 128, 0.46, -16, 60],
		[166, 152, 0.32, 14, 154],
	],
	5: [
		[104, 58, 1.14, 8, 96],
		[34, 122, 0.54, -14, 54],
		[168, 128, 0.5, 14, 150],
		[72, 160, 0.28, -10, 78],
	],
};

/**
 * Runs clockwise from the top. The points with 0.4 make the wavy hem, the rest the dome.
 */
const BELL: Point[] = [
	[0, -46],
	[30, -36],
	[54, -2],
	[62, 30, 0.4],
	[42, 22, 0.4],
	[28, 38, 0.4],
	[10, 26, 0.4],
	[-10, 40, 0.4],
	[-28, 26, 0.4],
	[-44, 36, 0.4],
	[-58, 24, 0.4],
	[-52, -6],
	[-28, -36],
];
/**
 * Shares the points from [54, -2] to [28, 38] with BELL, so that the shade ends exactly at the
 * cap's right edge. A change to those points is needed in both lists.
 */
const FOLD: Point[] = [
	[12, -44],
	[32, -34],
	[54, -2],
	[62, 30, 0.4],
	[42, 22, 0.4],
	[28, 38, 0.4],
	[12, 28, 0.4],
	[26, -4],
];
/**
 * Middle and radius of each drop, which reaches from 2.4 radii above to 1.1 below. The second
 * spans about 37 to 56 and so begins just above the hem, which is at 40 there.
 */
const TEARS = [
	[-44, 44, 4.4],
	[-10, 50, 5.4],
	[28, 47, 4.6],
	[60, 40, 4],
] as const;

/** It cries so that others needn't, and is lighter afterwards. */
export const sorrowShroom = growing([18, 28, 44, 60, 74], (stage, paint) => {
	const caps = CAPS[stage];
	const all = (make: (cap: Cap) => Shape[]) => join(...caps.flatMap(make));
	// The stems don't use this motion: they stay rooted at foot on the ground, and the cap's tilt
	// leaves them alone.
	const on = ([x, y, size, turn]: Cap) => at(x, y, turn, size);
	return [
		all(([x, y, size, , foot]) => [
			trunk(
				[
					[foot, 188],
					[foot + (x - foot) * 0.3 - 4 * size, (188 + y) / 2 + 8],
					[x, y],
				],
				26 * size,
				"#E6DFF2",
				17 * size,
			),
		]),
		all((cap) => [placed(blob(BELL, paint("#8F97E8", "primary")), on(cap))]),
		all((cap) => [placed(blob(FOLD, paint("#6A70C9", "secondary")), on(cap))]),
		{
			...all((cap) => [
				placed(
					join(
						ellipse(-20, -20, 10, 8, "#FFFFFF", -30),
						ellipse(-34, 4, 5, 6, "#FFFFFF"),
						ellipse(0, 2, 6, 5, "#FFFFFF"),
					),
					on(cap),
				),
			]),
			opacity: 0.6,
		},
		all((cap) => [
			placed(
				join(
					...TEARS.map(([x, y, r]) =>
						blob(
							[
								[x, y - r * 2.4, 0.2],
								[x + r, y],
								[x, y + r * 1.1],
								[x - r, y],
							],
							paint("#BFF0FF", "eye"),
						),
					),
				),
				on(cap),
			),
		]),
	];
});
