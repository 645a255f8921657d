/*
 * Draws a peacock by making one upright feather and copying it around a shared root, then setting
 * the body in front of the fan. Each stage has its own feather count, feather length and opening
 * angle. The finished drawing goes through grown, so the lengths here are those before scaling.
 */
import {
	BODY,
	blob,
	EYE,
	ellipse,
	join,
	type Motion,
	mirrored,
	moving,
	placed,
	rotate,
	SHADE,
	solid,
	squash,
	stroke,
	twin,
} from "../art/draw";
import { type CreatureRecipe, grown, type Stage } from "./creature";

/**
 * Measures for one stage. The feather count must be at least 2, because the fan divides by the
 * count less one.
 */
interface Build {
	size: number;
	feathers: number;
	long: number;
	/** How far the fan opens to each side, in degrees. */
	open: number;
}

const BUILDS: Record<Stage, Build> = {
	1: { size: 0.68, feathers: 3, long: 98, open: 30 },
	2: { size: 0.74, feathers: 4, long: 104, open: 52 },
	3: { size: 0.82, feathers: 5, long: 112, open: 70 },
	4: { size: 0.9, feathers: 7, long: 116, open: 88 },
	5: { size: 0.98, feathers: 9, long: 122, open: 100 },
};

/**
 * Height of the point, at x = 100, where the feathers meet. Feather, fan and motion all turn about
 * it, so they have to share this value.
 */
const ROOT = 136;

/** Opens the fan a little further. */
const spread: Motion = (x, y) => {
	// Measures the angle from straight up, which is why the x offset comes first in atan2. The
	// factor widens it by 9%: a feather at 30 degrees moves to 32.7, one at 0 stays, and the
	// distance from the root is kept.
	const angle = Math.atan2(x - 100, ROOT - y) * 1.09;
	const distance = Math.hypot(x - 100, ROOT - y);
	return [100 + Math.sin(angle) * distance, ROOT - Math.cos(angle) * distance];
};

/** A peacock that need not open its eyes: it knows what it would see. */
export const pride: CreatureRecipe = (stage) => {
	const { size, feathers, long, open } = BUILDS[stage];
	// Spaces the feathers evenly from -open to open, both ends included. Three feathers at 30
	// degrees give -30, 0 and 30; nine at 100 degrees stand 25 apart.
	const fan = Array.from({ length: feathers }, (_, i) =>
		rotate(-open + (i * 2 * open) / (feathers - 1), 100, ROOT),
	);
	const width = 18;
	const feather = blob(
		[
			[96, ROOT],
			[100 - width, ROOT - long * 0.78],
			[100, ROOT - long],
			[100 + width, ROOT - long * 0.78],
			[104, ROOT],
		],
		SHADE,
	);
	// Made on the upright feather, four fifths of the way to its tip, so the same turn that places
	// a feather also carries its spot along. The inner spot is added from stage 2.
	const spot = (r: number, fill: string) =>
		ellipse(100, ROOT - long * 0.8, width * r, width * r * 1.15, fill);
	return grown(
		{
			shapes: [
				...moving(
					spread,
					solid(...fan.map((turn) => placed(feather, turn))),
					join(...fan.map((turn) => placed(spot(0.62, BODY), turn))),
					...(stage > 1
						? [join(...fan.map((turn) => placed(spot(0.28, EYE), turn)))]
						: []),
				),
				solid(
					twin(
						stroke(
							[
								[112, 150],
								[113, 174],
							],
							6,
							BODY,
						),
					),
					twin(ellipse(116, 175, 11, 4, BODY)),
				),
				blob(
					mirrored([
						[106, 58],
						[120, 72],
						[114, 94],
						[136, 112],
						[134, 144],
						[108, 160],
					]),
					BODY,
				),
				solid(
					...[-30, 0, 30].map((turn) =>
						placed(
							blob(
								[
									[98, 62],
									[94, 42],
									[100, 36],
									[106, 42],
									[102, 62],
								],
								BODY,
							),
							rotate(turn, 100, 64),
						),
					),
				),
				twin(
					stroke(
						[
							[84, 72],
							[88, 77],
							[95, 73],
						],
						3,
						EYE,
					),
				),
				blob(
					[
						[95, 78, 0.3],
						[105, 78, 0.3],
						[100, 89, 0.2],
					],
					EYE,
				),
				blob(
					mirrored([
						[104, 116, 0.4],
						[118, 112],
						[122, 128],
						[104, 146],
					]),
					SHADE,
				),
			],
			motion: squash(1.01, 1.02),
			head: { x: 100, y: 62, width: 42 },
			neck: { x: 100, y: 98, width: 40 },
		},
		size,
	);
};
