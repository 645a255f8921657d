/*
 * Draws a figure under a willow-like crown, placed by fractions of the tree's height and reach so
 * that one layout serves the five stages. Hanging strands sway apart from the crown, and a moth
 * flutters beside it. More leaves come after stage 2, and a bird sits on top at stage 5.
 */
import {
	BODY,
	blob,
	crescent,
	EYE,
	ellipse,
	eye,
	mirrored,
	moving,
	SHADE,
	shift,
	solid,
	squash,
	stroke,
	sway,
	twin,
} from "../art/draw";
import type { CreatureRecipe } from "./creature";

/**
 * Each number in ends lifts one pair of strands off the ground, so a larger number means a shorter
 * strand. The length of the list sets how many pairs there are.
 */
const TREES = {
	1: { top: 104, reach: 32, ends: [20] },
	2: { top: 82, reach: 44, ends: [14, 30] },
	3: { top: 58, reach: 56, ends: [22, 8, 38] },
	4: { top: 36, reach: 68, ends: [14, 34, 10, 40] },
	5: { top: 18, reach: 82, ends: [16, 4, 32, 10] },
};

const moth = (x: number, y: number, size: number) =>
	solid(
		twin(ellipse(x - 7 * size, y - 4 * size, 7 * size, 5 * size, SHADE, 35), x),
		twin(
			ellipse(x - 5 * size, y + 4 * size, 5 * size, 4 * size, SHADE, -35),
			x,
		),
		ellipse(x, y, 2 * size, 7 * size, SHADE),
	);

/**
 * Returns a plain array of body and eye, so the caller spreads it into its shapes.
 */
const bird = (x: number, y: number) => [
	blob(
		[
			[x - 26, y - 12, 0.2],
			[x - 8, y - 14],
			[x + 4, y - 24],
			[x + 14, y - 16],
			[x + 24, y - 13, 0.1],
			[x + 14, y - 9],
			[x + 4, y + 4],
			[x - 10, y + 2],
		],
		BODY,
	),
	ellipse(x + 6, y - 15, 2.4, 2.8, EYE),
];

/** Somebody under a willow of hair, with one eye out for what flew away. */
export const wistful: CreatureRecipe = (stage) => {
	const { top, reach, ends } = TREES[stage];
	const height = 176 - top;
	// Turns a fraction of the height into a y value, 0 at the crown's top and 1 at 176. At stage
	// 1, at(0.5) is 140.
	const at = (part: number) => top + height * part;
	const strands = ends.flatMap((end, i) => {
		// Steps the pairs inwards without reaching the middle, which leaves the face open. At
		// stage 2 they hang 40 and about 27 from the centre line.
		const x = reach * (1 - i / (ends.length + 1.4)) - 4;
		return [-1, 1].flatMap((side) => {
			// The right strand of a pair ends 6 higher than the left, so the hair isn't an exact
			// mirror image. An end of 30 gives feet at 140 and 134.
			const foot = 170 - end - (side > 0 ? 6 : 0);
			return [
				stroke(
					[
						[100 + side * x * 0.92, at(0.3)],
						[100 + side * x, at(0.5)],
						[100 + side * x, foot],
					],
					9,
					BODY,
					5,
				),
				ellipse(100 + side * x, foot, 5.5, 11, BODY),
			];
		});
	});
	// Eye radius, from 11.2 at stage 1 to 20 at stage 5. The pupil's look and the mouth are
	// multiples of it.
	const r = 9 + stage * 2.2;
	const [x, y] = [100 + r * 0.2, at(0.52)];
	const leaf = (side: number, along: number, down: number) =>
		ellipse(
			100 + side * reach * along,
			at(down),
			reach * 0.035,
			reach * 0.13,
			SHADE,
			side * -18,
		);
	return {
		shapes: [
			blob(
				mirrored([
					[100 + reach * 0.46, at(0.34)],
					[100 + reach * 0.46, at(0.64)],
					[100 + reach * 0.26, at(0.8)],
					[100 + reach * 0.36, 175, 0.5],
					[100 + reach * 0.1, 175, 0.5],
				]),
				BODY,
			),
			...eye(x, y, r, r * 1.1, { look: [r * 0.36, -r * 0.1] }),
			crescent(x - r * 0.1, y + r * 1.5, r * 0.4, r * 0.22, SHADE),
			...moving(sway(-9, height), solid(...strands)),
			blob(
				[
					[100, top, 0.8],
					[100 + reach * 0.66, at(0.05)],
					[100 + reach, at(0.32)],
					[100 + reach * 0.9, at(0.48), 0.4],
					[100 + reach * 0.66, at(0.4), 0.6],
					[100 + reach * 0.4, at(0.5), 0.4],
					[100 + reach * 0.1, at(0.4), 0.6],
					[100 - reach * 0.34, at(0.56), 0.4],
					[100 - reach * 0.64, at(0.42), 0.6],
					[100 - reach * 0.9, at(0.5), 0.4],
					[100 - reach, at(0.32)],
					[100 - reach * 0.66, at(0.05)],
				],
				BODY,
			),
			solid(
				...[-1, 1].flatMap((side) => [
					leaf(side, 0.3, 0.16),
					leaf(side, 0.62, 0.24),
					...(stage > 2 ? [leaf(side, 0.42, 0.34)] : []),
				]),
			),
			...(stage === 5 ? bird(100 - reach * 0.5, top + 6) : []),
			...moving(shift(-6, 7), moth(104 + reach, top + 4, 0.9 + stage * 0.1)),
		],
		motion: squash(1, 0.98),
		head: { x: 100, y: top + 6, width: reach * 1.2 },
		neck: { x: 100, y: at(0.6), width: reach * 1.1 },
	};
};
