/*
 * Paints wet ground after rain, with a rainbow, a last shower, pools and reeds. The rainbow
 * consists of whole rings centred at y 262, and the land painted later hides their lower part. The
 * pools are drawn in two passes, first a darker copy 1.07 times as large and 2 lower, then the
 * bright surface, so the darker one shows as a rim.
 */
import { blob, ellipse, join, ring, stroke } from "../draw";
import { cloud, faint, land, landscape, sky, spread } from "./place";

/**
 * From the outermost band inwards: each next ring is 9 narrower and 10 lower in radius, from 178
 * by 206 down to 142 by 166.
 */
const RAINBOW = ["#F7B7B2", "#F9D9A8", "#F4F0B8", "#B9E3C6", "#A9CDEB"];
const REED = "#4A8093";
/**
 * At half height the stem has taken 0.3 of its lean, so it bends more towards the tip. reed(30,
 * 704, 92, 16) passes 34.8, 658 and ends at 46, 612, where the head sits, tilted by 8.
 */
const reed = (x: number, y: number, height: number, lean: number) => [
	stroke(
		[
			[x, y],
			[x + lean * 0.3, y - height * 0.5],
			[x + lean, y - height],
		],
		3.4,
		REED,
		1.8,
	),
	ellipse(x + lean, y - height, 4.4, 15, REED, lean * 0.5),
];

/** A still pool; far ones are flatter. */
const pool = (x: number, y: number, r: number, fill: string, size = 1) => {
	// The height share grows with y: at y 372 it is about 0.21 of the width, at y 800 about 0.34.
	const [w, h] = [r * size, r * size * (0.1 + y / 3400)];
	return blob(
		[
			[x - w, y - h * 0.1],
			[x - w * 0.4, y - h],
			[x + w * 0.3, y - h * 0.7],
			[x + w * 0.96, y - h * 0.4],
			[x + w * 0.7, y + h * 0.7],
			[x - w * 0.2, y + h],
		],
		fill,
	);
};
/**
 * Middle and half width. Both passes read these rows, so a moved pool takes its rim along.
 */
const POOLS = [
	[318, 372, 66],
	[50, 428, 64],
	[214, 520, 96],
	[372, 622, 76],
	[96, 700, 108],
	[300, 800, 80],
] as const;

/** The rain is over: pools hold the sky, and light comes back. */
export const sadWorld = landscape(({ down, glow }) => [
	sky(down("#6C99BF", "#9CC0D6", "#D2E1DE", "#FBE9D0"), 300),
	ellipse(316, 220, 230, 170, glow("#FFF0CF", 1)),
	...RAINBOW.map((colour, i) =>
		faint(0.5, ring(150, 262, 178 - i * 9, 206 - i * 10, 9.4, colour)),
	),
	join(
		...spread(26, [-10, 100, 170, 200], (x, y) =>
			stroke(
				[
					[x, y],
					[x - 5, y + 20],
				],
				1.6,
				"#E4F1F6",
				1.2,
			),
		),
	),
	join(cloud(250, 122, 150, "#E9F0F3"), cloud(-6, 74, 130, "#E9F0F3")),
	cloud(92, 100, 210, down("#F6FAFA", "#BFD2DF"), 72),
	land(
		[
			[-30, 226],
			[90, 180],
			[230, 226],
			[420, 212],
		],
		down("#86B1C2", "#BFD6D5"),
		330,
	),
	land(
		[
			[-30, 226],
			[140, 250],
			[320, 208],
			[420, 226],
		],
		down("#74A8B8", "#A5C9CB"),
		340,
	),
	land(
		[
			[-30, 276],
			[120, 262],
			[280, 272],
			[420, 256],
		],
		down("#A3CFCE", "#8CBDC3", "#79AFBA"),
	),
	blob(
		[
			[420, 330, 0],
			[300, 400],
			[196, 420],
			[130, 500],
			[260, 600],
			[420, 620, 0],
		],
		down("#9ACACB", "#7FB5BE"),
	),
	blob(
		[
			[-30, 480, 0],
			[60, 500],
			[170, 590],
			[290, 640],
			[420, 640, 0],
			[420, 850, 0],
			[-30, 850, 0],
		],
		down("#8CC0C6", "#6CA3B2", "#5B93A5"),
	),
	join(...POOLS.map(([x, y, r]) => pool(x, y + 2, r, "#5F9BAC", 1.07))),
	join(...POOLS.map(([x, y, r]) => pool(x, y, r, down("#E4EFE8", "#A6D0DF")))),
	join(
		...reed(14, 690, 120, 8),
		...reed(30, 704, 92, 16),
		...reed(380, 616, 104, -12),
		...reed(366, 624, 76, -8),
		...reed(392, 630, 130, -4),
	),
]);
