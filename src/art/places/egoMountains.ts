/*
 * Paints three snowy peaks above a bank of cloud, with a stream, hills, stones and blossoms in
 * front. One table of peaks feeds three passes, body, shade and snow, which measure along the same
 * slopes and so stay aligned when a peak is moved. Stones and blossoms are also built in two
 * passes over the same positions, the second laid on top of the first.
 */
import { blob, ellipse, join, type Point } from "../draw";
import { cloud, faint, land, landscape, sky, spread, way } from "./place";

/**
 * The summit is at x, top; the base lies at foot and reaches half to either side.
 */
type Peak = readonly [x: number, top: number, foot: number, half: number];
/**
 * The feet at y 262 and 268 lie within the cloud band painted later from y 246 to 300, which hides
 * the flat bases. Keep them inside it.
 */
const PEAKS: Peak[] = [
	[58, 134, 262, 104],
	[344, 116, 262, 112],
	[206, 40, 268, 132],
];
/**
 * A point on the left or right slope, with down running from 0 at the summit to 1 at the foot. For
 * the middle peak, side 1 and 0.34 give x 206 + 44.88 and y 40 + 77.52.
 */
const edge = (
	[x, top, foot, half]: Peak,
	side: -1 | 1,
	down: number,
): Point => [x + side * half * down, top + (foot - top) * down, 0];

const peak = (it: Peak, fill: string) =>
	blob([[it[0], it[1], 0.1], edge(it, 1, 1), edge(it, -1, 1)], fill);
/**
 * Covers the right-hand side: down the slope to the foot, then back up a jagged ridge near the
 * middle line.
 */
const shade = (it: Peak, fill: string) => {
	const [x, top, foot, half] = it;
	// Unlike edge, along is a share of the full half width, whatever the height. A point stays
	// inside the peak while along lies between -down and down: 0.2 at 0.72 is 26.4 from the middle
	// of the largest peak, where the slope is 95.04 away.
	const at = (along: number, down: number): Point => [
		x + half * along,
		top + (foot - top) * down,
		0,
	];
	return blob(
		[
			[x, top, 0.1],
			edge(it, 1, 1),
			at(0.12, 1),
			at(0.2, 0.72),
			at(-0.04, 0.5),
			at(0.1, 0.3),
		],
		fill,
	);
};
/**
 * Caps both slopes to about a third of the way down, with a ragged lower edge. Painted after the
 * shade, it covers the top of that too.
 */
const snow = (it: Peak, fill: string) => {
	const [x, top, foot, half] = it;
	const at = (along: number, down: number): Point => [
		x + half * along,
		top + (foot - top) * down,
		0.2,
	];
	return blob(
		[
			[x, top, 0.1],
			edge(it, 1, 0.34),
			at(0.18, 0.28),
			at(0.1, 0.42),
			at(-0.04, 0.3),
			at(-0.14, 0.44),
			edge(it, -1, 0.36),
		],
		fill,
	);
};

const STONES = [
	[384, 468, 34],
	[344, 474, 18],
	[8, 690, 36],
	[46, 700, 18],
	[388, 800, 30],
] as const;
/**
 * Here r is both the half width and the height above a flat base at y, not the radius of a circle.
 */
const stone = (x: number, y: number, r: number, fill: string) =>
	blob(
		[
			[x - r, y, 0.2],
			[x - r * 0.74, y - r * 0.66, 0.5],
			[x - r * 0.06, y - r, 0.5],
			[x + r * 0.7, y - r * 0.6, 0.5],
			[x + r, y, 0.2],
		],
		fill,
	);

/**
 * Five petals 72 degrees apart, the first straight up because y uses the negative cosine. The same
 * turn tilts the petal so that it follows its direction. The pink centres come from a second
 * spread with the same count and box, so change both calls alike or the centres leave their
 * flowers.
 */
const bloom = (x: number, y: number, s: number) =>
	join(
		...[0, 72, 144, 216, 288].map((turn) =>
			ellipse(
				x + 4 * s * Math.sin((turn * Math.PI) / 180),
				y - 4 * s * Math.cos((turn * Math.PI) / 180),
				2.6 * s,
				3.4 * s,
				"#FFF1F4",
				turn,
			),
		),
	);

/** Three peaks, each sure that the evening glow is meant for it. */
export const egoMountains = landscape(({ down, glow }) => [
	sky(down("#5F86C4", "#A9B6DE", "#F5CDD2", "#FFE6CF"), 300),
	ellipse(206, 190, 260, 190, glow("#FFE9D8", 0.8)),
	join(...PEAKS.map((it) => peak(it, down("#F2A8A5", "#D79DBB", "#B9A9D0")))),
	join(...PEAKS.map((it) => shade(it, down("#9A7FB4", "#9D92C4")))),
	join(...PEAKS.map((it) => snow(it, down("#FFF8F2", "#FFE1DA")))),
	join(
		cloud(70, 250, 230, "#FFF4EE", 50),
		cloud(330, 246, 210, "#FFF4EE", 44),
		cloud(210, 264, 230, "#FFF4EE", 34),
		blob(
			[
				[-30, 246, 0],
				[420, 246, 0],
				[420, 300, 0],
				[-30, 300, 0],
			],
			"#FFF4EE",
		),
	),
	faint(
		0.7,
		join(cloud(330, 84, 90, "#FFF4EE", 16), cloud(60, 76, 110, "#FFF4EE", 18)),
	),
	land(
		[
			[-30, 256],
			[110, 274],
			[270, 258],
			[420, 270],
		],
		down("#E4F0C4", "#C2DFB1", "#A5CDA4"),
	),
	way(
		[
			[262, 266, 5],
			[244, 292, 11],
			[262, 326, 15],
			[196, 366, 20],
			[110, 386, 26],
			[60, 432, 34],
			[-50, 462, 46],
		],
		down("#FFFFFF", "#CDEBF2", "#A6D8E6"),
	),
	blob(
		[
			[420, 350, 0],
			[330, 372],
			[250, 470],
			[300, 560],
			[420, 600, 0],
		],
		down("#D3E8B9", "#A9D1A6"),
	),
	blob(
		[
			[-30, 560, 0],
			[70, 556],
			[176, 640],
			[150, 730],
			[-30, 780, 0],
		],
		down("#C9E2B3", "#9DC9A0"),
	),
	blob(
		[
			[420, 650, 0],
			[330, 664],
			[262, 760],
			[280, 850, 0],
			[420, 850, 0],
		],
		down("#BFDCAD", "#8DBE98"),
	),
	join(
		...STONES.map(([x, y, r]) => stone(x, y, r, down("#B5A6CE", "#8E84B8"))),
	),
	join(
		...STONES.map(([x, y, r]) =>
			stone(x - r * 0.08, y - r * 0.44, r * 0.66, "#FFF8F2"),
		),
	),
	join(...spread(26, [6, 316, 386, 836], bloom)),
	join(
		...spread(26, [6, 316, 386, 836], (x, y, s) =>
			ellipse(x, y, 1.8 * s, 1.8 * s, "#F2A3B0"),
		),
	),
]);
