/*
 * Draws a masked animal at full size around the line x = 76, with a ringed tail out to its right,
 * and hands the result to grown to be sized for the stage. The tail gains length and thickness on
 * top of that overall growth.
 */
import {
	BODY,
	bar,
	blob,
	crescent,
	EYE,
	eye,
	lid,
	mirrored,
	moving,
	type Point,
	rotate,
	SHADE,
	solid,
	squash,
	stroke,
	twin,
} from "../art/draw";
import { byStage, type CreatureRecipe, grown } from "./creature";

const TAIL: Point[] = [
	[96, 162],
	[142, 166],
	[178, 140],
	[184, 94],
	[164, 50],
	[124, 24],
	[84, 26],
];

/** A masked thief. The tail keeps the loot where everybody can see it. */
export const mischief: CreatureRecipe = (stage) => {
	// Cuts the path from its root end, so a young tail is a true beginning of the grown one.
	// Stages 4 and 5 both use the full seven points and differ in thickness.
	const tail = TAIL.slice(0, byStage(stage, 4, 5, 6, 7, 7));
	const thick = byStage(stage, 26, 30, 32, 34, 38);
	// Sets a ring on each tail segment but the first, so four points give two rings. After
	// slice(2), tail[i + 1] is the point just before [x, y].
	const rings = tail.slice(2).map(([x, y], i) => {
		const [fromX, fromY] = tail[i + 1] as Point;
		const length = Math.hypot(x - fromX, y - fromY);
		// The segment's direction turned by a right angle and cut to length 1, so the ring lies
		// across the tail. From [142, 166] to [178, 140] it is about [0.59, 0.81]. Two equal
		// neighbouring points would divide by zero.
		const [nx, ny] = [(fromY - y) / length, (x - fromX) / length];
		const [mx, my] = [(x + fromX) / 2, (y + fromY) / 2];
		const half = thick * 0.5;
		return bar(
			[mx - nx * half, my - ny * half],
			[mx + nx * half, my + ny * half],
			11,
			SHADE,
		);
	});

	return grown(
		{
			shapes: [
				...moving(
					rotate(-5, 100, 166),
					stroke(tail, thick, BODY, thick * 0.9),
					solid(...rings),
				),
				blob(
					mirrored(
						[
							[80, 100],
							[98, 120],
							[110, 156],
							[104, 177, 0.5],
						],
						76,
					),
					BODY,
				),
				twin(
					blob(
						[
							[50, 92],
							[34, 52, 0.3],
							[70, 70],
						],
						BODY,
					),
					76,
				),
				blob(
					mirrored(
						[
							[84, 68],
							[104, 76],
							[124, 104, 0.4],
							[104, 120],
							[84, 128],
						],
						76,
					),
					BODY,
				),
				blob(
					mirrored(
						[
							[78, 90],
							[100, 80],
							[114, 98, 0.5],
							[96, 108],
							[78, 100],
						],
						76,
					),
					SHADE,
				),
				...eye(62, 94, 9.5, 9, { look: [3, 0], pupil: 4.4 }),
				...eye(90, 94, 9.5, 9, { look: [3, 0], pupil: 4.4 }),
				lid(62, 94, 9.5, 9, 0.4, { tilt: 12, twin: 76 }),
				crescent(80, 112, 14, 6, EYE, 4),
			],
			motion: squash(1.01, 0.98),
			head: { x: 76, y: 74, width: 50 },
			neck: { x: 76, y: 126, width: 46 },
		},
		byStage(stage, 0.5, 0.64, 0.76, 0.88, 1),
	);
};
