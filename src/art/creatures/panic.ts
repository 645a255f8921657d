import {
	BODY,
	blob,
	chain,
	EYE,
	ellipse,
	eye,
	moving,
	type Point,
	placed,
	rotate,
	SHADE,
	shift,
	solid,
	squash,
	stroke,
} from "../draw";
import { byStage, type CreatureRecipe, grown } from "./creature";

const FLAME: Point[] = [
	[100, 92],
	[62, 84],
	[56, 50],
	[70, 26, 0.3],
	[78, 42, 0.4],
	[96, 0, 0.3],
	[112, 34, 0.4],
	[128, 18, 0.3],
	[142, 54],
	[136, 86],
];

/** A match that has just noticed it is burning. */
export const panic: CreatureRecipe = (stage) => {
	const pairs = byStage(stage, 1, 1, 2, 3, 4);
	const fire = byStage(stage, 0.8, 0.85, 0.92, 1, 1.15);
	/** The younger, the more of it is head. */
	const young = byStage(stage, 1.5, 1.3, 1.16, 1.06, 1);
	const headed = squash(young, young, 100, 98);
	const limb = 7 * young ** 0.6;

	/** Every other leg: half of them reach forward while the others push. */
	const legs = (first: 0 | 1) =>
		Array.from({ length: pairs }, (_, i) => {
			const side = (i + first) % 2 ? 1 : -1;
			const out = 14 + i * 16;
			return stroke(
				[
					[100, 128],
					[100 + side * out * 0.9, 140 - i * 3],
					[100 + side * (out + 6), 160],
					[100 + side * (out - 2), 175],
					[100 + side * (out - 2) - 10, 176],
				],
				limb,
				BODY,
				limb * 0.7,
			);
		});
	const arm = (side: -1 | 1): Point[] => [
		[100, 112],
		[100 + side * 30, 112],
		[100 + side * 44, 84],
		[100 + side * 62, 78],
		[100 + side * 66, 52],
	];

	return grown(
		{
			shapes: [
				...moving(
					chain(squash(0.92, 1.1, 100, 66), shift(4, 0)),
					placed(
						blob(FLAME, SHADE),
						chain(squash(fire, fire, 100, 66), headed),
					),
				),
				...moving(shift(0, -4), solid(...legs(0))),
				...moving(shift(3, 0), solid(...legs(1))),
				...moving(
					squash(1, 1.1, 100, 112),
					solid(
						stroke(arm(-1), limb + 1, BODY, limb - 1),
						stroke(arm(1), limb + 1, BODY, limb - 1),
					),
				),
				stroke(
					[
						[100, 70],
						[100, 110],
						[100, 134],
					],
					17,
					BODY,
				),
				...[
					ellipse(100, 66, 33, 31, BODY),
					...eye(85, 62, 15, 17, { look: [1, -2], pupil: 4 }),
					...eye(116, 62, 10, 11, { look: [1, 2], pupil: 3.4 }),
					ellipse(101, 86, 8, 6, EYE),
				].map((shape) => placed(shape, headed)),
			],
			motion: rotate(3),
			head: { x: 100, y: headed(100, 42)[1], width: 54 * young },
			neck: { x: 100, y: 102, width: stage === 1 ? 42 : 34 },
		},
		byStage(stage, 0.5, 0.64, 0.76, 0.88, 1),
	);
};
