/*
 * Draws a pup in a box that turns into a house over five stages. Everything hangs on the rim: the
 * pup is measured from its middle, and the box reaches from it down to y 177. The home comes in
 * two parts, one behind the head and one before it, and the front part hides where the pup ends.
 */
import {
	BODY,
	bar,
	blob,
	EYE,
	ellipse,
	eye,
	holding,
	lid,
	mirrored,
	moving,
	type Point,
	SHADE,
	type Shape,
	shift,
	solid,
	squash,
	twin,
} from "../draw";
import type { CreatureRecipe, Stage } from "./creature";

/** The rim of the box, half its width, and the size of the pup. */
const BUILDS: Record<Stage, { rim: number; half: number; pup: number }> = {
	1: { rim: 142, half: 44, pup: 0.78 },
	2: { rim: 132, half: 54, pup: 0.9 },
	3: { rim: 122, half: 62, pup: 1 },
	4: { rim: 128, half: 66, pup: 1.06 },
	5: { rim: 134, half: 74, pup: 1.04 },
};

/**
 * A third entry of 0.06 keeps the corners almost square, unlike the soft outlines of the pup.
 */
const board = (points: readonly (readonly [number, number])[], fill: string) =>
	blob(
		points.map(([x, y]): Point => [x, y, 0.06]),
		fill,
	);

/** A pup that waits in a cardboard box, until the box has become a home. */
export const abandonment: CreatureRecipe = (stage) => {
	// A smaller `rim` lies higher and makes a deeper box: 35 units at stage 1, 55 at stage 3.
	const { rim, half, pup } = BUILDS[stage];
	// Pup coordinates start at the middle of the rim, with negative y above it. At stage 1, 12 and
	// -48 become 109.36 and 104.56. The rounding `r` is not scaled.
	const on = (x: number, y: number, r = 1): Point => [
		100 + x * pup,
		rim + y * pup,
		r,
	];
	// The same place without its rounding, for calls that take x and y separately. The cast
	// restores the pair that `slice` widens to a plain array.
	const put = (x: number, y: number) =>
		on(x, y).slice(0, 2) as [number, number];
	const [left, right] = [100 - half, 100 + half];

	const ears = twin(
		blob(
			[
				on(12, -48),
				on(34, -54),
				on(52, -34),
				on(58, -6),
				on(46, 2),
				on(36, -12),
				on(30, -30),
			],
			BODY,
		),
	);
	// The ears squash around the point that is also returned as the head's place, so change both
	// together.
	const head = [
		...moving(squash(1.04, 0.9, 100, rim - 46 * pup), ears),
		blob(mirrored([on(4, -54), on(24, -48), on(32, -20), on(27, 10)]), BODY),
		...eye(...put(-14, -20), 12.5 * pup, 14 * pup, {
			look: [2.5 * pup, -4 * pup],
			pupil: 6.6 * pup,
			twin: true,
		}),
		lid(...put(-14, -20), 12.5 * pup, 14 * pup, 0.12, {
			tilt: -24,
			twin: true,
		}),
		ellipse(...put(0, -5), 6 * pup, 4 * pup, SHADE),
	];
	const paws = twin(ellipse(...put(19, 1), 10 * pup, 7 * pup, BODY));

	const box = board(
		[
			[left, rim],
			[right, rim],
			[right - 4, 177],
			[left + 4, 177],
		],
		SHADE,
	);
	// Listed before the box, which covers their inner ends.
	const flaps = twin(
		board(
			[
				[right - 2, rim - 2],
				[right + 20, rim + 10],
				[right + 17, rim + 17],
				[right - 4, rim + 6],
			],
			BODY,
		),
	);
	const arrow = (x: number): Shape =>
		solid(
			board(
				[
					[x, rim + 16],
					[x + 8, rim + 25],
					[x - 8, rim + 25],
				],
				EYE,
			),
			bar([x, rim + 24], [x, rim + 36], 5, EYE),
		);
	// The uprights lean inwards by 3 on the way down, to follow the narrowing box.
	const slats = solid(
		bar([left - 2, rim], [right + 2, rim], 5, BODY),
		bar([left, rim + 18], [right, rim + 18], 3, BODY),
		bar([left + 2, rim + 36], [right - 2, rim + 36], 3, BODY),
		bar([left + 3, rim], [left + 6, 177], 7, BODY),
		bar([right - 3, rim], [right - 6, 177], 7, BODY),
	);
	// `top` is the ridge. The eaves lie 56 lower and reach 22 beyond the box. At stage 4 the posts
	// end at y 60, inside the slope of the roof, which is drawn over them.
	const roof = (top: number) =>
		board(
			[
				[100, top],
				[right + 22, top + 56],
				[right + 14, top + 68],
				[100, top + 22],
				[left - 14, top + 68],
				[left - 22, top + 56],
			],
			BODY,
		);

	// All five entries are built on each call, with the measures of the current stage, and one is
	// picked. Stage 5 has no box: the pup gets a body and stands in a doorway with fixed
	// coordinates from 48 to 152.
	const home: Record<Stage, [behind: Shape[], before: Shape[]]> = {
		1: [[], [flaps, box]],
		2: [[], [flaps, box, twin(arrow(80)), paws]],
		3: [[], [box, slats, paws]],
		4: [
			[
				solid(
					bar([left + 4, 60], [left + 4, rim], 7, BODY),
					bar([right - 4, 60], [right - 4, rim], 7, BODY),
				),
				roof(10),
			],
			[box, slats, paws],
		],
		5: [
			[
				board(
					[
						[left, 62],
						[100, 18],
						[right, 62],
						[right, 178],
						[left, 178],
					],
					SHADE,
				),
				roof(0),
				blob(
					[
						[48, 177, 0],
						[48, 96],
						[100, 54],
						[152, 96],
						[152, 177, 0],
					],
					EYE,
				),
			],
			[
				blob(mirrored([on(12, 0), on(28, 20), on(30, 41)]), BODY),
				board(
					[
						[152, 92],
						[168, 98],
						[168, 184],
						[152, 178],
					],
					BODY,
				),
			],
		],
	};
	const [behind, before] = home[stage];
	return {
		shapes: [...holding(...behind), ...head, ...holding(...before)],
		motion: shift(0, stage < 5 ? 8 : 3),
		head: { x: 100, y: rim - 46 * pup, width: 58 * pup },
		neck: { x: 100, y: rim - 5, width: 60 * pup },
	};
};
