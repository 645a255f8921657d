/*
 * Draws a bush with berries on arching stems, a fan of leaves at the foot and flowers among them.
 * The stems lie at the bottom, the leaves cover where they start, and the berries with shade,
 * seeds and green collar come next. The flowers are last, so that neither leaves nor berries hide
 * them. Berry parts are drawn around 0, 0 and repeated for each berry by all.
 */
import {
	blob,
	ellipse,
	join,
	type Point,
	placed,
	type Shape,
	solid,
	stroke,
} from "../draw";
import { around, at, growing, halfLeaf, leaf, type PlantStage } from "./plant";

type Berry = readonly [x: number, y: number, size: number, turn: number];
/** The shoulder of each berry; it hangs from there. */
const BERRIES: Record<PlantStage, Berry[]> = {
	1: [[106, 152, 0.3, -8]],
	2: [
		[74, 132, 0.44, 8],
		[122, 122, 0.54, -8],
	],
	3: [
		[58, 122, 0.58, 10],
		[144, 124, 0.56, -10],
		[102, 90, 0.8, 0],
	],
	4: [
		[40, 118, 0.64, 10],
		[160, 120, 0.62, -10],
		[72, 72, 0.76, 8],
		[128, 70, 0.8, -6],
	],
	5: [
		[30, 112, 0.74, 10],
		[170, 114, 0.72, -10],
		[54, 56, 0.84, 10],
		[146, 56, 0.84, -10],
		[100, 32, 1.16, 0],
	],
};
const BODY: Point[] = [
	[0, -4],
	[22, -6],
	[31, 10],
	[20, 38],
	[0, 56, 0.8],
	[-20, 38],
	[-31, 10],
	[-22, -6],
];
/**
 * Takes [31, 10], [20, 38] and [0, 56] from BODY, so the shade meets the berry's right edge. Move
 * these points in both lists.
 */
const SIDE: Point[] = [
	[14, -6],
	[24, -4],
	[31, 10],
	[20, 38],
	[0, 56, 0.6],
	[12, 30],
	[18, 8],
];
const SEEDS = [
	[-16, 10],
	[0, 8],
	[14, 12],
	[-9, 23],
	[7, 24],
	[-1, 38],
	[-18, 24],
	[17, 27],
] as const;

/** Help yourself. It counts the berries, but only out of joy. */
export const strawberryBush = growing([22, 36, 52, 66, 78], (stage, paint) => {
	const berries = BERRIES[stage];
	const all = (...shapes: Shape[]) =>
		solid(
			...berries.flatMap(([x, y, size, turn]) =>
				shapes.map((shape) => placed(shape, at(x, y, turn, size))),
			),
		);
	const green = "#5DAE68";
	// Called with leaf and then halfLeaf, so both must get the same sizes for the shade to fit.
	// The negative width mirrors the half for leaves on the left, which puts the shade on the
	// lower side there as well. The remainder is zero for -84, 84 and 0, so these three are 6 %
	// shorter: 71.44 instead of 76 at stage 5.
	const foliage = (make: typeof leaf, fill: string) =>
		solid(
			...[-84, 84, -58, 58, -30, 30, 0].map((turn) =>
				make(
					100,
					180,
					(16 + stage * 12) * (turn % 84 ? 1 : 0.94),
					(14 + stage * 4.6) * (turn < 0 ? -1 : 1),
					turn,
					fill,
				),
			),
		);
	// One flower for each stage reached, up to five: a direction in degrees from upright and a
	// share of the full leaf length.
	const flowers = (
		[
			[-46, 0.8],
			[46, 0.84],
			[4, 0.66],
			[-72, 0.94],
			[74, 0.9],
		] as const
	)
		.slice(0, stage)
		.map(([turn, up]) => {
			// At stage 5 the first flower is 76 × 0.8 = 60.8 away from (100, 182), to the upper
			// left.
			const [a, reach] = [(turn * Math.PI) / 180, (16 + stage * 12) * up];
			return [100 + Math.sin(a) * reach, 182 - Math.cos(a) * reach] as const;
		});
	return [
		solid(
			...berries.map(([x, y]) =>
				stroke(
					[
						[100, 186],
						[100 + (x - 100) * 0.5, y - 6 + (186 - y) * 0.3],
						[x, y - 4],
					],
					3 + stage * 0.8,
					"#4F9E5F",
					3,
				),
			),
		),
		foliage(leaf, "#72C27A"),
		foliage(halfLeaf, "#4F9E5F"),
		all(blob(BODY, paint("#F4525A", "primary"))),
		all(blob(SIDE, paint("#C93350", "secondary"))),
		all(...SEEDS.map(([x, y]) => ellipse(x, y, 1.7, 2.6, "#FFDF8E"))),
		all(
			...[-80, -40, 0, 40, 80].map((turn) =>
				leaf(0, -4, 21, 11, turn + 180, green),
			),
			stroke(
				[
					[0, -2],
					[1, -14],
				],
				5,
				green,
			),
		),
		solid(
			...flowers.map(([x, y]) =>
				around(5, (turn) =>
					placed(
						ellipse(0, -1, 0.72, 0.72, paint("#FFFDF4", "eye")),
						at(x, y, turn, 3 + stage * 0.8),
					),
				),
			),
		),
		join(
			...flowers.map(([x, y]) =>
				ellipse(x, y, 1.4 + stage * 0.3, 1.4 + stage * 0.3, "#FFC93F"),
			),
		),
	];
});
