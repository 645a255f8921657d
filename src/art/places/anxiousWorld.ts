/*
 * Paints a landscape from the sky downwards, each nearer strip of land covering the foot of the
 * one behind. Tufts, tall dandelion clocks and drifting seeds go on top. The clocks are painted in
 * three passes over one table, as stems, pale discs and spokes, so that shapes of a kind can be
 * joined.
 */
import { ellipse, join, stroke } from "../draw";
import { cloud, faint, land, landscape, sky, spread, tuft } from "./place";

/**
 * A white line pointing away from x,y, starting at the distance near and ending at far.
 */
const ray = (
	x: number,
	y: number,
	near: number,
	far: number,
	turn: number,
	width: number,
) => {
	// Turn is in degrees clockwise from straight up: 0 gives 0,-1 and 90 gives 1,0, as y grows
	// downwards.
	const [dx, dy] = [
		Math.sin((turn * Math.PI) / 180),
		-Math.cos((turn * Math.PI) / 180),
	];
	return stroke(
		[
			[x + dx * near, y + dy * near],
			[x + dx * far, y + dy * far],
		],
		width,
		"#FFFFFF",
		width * 2.6,
	);
};
/**
 * One longer ray at 200 hangs down and a little left as the stalk; the other four fan out above
 * it, 38 degrees apart.
 */
const seed = (x: number, y: number, s: number) => [
	ray(x, y, 0, 13 * s, 200, 0.9 * s),
	...[-60, -22, 16, 54].map((turn) => ray(x, y, 0, 11 * s, turn, 0.8 * s)),
];

/**
 * Foot x and y, height, lean and radius of the head. The first has its head at 60,410 and its
 * stem's middle at 33,485; only a tenth of the lean is used by half height, so the bend is mostly
 * near the top.
 */
const CLOCKS = [
	[30, 560, 150, 30, 30],
	[52, 590, 96, 26, 21],
	[372, 500, 120, 12, 24],
	[352, 740, 176, 26, 33],
] as const;

/** A windy morning. Everything bends and nothing breaks. */
export const anxiousWorld = landscape(({ down, glow }) => [
	sky(down("#86CBD0", "#BCE4D7", "#EAF2CB", "#FFF3C4"), 300),
	ellipse(112, 180, 230, 170, glow("#FFFBDC", 1)),
	ellipse(112, 164, 32, 35, "#FFFEF2"),
	join(
		cloud(300, 106, 140, "#FFFFFF", 40),
		cloud(46, 92, 90, "#FFFFFF", 26),
		cloud(208, 56, 70, "#FFFFFF", 16),
	),
	land(
		[
			[-30, 214],
			[100, 210],
			[270, 178],
			[420, 226],
		],
		down("#93CFBB", "#CFEBCB"),
		330,
	),
	land(
		[
			[-30, 206],
			[80, 214],
			[250, 250],
			[420, 208],
		],
		down("#7FC2A9", "#BFE3BE"),
		340,
	),
	land(
		[
			[-30, 262],
			[120, 276],
			[290, 258],
			[420, 266],
		],
		down("#CDEBBB", "#A9D9AB", "#94CCA1"),
	),
	land(
		[
			[-30, 372],
			[60, 352],
			[170, 384],
			[300, 340],
			[420, 356],
		],
		down("#D3EEBD", "#B2DEB0", "#9CD1A5", "#93CBA0"),
	),
	land(
		[
			[-30, 470],
			[90, 508],
			[220, 462],
			[330, 480],
			[420, 452],
		],
		down("#C9EAB8", "#A5D7A9", "#8EC89D", "#88C499"),
	),
	land(
		[
			[-30, 612],
			[70, 590],
			[190, 640],
			[310, 590],
			[420, 610],
		],
		down("#BCE4B1", "#95CCA1", "#7FBE96"),
	),
	land(
		[
			[-30, 740],
			[100, 776],
			[250, 732],
			[420, 760],
		],
		down("#ABDAA9", "#78B592"),
	),
	join(
		...spread(18, [4, 326, 386, 826], (x, y, s) => tuft(x, y, s, "#74B592")),
	),
	join(
		...CLOCKS.map(([x, y, h, lean]) =>
			stroke(
				[
					[x, y],
					[x + lean * 0.1, y - h * 0.5],
					[x + lean, y - h],
				],
				3.6,
				"#6BAA8C",
				2,
			),
		),
	),
	faint(
		0.55,
		join(
			...CLOCKS.map(([x, y, h, lean, r]) =>
				ellipse(x + lean, y - h, r, r * 1.04, "#FFFFFF"),
			),
		),
	),
	join(
		...CLOCKS.flatMap(([x, y, h, lean, r]) =>
			Array.from({ length: 15 }, (_, i) =>
				ray(x + lean, y - h, r * 0.2, r * 0.94, i * 24, r * 0.035),
			),
		),
	),
	join(...spread(8, [150, 90, 400, 430], seed).flat()),
]);
