/*
 * Paints green hills under two moons, with crystals and a bright pool. The shapes run from far to
 * near, and the crystals come in two groups so that hills can be painted between them. The pool is
 * drawn twice around the same middle, first at 1.1 times its size in a darker colour, which leaves
 * a rim around the lighter one. Star sizes cycle through three steps by index, and positions come
 * from a fixed formula, so the scene is the same on each call.
 */
import { blob, ellipse, join, type Point, stroke } from "../draw";
import { faint, land, landscape, sky, spread } from "./place";

/**
 * The foot is centred on x, y and width counts to one side only. A negative lean tips the top to
 * the left.
 */
type Crystal = readonly [
	x: number,
	y: number,
	width: number,
	height: number,
	lean: number,
];
/**
 * The foot stays put while the shoulders move by lean and the tip by 1.2 times lean. [353, 264,
 * 19, 112, 3] stands on x 334 to 372 with its tip at 356.6, 152.
 */
const crystal = ([x, y, w, h, lean]: Crystal, fill: string) =>
	blob(
		[
			[x - w, y, 0],
			[x - w * 0.9 + lean, y - h * 0.76, 0],
			[x + lean * 1.2, y - h, 0],
			[x + w * 0.9 + lean, y - h * 0.7, 0],
			[x + w, y, 0],
		],
		fill,
	);
/**
 * Shares the tip, right shoulder and right foot with crystal, so the darker face fits its outline
 * exactly. A change to those three points has to be made in both.
 */
const facet = ([x, y, w, h, lean]: Crystal, fill: string) =>
	blob(
		[
			[x + w * 0.1, y, 0],
			[x + w * 0.1 + lean, y - h * 0.64, 0],
			[x + lean * 1.2, y - h, 0],
			[x + w * 0.9 + lean, y - h * 0.7, 0],
			[x + w, y, 0],
		],
		fill,
	);

/**
 * The order matters: the first six are painted before the near ground, the last four after the
 * hills and the pool. A new far crystal belongs before index 6, and the four slice calls must then
 * move their bound as well.
 */
const CRYSTALS: Crystal[] = [
	[18, 262, 12, 60, -10],
	[64, 268, 11, 52, 12],
	[40, 266, 17, 96, -3],
	[326, 264, 11, 54, -12],
	[380, 262, 13, 66, 10],
	[353, 264, 19, 112, 3],
	[10, 596, 15, 70, -8],
	[34, 600, 11, 42, 9],
	[384, 690, 18, 96, 6],
	[354, 694, 12, 52, -10],
];

/**
 * Climbs to 20 s above its foot, then hooks right and back down. Both stroke widths scale with s
 * too, so distant curls get thinner as well as smaller.
 */
const curl = (x: number, y: number, s: number) =>
	stroke(
		[
			[x, y],
			[x - 2 * s, y - 12 * s],
			[x + 4 * s, y - 20 * s],
			[x + 11 * s, y - 16 * s],
			[x + 8 * s, y - 10 * s],
		],
		3 * s,
		"#4FA088",
		1.6 * s,
	);

/** Where the moon looks at itself. */
const pool = (size: number, fill: string) =>
	blob(
		(
			[
				[-88, -4],
				[-40, -36],
				[44, -30],
				[92, 2],
				[40, 34],
				[-50, 30],
			] as const
		).map(([x, y]): Point => [206 + x * size, 486 + y * size]),
		fill,
	);

/** Jade hills under two moons, and neither minds the other. */
export const envyWorld = landscape(({ down, glow }) => [
	sky(down("#2A7180", "#53A89B", "#A3DAAE", "#EDF7C6"), 300),
	join(
		...spread(16, [6, 14, 384, 150], (x, y, _, i) =>
			ellipse(x, y, 1 + (i % 3) * 0.5, 1.1 + (i % 3) * 0.5, "#E8F8D8"),
		),
	),
	ellipse(232, 122, 140, 160, glow("#F2FBD2", 0.8, 0.1)),
	ellipse(232, 122, 43, 46, "#F8FDE2"),
	faint(
		0.5,
		join(
			ellipse(220, 108, 8, 8, "#DDEFC4"),
			ellipse(248, 134, 11, 11, "#DDEFC4"),
			ellipse(222, 142, 5, 5, "#DDEFC4"),
		),
	),
	ellipse(128, 96, 17, 18, "#E4F5CC"),
	land(
		[
			[-30, 186],
			[90, 212],
			[240, 182],
			[420, 206],
		],
		down("#5FB79B", "#B5E1B4"),
		330,
	),
	land(
		[
			[-30, 244],
			[130, 218],
			[280, 250],
			[420, 226],
		],
		down("#4DA48E", "#96D0A6"),
		340,
	),
	join(
		...CRYSTALS.slice(0, 6).map((it) =>
			crystal(it, down("#E6FBDD", "#63C3A2")),
		),
	),
	join(
		...CRYSTALS.slice(0, 6).map((it) => facet(it, down("#93E0BC", "#3F9F86"))),
	),
	land(
		[
			[-30, 258],
			[110, 272],
			[280, 260],
			[420, 254],
		],
		down("#9EDBAC", "#84CDA4", "#70BE99"),
	),
	blob(
		[
			[420, 360, 0],
			[350, 376],
			[284, 450],
			[270, 540],
			[420, 620, 0],
		],
		down("#90D4A8", "#74C09B"),
	),
	blob(
		[
			[-30, 440, 0],
			[60, 452],
			[146, 560],
			[120, 650],
			[-30, 700, 0],
		],
		down("#88CFA5", "#66B493"),
	),
	blob(
		[
			[420, 600, 0],
			[340, 620],
			[280, 730],
			[290, 850, 0],
			[420, 850, 0],
		],
		down("#7CC7A0", "#4F9F86"),
	),
	blob(
		[
			[-30, 690, 0],
			[50, 694],
			[120, 770],
			[126, 850, 0],
			[-30, 850, 0],
		],
		down("#78C49E", "#4F9F86"),
	),
	pool(1.1, "#5FB294"),
	pool(1, down("#DDF6CE", "#A5E0C0", "#86D0B4")),
	join(
		ellipse(206, 474, 26, 9, "#FAFEE8"),
		ellipse(210, 488, 17, 2.4, "#FAFEE8"),
		ellipse(202, 496, 10, 1.8, "#FAFEE8"),
	),
	join(
		...CRYSTALS.slice(6).map((it) => crystal(it, down("#D2F6D8", "#63C3A2"))),
	),
	join(...CRYSTALS.slice(6).map((it) => facet(it, down("#8BDDB9", "#3F9F86")))),
	join(...spread(11, [8, 330, 376, 800], curl)),
]);
