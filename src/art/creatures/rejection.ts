/*
 * Draws a heart as two halves that share one crack line and lean apart about pivots near its base.
 * The stage decides what joins in: the gap of the lost shard from 2, the right handle and first
 * staple from 3, the left handle from 4, the sprout at 5. The layout is at full size and goes to
 * grown with a scale per stage. The head anchor repeats the left half's rotation, so change both
 * together.
 */
import {
	BODY,
	bar,
	blob,
	EYE,
	ellipse,
	eye,
	lid,
	moving,
	type Point,
	rotate,
	SHADE,
	solid,
	squash,
	still,
	stroke,
} from "../draw";
import { byStage, type CreatureRecipe, grown } from "./creature";

/**
 * Both halves reuse these points, moved 3 units to their own side, so the crack stays 6 wide: x
 * 100 becomes 97 on the left and 103 on the right.
 */
const CRACK: Point[] = [
	[100, 46, 0],
	[91, 68, 0],
	[106, 88, 0],
	[92, 112, 0],
	[104, 134, 0],
	[99, 166, 0],
];

/**
 * The bar ends turn about the staple's own middle, so tilt slants it without moving it.
 */
const staple = (x: number, y: number, tilt: number) => {
	const turn = rotate(tilt, x, y);
	return [
		bar(turn(x - 13, y), turn(x + 13, y), 5, EYE),
		bar(turn(x - 11, y - 1), turn(x - 11, y + 7), 4, EYE),
		bar(turn(x + 11, y - 1), turn(x + 11, y + 7), 4, EYE),
	];
};

/** A jar in the shape of a heart, broken once and mended since; it still looks away. */
export const rejection: CreatureRecipe = (stage) => {
	// Multiplying the offsets from x 100 by side mirrors one outline into both halves. The points
	// run down the crack, round the bottom and back up, so a new one has to fit that order.
	const half = (side: -1 | 1) =>
		blob(
			[
				...CRACK.map(([x, y]): Point => [x + side * 3, y, 0]),
				[100 + side * 22, 167, 0.4],
				[100 + side * 56, 134],
				[100 + side * 82, 84],
				[100 + side * 78, 42],
				[100 + side * 50, 20],
				// A shard of the right half never came back.
				...(side === 1 && stage > 1
					? [
							[136, 22, 0] as const,
							[130, 36, 0] as const,
							[120, 26, 0] as const,
						]
					: []),
				[100 + side * 20, 26],
			],
			BODY,
		);
	const handle = (side: -1 | 1) =>
		stroke(
			[
				[100 + side * 72, 50],
				[100 + side * 100, 52],
				[100 + side * 102, 84],
				[100 + side * 62, 116],
			],
			10,
			BODY,
		);
	const foot = (side: -1 | 1) => ellipse(100 + side * 20, 172, 18, 8, SHADE);
	// Stages 3, 4 and 5 keep one, two and three staples. Without the floor at 0, stage 1 would
	// call slice(0, -1) and keep two.
	const staples = [
		staple(98, 78, 8),
		staple(99, 101, -8),
		staple(98, 124, 8),
	].slice(0, Math.max(0, stage - 2));

	return grown(
		{
			shapes: [
				...(stage === 5
					? moving(
							rotate(6, 100, 50),
							stroke(
								[
									[100, 60],
									[103, 30],
									[98, 4],
								],
								5,
								BODY,
							),
							blob(
								[
									[98, 8, 0.2],
									[108, -10],
									[128, -10, 0.2],
									[118, 6],
								],
								SHADE,
							),
							blob(
								[
									[99, 16, 0.2],
									[88, 0],
									[70, 2, 0.2],
									[80, 16],
								],
								SHADE,
							),
						)
					: []),
				solid(foot(-1), foot(1)),
				blob(
					[
						[100, 60],
						[130, 50],
						[146, 90],
						[112, 160],
						[88, 160],
						[54, 90],
						[70, 50],
					],
					SHADE,
				),
				...moving(
					rotate(-4, 92, 166),
					stage > 3 ? solid(half(-1), handle(-1)) : half(-1),
					...eye(41, 64, 15, 17, { look: [-6, 3], pupil: 6.5 }),
					...eye(72, 62, 13, 16, { look: [-5, 3], pupil: 6.5 }),
					solid(
						lid(41, 64, 15, 17, 0.36, { tilt: -12, fill: SHADE }),
						lid(72, 62, 13, 16, 0.34, { tilt: 8, fill: SHADE }),
					),
				),
				...moving(
					rotate(4, 108, 166),
					stage > 2 ? solid(half(1), handle(1)) : half(1),
				),
				...(staples.length ? [solid(...staples.flat())] : []),
			],
			motion: still,
			head: { x: 50, y: 26, width: 66, tilt: -12, motion: rotate(-4, 92, 166) },
			// The halves part under it.
			neck: { x: 100, y: 106, width: 100, motion: squash(1.055, 1) },
		},
		byStage(stage, 0.42, 0.56, 0.7, 0.84, 1),
	);
};
