/*
 * Draws a turkey whose tail is a fan of leaves. Three fans of the same count and directions lie on
 * one another, each narrower than the last, and the body with wings, beak, wattle and eyes goes in
 * front. The fans grow by the stage's table, the body by size, and both are placed around the same
 * point.
 */
import {
	blob,
	ellipse,
	join,
	placed,
	type Shape,
	solid,
	stroke,
} from "../draw";
import { at, growing, type PlantStage } from "./plant";

/** Its fan of leaves: how many, how long, how far to the sides. */
const FANS: Record<
	PlantStage,
	readonly [count: number, reach: number, sweep: number]
> = {
	1: [3, 32, 34],
	2: [5, 56, 56],
	3: [7, 86, 72],
	4: [9, 110, 82],
	5: [11, 127, 83],
};

/** It puts on its best leaves for every guest and hopes they brought seeds. */
export const turkeyTree = growing([22, 30, 40, 50, 58], (stage, paint) => {
	const [count, reach, sweep] = FANS[stage];
	const size = 0.34 + stage * 0.13;
	// The feet are drawn about 46 below the body's middle, so this keeps them on the ground at 186
	// whatever the size.
	const y = 186 - 46 * size;
	// Leaf width follows the room each leaf has, from about 17.5 at stage 1 to 41.3 at stage 5.
	const spread = (reach * sweep * 0.04) / count + 3;
	/** A leaf in every direction, those to the sides a little shorter. */
	const fan = (from: number, to: number, width: number, fill: string) =>
		solid(
			...Array.from({ length: count }, (_, i) => {
				// Runs evenly from -sweep to sweep. The counts are odd, so one leaf stands
				// upright, and a count of 1 would divide by zero.
				const lean = -sweep + (i * 2 * sweep) / (count - 1);
				// At stage 5 the outermost leaves, at 83 degrees, shrink from 127 to about 97.
				const length = reach * (1 - (Math.abs(lean) / 90) ** 2 * 0.28);
				const half = (width * spread) / 2;
				// from and to are shares of the leaf's length, so the inner fans keep their place
				// on leaves of any length.
				return placed(
					blob(
						[
							[0, -from * length, 0.3],
							[half, -to * length * 0.7],
							[half * 0.8, -to * length * 0.95],
							[0, -to * length],
							[-half * 0.8, -to * length * 0.95],
							[-half, -to * length * 0.7],
						],
						fill,
					),
					at(100, y, lean),
				);
			}),
		);
	const on = (...shapes: Shape[]) =>
		join(...shapes.map((shape) => placed(shape, at(100, y, 0, size))));
	return [
		fan(0, 1, 1.06, paint("#C9553B", "secondary")),
		fan(0.2, 0.8, 0.74, paint("#F2A14A", "primary")),
		fan(0.5, 0.97, 0.34, paint("#FFE4A3", "eye")),
		on(
			blob(
				[
					[0, -58],
					[19, -49],
					[19, -26],
					[21, 6],
					[26, 32],
					[46, 47, 0.2],
					[0, 44],
					[-46, 47, 0.2],
					[-26, 32],
					[-21, 6],
					[-19, -26],
					[-19, -49],
				],
				"#8A5A44",
			),
		),
		on(
			stroke(
				[
					[-10, -2],
					[-12, 16],
					[-18, 32],
				],
				3.4,
				"#6B4233",
				1,
			),
			stroke(
				[
					[12, 2],
					[13, 20],
					[19, 34],
				],
				3.4,
				"#6B4233",
				1,
			),
			stroke(
				[
					[1, 12],
					[0, 26],
					[2, 40],
				],
				3.4,
				"#6B4233",
				1,
			),
		),
		on(
			blob(
				[
					[-7, -32, 0.3],
					[7, -32, 0.3],
					[0, -20, 0.3],
				],
				"#FFC14D",
			),
		),
		on(
			blob(
				[
					[3, -27],
					[9, -18],
					[6, -6],
					[0, -14],
				],
				"#E2453F",
			),
		),
		on(ellipse(-9, -40, 6, 7, "#FFFFFF"), ellipse(9, -40, 6, 7, "#FFFFFF")),
		on(
			ellipse(-8, -39, 2.8, 3.6, "#2E1E24"),
			ellipse(8, -39, 2.8, 3.6, "#2E1E24"),
		),
	];
});
