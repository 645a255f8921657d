/*
 * Draws one ant in fixed coordinates and lets a single factor per stage shrink the result, while
 * the load on its back is picked from a table. The load comes first in the list, so the body is
 * painted over it. Head and neck anchors are computed apart from the shapes and have to follow the
 * same scaling.
 */
import {
	arc,
	BODY,
	blob,
	box,
	crescent,
	EYE,
	ellipse,
	eye,
	join,
	moving,
	rotate,
	SHADE,
	type Shape,
	scaled,
	shift,
	solid,
	stroke,
} from "../draw";
import type { CreatureRecipe, Stage } from "./creature";

const SIZES = { 1: 0.56, 2: 0.66, 3: 0.76, 4: 0.86, 5: 0.96 };

/** What the ant brings home, from a crumb to the home itself; it rests on y 108. */
const LOADS: Record<Stage, () => Shape[]> = {
	1: () => [
		blob(
			[
				[92, 106],
				[88, 84],
				[106, 72],
				[128, 80],
				[132, 102],
				[112, 112],
			],
			SHADE,
		),
		join(ellipse(102, 92, 3, 2.5, BODY), ellipse(116, 86, 2.5, 2, BODY)),
	],
	2: () => [
		blob(
			[
				[106, 112, 0.3],
				[76, 84],
				[82, 44],
				[128, 14, 0.2],
				[146, 62],
				[130, 98],
			],
			SHADE,
		),
		stroke(
			[
				[107, 112],
				[108, 74],
				[122, 34],
			],
			5,
			BODY,
			1,
		),
	],
	3: () => [
		solid(box(66, 84, 90, 26, SHADE), box(74, 56, 80, 26, SHADE)),
		solid(
			box(76, 90, 80, 4, BODY),
			box(76, 98, 80, 4, BODY),
			box(84, 62, 70, 4, BODY),
			box(84, 70, 70, 4, BODY),
		),
	],
	// Rows start 28 apart and each crate is 24 high, which leaves a gap of 4 that keeps the crates
	// distinct although they share one colour. The lowest row ends at 84 + 24 = 108.
	4: () => [
		solid(
			box(62, 84, 44, 24, SHADE),
			box(110, 84, 44, 24, SHADE),
			box(84, 56, 44, 24, SHADE),
			box(64, 28, 44, 24, SHADE),
			box(112, 28, 44, 24, SHADE),
		),
	],
	// The window bars are centred by hand: 112 + 24 / 2 - 3 / 2 = 122.5 across, and 66 + 22 / 2 -
	// 3 / 2 = 75.5 down. Move the pane and both need working out again.
	5: () => [
		box(66, 46, 86, 64, SHADE),
		solid(
			box(130, -2, 14, 34, BODY),
			blob(
				[
					[52, 52, 0.1],
					[109, 4, 0.1],
					[166, 52, 0.1],
				],
				BODY,
			),
			box(78, 70, 20, 40, BODY),
		),
		box(112, 66, 24, 22, EYE),
		solid(box(122.5, 66, 3, 22, BODY), box(112, 75.5, 24, 3, BODY)),
	],
};

/**
 * The shin bends at a point halfway between knee and foot, so leg(112, 156, 164) passes x 160 on
 * its way to the ground at 176.
 */
const leg = (hip: number, knee: number, foot: number) =>
	stroke(
		[
			[hip, 138],
			[knee, 134],
			[(knee + foot) / 2, 158],
			[foot, 176],
		],
		7,
		BODY,
		5,
	);

/** An ant under way, with more on its back each time. */
export const diligence: CreatureRecipe = (stage) => {
	const size = SIZES[stage];
	// The six legs form two sets of three that turn by 7 degrees in opposite directions about the
	// same pivot, which makes the gait. The anchors scale about 100, 176: at size 0.56 the head
	// lands at x 67.5, y 136.8. The neck width would be 16.8 there, so the floor of 21 takes over,
	// as it does at stage 2.
	return {
		shapes: scaled(
			[
				...moving(shift(0, 3), ...LOADS[stage]()),
				...moving(
					rotate(7, 100, 130),
					solid(leg(82, 56, 56), leg(104, 116, 110), leg(112, 156, 164)),
				),
				...moving(
					rotate(-7, 100, 130),
					solid(leg(86, 74, 76), leg(98, 92, 88), leg(116, 136, 138)),
				),
				...moving(
					rotate(-10, 40, 110),
					solid(
						stroke(
							[
								[34, 112],
								[24, 92],
								[6, 88],
							],
							5,
							BODY,
						),
						stroke(
							[
								[46, 110],
								[46, 86],
								[30, 74],
							],
							5,
							BODY,
						),
					),
				),
				solid(
					ellipse(42, 130, 28, 26, BODY),
					ellipse(96, 128, 27, 19, BODY),
					ellipse(154, 128, 36, 27, BODY, 6),
				),
				...eye(30, 126, 9, 11, { look: [-2, 0], twin: 42 }),
				arc(40, 143, 7, 4, 2.8, EYE),
				crescent(158, 146, 22, 6, SHADE, 4),
			],
			size,
		),
		motion: shift(0, -2),
		head: { x: 100 - 58 * size, y: 176 - 70 * size, width: 46 * size },
		neck: {
			x: 100 - 30 * size,
			y: 176 - 46 * size,
			width: Math.max(21, 30 * size),
			tilt: 60,
		},
	};
};
