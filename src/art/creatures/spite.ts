/*
 * Draws a crow whose beak and tail are each a pair of blades that open like scissors. One helper
 * makes the beak, tail and crest feathers, and each beak or tail pair turns in opposite directions
 * about the joint its blades start from. A build per stage sets blade lengths, crest count and the
 * final scale passed to grown.
 */
import {
	BODY,
	blob,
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
} from "../draw";
import { type CreatureRecipe, grown, type Stage } from "./creature";

interface Build {
	size: number;
	/**
	 * Like tail, a blade length before size is applied: 42 * 0.7 = 29.4 at stage 1.
	 */
	beak: number;
	tail: number;
	/** Sharp feathers at the back of the head. */
	crest: number;
}

const BUILDS: Record<Stage, Build> = {
	1: { size: 0.7, beak: 42, tail: 26, crest: 0 },
	2: { size: 0.78, beak: 54, tail: 46, crest: 1 },
	3: { size: 0.86, beak: 62, tail: 58, crest: 2 },
	4: { size: 0.93, beak: 70, tail: 66, crest: 3 },
	5: { size: 1, beak: 76, tail: 74, crest: 4 },
};

/** A blade from a joint towards an angle: one straight edge, one ground. */
const blade = (
	[x, y]: Point,
	degrees: number,
	length: number,
	width: number,
	fill = BODY,
) => {
	// The blade is laid out flat to the right of its joint and then turned, so the joint stays
	// fixed at any angle.
	const turn = rotate(degrees, x, y);
	// Turning yields just x and y, so the roundness is added again afterwards.
	const to = (along: number, up: number, roundness: number): Point => [
		...turn(x + along, y + up),
		roundness,
	];
	// The base starts 4 units behind the joint, so the blade overlaps what it is fixed to. The
	// sign of width picks the side of the straight edge that bulges; the shaded beak half passes
	// -14 to face its partner.
	return blob(
		[
			to(-4, 0, 0.3),
			to(length, 0, 0),
			to(length * 0.7, width * 0.7, 0.5),
			to(-4, width, 0.3),
		],
		fill,
	);
};

/**
 * Serves as both the start of the beak blades and the pivot of their rotations, as RUMP does for
 * the tail. Using different points would make the blades slide off the joint as they open.
 */
const JAW: Point = [70, 78];
const RUMP: Point = [136, 128];

/** A crow that is a pair of scissors at both ends. */
export const spite: CreatureRecipe = (stage) => {
	const { size, beak, tail, crest } = BUILDS[stage];
	const leg = (x: number) =>
		solid(
			stroke(
				[
					[x, 138],
					[x + 4, 156],
					[x, 174],
				],
				4.5,
				BODY,
			),
			ellipse(x - 5, 175, 10, 3, BODY),
		);
	// Shrinks from 19.3 to 16.5 while the body grows, so the eye gets larger more slowly: about
	// 13.5 after scaling at stage 1 and 16.5 at stage 5.
	const round = 20 - stage * 0.7;
	const [jx, jy] = JAW;
	const [rx, ry] = RUMP;
	// Crest feathers fan out from one root in steps of 26 degrees, from -62 to 16 at stage 5. A
	// crest of 0 gives an empty list and leaves the body outline alone in its group.
	return grown(
		{
			shapes: [
				...moving(rotate(-12, rx, ry), blade(RUMP, -42, tail, 15)),
				...moving(rotate(12, rx, ry), blade(RUMP, -8, tail * 1.05, 15)),
				...moving(rotate(11, jx, jy), blade(JAW, 190, beak, 18)),
				...moving(
					rotate(-11, jx, jy),
					blade(JAW, 164, beak * 0.92, -14, SHADE),
				),
				solid(leg(106), leg(122)),
				solid(
					...Array.from({ length: crest }, (_, i) =>
						blade([98, 62], -62 + i * 26, 34 + stage * 2, 9),
					),
					blob(
						[
							[84, 48],
							[108, 56],
							[116, 84],
							[142, 116],
							[138, 136],
							[108, 142],
							[82, 124],
							[62, 92],
							[62, 62],
						],
						BODY,
					),
				),
				...(stage > 2
					? [
							blob(
								[
									[98, 100],
									[124, 112],
									[150, 136, 0.1],
									[129, 131, 0.4],
									[127, 139, 0.1],
									[108, 130],
								],
								SHADE,
							),
						]
					: []),
				...eye(86, 75, round, round, { look: [-6, 3], pupil: round * 0.34 }),
				lid(86, 75, round, round, 0.42, { tilt: -22 }),
			],
			motion: sway(-3, 120),
			head: { x: 86, y: 55, width: 50, tilt: 4 },
			neck: { x: 94, y: 108, width: 62, tilt: -24 },
		},
		size,
	);
};
