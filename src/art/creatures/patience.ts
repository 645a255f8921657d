import {
	arc,
	BODY,
	bar,
	blob,
	chain,
	EYE,
	ellipse,
	join,
	moving,
	rotate,
	SHADE,
	type Shape,
	solid,
	squash,
	stroke,
	sway,
	together,
} from "../draw";
import type { CreatureRecipe } from "./creature";

const BIRDS = {
	1: { body: 150, head: 118, size: 0.66, beak: 24 },
	2: { body: 132, head: 90, size: 0.76, beak: 38 },
	3: { body: 118, head: 70, size: 0.82, beak: 50 },
	4: { body: 110, head: 58, size: 0.88, beak: 58 },
	5: { body: 104, head: 50, size: 0.94, beak: 64 },
};

const egg = (x: number, y: number, tilt: number) =>
	ellipse(x, y - 7, 8, 11, SHADE, tilt);

const chick = (x: number, y: number): Shape[] => [
	ellipse(x, y - 9, 12, 13, BODY),
	join(
		ellipse(x - 5, y - 13, 2, 2.4, EYE),
		ellipse(x + 5, y - 13, 2, 2.4, EYE),
	),
	blob(
		[
			[x, y - 13, 0.3],
			[x + 6, y - 8, 0.2],
			[x, y - 2, 0.3],
			[x - 6, y - 8, 0.2],
		],
		SHADE,
	),
];

/** A heron that has stood still so long that somebody moved in on its head. */
export const patience: CreatureRecipe = (stage) => {
	const { body, head, size, beak } = BIRDS[stage];
	const x = 88;
	const r = 23 + stage * 0.5;
	const rim = head - r * 1.08;
	const nest = 14 + stage * 4;
	const family: Shape[] = {
		1: [],
		2: [],
		3: [solid(egg(x - 9, rim, -8), egg(x + 9, rim, 12))],
		4: [egg(x + 15, rim, 12), ...chick(x - 10, rim)],
		5: together(chick(x - 21, rim), chick(x + 4, rim - 7), chick(x + 25, rim)),
	}[stage];
	const twigs = [
		[-1.15, -9, 0.5, 3],
		[1.2, -10, -0.5, 3],
		[-1.05, 2, 0.9, -4],
		[1.1, 3, -0.9, -2],
	] as const;
	return {
		shapes: [
			...moving(rotate(7, x, rim), ...family),
			solid(
				stroke(
					[
						[116, body + 10],
						[111, (body + 176) / 2],
						[115, 174],
					],
					6,
					BODY,
				),
				...[-15, 0, 14].map((toe) =>
					stroke(
						[
							[114, 171],
							[112 + toe, 175],
						],
						6,
						BODY,
						3,
					),
				),
			),
			blob(
				[
					[92 - 14 * size, body - 8],
					[112, body - 27 * size],
					[140, body - 10],
					[120 + 56 * size, body + 16 * size, 0.1],
					[134, body + 24 * size],
					[104, body + 26 * size],
				],
				BODY,
			),
			stroke(
				[
					[100, body + 6],
					[92 - 16 * size, body - 10 * size],
					[90 + 8 * size, (body + head) / 2 - 2],
					[x + 3, head],
				],
				17 * size,
				BODY,
				12 * size,
			),
			blob(
				[
					[104, body - 8 * size],
					[134, body - 2],
					[114 + 46 * size, body + 13 * size, 0.1],
					[120, body + 14 * size],
				],
				SHADE,
			),
			solid(
				ellipse(x, head, r, r, BODY),
				blob(
					[
						[x - r * 0.7, head - r * 0.4],
						[x - r - beak, head + r * 0.7, 0.1],
						[x - r * 0.5, head + r * 0.75],
					],
					BODY,
				),
			),
			solid(
				arc(x, head - r * 0.04, r * 0.54, r * 0.32, 3.6, EYE),
				...[-0.36, 0, 0.36].map((dx) =>
					bar(
						[x + r * dx, head + r * 0.16],
						[x + r * dx * 1.5, head + r * (0.44 - Math.abs(dx) * 0.16)],
						3,
						EYE,
					),
				),
			),
			solid(
				blob(
					[
						[x - nest, rim - 8, 0.2],
						[x, rim - 4],
						[x + nest, rim - 8, 0.2],
						[x + nest * 0.6, rim + 12],
						[x - nest * 0.6, rim + 12],
					],
					SHADE,
				),
				...twigs.map(([fromX, fromY, toX, toY]) =>
					stroke(
						[
							[x + nest * fromX, rim + fromY],
							[x + nest * toX, rim + toY],
						],
						4,
						SHADE,
					),
				),
			),
		],
		motion: chain(sway(3, 160), squash(1.01, 0.975)),
		head: { x, y: rim - 3, width: nest * 1.7 },
		neck: { x: 92, y: (body + head) / 2 + 4, width: 34 * size },
	};
};
