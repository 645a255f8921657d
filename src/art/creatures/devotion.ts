/*
 * Draws a candle with a face that grows into a branched candlestick. A table gives the main
 * candle's top and half width and the reach of its arms, and the other heights are derived from
 * that top, so the face rises with the candle. Each arm becomes a left and a right side candle,
 * and that one list of positions feeds the branches, the flames and the crystals.
 */
import {
	arc,
	BODY,
	blob,
	EYE,
	ellipse,
	eye,
	join,
	mirrored,
	moving,
	SHADE,
	type Shape,
	solid,
	squash,
	stroke,
	sway,
	together,
} from "../draw";
import type { CreatureRecipe, Stage } from "./creature";

/** The main candle, and how far its arms reach. */
const CANDLES: Record<Stage, { top: number; half: number; arms: number[] }> = {
	1: { top: 114, half: 30, arms: [] },
	2: { top: 90, half: 30, arms: [] },
	3: { top: 74, half: 29, arms: [54] },
	4: { top: 62, half: 28, arms: [48, 78] },
	5: { top: 50, half: 28, arms: [52, 86] },
};

/**
 * x, y is the foot of the flame; it rises 38 * size above that, and the inner flame a little over
 * half as high.
 */
const flame = (x: number, y: number, size: number): Shape[] => [
	blob(
		[
			[x, y - 38 * size, 0.2],
			[x + 9 * size, y - 18 * size],
			[x + 8 * size, y - 2 * size],
			[x, y + 3 * size],
			[x - 9 * size, y - 3 * size],
			[x - 9 * size, y - 16 * size],
		],
		SHADE,
	),
	blob(
		[
			[x, y - 20 * size, 0.2],
			[x + 4 * size, y - 7 * size],
			[x, y],
			[x - 4 * size, y - 7 * size],
		],
		EYE,
	),
];

/**
 * Two crystals a side candle, 10 to either side, hanging from y + 32, just under the dish at y +
 * 28.
 */
const crystals = (sides: readonly { x: number; y: number }[]) =>
	join(
		...sides.flatMap(({ x, y }) =>
			[-10, 10].map((dx) =>
				blob(
					[
						[x + dx, y + 32, 0.2],
						[x + dx + 4, y + 44],
						[x + dx, y + 50],
						[x + dx - 4, y + 44],
					],
					SHADE,
				),
			),
		),
	);

/** A candle with eyes only for its flame, and then for more and more of them. */
export const devotion: CreatureRecipe = (stage) => {
	const { top, half, arms } = CANDLES[stage];
	const eyeY = top + 32;
	// Later arms stand 6 higher. At stage 5 the candles are at x 48 and 152, y 90, then x 14 and
	// 186, y 84. Stages 1 and 2 have no arms, so the list is empty and nothing is drawn for it.
	const sides = arms.flatMap((reach, i) =>
		[-1, 1].map((side) => ({ x: 100 + side * reach, y: top + 40 - i * 6 })),
	);
	// The main flame grows from 0.96 to 1.2; at stage 5 its tip is at y 2.4, close to the top of
	// the box.
	const flames = [
		flame(100, top - 2, 0.9 + stage * 0.06),
		...sides.map(({ x, y }) => flame(x, y - 4, 0.7)),
	];
	// Branches start at 100, 150, inside the main candle, so they need no joint. The neck seat is
	// held at y 162 or above, which matters at stage 1, where eyeY + 28 would be 174; there it
	// also sits to the right, at x 122.
	return {
		shapes: [
			...moving(sway(6, 40, top), ...together(...flames)),
			solid(
				...sides.flatMap(({ x, y }) => [
					stroke(
						[
							[100, 150],
							[100 + (x - 100) * 0.6, 158],
							[x, 140],
							[x, y + 26],
						],
						8,
						BODY,
					),
					ellipse(x, y + 28, 14, 5, BODY),
					stroke(
						[
							[x, y],
							[x, y + 28],
						],
						14,
						BODY,
					),
				]),
				blob(
					mirrored([
						[100 + half * 0.4, top + 3],
						[100 + half, top - 2, 0.5],
						[98 + half, top + 30],
						[98 + half, 166],
						[100 + half + 22, 168, 0.5],
						[100 + half + 14, 178],
					]),
					BODY,
				),
			),
			...(stage === 5 ? [crystals(sides)] : []),
			blob(
				[
					[100 - half, top - 2, 0.4],
					[100, top + 5],
					[100 + half, top - 2, 0.4],
					[96 + half, top + 20],
					[90 + half, top + 9],
					[100, top + 12],
					[112 - half, top + 10],
					[107 - half, top + 28],
					[101 - half, top + 12],
				],
				SHADE,
			),
			...eye(88, eyeY, 11, 13, { look: [2, -5], pupil: 5, twin: true }),
			arc(100, eyeY + 19, 6, 4, 3, EYE),
		],
		motion: squash(1, 0.985),
		head: { x: 100, y: top + 2, width: half * 2 },
		neck: {
			x: stage === 1 ? 122 : 100,
			y: Math.min(eyeY + 28, 162),
			width: half * 2,
		},
	};
};
