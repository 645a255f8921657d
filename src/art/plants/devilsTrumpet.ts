/*
 * Draws a bush of upright trumpet flowers. One flower is described once, around its own foot at
 * the origin, and a helper stamps each of its parts onto every bloom of the stage. Stems and
 * leaves are drawn straight on the canvas, and each stem ends at the foot of its bloom. The flower
 * parts follow in order: horn, shaded side, green cup, dark mouth and the dots in it.
 */
import {
	blob,
	ellipse,
	type Point,
	placed,
	type Shape,
	solid,
	stroke,
} from "../draw";
import { at, growing, leaf, type PlantStage } from "./plant";

/**
 * The foot on the canvas, a scale, and a lean in degrees where negative is left.
 */
type Bloom = readonly [x: number, y: number, size: number, turn: number];
/** The foot of each trumpet; it opens upwards. */
const BLOOMS: Record<PlantStage, Bloom[]> = {
	1: [[100, 170, 0.34, 8]],
	2: [[102, 146, 0.58, 10]],
	3: [
		[112, 122, 0.82, 16],
		[84, 138, 0.56, -20],
	],
	4: [
		[100, 112, 1, 2],
		[72, 128, 0.74, -36],
		[128, 130, 0.74, 36],
	],
	5: [
		[100, 108, 1.14, 0],
		[70, 118, 0.84, -34],
		[130, 118, 0.84, 34],
		[66, 150, 0.54, -62],
		[134, 150, 0.54, 62],
	],
};
/**
 * Drawn upright with the foot at the origin, so it opens towards negative y. It is 96 tall at size
 * 1 and about 33 at the 0.34 of stage 1.
 */
const HORN: Point[] = [
	[-5, 4],
	[-7, -40],
	[-27, -68],
	[-40, -92, 0],
	[-16, -78, 0.5],
	[0, -96, 0],
	[16, -78, 0.5],
	[40, -92, 0],
	[27, -68],
	[7, -40],
	[5, 4],
];
/**
 * From [16, -78] to [7, -40] these are the same points as in HORN, which keeps the shadow on the
 * horn's right edge. The first points cut back up through the inside.
 */
const SIDE: Point[] = [
	[5, 4, 0],
	[2, -40],
	[10, -76, 0],
	[16, -78, 0.5],
	[40, -92, 0],
	[27, -68],
	[7, -40],
];

/** It sounds worse than it is. It only plays at night, and softly. */
export const devilsTrumpet = growing([18, 26, 40, 52, 60], (stage, paint) => {
	const blooms = BLOOMS[stage];
	// Repeats the given shapes for every bloom, moved, turned and scaled. Parts passed through
	// here stay in step with each other.
	const all = (...shapes: Shape[]) =>
		solid(
			...blooms.flatMap(([x, y, size, turn]) =>
				shapes.map((shape) => placed(shape, at(x, y, turn, size))),
			),
		);
	const green = "#3F7A66";
	// The middle of a stem has made only a fifth of the way sideways, so it rises first and leans
	// out late. Leaves number stage + 1 up to the five in the list, so stages 4 and 5 have the
	// same count. Full-size leaves start 4 higher than the small ones.
	return [
		solid(
			...blooms.map(([x, y]) =>
				stroke(
					[
						[100, 188],
						[100 + (x - 100) * 0.2, (188 + y) / 2 + 6],
						[x, y],
					],
					4 + stage * 1.5,
					green,
					4 + stage * 0.5,
				),
			),
			...(
				[
					[-70, 1],
					[68, 1],
					[-104, 0.8],
					[102, 0.8],
					[-40, 0.9],
				] as const
			)
				.slice(0, stage + 1)
				.map(([turn, size]) =>
					leaf(
						100,
						180 - (size === 1 ? 4 : 0),
						(20 + stage * 8) * size,
						12 + stage * 2.6,
						turn,
						green,
					),
				),
		),
		all(blob(HORN, paint("#8A4FC0", "primary"))),
		all(blob(SIDE, paint("#5B3096", "secondary"))),
		all(
			blob(
				[
					[-9, 6],
					[-10, -12, 0.2],
					[-3, -8, 0.3],
					[0, -18, 0.2],
					[4, -8, 0.3],
					[10, -12, 0.2],
					[9, 6],
				],
				green,
			),
		),
		all(
			blob(
				[
					[-22, -72, 0.4],
					[0, -66],
					[22, -72, 0.4],
					[0, -81],
				],
				"#2E1A57",
			),
		),
		all(
			...(
				[
					[-9, -84, 3.6],
					[1, -91, 4.4],
					[11, -83, 3.4],
				] as const
			).map(([x, y, r]) => ellipse(x, y, r, r, paint("#FFD9F2", "eye"))),
		),
	];
});
