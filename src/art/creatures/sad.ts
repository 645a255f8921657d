/*
 * Turns a table of per-stage measurements into a weeping droplet with fins, a drip on its head and
 * tears. The recipe looks up one build, derives height, eye position and tear size from its top
 * and half, and places the body outline through a small mapping from fractions to canvas points.
 * The fins have their own motion, which treats the two sides as mirror images.
 */
import {
	BODY,
	blob,
	crescent,
	EYE,
	eye,
	join,
	lid,
	type Motion,
	mirrored,
	moving,
	type Point,
	rotate,
	SHADE,
	type Shape,
	squash,
	sway,
	twin,
} from "../draw";
import type { CreatureRecipe, Stage } from "./creature";

/**
 * Mixes two coordinate systems: drip points are offsets from x 100 and the build's top, while fin
 * points are plain canvas positions on the right side.
 */
interface Build {
	/** Top of the droplet and half its width. */
	top: number;
	half: number;
	/** What drips upwards from the head, seen from its middle. */
	drip: readonly Point[];
	/** The right flipper: first a foot, then a fin, then a wing of rain. */
	fin?: readonly Point[];
}

/**
 * Stage 1 has no fin, and the recipe then leaves out the whole flapping group. From stage 4 the
 * same fin points also yield the smaller inner shape, shrunk to 0.46 about (168, 104).
 */
const BUILDS: Record<Stage, Build> = {
	1: {
		top: 98,
		half: 38,
		drip: [
			[-8, 8],
			[-2, -14],
			[6, -28, 0.3],
			[8, 8],
		],
	},
	2: {
		top: 76,
		half: 47,
		drip: [
			[-9, 6],
			[-6, -22],
			[4, -36],
			[13, -26, 0.4],
			[7, -16],
			[10, 8],
		],
		fin: [
			[134, 150],
			[156, 156],
			[160, 172],
			[138, 176],
		],
	},
	3: {
		top: 60,
		half: 54,
		drip: [
			[-12, 6],
			[-10, -22],
			[0, -38],
			[18, -32, 0.4],
			[8, -20],
			[12, 8],
		],
		fin: [
			[140, 116],
			[170, 126],
			[182, 152, 0.4],
			[160, 150],
			[140, 144],
		],
	},
	4: {
		top: 46,
		half: 60,
		drip: [
			[-14, 8],
			[-16, -20],
			[-2, -40],
			[22, -36, 0.4],
			[10, -20],
			[14, 8],
		],
		fin: [
			[146, 108],
			[176, 92],
			[194, 118],
			[186, 150, 0.3],
			[168, 134],
			[146, 140],
		],
	},
	5: {
		top: 36,
		half: 66,
		drip: [
			[-16, 10],
			[-20, -10],
			[-34, -30, 0.3],
			[-12, -28],
			[0, -46, 0.3],
			[12, -28],
			[34, -30, 0.3],
			[20, -10],
			[16, 10],
		],
		fin: [
			[148, 96],
			[188, 62],
			[204, 86],
			[198, 130, 0.3],
			[180, 114],
			[172, 142, 0.3],
			[156, 124],
			[144, 134],
		],
	},
};

/**
 * Measured from its widest line, at y: 12 units up and 8 down at size 1, so it is 20 tall and 12
 * wide.
 */
const tear = (x: number, y: number, size: number): Shape =>
	blob(
		[
			[x, y - 12 * size, 0.4],
			[x + 6 * size, y],
			[x, y + 8 * size],
			[x - 6 * size, y],
		],
		EYE,
	);

/**
 * The side of x 100 picks the pivot and the direction, so one motion serves both mirrored fins.
 * The fins stay well clear of the middle (their smallest x is 134); a shape across it would be
 * torn between two rotations.
 */
const flap: Motion = (x, y) =>
	x > 100 ? rotate(7, 146, 124)(x, y) : rotate(-7, 54, 124)(x, y);

/** A droplet that grows into a rain spirit. */
export const sad: CreatureRecipe = (stage) => {
	const { top, half, drip, fin } = BUILDS[stage];
	const height = 176 - top;
	// Scales the tears with the body: 1 at stage 3, where half is 54, and about 1.22 at stage 5.
	const size = half / 54;
	const eyeX = 100 - half * 0.42;
	const eyeY = top + height * 0.44;
	const [rx, ry] = [13 + stage * 1.4, 15 + stage * 1.4];
	// Maps x in half-widths from the middle and y as a fraction of the height, so y 0 is the
	// build's top and y 1 is 176.
	const on = (x: number, y: number): Point => [
		100 + x * half,
		top + y * height,
	];
	// Drip points without a roundness get 1. The second tear, from stage 4, sits at 200 minus the
	// first one's x, which is its mirror image about 100.
	return {
		shapes: [
			...(fin
				? moving(
						flap,
						twin(blob(fin, BODY)),
						...(stage > 3
							? [
									twin(
										blob(
											fin.map(
												([x, y]): Point => [
													168 + (x - 168) * 0.46,
													104 + (y - 104) * 0.46,
												],
											),
											SHADE,
										),
									),
								]
							: []),
					)
				: []),
			...moving(
				sway(-5, 60, top + 20),
				blob(
					drip.map(([x, y, r]): Point => [100 + x, top + y, r ?? 1]),
					BODY,
				),
			),
			blob(
				mirrored([
					on(0.07, -0.02),
					on(0.55, 0.1),
					on(0.98, 0.5),
					on(0.94, 0.84),
					on(0.45, 1),
				]),
				BODY,
			),
			blob(
				mirrored([on(0.1, 0.76), on(0.44, 0.8), on(0.42, 0.93), on(0.1, 0.97)]),
				SHADE,
			),
			...eye(eyeX, eyeY, rx, ry, {
				look: [rx * 0.2, -ry * 0.08],
				pupil: rx * 0.54,
				twin: true,
			}),
			lid(eyeX, eyeY, rx, ry, 0.2, { tilt: -26, twin: true }),
			crescent(100, top + height * 0.69, half * 0.16, -half * 0.1, EYE),
			join(
				tear(eyeX - rx * 0.6, eyeY + ry + 6 * size, size),
				...(stage > 3
					? [tear(200 - eyeX + rx * 0.6, eyeY + ry + 6 * size, size)]
					: []),
			),
		],
		motion: squash(1.05, 0.94),
		head: { x: 100, y: top + 3, width: half * 1.4 },
		neck: { x: 100, y: top + height * 0.72, width: half * 1.94 },
	};
};
