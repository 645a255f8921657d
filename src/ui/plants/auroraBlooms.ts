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
		[34, 122, 0.7],
		[70, 92, 0.86],
		[112, 112, 0.96],
		[144, 82, 0.8],
		[172, 124, 0.66],
	],
};

/** A curtain of light: it rises from `low`, waving, and frays at the top. */
const curtain = (
	from: number,
	to: number,
	low: number,
	high: number,
	fill: string,
): Shape => {
	const step = (to - from) / 6;
	const top: Point[] = [0, 1, 2, 3, 4, 5, 6].map((i) => [
		from + i * step,
		high + (i % 2 ? 16 : 0) + Math.abs(i - 3) * 5,
		0.7,
	]);
	const foot: Point[] = [6, 5, 4, 3, 2, 1, 0].map((i) => [
		from + i * step + 4,
		low + (i % 2 ? -10 : 2),
		1,
	]);
	return blob([...top, ...foot], fill);
};

/** By day it saves up the sky, by night it gives it back. */
export const auroraBlooms = growing([18, 26, 40, 54, 70], (stage, paint) => {
	const blooms = BLOOMS[stage];
	const half = 8 + stage * 15;
	const high = 150 - stage * 29;
	const all = (make: (size: number) => Shape) =>
		solid(
			...blooms.map(([x, y, size], i) =>
				placed(make(size), at(x, y, i * 23, size)),
			),
		);
	return [
		{
			...curtain(
				100 - half,
				100 + half * 0.7,
				158 - stage * 5,
				high,
				paint("#A98BF2", "secondary"),
			),
			opacity: 0.6,
		},
		{
			...curtain(
				100 - half * 0.7,
				100 + half,
				170 - stage * 4,
				high + 10 + stage * 4,
				paint("#63E3C2", "primary"),
			),
			opacity: 0.66,
		},
		solid(
			...blooms.map(([x, y]) =>
				stroke(
					[
						[100, 188],
						[100 + (x - 100) * 0.5, 168],
						[x, y],
					],
					3 + stage,
					"#3E4E8C",
					2.4,
				),
			),
			...blooms.flatMap(([x, y]) => [
				leaf(
					(x + 100) / 2,
					(y + 188) / 2 + 8,
					14 + stage * 3,
					8 + stage,
					(x - 100) * 0.5 + 46,
					"#3E4E8C",
				),
				leaf(
					(x + 100) / 2,
					(y + 188) / 2 + 10,
					14 + stage * 3,
					8 + stage,
					(x - 100) * 0.5 - 50,
					"#3E4E8C",
				),
			]),
		),
		all(() =>
			around(7, (turn) =>
				leaf(0, 0, 31, 15, turn, paint("#63E3C2", "primary")),
			),
		),
		all(() =>
			around(7, (turn) => leaf(0, 0, 22, 11, turn, paint("#F8FFD9", "eye"))),
		),
		all(() => around(7, (turn) => leaf(0, 0, 9, 5, turn + 25, "#F2A7D8"))),
	];
});
