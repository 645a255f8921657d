/*
 * Draws a sleeping mound with its head at the left end, getting wider and taller by stage. Body,
 * moss and mushrooms are placed relative to half and height, while the face and the floating
 * letters are placed from the head's centre and radius. Moss appears at stage 3, one mushroom at
 * stage 4 and a second at stage 5.
 */
import {
	BODY,
	blob,
	EYE,
	ellipse,
	moving,
	type Point,
	SHADE,
	type Shape,
	shift,
	solid,
	squash,
	stroke,
} from "../draw";
import type { CreatureRecipe, Stage } from "./creature";

const BUILDS: Record<Stage, { half: number; height: number }> = {
	1: { half: 46, height: 44 },
	2: { half: 60, height: 52 },
	3: { half: 74, height: 60 },
	4: { half: 86, height: 68 },
	5: { half: 97, height: 78 },
};

/**
 * Ten sharp corners in a square from -1 to 1, scaled by r, so the letter is 2r wide and high
 * around x, y.
 */
const z = (x: number, y: number, r: number): Shape =>
	blob(
		(
			[
				[-1, -1],
				[1, -1],
				[1, -0.55],
				[-0.2, 0.55],
				[1, 0.55],
				[1, 1],
				[-1, 1],
				[-1, 0.55],
				[0.2, -0.55],
				[-1, -0.55],
			] as const
		).map(([dx, dy]): Point => [x + dx * r, y + dy * r, 0]),
		SHADE,
	);

/**
 * Here y is where the stalk meets the back. The stalk starts 4 units lower so that it is rooted in
 * the body, and the cap peaks 1.95r above: 29.25 for r 15. Two shapes come back, so callers spread
 * the result.
 */
const mushroom = (x: number, y: number, r: number): Shape[] => [
	blob(
		[
			[x - r * 0.3, y + 4],
			[x - r * 0.25, y - r],
			[x + r * 0.25, y - r],
			[x + r * 0.3, y + 4],
		],
		SHADE,
	),
	blob(
		[
			[x - r, y - r * 0.8, 0.4],
			[x - r * 0.7, y - r * 1.6],
			[x, y - r * 1.95],
			[x + r * 0.7, y - r * 1.6],
			[x + r, y - r * 0.8, 0.4],
		],
		BODY,
	),
];

/**
 * The middle points lie below the ends, so the line sags like a closed eyelid.
 */
const shut = (x: number, y: number, r: number) =>
	stroke(
		[
			[x - r, y],
			[x - r * 0.5, y + r * 0.55],
			[x + r * 0.5, y + r * 0.55],
			[x + r, y],
		],
		2.6,
		EYE,
	);

/** Moss hanging over the back. */
const moss = (on: (x: number, y: number) => Point) =>
	blob(
		[
			on(0.02, 0.95),
			on(0.34, 1.03),
			on(0.72, 0.94),
			on(0.8, 0.7),
			on(0.66, 0.78),
			on(0.56, 0.56),
			on(0.44, 0.78),
			on(0.3, 0.62),
			on(0.18, 0.8),
		],
		SHADE,
	);

/** A slug-bear that has been asleep for so long that things grow on it. */
export const sloth: CreatureRecipe = (stage) => {
	const { half, height } = BUILDS[stage];
	const left = 100 - half;
	const r = 18 + stage * 4;
	// The head is 1.1r wide to each side, so its left edge falls exactly on the body's left limit.
	// At stage 1, r is 22 and left is 54, which puts the centre at (78.2, 157.08).
	const [hx, hy] = [left + r * 1.1, 176 - r * 0.86];
	// Here y counts upwards from the ground at 176, in body heights.
	const on = (x: number, y: number): Point => [
		100 + x * half,
		176 - y * height,
	];
	// The height drops as x grows, following the slope of the back: 0.984 of the body height at x
	// 0.48 and 0.94 at x 0.7, each less 2 units to sink the mushroom in.
	const spot = (x: number): [number, number] => [
		100 + x * half,
		178 - height * (1.02 - (x - 0.3) * 0.2),
	];
	// One letter at stage 1, two at stages 2 and 3, three from stage 4. Each is 17 further right,
	// 19 higher and 2 larger in r than the last.
	return {
		shapes: [
			...moving(
				shift(3, -4),
				solid(
					...Array.from(
						{ length: Math.min(3, 1 + Math.floor(stage / 2)) },
						(_, i) => z(hx + 8 + i * 17, hy - r - 18 - i * 19, 5 + i * 2),
					),
				),
			),
			...(stage > 3 ? mushroom(...spot(0.48), 15) : []),
			...(stage > 4 ? mushroom(...spot(0.7), 10) : []),
			blob(
				[
					on(-0.7, 0.5),
					on(-0.3, 0.82),
					on(0.3, 1),
					on(0.8, 0.86),
					on(1, 0.4),
					on(0.9, 0.02),
					on(0, -0.02),
					on(-0.8, 0),
				],
				BODY,
			),
			...(stage > 2 ? [moss(on)] : []),
			ellipse(hx + r * 0.3, hy - r * 0.04, r * 1.04, r * 0.82, SHADE),
			solid(
				ellipse(hx - r * 0.62, hy - r * 0.74, r * 0.36, r * 0.36, BODY),
				ellipse(hx + r * 0.62, hy - r * 0.74, r * 0.36, r * 0.36, BODY),
				ellipse(hx, hy, r * 1.1, r * 0.9, BODY),
			),
			solid(
				shut(hx - r * 0.46, hy - r * 0.06, r * 0.26),
				shut(hx + r * 0.46, hy - r * 0.06, r * 0.26),
			),
			ellipse(hx, hy + r * 0.34, r * 0.34, r * 0.24, SHADE),
		],
		motion: squash(1, 1.05),
		head: { x: hx, y: hy - r * 0.7, width: r * 1.6 },
		neck: {
			x: hx + r * 1.2,
			y: 176 - height * 0.5,
			width: height * 0.9,
			tilt: -70,
		},
	};
};
