/*
 * Builds a tree whose branches end in open hands. One row of hands per stage drives both the
 * branches, which run to each hand's spot, and the layers of palm, lines and finger pads placed
 * there. Trunk and face are sized from one width, and the face is left out at stage 1.
 */
import { arc, ellipse, join, placed, type Shape, solid } from "../draw";
import { at, growing, leaf, type PlantStage, trunk } from "./plant";

/** Hands: where they wave, their size, their lean. */
type Hand = readonly [x: number, y: number, size: number, turn: number];
/**
 * Size comes before turn here, while `at` is called with turn before size; keep the two orders
 * apart.
 */
const HANDS: Record<PlantStage, Hand[]> = {
	1: [[104, 158, 0.5, 12]],
	2: [
		[72, 124, 0.58, -24],
		[134, 112, 0.62, 20],
	],
	3: [
		[52, 100, 0.78, -28],
		[146, 78, 0.84, 18],
	],
	4: [
		[36, 104, 0.84, -36],
		[74, 54, 0.92, -10],
		[158, 76, 0.96, 24],
	],
	5: [
		[26, 124, 0.8, -48],
		[48, 66, 0.98, -24],
		[104, 44, 1.1, 4],
		[156, 72, 1, 24],
		[174, 130, 0.8, 50],
	],
};
/**
 * Turn and length of each finger. The palm uses the full length and the lines on it 0.66 of that,
 * so 39 becomes 25.7 and stays inside its finger.
 */
const FINGERS = [
	[-62, 27],
	[-26, 36],
	[4, 39],
	[34, 36],
	[78, 25],
] as const;

/** It has waved at every single visitor since the beginning. Wave back! */
export const wavingTree = growing([18, 28, 38, 48, 56], (stage, paint) => {
	const hands = HANDS[stage];
	// Repeats shapes drawn around the origin at every hand. One call makes one layer across all
	// the hands, so the order of the calls sets what lies on top.
	const all = (...shapes: Shape[]) =>
		solid(
			...hands.flatMap(([x, y, size, turn]) =>
				shapes.map((shape) => placed(shape, at(x, y, turn, size))),
			),
		);
	const bark = "#A5705A";
	// Trunk, branches and face all scale with this width, 11 at stage 1 and 31 at stage 5.
	const w = 6 + stage * 5;
	// Height of the eyes, 146.7 at stage 5. The branches call their own end `hy` because this name
	// is taken.
	const y = 187 - w * 1.3;
	return [
		solid(
			trunk(
				[
					[100, 189],
					[100, 176 - stage * 3],
					[100, 170 - stage * 9],
				],
				w * 1.5,
				bark,
				w,
			),
			...hands.map(([x, hy]) =>
				trunk(
					[
						[100, 182 - stage * 4],
						[100 + (x - 100) * 0.5, 168 - stage * 9 + (hy - 90) * 0.14],
						[x, hy],
					],
					w * 0.64,
					bark,
					5 + stage * 0.8,
				),
			),
		),
		all(
			...FINGERS.map(([turn, length]) =>
				leaf(0, 2, length, 17, turn, paint("#F7B84B", "primary")),
			),
			ellipse(0, -4, 14, 13, paint("#F7B84B", "primary")),
		),
		all(
			ellipse(0, -3, 9, 8, paint("#E5873B", "secondary")),
			...FINGERS.map(([turn, length]) =>
				leaf(0, -2, length * 0.66, 5, turn, paint("#E5873B", "secondary")),
			),
		),
		all(
			ellipse(-7, 9, 4, 4, paint("#FF7F8E", "eye")),
			ellipse(0, 11, 4, 4, paint("#FF7F8E", "eye")),
			ellipse(7, 9, 4, 4, paint("#FF7F8E", "eye")),
		),
		...(stage > 1
			? [
					join(
						ellipse(100 - w * 0.26, y, w * 0.09, w * 0.12, "#4A2C2A"),
						ellipse(100 + w * 0.26, y, w * 0.09, w * 0.12, "#4A2C2A"),
						arc(100, y + w * 0.18, w * 0.2, w * 0.16, w * 0.08, "#4A2C2A"),
					),
				]
			: []),
	];
});
