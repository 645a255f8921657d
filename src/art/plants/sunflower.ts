/*
 * Draws sunflowers with two rings of petals behind a dark, seeded disc. Stems and leaves form the
 * lowest layer. The back ring is turned by 14 degrees, about half of the 27.7 between two of its
 * 13 petals, so it shows through the gaps of the front ring.
 */
import { ellipse, join, placed, type Shape, solid, stroke } from "../draw";
import { around, at, growing, leaf, type PlantStage } from "./plant";

type Head = readonly [x: number, y: number, size: number, turn: number];
const HEADS: Record<PlantStage, Head[]> = {
	1: [[100, 146, 0.24, 0]],
	2: [[102, 108, 0.44, 10]],
	3: [[104, 72, 0.76, 6]],
	4: [
		[104, 58, 0.98, 4],
		[48, 122, 0.44, -20],
	],
	5: [
		[100, 67, 1.16, 0],
		[36, 130, 0.54, -24],
		[166, 134, 0.5, 22],
	],
};

/** Wherever the light is, it has already seen it. */
export const sunflower = growing([16, 22, 30, 42, 56], (stage, paint) => {
	const heads = HEADS[stage];
	const all = (...shapes: Shape[]) =>
		solid(
			...heads.flatMap(([x, y, size, turn]) =>
				shapes.map((shape) => placed(shape, at(x, y, turn, size))),
			),
		);
	const green = "#5BA25C";
	// The height of the main head sets that of the leaves: at stage 3 the lowest is at 188 - 116 ×
	// 0.3 × 0.8 = 160.16.
	const [, top] = heads[0] as Head;
	// Side stems start at 170, on the main stem, and sag by 16 on their way. The leaves number one
	// more than the stage, but no more than four.
	return [
		solid(
			...heads.map(([x, y], i) =>
				stroke(
					[
						[100, i ? 170 : 188],
						[100 + (x - 100) * 0.4, (188 + y) / 2 + (i ? 16 : 0)],
						[x, y],
					],
					4 + stage * 1.3,
					green,
					4 + stage * 0.5,
				),
			),
			...(
				[
					[-58, 0.3],
					[62, 0.46],
					[-66, 0.6],
					[60, 0.72],
				] as const
			)
				.slice(0, Math.min(stage + 1, 4))
				.map(([turn, up]) =>
					leaf(
						100,
						188 - (188 - top) * up * 0.8,
						16 + stage * 7,
						12 + stage * 3.4,
						turn,
						green,
					),
				),
		),
		all(
			around(13, (turn) =>
				leaf(0, 0, 55, 21, turn + 14, paint("#F59A2E", "secondary")),
			),
		),
		all(
			around(13, (turn) =>
				leaf(0, 0, 50, 18, turn, paint("#FFD23F", "primary")),
			),
		),
		all(ellipse(0, 0, 26, 26, "#7A4A2F")),
		all(ellipse(-1, -1, 19, 19, "#5E3626")),
		join(
			...heads.flatMap(([x, y, size, turn]) =>
				[0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14].map((i) => {
					// Turning by 2.4 radians, about 137.5 degrees, and growing with the square
					// root spreads the seeds evenly. The last lies about 21.3 from the middle,
					// within the disc's 26; the 0.4 keeps the first off the centre.
					const [a, r] = [i * 2.4, 5.6 * Math.sqrt(i + 0.4)];
					return placed(
						ellipse(
							Math.cos(a) * r,
							Math.sin(a) * r,
							2.1,
							2.1,
							paint("#FFC46B", "eye"),
						),
						at(x, y, turn, size),
					);
				}),
			),
		),
	];
});
