import {
	arc,
	BODY,
	blob,
	EYE,
	ellipse,
	eye,
	lid,
	moving,
	SHADE,
	type Shape,
	scaled,
	solid,
	squash,
	stroke,
	sway,
} from "../draw";
import type { CreatureRecipe } from "./creature";

const SIZES = { 1: 0.54, 2: 0.66, 3: 0.78, 4: 0.86, 5: 0.94 };

const sprout = (x: number, y: number, height: number, lean: number): Shape =>
	solid(
		stroke(
			[
				[x, y + 6],
				[x + lean * 0.3, y - height * 0.5],
				[x + lean, y - height],
			],
			5,
			SHADE,
		),
		ellipse(x + lean - 9, y - height - 4, 11, 6, SHADE, 28),
		ellipse(x + lean + 9, y - height - 5, 11, 6, SHADE, -28),
	);

const bird = (x: number, y: number) => [
	blob(
		[
			[x - 25, y - 14, 0.1],
			[x - 14, y - 20],
			[x - 4, y - 27],
			[x + 8, y - 18],
			[x + 32, y - 16, 0.1],
			[x + 14, y + 3],
			[x - 6, y + 3],
		],
		BODY,
	),
	ellipse(x - 6, y - 18, 2.6, 3, EYE),
];

/** A bow so deep that it became a bridge, and then a garden. */
export const humble: CreatureRecipe = (stage) => {
	const size = SIZES[stage];
	const plants = [
		sprout(158, 66, 16, 8),
		sprout(66, 62, 14, -8),
		sprout(178, 96, 10, 12),
		sprout(132, 44, 24, 2),
	].slice(0, stage - 1);
	const arch = [
		...(plants.length ? moving(sway(-5, 40, 70), solid(...plants)) : []),
		solid(
			stroke(
				[
					[160, 172],
					[170, 128],
					[150, 80],
					[106, 64],
					[64, 84],
					[46, 126],
				],
				50,
				BODY,
				40,
			),
			ellipse(146, 174, 24, 7, BODY),
			ellipse(176, 174, 20, 7, BODY),
			ellipse(46, 134, 35, 31, BODY),
		),
		stroke(
			[
				[151, 146],
				[153, 124],
				[138, 93],
				[106, 79],
				[78, 92],
			],
			4,
			SHADE,
			8,
		),
		...eye(32, 140, 12, 13, { look: [1, 6], pupil: 5, twin: 46 }),
		lid(32, 140, 12, 13, 0.45, { twin: 46, fill: SHADE, tilt: -8 }),
		arc(46, 156, 5, 3, 2.4, EYE),
		...(stage >= 4 ? moving(sway(3, 40, 50), ...bird(100, 38)) : []),
	];
	return {
		shapes: scaled(arch, size),
		motion: squash(1.01, 0.96),
		head: {
			x: 100 - 78 * size,
			y: 176 - 60 * size,
			width: 50 * size,
			tilt: -42,
		},
		neck: {
			x: 100 - 42 * size,
			y: 176 - 72 * size,
			width: 48 * size,
			tilt: 20,
		},
	};
};
