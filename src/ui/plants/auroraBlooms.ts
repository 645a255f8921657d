/*
 * Builds the layers of one plant at five stages of growth. A table of blooms sets the place and
 * size of each flower, and ribbons, stems, leaves and petals are all worked out from it, so moving
 * a bloom moves everything that belongs to it.
 */
import {
	blob,
	type Point,
	placed,
	type Shape,
	solid,
	stroke,
} from "../art/draw";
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

/** A ribbon of light that winds its way up from a flower, thin at both ends. */
const ribbon = (
	[x, y, size]: Bloom,
	stage: PlantStage,
	side: number,
	fill: string,
): Shape => {
	// The height is a share of the room above the bloom, less than the whole even at stage 5: from
	// y = 98 it is 90 × 0.985, about 89, which ends near y = 9.
	const [height, width] = [(y - 8) * (0.06 + stage * 0.185), 7 + stage * 4.4];
	const bends = [0, 0.34, 0.67, 1].map((t, i) => {
		// The sine starts and ends at about 0.13, so the tips are narrow but never shrink to
		// nothing.
		const wide =
			Math.sin(Math.PI * (t * 0.92 + 0.04)) * width * (0.6 + size * 0.5);
		return [
			x + side * (i % 2 ? 15 : -11) * (0.3 + t) + (100 - x) * t * 0.16,
			y - height * t,
			wide,
		] as const;
	});
	// One edge is followed upwards and the other back down, which makes a single outline that
	// doesn't cross itself.
	const edge = (half: number) =>
		bends.map(([bx, by, wide]): Point => [bx + wide * half, by]);
	return blob([...edge(-0.5), ...edge(0.5).reverse()], fill);
};

/** By day it saves up the sky, by night it gives it back. */
export const auroraBlooms = growing([18, 26, 40, 54, 70], (stage, paint) => {
	const blooms = BLOOMS[stage];
	const stem = "#3E4E8C";
	// Neighbouring blooms bend to opposite sides. Calling this with 1 and then -1 makes the two
	// ribbons of a bloom wind against each other.
	const ribbons = (first: 1 | -1, fill: string) =>
		solid(
			...blooms.map((it, i) => ribbon(it, stage, i % 2 ? first : -first, fill)),
		);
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
		{ ...ribbons(1, paint("#A07BF0", "secondary")), opacity: 0.55 },
		{ ...ribbons(-1, paint("#4FE0B8", "primary")), opacity: 0.7 },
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
