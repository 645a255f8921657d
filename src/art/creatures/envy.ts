/*
 * Grows a squat body with a neck that climbs and bends to the left, ending in a head drawn
 * separately around 0, 0. A table gives the head's seat and the body's half width for each stage,
 * and the neck's curve is computed to join the two. Rings and neck anchor are then placed on that
 * computed curve, so they follow it without numbers of their own.
 */
import {
	BODY,
	blob,
	crescent,
	EYE,
	ellipse,
	eye,
	lid,
	mirrored,
	moving,
	type Point,
	placed,
	SHADE,
	type Shape,
	scaled,
	shift,
	stroke,
	sway,
	twin,
} from "../draw";
import type { CreatureRecipe, Stage } from "./creature";

interface Build {
	/** Middle of the head, and how large it is. */
	head: readonly [x: number, y: number, size: number];
	/** Half the width of the body that sits under it. */
	body: number;
	rings: number;
}

/**
 * From stage to stage the seat moves left and up, from 85, 115 to 62, 48, while the body nearly
 * doubles in width. That is what lengthens the neck.
 */
const BUILDS: Record<Stage, Build> = {
	1: { head: [85, 115, 0.98], body: 36, rings: 0 },
	2: { head: [82, 102, 1.02], body: 45, rings: 1 },
	3: { head: [74, 82, 1.06], body: 54, rings: 2 },
	4: { head: [68, 64, 1.12], body: 62, rings: 3 },
	5: { head: [62, 48, 1.2], body: 70, rings: 4 },
};

/** The head around 0, 0: cat's ears, a toad's width and one eye in the far corner. */
const head = (): Shape[] => [
	blob(
		mirrored(
			[
				[12, -27],
				[30, -46, 0.3],
				[35, -14],
				[40, 10],
				[22, 28],
			],
			0,
		),
		BODY,
	),
	twin(
		blob(
			[
				[20, -28],
				[29, -38, 0.3],
				[31, -20],
			],
			SHADE,
		),
		0,
	),
	...eye(-3, -1, 21, 20, { look: [-10, 1], pupil: 9 }),
	lid(-3, -1, 21, 20, 0.27, { tilt: 8, fill: SHADE }),
	crescent(-8, 25, 8, -4, EYE),
];

/** A squat cat-toad whose neck grows towards what others have. */
export const envy: CreatureRecipe = (stage) => {
	const { head: seat, body, rings } = BUILDS[stage];
	const [hx, hy, size] = seat;
	const back = 126 - stage * 2;
	const top = 176 - body * 0.8;
	const thick = 12 + body * 0.22;
	// The curve begins 16 below the body's top, where the body covers it, swings out to the right
	// and ends in the middle of the head, so neither end shows.
	const neck: Point[] = [
		[back, top + 16],
		[back + body * 0.42, top - 4],
		[back + body * 0.36, (top + hy) / 2 - 12],
		[(hx + back) / 2 + 8, hy - 4],
		[hx, hy],
	];
	// Picks the second and third points, the steep stretch of the neck. Rings and neck anchor
	// depend on these positions in the list, so a point inserted earlier would move them.
	const [, [lowX, lowY], [highX, highY]] = neck as [Point, Point, Point];
	const ring = (i: number) => {
		// Rings sit at 0.1, 0.4, 0.7 and 1 of the stretch. The fourth reaches its upper end
		// exactly, and a fifth would slide past it.
		const along = 0.1 + i * 0.3;
		return ellipse(
			lowX + (highX - lowX) * along + 1,
			lowY + (highY - lowY) * along,
			thick * 0.7,
			4.5,
			SHADE,
			2 - i * 9,
		);
	};
	// Measures in body half widths, with y counted upwards from the ground. At stage 5, ground(1,
	// 0.1) is 116 + 70 = 186 across and 176 - 7 = 169 down.
	const ground = (x: number, y: number): Point => [
		back + x * body,
		176 - y * body,
	];

	// The head is sized about its own origin before it is shifted to its seat; the other order
	// would move the seat as well. In the motion, the pull is zero below y 150 and reaches its
	// full 9 at hy + 10. Clamping before squaring keeps the feet still, since a negative share
	// would otherwise turn positive.
	return {
		shapes: [
			...moving(
				sway(6, 40, 170),
				stroke(
					[
						ground(0.5, 0.2),
						ground(1, 0.1),
						ground(1.25, 0.4),
						ground(1.1, 0.7),
					],
					body * 0.2,
					BODY,
					body * 0.12,
				),
			),
			stroke(neck, thick * 1.3, BODY, thick),
			blob(
				[
					ground(0, 0.8),
					ground(0.7, 0.6),
					ground(0.85, 0.1),
					ground(0.3, -0.02),
					ground(-0.86, -0.02),
					ground(-1.06, 0.1),
					ground(-0.94, 0.34),
					ground(-0.56, 0.66),
				],
				BODY,
			),
			blob(
				[
					ground(0.1, 0.06),
					ground(0.12, 0.36),
					ground(0.45, 0.46),
					ground(0.66, 0.2),
					ground(0.55, 0.06),
				],
				SHADE,
			),
			...Array.from({ length: rings }, (_, i) => ring(i)),
			...scaled(head(), size, 0, 0).map((part) => placed(part, shift(hx, hy))),
		],
		// The neck cranes; the head itself keeps its shape.
		motion: (x, y) => [
			x - 9 * Math.min(1, Math.max(0, (150 - y) / (140 - hy))) ** 2,
			y,
		],
		head: { x: hx, y: hy - 24 * size, width: 60 * size },
		neck: {
			x: (lowX + highX) / 2,
			y: (lowY + highY) / 2,
			width: thick * 1.7,
			tilt: -8,
		},
	};
};
