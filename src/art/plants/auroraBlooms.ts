import { blob, type Point, placed, type Shape, solid, stroke } from "../draw";
import { around, at, growing, leaf, type PlantStage } from "./plant";

type Bloom = readonly [x: number, y: number, size: number];
const BLOOMS: Record<PlantStage, Bloom[]> = {
	1: [[100, 150, 0.4]],
	2: [[104, 126, 0.6]],
	3: [
		[74, 128, 0.62],
		[124, 108, 0.8],
	],
	4: [
		[52, 126, 0.68],
		[102, 96, 0.94],
		[150, 122, 0.7],
	],
	5: [
		[34, 128, 0.7],
		[68, 98, 0.86],
		[108, 124, 0.96],
		[138, 92, 0.8],
		[170, 130, 0.66],
	],
};

/** A curtain of light that hangs in folds over the flowers, `height` tall. */
const curtain = (stage: PlantStage, height: number, fill: string): Shape => {
	const half = 12 + stage * 15;
	const folds = [-1, -0.72, -0.4, -0.1, 0.2, 0.5, 0.78, 1];
	const edge = (rise: number) =>
		folds.map((t, i): Point => {
			const fold = (i % 2 ? 1 : -1) * (2 + stage * 1.6);
			const y = 158 - stage * 10 + fold - t * stage * 3;
			return [100 + half * t, y - rise * (1 - t * t * 0.45)];
		});
	return blob([...edge(0), ...edge(height).reverse()], fill);
};

/** By day it saves up the sky, by night it gives it back. */
export const auroraBlooms = growing([18, 26, 40, 54, 70], (stage, paint) => {
	const blooms = BLOOMS[stage];
	const tall = 24 + stage * 14;
	const stem = "#3E4E8C";
	const petals = (length: number, width: number, turn: number, fill: string) =>
		solid(
			...blooms.map(([x, y, size], i) =>
				placed(
					around(7, (a) => leaf(0, 0, length, width, a + turn, fill)),
					at(x, y, i * 23, size),
				),
			),
		);
	return [
		...[
			curtain(stage, tall, paint("#A07BF0", "secondary")),
			curtain(stage, tall * 0.72, paint("#7C9BF0", "secondary")),
			curtain(stage, tall * 0.42, paint("#4FE0B8", "primary")),
		].map((light) => ({ ...light, opacity: 0.45 })),
		solid(
			...blooms.map(([x, y]) =>
				stroke(
					[
						[100, 188],
						[100 + (x - 100) * 0.5, 168],
						[x, y],
					],
					3 + stage,
					stem,
					2.4,
				),
			),
			...blooms.flatMap(([x, y]) =>
				[46, -50].map((turn) =>
					leaf(
						(x + 100) / 2,
						(y + 188) / 2 + 8,
						14 + stage * 3,
						8 + stage,
						(x - 100) * 0.5 + turn,
						stem,
					),
				),
			),
		),
		petals(31, 15, 0, paint("#4FE0B8", "primary")),
		petals(22, 11, 0, paint("#F8FFD9", "eye")),
		petals(9, 5, 25, "#F2A7D8"),
	];
});
