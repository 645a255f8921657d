/*
 * Builds small separate pictures: ground, kite, letter, nest, clouds and a raindrop. Each exported
 * function returns a new list of shapes in a coordinate box of its own, in painting order from
 * back to front. Helpers draw a part once around the origin or from a few numbers, and the
 * pictures then place or repeat it. They share no changing state, so they can be called in any
 * order.
 */
import {
	blob,
	ellipse,
	join,
	type Motion,
	type Point,
	placed,
	type Shape,
	solid,
	squash,
	stroke,
} from "./draw";
import { at, leaf, sparkle } from "./plants/plant";

/**
 * Drawn around the origin so that it can be placed, turned and scaled by its middle. The notch and
 * the lower tip are the two points with a 0, unlike the rounded rest. The kite and the letter both
 * use it.
 */
const heart = (fill: string) =>
	blob(
		[
			[0, -5, 0],
			[5, -10],
			[12, -6],
			[10, 2],
			[0, 10, 0],
			[-10, 2],
			[-12, -6],
			[-5, -10],
		],
		fill,
	);

/** The earth that a plant stands in, 130 × 30. */
export const plantGround = (): Shape[] => [
	ellipse(65, 17, 58, 12, "#5E463F"),
	ellipse(65, 13.5, 56, 10.5, "#8E6C5C"),
	ellipse(65, 14.5, 40, 6.4, "#775748"),
	join(
		...(
			[
				[22, 16, 3.4],
				[102, 18, 4],
				[111, 12, 2.6],
				[34, 8, 2.4],
			] as const
		).map(([x, y, r]) => ellipse(x, y, r, r * 0.7, "#B99A86")),
	),
	solid(
		leaf(14, 12, 11, 5, -24, "#7FB98A"),
		leaf(15, 12, 13, 5, 8, "#7FB98A"),
		leaf(117, 16, 12, 5, 22, "#7FB98A"),
		leaf(115, 16, 10, 5, -12, "#7FB98A"),
	),
];

/** It carries kind words up to where the wind is. */
export const kite = (): Shape[] => {
	// Close to where the kite's two diagonals cross. All four panels end here, so moving it shifts
	// every inner seam together.
	const middle: Point = [55, 29, 0];
	// A triangle from two neighbouring corners to the middle.
	const panel = (a: Point, b: Point, fill: string) =>
		blob([a, b, middle], fill);
	// Corners in clockwise order, each used by two panels, so the outline stays closed when one is
	// moved. `as const` keeps them tuples; as plain number arrays they would not fit `Point`.
	const [top, right, foot, left] = [
		[60, 3, 0],
		[95, 33, 0],
		[45, 71, 0],
		[20, 24, 0],
	] as const;
	// Two leaves from the same knot, half a turn apart.
	const bow = (x: number, y: number, turn: number) =>
		solid(
			leaf(x, y, 9, 8, turn, "#F3AD37"),
			leaf(x, y, 9, 8, turn + 180, "#F3AD37"),
		);
	// The tail starts at y 70, just inside the lower corner at 71, and is drawn first so that the
	// panels cover its end. The heart comes last because it lies across all the seams.
	return [
		stroke(
			[
				[45, 70],
				[32, 78],
				[40, 87],
				[26, 92],
				[12, 97],
			],
			1.8,
			"#6C6A86",
		),
		solid(bow(35, 77, 60), bow(35, 90, 100), bow(18, 95, 66)),
		panel(top, right, "#F7C05A"),
		panel(right, foot, "#EF7B77"),
		panel(foot, left, "#F6A09A"),
		panel(left, top, "#8D97E4"),
		placed(heart("#FFFFFF"), at(57, 33, 24, 1.2)),
	];
};

/** An open envelope with a heart for a seal, 100 × 100. */
export const letter = (): Shape[] => [
	blob(
		[
			[50, 22, 0.3],
			[90, 48, 0.2],
			[90, 88, 0.1],
			[10, 88, 0.1],
			[10, 48, 0.2],
		],
		"#E6D3AE",
	),
	blob(
		[
			[22, 34, 0.1],
			[78, 34, 0.1],
			[78, 74, 0],
			[22, 74, 0],
		],
		"#FFFFFF",
	),
	join(
		stroke(
			[
				[31, 44],
				[50, 44],
				[69, 44],
			],
			2.4,
			"#D9D2DF",
		),
		stroke(
			[
				[31, 51],
				[46, 51],
				[60, 51],
			],
			2.4,
			"#D9D2DF",
		),
	),
	blob(
		[
			[10, 48, 0],
			[50, 74, 0.3],
			[90, 48, 0],
			[90, 86, 0.3],
			[86, 90, 0.3],
			[14, 90, 0.3],
			[10, 86, 0.3],
		],
		"#FBF1DC",
	),
	blob(
		[
			[12, 89, 0.2],
			[44, 64, 0.6],
			[56, 64, 0.6],
			[88, 89, 0.2],
		],
		"#EEDDBB",
	),
	placed(heart("#E8524F"), at(50, 72)),
	join(sparkle(24, 17, 10, "#FFEFA8"), sparkle(79, 13, 7, "#FFEFA8")),
];

/** A nest that waits for an egg, 100 × 100. */
export const nest = (): Shape[] => {
	// Starts at (x, y) and spans dx and dy, where a negative dx runs to the left. The middle is
	// pushed 3 down to give a slight sag: 14, 66, 34, 10 passes through (31, 74) and ends at (48,
	// 76).
	const twig = (x: number, y: number, dx: number, dy: number, fill: string) =>
		stroke(
			[
				[x, y],
				[x + dx * 0.5, y + dy * 0.5 + 3],
				[x + dx, y + dy],
			],
			3.4,
			fill,
			1.6,
		);
	// The loose twigs at the sides come before the bowl, so only their outer ends stick out. The
	// pale lining is smaller than the dark opening and lies 3 lower, which leaves a deeper shadow
	// along the far rim. Light twigs, then dark ones, are woven over the front.
	return [
		{ ...ellipse(50, 88, 42, 6, "#1F1A2E"), opacity: 0.14 },
		solid(
			twig(16, 58, -12, -10, "#8B6440"),
			twig(84, 58, 13, -9, "#8B6440"),
			twig(24, 78, -15, 2, "#8B6440"),
			twig(78, 78, 15, 3, "#8B6440"),
			blob(
				[
					[6, 56],
					[50, 46],
					[94, 56],
					[82, 82],
					[50, 90],
					[18, 82],
				],
				"#A97D50",
			),
		),
		ellipse(50, 56, 37, 11, "#6E4D33"),
		ellipse(50, 59, 29, 7.4, "#E9CFA0"),
		solid(
			...(
				[
					[14, 66, 34, 10],
					[40, 78, 36, -4],
					[54, 72, 32, -8],
					[22, 76, 28, 9],
					[62, 84, 18, -8],
					[10, 60, 20, 7],
				] as const
			).map(([x, y, dx, dy]) => twig(x, y, dx, dy, "#CFA270")),
		),
		solid(
			...(
				[
					[30, 70, 30, 5],
					[60, 78, 26, -10],
					[16, 72, 18, 10],
					[44, 86, 22, -3],
				] as const
			).map(([x, y, dx, dy]) => twig(x, y, dx, dy, "#8B6440")),
		),
		solid(
			leaf(80, 58, 18, 9, 34, "#86BD85"),
			leaf(82, 60, 15, 8, 76, "#86BD85"),
		),
	];
};

/**
 * Overlapping ellipses in one colour, 0.8 as high as wide, that read as one soft mass. A radius of
 * 86 at y 84 reaches from 15.2 to 152.8.
 */
const heap = (
	points: readonly (readonly [number, number, number])[],
	fill: string,
) => solid(...points.map(([x, y, r]) => ellipse(x, y, r, r * 0.8, fill)));

/** Two heaps above, two below, 450 × 212; one colour for all if it is given. */
export const rainCloud = (fill?: string): Shape[] => {
	// A given colour fills both names, so the drawing below needs no second path for a plain
	// silhouette.
	const [light, dark] = fill ? [fill, fill] : ["#E9EAF4", "#E4E4EE"];
	// The lower heaps overlap the upper ones, and in each pair the dark right side overlaps the
	// light left. Together they span x 2 to 448 and y 4.4 to 211.2, just inside the box; a larger
	// radius at the edge would leave it.
	return [
		heap(
			[
				[160, 84, 86],
				[100, 108, 60],
			],
			light,
		),
		heap(
			[
				[274, 78, 92],
				[340, 112, 62],
			],
			dark,
		),
		heap(
			[
				[72, 146, 70],
				[150, 152, 72],
				[220, 156, 66],
			],
			light,
		),
		heap(
			[
				[376, 148, 72],
				[300, 152, 74],
				[236, 164, 56],
			],
			dark,
		),
	];
};

/**
 * Runs from the lower left over the top to the right and back along a base at y 210. The bands
 * below shrink towards that same height, so the two numbers belong together.
 */
const CLOUD: Point[] = [
	[8, 168],
	[30, 118],
	[82, 108],
	[112, 44],
	[190, 14],
	[262, 30],
	[302, 66],
	[372, 66],
	[402, 112],
	[442, 140],
	[430, 196],
	[376, 210, 0.6],
	[70, 210, 0.6],
	[20, 204],
];

/** Six bands of colour under one another's edges, and sparkles, 450 × 212. */
export const vividCloud = (): Shape[] => [
	...["#F505B1", "#FFB039", "#59E1FF", "#377BFF", "#DF18FF", "#18FF4B"].map(
		(fill, i) => {
			// Each band is narrower by 0.13 and lower by 0.155 than the one before, held at the
			// base. The first keeps its full size, and the sixth has 0.35 of the width and 0.225
			// of the height. An eighth band would get a negative height factor, -0.085.
			const shrink: Motion = squash(
				1 - i * 0.13,
				1 - i * 0.155,
				225 + i * 2,
				210,
			);
			// The largest band goes first and smaller ones lie on top, so the colours are listed
			// from the outer edge inwards. In reverse order the big one would hide the rest.
			return placed(blob(CLOUD, fill), shrink);
		},
	),
	join(
		...(
			[
				[120, 84, 15],
				[214, 46, 19],
				[330, 96, 16],
				[82, 164, 12],
				[256, 136, 13],
				[388, 160, 14],
				[172, 176, 9],
			] as const
		).map(([x, y, r]) => sparkle(x, y, r, "#fff")),
	),
];

/** One long drop, 16 × 52. */
export const rainDrop = (fill = "#DAEDFF"): Shape[] => [
	{
		...blob(
			[
				[8, 0, 0.1],
				[12, 22],
				[15.6, 39],
				[8, 52],
				[0.4, 39],
				[4, 22],
			],
			fill,
		),
		opacity: 0.94,
	},
];
