/*
 * Draws a long-legged bird with its head in a mound of sand and a face painted on its body. The
 * parts are listed bottom first at full size, gain a tail feather a stage, and are scaled together
 * at the end. Both seats repeat the stage factor, the hat resting on the body and the neckpiece on
 * the lowered neck.
 */
import {
	BODY,
	blob,
	crescent,
	EYE,
	ellipse,
	eye,
	holding,
	join,
	moving,
	placed,
	rotate,
	SHADE,
	type Shape,
	scaled,
	solid,
	squash,
	stroke,
} from "../draw";
import type { CreatureRecipe } from "./creature";

const SIZES = { 1: 0.56, 2: 0.66, 3: 0.77, 4: 0.87, 5: 0.96 };

/**
 * Spans half to either side of x, from y 179 up to 162.
 */
const mound = (x: number, half: number) =>
	blob(
		[
			[x - half, 179, 0.3],
			[x - half * 0.5, 166],
			[x, 162],
			[x + half * 0.5, 166],
			[x + half, 179, 0.3],
		],
		SHADE,
	);

/** A fan of a tail, one feather more each time. */
const tail = (count: number) =>
	[BODY, SHADE].map((fill) =>
		solid(
			...Array.from({ length: count }, (_, i) => {
				// The fills are handled in two passes, so the spots lie above all the feathers
				// instead of being covered by the next one.
				const feather =
					fill === BODY
						? ellipse(118, 32, 12, 27, fill)
						: ellipse(118, 18, 5, 7, fill);
				// Feathers turn about 116, 92, 19 degrees apart: five of them stand at 24, 43, 62,
				// 81 and 100.
				return placed(feather, rotate(24 + i * 19, 116, 92));
			}),
		),
	);

/** If it does not see you, nothing has happened. */
export const denial: CreatureRecipe = (stage) => {
	const size = SIZES[stage];
	const fluff = Array.from({ length: 9 }, (_, i) => {
		// Nine circles 40 degrees apart around the body's ellipse give it a scalloped edge; the
		// first is at 158, 86.
		const angle = (i / 9) * 2 * Math.PI;
		return ellipse(
			116 + 42 * Math.cos(angle),
			86 + 36 * Math.sin(angle),
			20,
			20,
			BODY,
		);
	});
	// The mounds come last because they must cover the buried end of the neck at 32, 168 and, from
	// stage 3, the lower part of the small head at x 172.
	const bird: Shape[] = [
		...moving(rotate(7, 116, 92), ...tail(stage)),
		solid(
			...[100, 128].flatMap((x) => [
				stroke(
					[
						[x, 116],
						[x + 6, 146],
						[x - 1, 174],
					],
					7,
					BODY,
				),
				ellipse(x - 5, 174, 12, 5, BODY),
			]),
		),
		stroke(
			[
				[90, 78],
				[52, 74],
				[32, 108],
				[32, 168],
			],
			18,
			BODY,
			15,
		),
		...moving(
			rotate(4, 116, 120),
			solid(ellipse(116, 86, 44, 38, BODY), ...fluff),
			// The face is only painted on: nobody is looking.
			join(
				ellipse(96, 76, 17, 18, EYE),
				ellipse(136, 74, 14, 15, EYE),
				crescent(118, 100, 20, 11, EYE, 5),
			),
			join(ellipse(101, 72, 5, 5, BODY), ellipse(131, 79, 5, 5, BODY)),
		),
		...(stage >= 3
			? [
					ellipse(172, 160, 17, 18, BODY),
					...eye(166, 154, 6, 7, { look: [-2, 0], twin: 173 }),
				]
			: []),
		...holding(
			stage >= 3 ? join(mound(32, 28), mound(172, 25)) : mound(32, 28),
		),
	];
	// The neck width has a floor of 21, which applies at stages 1 and 2, where 30 * size gives
	// only 16.8 and 19.8.
	return {
		shapes: scaled(bird, size),
		motion: squash(1.01, 0.97),
		head: { x: 100 + 14 * size, y: 176 - 140 * size, width: 70 * size },
		neck: {
			x: 100 - 68 * size,
			y: 176 - 50 * size,
			width: Math.max(21, 30 * size),
		},
	};
};
