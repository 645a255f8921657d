/*
 * Draws a bird whose neck bends down into a mound while painted eyes look out from its body.
 * Helpers give the mound, the plumes and the eyes, and the stage decides how many plumes there are
 * and whether a small companion appears. The parts are laid out at full size, scaled together, and
 * given anchors that repeat the scale.
 */
import {
	BODY,
	blob,
	EYE,
	ellipse,
	eye,
	holding,
	join,
	moving,
	rotate,
	SHADE,
	type Shape,
	scaled,
	solid,
	squash,
	stroke,
} from "../art/draw";
import type { CreatureRecipe } from "./creature";

const SIZES = [0.56, 0.66, 0.77, 0.87, 0.96];

/**
 * Only the place and the width vary; the foot is at 179 and the top at 162, whatever the width.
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

/**
 * All plumes grow from 132, 66. The second point is the middle of the way to the tip, moved 4
 * right and 10 up to make it bow: for a tip at 176, 34 it is 158, 40, and the curl ends at 188,
 * 46.
 */
const plume = (x: number, y: number, curl: number) =>
	stroke(
		[
			[132, 66],
			[(132 + x) / 2 + 4, (66 + y) / 2 - 10],
			[x, y],
			[x + curl, y + 12],
		],
		20,
		BODY,
		11,
	);

/** An eye painted on in a hurry: the paint still runs. */
const painted = (x: number, y: number, r: number, run: number) => [
	solid(
		ellipse(x, y, r, r * 1.15, EYE),
		stroke(
			[
				[x + r * 0.3, y + r * 0.6],
				[x + r * 0.3, y + r + run],
			],
			4,
			EYE,
			5,
		),
		stroke(
			[
				[x - r * 0.4, y + r * 0.6],
				[x - r * 0.4, y + r * 1.1 + run * 0.3],
			],
			3.5,
			EYE,
			4,
		),
	),
	ellipse(x, y, r * 0.4, r * 0.45, BODY),
];

/** If it does not see you, nothing has happened. */
export const denial: CreatureRecipe = (stage) => {
	const size = SIZES[stage - 1] as number;
	// Each eye comes as a pair, the paint first and the dot second. Below they are taken apart so
	// that both paints are joined, and then both dots on top.
	const [left, right] = [painted(98, 82, 15, 12), painted(136, 78, 13, 18)];
	// Nine circles, 40 degrees apart, on a path just inside the body's ellipse. They reach 62
	// sideways where the body reaches 44, which gives the lumpy edge.
	const fluff = Array.from({ length: 9 }, (_, i) => {
		const angle = (i / 9) * 2 * Math.PI;
		return ellipse(
			116 + 42 * Math.cos(angle),
			86 + 36 * Math.sin(angle),
			20,
			20,
			BODY,
		);
	});
	// The order is the order of growth: stage 2 takes the first, stage 3 two, and stages 4 and 5
	// all three.
	const plumes = [plume(176, 34, 12), plume(148, 12, 14), plume(190, 62, 8)];
	// The mound comes last because the neck runs on to 172, below the mound's top at 162, and its
	// end must be covered. From stage 3 the companion gets a mound too, over its lower part.
	const bird: Shape[] = [
		...(stage >= 2
			? moving(rotate(8, 132, 70), solid(...plumes.slice(0, stage - 1)))
			: []),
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
				[32, 172],
			],
			18,
			BODY,
			15,
		),
		...moving(
			rotate(4, 116, 120),
			solid(ellipse(116, 86, 44, 38, BODY), ...fluff),
			join(...[left, right].map(([white]) => white as Shape)),
			join(...[left, right].map(([, dot]) => dot as Shape)),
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
	// The neck anchor lies over the bent neck near the mound, at x = 32 in full size, and not
	// under the head anchor.
	return {
		shapes: scaled(bird, size),
		motion: squash(1.01, 0.97),
		head: { x: 100 + 14 * size, y: 176 - 140 * size, width: 70 * size },
		neck: { x: 100 - 68 * size, y: 176 - 50 * size, width: 30 * size },
	};
};
