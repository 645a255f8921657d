/*
 * Draws a hand with a face in its palm and a ring on one more finger at each stage. One table of
 * finger points places both the fingers and the rings, so a changed finger takes its ring along.
 * The last stage adds a second hand behind, made by the same function in another fill. The
 * finished shapes, their motion and anchors go to grown with the stage's size.
 */
import {
	BODY,
	bar,
	blob,
	EYE,
	ellipse,
	eye,
	join,
	lid,
	type Motion,
	mirrored,
	type Point,
	placed,
	ring,
	SHADE,
	type Shape,
	solid,
	stroke,
} from "../art/draw";
import { type CreatureRecipe, grown, type Stage } from "./creature";

const SIZES: Record<Stage, number> = {
	1: 0.64,
	2: 0.73,
	3: 0.82,
	4: 0.91,
	5: 1,
};

/** From the palm to the tip: thumb, then the four fingers. */
const FINGERS: readonly (readonly Point[])[] = [
	[
		[62, 132],
		[36, 112],
		[24, 88],
	],
	[
		[74, 96],
		[62, 62],
		[56, 32],
	],
	[
		[94, 90],
		[91, 50],
		[90, 18],
	],
	[
		[114, 92],
		[121, 54],
		[126, 24],
	],
	[
		[130, 104],
		[148, 74],
		[160, 48],
	],
];

/** The fingers close on what is not there yet. */
const clutch: Motion = (x, y) => {
	// Nothing moves from y = 110 down, and the pull is full at 20. The tip at 160, 48 has a reach
	// of about 0.69 and goes to about 152, 56: a fifth of the way to the middle, times reach, and
	// down by its square.
	const reach = Math.max(0, (110 - y) / 90);
	return [x + (100 - x) * 0.2 * reach, y + 16 * reach * reach];
};

/**
 * The circles at the tips have a radius of 10.5, half of the 21 given to the strokes, and so round
 * off their ends.
 */
const hand = (fill: string): Shape =>
	solid(
		...FINGERS.map((finger) => stroke(finger, 25, fill, 21)),
		...FINGERS.map(([, , tip]) => {
			const [x, y] = tip as Point;
			return ellipse(x, y, 10.5, 10.5, fill);
		}),
		blob(
			mirrored([
				[108, 84],
				[136, 92],
				[146, 124],
				[132, 156],
				[128, 176],
				[108, 177],
			]),
			fill,
		),
	);

/** A hand that has a face, and would rather have yours too. */
export const greed: CreatureRecipe = (stage) => {
	// Indexes into the finger table in the order the rings are put on; the thumb, 0, gets its ring
	// last.
	const rings = [2, 4, 1, 3, 0].slice(0, stage);
	const on = (finger: number): [number, number, number] => {
		const [[ax, ay], [bx, by]] = FINGERS[finger] as [Point, Point];
		// The lean from upright in degrees, positive to the right. The y difference is turned
		// round because y grows downwards. The last finger goes 18 across and 30 up, about 31
		// degrees, which lays the ring square across it.
		const tilt = (Math.atan2(bx - ax, ay - by) * 180) / Math.PI;
		return [bx, by, tilt];
	};
	// The second hand comes first in the list to lie behind. Its negative x factor mirrors it,
	// putting the thumb on the other side, slightly larger. Of the eyes only the first shape is
	// kept, and the rings and bars after it stand in for pupils.
	return grown(
		{
			shapes: [
				...(stage > 4
					? [placed(hand(SHADE), (x, y) => [208 - x * 1.06, y * 1.04 - 12])]
					: []),
				hand(BODY),
				join(
					...rings.map((finger) => {
						const [x, y, tilt] = on(finger);
						return ellipse(x, y, 14, 5, SHADE, tilt);
					}),
				),
				join(
					...rings.map((finger) => {
						const [x, y] = on(finger);
						return ellipse(x, y, 4, 4, EYE);
					}),
				),
				...eye(82, 118, 15, 15, { pupil: 0.1, twin: true }).slice(0, 1),
				join(
					ring(83, 119, 9, 9, 2.4, BODY),
					ring(117, 119, 9, 9, 2.4, BODY),
					bar([83, 114], [83, 124], 2.6, BODY),
					bar([117, 114], [117, 124], 2.6, BODY),
				),
				lid(82, 118, 15, 15, 0.2, { tilt: 16, twin: true }),
				blob(
					[
						[78, 140, 0.3],
						[100, 145],
						[122, 140, 0.3],
						[114, 154],
						[100, 158],
						[86, 154],
					],
					EYE,
				),
				join(
					bar([90, 141], [91, 156], 2, BODY),
					bar([100, 142], [100, 159], 2, BODY),
					bar([110, 141], [109, 156], 2, BODY),
				),
			],
			motion: clutch,
			head: { x: 100, y: 96, width: 74 },
			neck: { x: 100, y: 164, width: 62 },
		},
		SIZES[stage],
	);
};
