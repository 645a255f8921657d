/*
 * Builds a teapot with a face and sets small cups with eyes beside it. The pot is drawn at full
 * size and scaled by stage, while the cups are added after scaling and so keep one size and place
 * throughout. Handle, steam and a taller lid arrive with later stages, and the seats and the
 * tipping point are computed with the same factor as the pot.
 */
import {
	arc,
	BODY,
	blob,
	crescent,
	EYE,
	ellipse,
	eye,
	holding,
	join,
	mirrored,
	moving,
	rotate,
	SHADE,
	type Shape,
	scaled,
	shift,
	solid,
	stroke,
	together,
	twin,
} from "../draw";
import type { CreatureRecipe } from "./creature";

const SIZES = { 1: 0.58, 2: 0.7, 3: 0.78, 4: 0.88, 5: 0.98 };

/**
 * x, y is the middle of the cup's foot; the rim lies 22 higher.
 */
const cup = (x: number, y: number): Shape[] => [
	solid(
		blob(
			[
				[x - 15, y - 22, 0.2],
				[x + 15, y - 22, 0.2],
				[x + 11, y - 3],
				[x, y],
				[x - 11, y - 3],
			],
			SHADE,
		),
		stroke(
			[
				[x + 11, y - 18],
				[x + 22, y - 16],
				[x + 19, y - 8],
				[x + 9, y - 7],
			],
			4,
			SHADE,
		),
	),
	join(
		ellipse(x - 5, y - 13, 3, 3.6, EYE),
		ellipse(x + 5, y - 13, 3, 3.6, EYE),
	),
];

const steam = (x: number, y: number) =>
	stroke(
		[
			[x, y],
			[x - 7, y - 12],
			[x + 4, y - 22],
			[x - 4, y - 36],
		],
		7,
		SHADE,
		2,
	);

/** A teapot that always has a cup for one more. */
export const charity: CreatureRecipe = (stage) => {
	const size = SIZES[stage];
	// Spout and handle precede the belly so that it covers their roots. The lid turns about 60,
	// 76, close to its left edge, and so lifts on the right.
	const pot: Shape[] = [
		...(stage >= 3 ? moving(shift(3, -6), steam(18, 66)) : []),
		stroke(
			[
				[66, 142],
				[36, 128],
				[32, 96],
				[16, 76],
			],
			34,
			BODY,
			13,
		),
		...(stage >= 2
			? [
					stroke(
						[
							[148, 96],
							[184, 84],
							[194, 116],
							[176, 140],
							[146, 148],
						],
						11,
						BODY,
					),
				]
			: []),
		blob(
			mirrored([
				[112, 72],
				[146, 84],
				[160, 124],
				[138, 164],
				[136, 176, 0.3],
			]),
			BODY,
		),
		...moving(
			rotate(-4, 60, 76),
			solid(
				ellipse(100, stage === 5 ? 34 : 56, 9, 9, BODY),
				...(stage === 5
					? [
							blob(
								mirrored([
									[106, 36],
									[118, 46],
									[124, 58],
									[112, 66],
								]),
								BODY,
							),
						]
					: []),
				blob(
					mirrored([
						[108, 60],
						[130, 70],
						[138, 82, 0.3],
					]),
					BODY,
				),
			),
		),
		crescent(100, 80, 40, 9, SHADE, 5),
		...(stage === 5 ? [crescent(100, 58, 23, 6, SHADE, 4)] : []),
		twin(ellipse(66, 130, 9, 6, SHADE)),
		...eye(80, 114, 13, 16, { look: [1, 2], pupil: 7, twin: true }),
		arc(100, 133, 11, 7, 3.6, EYE),
	];
	// Stages 3, 4 and 5 get one, two and three cups. The floor of 0 is needed at stage 1, where
	// slice(0, -1) would keep two cups. The third stands on the first, whose rim is at y 156.
	const cups = [cup(24, 178), cup(174, 180), cup(25, 157)].slice(
		0,
		Math.max(0, stage - 2),
	);
	// The pot tips about its left bottom corner, 36 left of centre before scaling. The head seat
	// uses 122 instead of 104 at stage 5 because the lid is taller there.
	return {
		shapes: [...scaled(pot, size), ...holding(...together(...cups))],
		motion: rotate(-5, 100 - 36 * size, 176),
		head: {
			x: 100,
			y: 176 - (stage === 5 ? 122 : 104) * size,
			width: 66 * size,
		},
		neck: { x: 100, y: 176 - 30 * size, width: 100 * size },
	};
};
