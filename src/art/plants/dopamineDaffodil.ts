/*
 * Draws smiling daffodils on stems that share one root. Petals, cup and face are described once
 * around the origin, and a helper copies them to every bloom of the stage. Stems and leaves go
 * first so the flowers cover the stem ends. Sparkles are added from stage 4, at places of their
 * own on the canvas.
 */
import { arc, ellipse, join, placed, type Shape, solid, stroke } from "../draw";
import {
	around,
	at,
	growing,
	halfLeaf,
	leaf,
	type PlantStage,
	sparkle,
} from "./plant";

/**
 * The heart of the flower, its scale, and its lean in degrees.
 */
type Bloom = readonly [x: number, y: number, size: number, turn: number];
/**
 * The stems end at the same x and y, so moving a bloom takes its stem along. At 1.08, a petal 47
 * long comes to about 51.
 */
const BLOOMS: Record<PlantStage, Bloom[]> = {
	1: [[100, 148, 0.36, 0]],
	2: [[104, 112, 0.58, 8]],
	3: [[106, 72, 0.9, 8]],
	4: [
		[70, 62, 0.94, -10],
		[146, 102, 0.74, 12],
	],
	5: [
		[100, 54, 1.08, 0],
		[42, 106, 0.78, -14],
		[158, 110, 0.78, 14],
	],
};
/**
 * Stage 4 takes the first two and stage 5 all five, so the order decides which appear first.
 */
const SPARKS = [
	[24, 36, 10],
	[176, 40, 12],
	[100, 118, 7],
	[186, 66, 6],
	[14, 62, 6],
] as const;

/** The first good news of the year, and it can't keep it to itself. */
export const dopamineDaffodil = growing(
	[16, 22, 30, 44, 56],
	(stage, paint) => {
		const blooms = BLOOMS[stage];
		// Flattens blooms and shapes into one list. Every part must go through here, or it would
		// stay at the origin in full size.
		const all = (...shapes: Shape[]) =>
			solid(
				...blooms.flatMap(([x, y, size, turn]) =>
					shapes.map((shape) => placed(shape, at(x, y, turn, size))),
				),
			);
		const petal = "#FFDD55";
		// The half leaves use the same 47 by 35 and the same turns as the petals, so the shading
		// fits them exactly. Each bump of the cup is turned around the origin first and then moved
		// with its bloom. The pale disc of 16 on the one of 19 leaves a rim of 3. Stage 1 has two
		// green leaves, later stages four.
		return [
			solid(
				...blooms.map(([x, y]) =>
					stroke(
						[
							[100, 188],
							[100 + (x - 100) * 0.24, (188 + y) / 2 + 6],
							[x, y],
						],
						4 + stage,
						"#5FAF6B",
						4 + stage * 0.4,
					),
				),
				...(
					[
						[-22, 1],
						[24, 0.9],
						[-44, 0.7],
						[46, 0.76],
					] as const
				)
					.slice(0, stage === 1 ? 2 : 4)
					.map(([turn, size]) =>
						leaf(
							100,
							188,
							(24 + stage * 15) * size,
							9 + stage * 1.6,
							turn,
							"#5FAF6B",
						),
					),
			),
			all(
				around(6, (turn) => leaf(0, 0, 47, 35, turn, paint(petal, "primary"))),
			),
			all(
				around(6, (turn) =>
					halfLeaf(0, 0, 47, 35, turn, paint("#F6B93B", "secondary")),
				),
			),
			all(
				around(9, (turn) =>
					placed(
						ellipse(0, -18, 7.5, 6, paint("#FF8F45", "eye")),
						at(0, 0, turn),
					),
				),
				ellipse(0, 0, 19, 19, paint("#FF8F45", "eye")),
			),
			all(ellipse(0, 0, 16, 16, "#FFF0C9")),
			all(
				arc(-6.6, -1, 3.4, -3.6, 2, "#7A4A2C"),
				arc(6.6, -1, 3.4, -3.6, 2, "#7A4A2C"),
				arc(0, 4, 5, 4, 2, "#7A4A2C"),
			),
			...(stage > 3
				? [
						join(
							...SPARKS.slice(0, stage === 5 ? 5 : 2).map(([x, y, r]) =>
								sparkle(x, y, r, "#FFF6C9"),
							),
						),
					]
				: []),
		];
	},
);
