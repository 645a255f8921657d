/*
 * Builds a tree with ribbed shades for a crown. The stage picks a row of canopies, and panels,
 * branches and drops are all worked out from that row. Trunk and branches go first into the list,
 * the panels over them, and the drops last so that nothing covers them.
 */
import {
	blob,
	ellipse,
	join,
	type Point,
	placed,
	type Shape,
	solid,
} from "../draw";
import { at, growing, type PlantStage, trunk } from "./plant";

/** A canopy around its tip: half width, height, and how far it has opened. */
type Canopy = readonly [
	x: number,
	y: number,
	half: number,
	height: number,
	turn?: number,
];

/**
 * The central canopy comes first and stands at exactly x 100: the trunk takes its height from
 * entry 0, and a canopy at another x gets a branch.
 */
const CANOPIES: Record<PlantStage, Canopy[]> = {
	1: [[100, 118, 11, 44]],
	2: [[100, 82, 32, 50]],
	3: [[100, 54, 58, 50]],
	4: [
		[100, 16, 62, 56],
		[50, 92, 34, 32, -12],
		[152, 84, 36, 34, 12],
	],
	5: [
		[100, 10, 76, 62],
		[42, 76, 38, 38, -12],
		[160, 74, 38, 38, 12],
		[64, 122, 24, 24, -10],
		[138, 120, 26, 26, 10],
	],
};

/** One panel of the canopy, from `a` to `b` (-1 is the left rim, 1 the right). */
const panel = (
	[x, y, half, height, turn = 0]: Canopy,
	a: number,
	b: number,
	fill: string,
) => {
	// Neighbouring panels get the same rim point for the rib they share. At stage 3, t = 1 gives
	// [58, 45] and t = 0 gives [0, 50].
	const rim = (t: number): Point => [half * t, height * (1 - 0.1 * t * t), 0];
	const side = (t: number): Point => [
		half * t * 0.78,
		height * (0.36 + 0.04 * t * t),
	];
	// Between its ribs the edge is pulled up to 0.86 of the height, above both rim points, which
	// makes the scallop.
	const scallop = (a + b) / 2;
	return placed(
		blob(
			[
				[0, 0, 0.3],
				side(b),
				rim(b),
				[half * scallop, height * 0.86],
				rim(a),
				side(a),
			],
			fill,
		),
		at(x, y, turn),
	);
};

/** It opens its shade a little further every year, and nobody minds the rain. */
export const umbrellaTree = growing([18, 30, 48, 58, 66], (stage, paint) => {
	const light = paint("#FF9B7B", "primary");
	const shade = paint("#E5675C", "secondary");
	const drop = paint("#FFE08A", "eye");
	const canopies = CANOPIES[stage];
	// For the canopy at x 50, y 92 and height 32, the branch bends at x 66.7 and ends at y 114.4,
	// up under the shade.
	const branches = canopies
		.filter(([x]) => x !== 100)
		.map(([x, y, , height]) =>
			trunk(
				[
					[100, 160],
					[(100 + x * 2) / 3, 144],
					[x, y + height * 0.7],
				],
				8,
				"#7F6A74",
				5,
			),
		);
	const drops: Shape[] = canopies.flatMap(([x, y, half, height, turn = 0]) => [
		...[-1, -0.34, 0.34, 1].map((t) =>
			placed(
				ellipse(
					half * t,
					height * (1 - 0.1 * t * t) + 3,
					2 + stage * 0.5,
					2.6 + stage * 0.6,
					drop,
				),
				at(x, y, turn),
			),
		),
		placed(ellipse(0, -2, 2 + stage * 0.6, 3 + stage, drop), at(x, y, turn)),
	]);
	return [
		solid(
			trunk(
				[
					[100, 188],
					[97, 150],
					[100, (canopies[0]?.[1] ?? 0) + 20],
				],
				5 + stage * 2,
				"#7F6A74",
				4 + stage * 0.6,
			),
			...branches,
		),
		...canopies.flatMap((it) => [
			join(panel(it, -1, -0.34, light), panel(it, 0.34, 1, shade)),
			panel(it, -0.34, 0.34, light),
		]),
		solid(...canopies.flatMap((it) => [panel(it, -0.34, 0.34, shade)])),
		join(...drops),
	];
});
