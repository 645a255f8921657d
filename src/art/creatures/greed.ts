/*
 * Builds a hand with a face on its palm, where the stage sets both the overall size and how much
 * of each finger is extended. Fingertips and rings are found through the same helper, so the
 * jewellery stays on fingers of any length. The hand itself is a function of its colour, which
 * lets the last stage place a second one behind the first.
 */
import {
	BODY,
	bar,
	blob,
	EYE,
	ellipse,
	join,
	lid,
	type Motion,
	mirrored,
	type Point,
	placed,
	ring,
	SHADE,
	type Shape,
	shift,
	solid,
	squash,
	twin,
} from "../draw";
import { type CreatureRecipe, grown, type Stage } from "./creature";

/** Small hands have short fingers. */
const BUILDS: Record<Stage, { size: number; reach: number }> = {
	1: { size: 0.72, reach: 0.56 },
	2: { size: 0.78, reach: 0.7 },
	3: { size: 0.84, reach: 0.84 },
	4: { size: 0.92, reach: 0.94 },
	5: { size: 1, reach: 1 },
};

/** From the palm to the tip: thumb, then the four fingers. */
const FINGERS: readonly (readonly [Point, Point])[] = [
	[
		[72, 138],
		[26, 88],
	],
	[
		[74, 98],
		[56, 32],
	],
	[
		[92, 92],
		[90, 18],
	],
	[
		[111, 92],
		[126, 24],
	],
	[
		[128, 102],
		[160, 48],
	],
];

/** The fingers close on what is not there yet. */
const clutch: Motion = (x, y) => {
	// Zero from y 106 downwards, so the lower palm stays still. The tip at 160, 48 gets 0.64 and
	// moves to about 151.5, 55.5: inwards in proportion, downwards by the square, so the tips curl
	// most.
	const reach = Math.max(0, (106 - y) / 90);
	return [x + (100 - x) * 0.22 * reach, y + 18 * reach * reach];
};

/** A hand that has a face, and would like to have yours too. */
export const greed: CreatureRecipe = (stage) => {
	const { size, reach } = BUILDS[stage];
	// A part of 0 is the root and 1 the tip of the finger as extended at this stage. At stage 1
	// the finger from 92, 92 to 90, 18 ends at 90.9, 50.6.
	const along = (finger: number, part: number) => {
		const [[ax, ay], [bx, by]] = FINGERS[finger] as [Point, Point];
		return [
			ax + (bx - ax) * part * reach,
			ay + (by - ay) * part * reach,
		] as const;
	};
	const hand = (fill: string): Shape =>
		solid(
			...FINGERS.flatMap(([root], i) => [
				bar([root[0], root[1]], along(i, 1), 25, fill, 22),
				ellipse(...along(i, 1), 11, 11, fill),
			]),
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
	// Fingers are indexes into the table and the stage is the number of rings: stage 3 adorns 2, 4
	// and 1, and the thumb comes last.
	const worn = [2, 4, 1, 3, 0].slice(0, stage).map((finger) => {
		const [[ax, ay], [bx, by]] = FINGERS[finger] as [Point, Point];
		// The angle from upright, positive to the right, hence x as the first argument and y
		// reversed. The last finger gives atan2(32, 54), about 30.6 degrees. Shortening a finger
		// does not change it.
		const tilt = (Math.atan2(bx - ax, ay - by) * 180) / Math.PI;
		return { at: along(finger, 0.55), tilt };
	});
	// The hand behind is flipped by the negative factor on x and slightly enlarged, so its thumb
	// tip goes from x 26 to 180.4. Head and neck anchors bring their own motions instead of the
	// fingers' clutch.
	return grown(
		{
			shapes: [
				...(stage > 4
					? [placed(hand(SHADE), (x, y) => [208 - x * 1.06, y * 1.04 - 12])]
					: []),
				hand(BODY),
				join(...worn.map(({ at, tilt }) => ellipse(...at, 14, 5, SHADE, tilt))),
				join(...worn.map(({ at }) => ellipse(...at, 4.5, 4.5, EYE))),
				twin(ellipse(81, 118, 16, 16, EYE)),
				join(
					twin(ring(83, 119, 10, 10, 2.6, BODY)),
					twin(bar([83, 114], [83, 124], 2.8, BODY)),
				),
				lid(81, 118, 16, 16, 0.2, { tilt: 16, twin: true }),
				blob(
					[
						[76, 140, 0.3],
						[100, 145],
						[124, 140, 0.3],
						[115, 155],
						[100, 159],
						[85, 155],
					],
					EYE,
				),
				join(
					bar([89, 141], [90, 157], 2, BODY),
					bar([100, 142], [100, 160], 2, BODY),
					bar([111, 141], [110, 157], 2, BODY),
				),
			],
			motion: clutch,
			head: { x: 100, y: 97, width: 74, motion: shift(0, 4) },
			neck: { x: 100, y: 161, width: 62, motion: squash(1.06, 1.1) },
		},
		size,
	);
};
