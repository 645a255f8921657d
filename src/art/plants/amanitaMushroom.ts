import { blob, ellipse, join, type Point, placed, type Shape } from "../draw";
import { at, growing, type PlantStage } from "./plant";

/** The foot of a mushroom, its size, its lean. */
type Mushroom = readonly [x: number, size: number, turn: number];

const FAMILY: Record<PlantStage, Mushroom[]> = {
	1: [[100, 0.3, 0]],
	2: [[100, 0.52, -4]],
	3: [
		[96, 0.78, -4],
		[146, 0.34, 10],
	],
	4: [
		[52, 0.5, -10],
		[104, 0.98, 2],
		[162, 0.38, 10],
	],
	5: [
		[52, 0.58, -8],
		[151, 0.6, 8],
		[100, 1.16, 0],
		[76, 0.28, -6],
		[128, 0.25, 6],
	],
};

const STEM: Point[] = [
	[-13, 0, 0.4],
	[-9, -50],
	[-10, -92, 0],
	[10, -92, 0],
	[9, -50],
	[14, 0, 0.4],
	[0, 3],
];
const SKIRT: Point[] = [
	[-12, -74, 0.2],
	[12, -74, 0.2],
	[19, -60, 0.4],
	[8, -62, 0.3],
	[0, -57, 0.4],
	[-8, -62, 0.3],
	[-19, -60, 0.4],
];
const CAP: Point[] = [
	[0, -146],
	[38, -134],
	[60, -96],
	[56, -84],
	[0, -78],
	[-56, -84],
	[-60, -96],
	[-38, -134],
];
const UNDER: Point[] = [
	[57, -106],
	[60, -96],
	[56, -84],
	[0, -78],
	[-56, -84],
	[-60, -96],
	[-57, -104],
	[-30, -94],
	[10, -92],
];
const DOTS = [
	[-30, -116, 8, 7],
	[2, -128, 10, 7.5],
	[34, -116, 8, 8],
	[8, -104, 7, 5.5],
	[-46, -98, 4.5, 4.5],
	[-14, -99, 4, 3],
	[48, -98, 4, 4.5],
] as const;

/** Small, round and sure of itself; soon the whole family is there. */
export const amanitaMushroom = growing([18, 28, 48, 66, 78], (stage, paint) => {
	const all = (shapes: readonly Shape[]) =>
		join(
			...FAMILY[stage].map(([x, size, turn]) =>
				placed(join(...shapes), at(x, 187, turn, size)),
			),
		);
	return [
		all([blob(STEM, "#FFF4E4")]),
		all([blob(SKIRT, "#EBD8C6")]),
		all([blob(CAP, paint("#F0584F", "primary"))]),
		all([blob(UNDER, paint("#C73A45", "secondary"))]),
		all(
			DOTS.map(([x, y, rx, ry]) =>
				ellipse(x, y, rx, ry, paint("#FFFBF2", "eye")),
			),
		),
	];
});
