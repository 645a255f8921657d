/*
 * Builds a flower with a drowsy face, and hands that reach out of the soil beside it. Stems and
 * hands come first, then the petals, eyes and mouth in layers across all the blooms. The mound of
 * soil is last because it has to cover the stem feet and the wrists, which end at y 184.
 */
import {
	arc,
	blob,
	ellipse,
	type Point,
	placed,
	type Shape,
	solid,
	stroke,
} from "../draw";
import { at, growing, leaf, type PlantStage } from "./plant";

/**
 * Size stands before turn, the reverse of the order in which `at` is given them.
 */
type Bloom = readonly [x: number, y: number, size: number, turn: number];
const BLOOMS: Record<PlantStage, Bloom[]> = {
	1: [[100, 160, 0.36, 0]],
	2: [[106, 130, 0.56, 12]],
	3: [[112, 92, 0.86, 12]],
	4: [
		[110, 72, 1.04, 8],
		[48, 126, 0.5, -20],
	],
	5: [
		[102, 66, 1.24, 4],
		[38, 114, 0.62, -18],
		[166, 120, 0.58, 20],
	],
};
/**
 * Outline from one side of the wrist over four fingers to the other side. The wrist lies on y 0
 * and the fingers at negative y, so placing the origin at ground level makes the hand stand up.
 */
const HAND: Point[] = [
	[-5, 0],
	[-7, -22],
	[-16, -30, 0.4],
	[-13, -35, 0.4],
	[-6, -30, 0.4],
	[-7, -44, 0.4],
	[-2, -45, 0.4],
	[0, -33, 0.3],
	[4, -45, 0.4],
	[9, -43, 0.4],
	[6, -30, 0.3],
	[14, -35, 0.4],
	[16, -30, 0.4],
	[7, -20],
	[5, 0],
];

/** It overslept a little, by a hundred years, and would love some breakfast. */
export const zombieLily = growing([26, 34, 44, 56, 66], (stage, paint) => {
	const blooms = BLOOMS[stage];
	// Each call lays its shapes on every bloom as one layer, so back petals, front petals and face
	// stay in that order.
	const all = (...shapes: Shape[]) =>
		solid(
			...blooms.flatMap(([x, y, size, turn]) =>
				shapes.map((shape) => placed(shape, at(x, y, turn, size))),
			),
		);
	const stem = "#6F8F6B";
	// Side and relative size. Stage 1 has no hand, stage 2 only the left one, later stages both.
	// At stage 5 they stand at x 56 and 144, scaled 1.1 and 0.946.
	const hands = (
		[
			[-1, 1],
			[1, 0.86],
		] as const
	).slice(0, stage > 2 ? 2 : stage - 1);
	// A stem first bows away from its bloom: for the one at x 48, y 126 it passes through x 118, y
	// 155. The four back petals are longer than the front five and turned to fall between them,
	// which keeps their tips visible.
	return [
		solid(
			...blooms.map(([x, y]) =>
				stroke(
					[
						[100, 184],
						[100 - (x - 100) * 0.5 - 8, (184 + y) / 2],
						[x, y],
					],
					5 + stage * 1.4,
					stem,
					5 + stage * 0.6,
				),
			),
			...hands.map(([side, size]) =>
				placed(
					blob(HAND, stem),
					at(
						100 + side * (14 + stage * 6),
						184,
						side * 14,
						size * (0.4 + stage * 0.14),
					),
				),
			),
		),
		all(
			...[-64, -24, 24, 64].map((turn) =>
				leaf(0, 12, 62, 30, turn, paint("#8C7FB8", "secondary")),
			),
		),
		all(
			...[-88, -44, 0, 44, 88].map((turn) =>
				leaf(0, 12, 54, 32, turn, paint("#B7D39A", "primary")),
			),
			ellipse(0, 4, 30, 26, paint("#B7D39A", "primary")),
		),
		all(
			ellipse(-12, -4, 12, 13, paint("#FFF9DC", "eye")),
			ellipse(13, -2, 8, 9, paint("#FFF9DC", "eye")),
		),
		all(
			ellipse(-10, -2, 4, 5, "#43384F"),
			ellipse(13, -4, 3, 3.6, "#43384F"),
			arc(0, 15, 12, 4, 2.4, "#43384F"),
			...[-7, 0, 7].map((x) =>
				stroke(
					[
						[x, 14.6],
						[x, 22.4],
					],
					1.8,
					"#43384F",
				),
			),
		),
		blob(
			[
				[100 - 20 - stage * 8, 189, 0.3],
				[100 - 12 - stage * 5, 178],
				[92, 173],
				[112, 176],
				[100 + 14 + stage * 5, 180],
				[100 + 20 + stage * 8, 189, 0.3],
			],
			"#7B5F57",
		),
	];
});
