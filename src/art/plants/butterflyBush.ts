import {
	blob,
	ellipse,
	join,
	placed,
	type Shape,
	solid,
	stroke,
} from "../draw";
import { at, growing, leaf, type PlantStage } from "./plant";

/** The tip of each flower spike. */
const SPIKES: Record<PlantStage, (readonly [x: number, y: number])[]> = {
	1: [[108, 134]],
	2: [
		[82, 112],
		[124, 104],
	],
	3: [
		[56, 100],
		[104, 66],
		[148, 94],
	],
	4: [
		[34, 104],
		[72, 60],
		[124, 50],
		[164, 92],
	],
	5: [
		[20, 118],
		[44, 66],
		[86, 30],
		[134, 32],
		[168, 72],
		[182, 124],
	],
};
/** Half of its flowers are butterflies. Which half changes. */
export const butterflyBush = growing([18, 30, 46, 58, 72], (stage, paint) => {
	const spikes = SPIKES[stage];
	const reach = 0.34 + stage * 0.02;
	/** Florets along the upper part of a branch, large below and small at the tip. */
	const florets = (dx: number, dy: number, size: number, fill: string) =>
		solid(
			...spikes.flatMap(([x, y]) =>
				Array.from({ length: 9 }, (_, i) => {
					const t = (i / 8) * reach;
					const r = (2.4 + stage * 1.15) * (0.5 + i * 0.11) * size;
					const side = (i % 2 ? 1 : -1) * r * 0.46;
					return ellipse(
						x + (100 - x) * t * 0.7 + side + dx,
						y + (188 - y) * t + dy,
						r,
						r * 0.9,
						fill,
					);
				}),
			),
		);
	const wings: Shape[] = [
		blob(
			[
				[0, 0, 0.3],
				[6, -13],
				[17, -12],
				[14, -1],
			],
			paint("#FFE07A", "eye"),
		),
		blob(
			[
				[0, 0, 0.3],
				[13, 1],
				[12, 10],
				[4, 10],
			],
			paint("#FFE07A", "eye"),
		),
	];
	const butterflies = spikes.map(
		([x, y], i) =>
			[
				x + (100 - x) * 0.12 + (i % 2 ? -13 : 13),
				y + 2 + (i % 3) * 13,
				0.44 + stage * 0.08,
				i % 2 ? -22 : 20,
			] as const,
	);
	const body = ellipse(0, 0, 1.6, 7, "#5A3B66");
	const green = "#6AA57C";
	return [
		solid(
			...spikes.map(([x, y]) =>
				stroke(
					[
						[100, 188],
						[100 + (x - 100) * 0.2, 150 - (150 - y) * 0.3],
						[x + (100 - x) * 0.1, y + 12],
					],
					3 + stage * 0.7,
					green,
					3,
				),
			),
			...spikes.flatMap(([x]) => [
				leaf(
					100 + (x - 100) * 0.14,
					168,
					18 + stage * 5,
					8 + stage * 1.5,
					(x - 100) * 0.9 + 12,
					green,
				),
				leaf(
					100 + (x - 100) * 0.2,
					156,
					14 + stage * 4,
					7 + stage,
					(x - 100) * 0.8 - 20,
					green,
				),
			]),
		),
		florets(1.5, 2, 1.16, paint("#7B57BE", "secondary")),
		florets(-0.8, -1, 0.86, paint("#B48CEB", "primary")),
		join(
			...butterflies.flatMap(([x, y, size, turn]) =>
				wings.flatMap((wing) =>
					[wing, placed(wing, (px, py) => [-px, py])].map((it) =>
						placed(it, at(x, y, turn, size)),
					),
				),
			),
		),
		join(
			...butterflies.map(([x, y, size, turn]) =>
				placed(body, at(x, y, turn, size)),
			),
		),
	];
});
