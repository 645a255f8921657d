/*
 * Draws white lilies standing over a fan of broad leaves. The stems go first, then the leaves with
 * their shaded halves, and the blooms on top. Each bloom is a sail, a faint shadow on it and a
 * yellow spike, all described around one origin and copied to every bloom of the stage.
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
import { at, growing, halfLeaf, leaf, type PlantStage } from "./plant";

type Bloom = readonly [x: number, y: number, size: number, turn: number];
const BLOOMS: Record<PlantStage, Bloom[]> = {
	1: [[104, 150, 0.4, 8]],
	2: [[106, 118, 0.6, 8]],
	3: [
		[112, 88, 0.8, 10],
		[72, 112, 0.6, -12],
	],
	4: [
		[104, 66, 0.95, 4],
		[60, 92, 0.74, -16],
		[150, 96, 0.72, 16],
	],
	5: [
		[100, 72, 1.08, 0],
		[58, 86, 0.84, -14],
		[144, 88, 0.84, 14],
		[30, 122, 0.6, -28],
		[170, 124, 0.6, 28],
	],
};
/**
 * The origin is near the foot, where the stem ends. The tip is 62 above it and a little to the
 * right.
 */
const SAIL: Point[] = [
	[0, 6, 0.4],
	[-24, -12],
	[-22, -38],
	[4, -62, 0.1],
	[24, -34],
	[20, -8],
];
/**
 * Turn and length factor. Left and right alternate, so a fan cut short still looks balanced.
 */
const LEAVES = [
	[-56, 1],
	[54, 1],
	[-36, 1.1],
	[38, 1.1],
	[-76, 0.86],
	[76, 0.86],
	[-12, 1.1],
	[14, 1],
] as const;

/** It puts up white sails and waits until the wind has gone. */
export const peaceLily = growing([22, 30, 46, 60, 72], (stage, paint) => {
	const blooms = BLOOMS[stage];
	// From 37 at stage 1 to 97 at stage 5. Leaf width follows it at 0.38, without the per-leaf
	// factor.
	const length = 22 + stage * 15;
	// Four leaves at stage 1, and all eight at stage 5.
	const leaves = LEAVES.slice(0, stage + 3);
	// Copies one shape to every bloom, so each part of the flower needs a call of its own.
	const all = (shape: Shape) =>
		join(
			...blooms.map(([x, y, size, turn]) =>
				placed(shape, at(x, y, turn, size)),
			),
		);
	// Half leaves take a negative width on the left, which mirrors the shading. The sail's shadow
	// shares its two right-hand points and is mostly clear, so it darkens whatever colour paint
	// returns.
	return [
		solid(
			...blooms.map(([x, y]) =>
				stroke(
					[
						[100, 188],
						[100 + (x - 100) * 0.3, (188 + y) / 2],
						[x, y],
					],
					3 + stage * 0.6,
					"#6FA96B",
					3,
				),
			),
		),
		solid(
			...leaves.map(([turn, size]) =>
				leaf(
					100,
					187,
					length * size,
					length * 0.38,
					turn,
					paint("#4FA672", "primary"),
				),
			),
		),
		solid(
			...leaves.map(([turn, size]) =>
				halfLeaf(
					100,
					187,
					length * size,
					(turn < 0 ? -1 : 1) * length * 0.38,
					turn,
					paint("#2F7F5E", "secondary"),
				),
			),
		),
		all(blob(SAIL, paint("#FFFDF5", "eye"))),
		{
			...all(
				blob(
					[
						[2, 4, 0],
						[8, -30],
						[4, -62, 0],
						[24, -34],
						[20, -8],
					],
					"#9FB8C9",
				),
			),
			opacity: 0.35,
		},
		all(ellipse(-1, -14, 4.4, 15, "#F2C14E", 4)),
	];
});
