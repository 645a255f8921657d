/*
 * Draws a rain cloud on two legs and works out where a hat and a neckpiece sit on it. Layers are
 * listed bottom first at full size, more of them joining as the stage rises, and the finished list
 * is then scaled by the stage's factor. The seats repeat that factor by hand, measured from x 100,
 * y 176, so artwork and seats have to change together.
 */
import {
	arc,
	BODY,
	bar,
	blob,
	EYE,
	ellipse,
	eye,
	holding,
	lid,
	moving,
	rotate,
	SHADE,
	type Shape,
	scaled,
	shift,
	solid,
	squash,
	stroke,
} from "../draw";
import type { CreatureRecipe } from "./creature";

const SIZES = { 1: 0.56, 2: 0.68, 3: 0.8, 4: 0.9, 5: 0.98 };

/**
 * The drop reaches from 9 above y to 5 below it.
 */
const drop = (x: number, y: number) =>
	blob(
		[
			[x + 3, y - 9, 0.2],
			[x + 4, y + 1],
			[x, y + 5],
			[x - 4, y + 1],
		],
		SHADE,
	);

/**
 * The pole's foot at 112, 50 is also the point the recipe turns the vane about, so the two must
 * move together.
 */
const vane = () => [
	stroke(
		[
			[112, 50],
			[112, 26],
			[126, 10],
		],
		5,
		BODY,
	),
	bar([102, 0], [152, 22], 5, BODY),
	blob(
		[
			[146, 10, 0.1],
			[168, 29, 0.1],
			[140, 29, 0.1],
		],
		BODY,
	),
	blob(
		[
			[96, -10, 0.1],
			[110, -4, 0.1],
			[108, 12, 0.1],
			[90, 4, 0.1],
		],
		BODY,
	),
];

/** It was going to be a nice day. */
export const bummer: CreatureRecipe = (stage) => {
	const size = SIZES[stage];
	// Order matters: the recipe takes as many drops from the front as the stage number, so stage 3
	// shows those at x 62, 140 and 46.
	const rain = [
		drop(62, 146),
		drop(140, 144),
		drop(46, 162),
		drop(160, 164),
		drop(100, 158),
	];
	// The vane and the legs come before the cloud's ellipses, which cover the pole's foot and the
	// tops of the legs.
	const cloud: Shape[] = [
		...(stage >= 4 ? holding(ellipse(100, 177, 62, 6, SHADE)) : []),
		...(stage >= 2 ? moving(rotate(9, 112, 50), solid(...vane())) : []),
		solid(
			...[84, 118].flatMap((x) => [
				bar([x, 120], [x, 172], 6, BODY),
				ellipse(x - 4, 173, 12, 6, BODY),
			]),
		),
		...(stage >= 3 ? moving(shift(-3, 9), solid(...rain.slice(0, stage))) : []),
		...(stage === 5
			? [
					blob(
						[
							[176, 118, 0],
							[190, 120, 0],
							[180, 138, 0],
							[192, 139, 0],
							[168, 172, 0],
							[175, 148, 0],
							[164, 146, 0],
						],
						SHADE,
					),
				]
			: []),
		solid(
			ellipse(46, 98, 36, 28, BODY),
			ellipse(76, 68, 38, 32, BODY),
			ellipse(126, 68, 36, 30, BODY),
			ellipse(160, 96, 32, 27, BODY),
			ellipse(102, 96, 62, 32, BODY),
			ellipse(72, 122, 24, 15, BODY),
			ellipse(128, 122, 28, 12, BODY),
		),
		...eye(76, 84, 16, 17, { look: [2, 7], twin: true }),
		lid(76, 84, 16, 17, 0.52, { twin: true, fill: SHADE, tilt: -10 }),
		arc(100, 116, 11, -6, 3.6, EYE),
	];
	// The head seat sits at y 101 or so at stage 1 and near 44.7 at stage 5.
	return {
		shapes: scaled(cloud, size),
		motion: squash(1.03, 0.95),
		head: { x: 100, y: 176 - 134 * size, width: 80 * size },
		neck: { x: 100, y: 176 - 54 * size, width: 110 * size },
	};
};
