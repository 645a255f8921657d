/*
 * Draws a crow whose beak and tail are each a pair of blades that open and close. One helper
 * shapes the four blades, and each pair turns in opposite directions around nearby pivots. The
 * drawing is then sized by grown.
 */
import {
	BODY,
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
	stroke,
	sway,
} from "../art/draw";
import { type CreatureRecipe, grown, type Stage } from "./creature";

/**
 * Beak and tail lengths are taken before scaling, so they grow twice. The beak ends up at 28.8 (40
 * * 0.72) at stage 1 and 78 at stage 5, while the body grows only from 0.72 to 1.
 */
const BUILDS: Record<Stage, { size: number; beak: number; tail: number }> = {
	1: { size: 0.72, beak: 40, tail: 30 },
	2: { size: 0.78, beak: 50, tail: 46 },
	3: { size: 0.85, beak: 58, tail: 58 },
	4: { size: 0.93, beak: 68, tail: 70 },
	5: { size: 1, beak: 78, tail: 84 },
};

/** A blade from a joint towards an angle, sharp on one side. */
const blade = (
	x: number,
	y: number,
	degrees: number,
	length: number,
	width: number,
	fill = BODY,
) => {
	const turn = rotate(degrees, x, y);
	// Takes a point measured along and across the blade and turns it into place. Roundness is
	// added after the turn, which handles x and y alone.
	const to = (along: number, up: number, roundness = 1): Point => [
		...turn(x + along, y + up),
		roundness,
	];
	// With length 84 and width 16, one edge stays 8 from the middle line up to 50.4 and then runs
	// to the tip, while the other narrows to 6.4 by 42. Roundness 0 keeps the tip a hard point.
	return blob(
		[
			to(0, -width / 2),
			to(length * 0.6, -width * 0.5),
			to(length, 0, 0),
			to(length * 0.5, width * 0.4, 0.4),
			to(0, width / 2),
		],
		fill,
	);
};

/** A crow that is a pair of scissors at both ends. */
export const spite: CreatureRecipe = (stage) => {
	const { size, beak, tail } = BUILDS[stage];
	const leg = (x: number) =>
		solid(
			stroke(
				[
					[x, 136],
					[x + 3, 156],
					[x - 1, 174],
				],
				5,
				BODY,
			),
			ellipse(x - 5, 175, 10, 3, BODY),
		);
	return grown(
		{
			shapes: [
				...moving(rotate(-10, 134, 124), blade(134, 124, -32, tail, 16)),
				...moving(rotate(10, 134, 124), blade(134, 126, 2, tail, 16)),
				...moving(rotate(8, 66, 76), blade(66, 72, 188, beak, 18)),
				...moving(
					rotate(-8, 66, 84),
					blade(66, 86, 168, beak * 0.86, 14, SHADE),
				),
				solid(leg(104), leg(122)),
				blob(
					[
						[84, 50],
						[106, 62],
						[120, 92],
						[142, 118],
						[134, 138],
						[104, 142],
						[76, 124],
						[58, 88],
						[62, 62],
					],
					BODY,
				),
				...eye(84, 76, 15, 15, { look: [-5, 3], pupil: 5 }),
				lid(84, 76, 15, 15, 0.46, { tilt: -20 }),
				ellipse(132, 126, 6, 6, SHADE),
			],
			motion: sway(-3, 120),
			head: { x: 84, y: 56, width: 50, tilt: 4 },
			neck: { x: 92, y: 108, width: 64, tilt: -20 },
		},
		size,
	);
};
