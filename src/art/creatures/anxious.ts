/*
 * Draws a hare with one upright and one folded ear. Leaves and ears are shaped around 0, 0, then
 * scaled, turned and moved to their roots, so one leaf shape serves as ear, twig and hiding place.
 * Each stage makes the hare larger and its eyes smaller for its head, while twigs sprout from
 * stage 3 and a ring of leaves closes around it at stage 5.
 */
import {
	BODY,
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
	rotate,
	SHADE,
	shift,
	solid,
	squash,
	stroke,
	sway,
	together,
	twin,
} from "../draw";
import { type CreatureRecipe, grown, type Stage } from "./creature";

/**
 * `ear` and `eyes` come on top of `size`, so a small hare has short ears and big eyes.
 */
const BUILDS: Record<Stage, { size: number; ear: number; eyes: number }> = {
	1: { size: 0.78, ear: 0.68, eyes: 1.16 },
	2: { size: 0.84, ear: 0.82, eyes: 1.1 },
	3: { size: 0.9, ear: 0.9, eyes: 1.06 },
	4: { size: 0.96, ear: 0.96, eyes: 1.03 },
	5: { size: 1.02, ear: 1, eyes: 1 },
};

/** A leaf growing upwards from 0, 0. */
const leaf = (length: number, width: number, fill: string) =>
	blob(
		[
			[-width * 0.25, 0],
			[-width, -length * 0.5],
			[width * 0.1, -length, 0.2],
			[width, -length * 0.5],
			[width * 0.25, 0],
		],
		fill,
	);

/** The other ear has lost heart half way up. */
const foldedEar = (fill: string, width: number) => {
	// Climbs to -62 and comes down again to -26, which makes the fold. The first point must stay
	// at 0, 0, where the ear is attached.
	const spine: Point[] = [
		[0, 0],
		[5, -28],
		[12, -52],
		[30, -62],
		[46, -48],
		[52, -26],
	];
	return stroke(spine, width, fill, width * 0.35);
};

/** A seed-hare, all ears and knees, that gathers leaves to hide in. */
export const anxious: CreatureRecipe = (stage) => {
	const { size, ear, eyes } = BUILDS[stage];
	// Placed in the coordinates of the ear, so a twig is scaled and tilted along with it.
	const twig = (side: number, up: number, turn: number, length: number) =>
		placed(leaf(length, 7, BODY), chain(rotate(turn, 0, 0), shift(side, -up)));
	// Scaling and turning work around 0, 0 and must come before the shift. The shift ends at 87,
	// 88, the same point the ear later swings around, so it does not come off the head.
	const left = chain(squash(ear, ear, 0, 0), rotate(-14, 0, 0), shift(87, 88));
	const right = chain(squash(ear, ear, 0, 0), rotate(8, 0, 0), shift(113, 88));
	const [rx, ry] = [16 * eyes, 18 * eyes];
	// The angle also sets the place: 66 degrees stands at x 139.6 and -66 at 60.4. The fill
	// decides the width, 14 for BODY and 9 for any other.
	const around = (degrees: number, length: number, fill: string) =>
		placed(
			leaf(length, fill === BODY ? 14 : 9, fill),
			chain(rotate(degrees, 0, 0), shift(100 + degrees * 0.6, 178)),
		);

	// The ears come first, behind the head, and the leaves last, in front of the feet. The eyes
	// look inwards with pupils of different size.
	return grown(
		{
			shapes: [
				...moving(
					rotate(-5, 87, 88),
					placed(
						solid(
							leaf(88, 15, BODY),
							...(stage > 2 ? [twig(-4, 40, -46, 34)] : []),
							...(stage > 3 ? [twig(4, 30, 50, 36)] : []),
						),
						left,
					),
					placed(leaf(70, 7, SHADE), left),
				),
				...moving(
					rotate(6, 113, 88),
					placed(
						solid(
							foldedEar(BODY, 20),
							...(stage > 3 ? [twig(14, 52, -8, 34)] : []),
						),
						right,
					),
				),
				solid(
					twin(
						stroke(
							[
								[112, 147],
								[104, 160],
								[112, 172],
							],
							9,
							BODY,
							7,
						),
					),
					twin(ellipse(111, 173, 9, 5, BODY)),
				),
				blob(
					mirrored([
						[102, 72],
						[130, 82],
						[144, 110],
						[128, 142],
						[104, 156],
					]),
					BODY,
				),
				...together(
					eye(82, 110, rx, ry, { look: [4, 1], pupil: 5 * eyes }),
					eye(118, 110, rx, ry, { look: [-4, 2], pupil: 7.5 * eyes }),
				),
				lid(82, 110, rx, ry, 0.12, { tilt: -26, twin: true }),
				...(stage > 1 ? [twin(ellipse(109, 143, 8, 6, SHADE, -24))] : []),
				blob(
					[
						[90, 135, 0],
						[95, 131, 0],
						[100, 135, 0],
						[105, 131, 0],
						[110, 135, 0],
						[105, 134, 0],
						[100, 138, 0],
						[95, 134, 0],
					],
					EYE,
				),
				...(stage > 4
					? [
							solid(
								...[-66, -40, -14, 14, 40, 66].map((a) => around(a, 46, BODY)),
							),
							solid(...[-56, -28, 0, 28, 56].map((a) => around(a, 34, SHADE))),
						]
					: []),
			],
			motion: sway(3, 90),
			head: { x: 100, y: 84, width: 58 },
			neck: { x: 100, y: 146, width: 62 },
		},
		size,
	);
};
