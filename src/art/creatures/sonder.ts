/*
 * Draws a jellyfish bell with lit windows, a small figure in each, and tentacles hanging to the
 * ground. A build per stage sets the bell's size and its window positions. Every window becomes
 * one transform, used first for the frame and then for its occupant, so the two lists must keep
 * the same order. The hem is the common reference for windows, eyes, tentacles and neck.
 */
import {
	BODY,
	bar,
	blob,
	chain,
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
	shift,
	solid,
	squash,
	stroke,
	sway,
} from "../draw";
import type { CreatureRecipe, Stage } from "./creature";

interface Build {
	half: number;
	top: number;
	/**
	 * The y of the bell's lower edge; it rises with the stage, which leaves more room for
	 * tentacles above 176.
	 */
	hem: number;
	/** Windows, seen from the middle of the hem in halves of the bell. */
	windows: readonly (readonly [x: number, y: number])[];
}

/**
 * Window y is negative because it goes up from the hem in half-widths: at stage 1, -1.06 * 44 puts
 * the window at 150 - 46.64 = 103.36.
 */
const BUILDS: Record<Stage, Build> = {
	1: { half: 44, top: 82, hem: 150, windows: [[0, -1.06]] },
	2: {
		half: 50,
		top: 70,
		hem: 142,
		windows: [
			[-0.3, -1],
			[0.3, -1],
		],
	},
	3: {
		half: 58,
		top: 48,
		hem: 136,
		windows: [
			[-0.5, -0.9],
			[0, -1],
			[0.5, -0.9],
		],
	},
	4: {
		half: 66,
		top: 18,
		hem: 122,
		windows: [
			[-0.56, -0.86],
			[0, -0.9],
			[0.56, -0.86],
			[-0.28, -1.24],
			[0.28, -1.24],
		],
	},
	5: {
		half: 74,
		top: -4,
		hem: 112,
		windows: [
			[-0.66, -0.8],
			[-0.22, -0.86],
			[0.22, -0.86],
			[0.66, -0.8],
			[-0.42, -1.22],
			[0, -1.26],
			[0.42, -1.22],
		],
	},
};

/** Who lives behind the windows: someone, a plant, a cat, a lamp, somebody waving. */
const lives: readonly (() => Shape)[] = [
	() => solid(ellipse(0, -1, 3, 3, BODY), ellipse(0, 7, 5, 5, BODY)),
	() =>
		solid(
			ellipse(-2.5, -1, 2, 4, BODY, -30),
			ellipse(2.5, -1, 2, 4, BODY, 30),
			ellipse(0, 6, 3.5, 3, BODY),
		),
	() =>
		blob(
			[
				[-4, -3, 0],
				[-1.5, 0, 0],
				[1.5, 0, 0],
				[4, -3, 0],
				[5, 8, 0.4],
				[-5, 8, 0.4],
			],
			BODY,
		),
	() => solid(bar([0, -8], [0, -2], 1.2, BODY), ellipse(0, 0, 5, 3, BODY)),
	() =>
		solid(
			ellipse(0, 0, 3, 3, BODY),
			ellipse(0, 8, 4.5, 5, BODY),
			bar([3, 5], [6, -4], 2, BODY),
		),
];

/** A moon jellyfish that is a house: behind every window somebody has a life. */
export const sonder: CreatureRecipe = (stage) => {
	const { half, top, hem, windows } = BUILDS[stage];
	// Frames and occupants are both drawn around the origin, so one transform fits both. Enlarging
	// comes before the shift; the other way round, it would also stretch the window's distance
	// from the origin.
	const at = windows.map(([x, y]) =>
		chain(squash(1.3, 1.3, 0, 0), shift(100 + x * half, hem + y * half)),
	);
	// Unlike window positions, y here runs from 0 at the top to 1 at the hem; values just above 1
	// make the scalloped edge.
	const on = (x: number, y: number): Point => [
		100 + x * half,
		top + y * (hem - top),
	];
	// Starts 6 units above the hem so that it overlaps the bell, then sways right, left and right
	// of its foot. The remainder test shades the pair at -0.5 and 0.5, since -0 === 0 holds in
	// JavaScript; 0.2 and 0.85 leave a remainder and get the body fill.
	const tentacle = (x: number, width: number) => {
		const bend = half * 0.07;
		const foot = 100 + x * half * 0.9;
		return stroke(
			[
				[100 + x * half * 0.8, hem - 6],
				[foot + bend, hem + (176 - hem) * 0.3],
				[foot - bend, hem + (176 - hem) * 0.65],
				[foot + bend, 176],
			],
			width,
			x % 0.5 === 0 ? SHADE : BODY,
			width * 0.4,
		);
	};
	// Occupants repeat after five, so at stage 5 the sixth and seventh windows show the first two
	// again. The neck width stops at 140, which matters there alone: 74 * 2 would be 148.
	return {
		shapes: [
			...moving(
				sway(6, 40, hem),
				solid(tentacle(-0.5, 9), tentacle(0.5, 9)),
				solid(
					tentacle(-0.85, 8),
					tentacle(-0.2, 10),
					tentacle(0.2, 10),
					tentacle(0.85, 8),
				),
			),
			blob(
				mirrored([
					on(0.24, 0.01),
					on(0.72, 0.2),
					on(1, 0.64),
					on(1.04, 0.98),
					on(0.78, 1.06),
					on(0.52, 0.98),
					on(0.26, 1.06),
				]),
				BODY,
			),
			solid(
				...at.map((to) =>
					placed(
						blob(
							[
								[-8, -3],
								[0, -11],
								[8, -3],
								[8, 10, 0],
								[-8, 10, 0],
							],
							EYE,
						),
						to,
					),
				),
			),
			solid(
				...at.map((to, i) =>
					placed((lives[i % lives.length] as () => Shape)(), to),
				),
			),
			...eye(100 - half * 0.34, hem - half * 0.34, 11, 12, {
				look: [2, -3],
				pupil: 5.5,
				twin: true,
			}),
			lid(100 - half * 0.34, hem - half * 0.34, 11, 12, 0.16, {
				tilt: -16,
				twin: true,
			}),
		],
		motion: squash(1.03, 0.94),
		head: { x: 100, y: stage === 5 ? 8 : top + 3, width: half },
		neck: { x: 100, y: hem, width: Math.min(half * 2, 140) },
	};
};
