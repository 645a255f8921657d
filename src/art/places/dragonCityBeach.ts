/*
 * Builds a bay scene as a list of shapes from far to near: sky, towers, water, the sleeping
 * dragon, sand, then palms and shells. Later shapes cover earlier ones, so the order of the list
 * is part of the picture. The helpers use plain colours, because gradient fills exist only while
 * landscape runs the callback, where a call of down or glow registers a gradient and returns a
 * reference to it.
 */
import { blob, ellipse, join, solid, stroke } from "../draw";
import { cloud, faint, land, landscape, sky, spread } from "./place";

/**
 * Shared by the four body blobs and the seven triangles along the back, so they read as one animal
 * rising from the water line at y 232.
 */
const DRAGON = "#3B8C90";

/**
 * A leaf from its base at x, y to a tip dx, dy away. Both middle points sit at half dx, 16 and 3
 * above a fifth of dy, so the leaf is 13 thick there and arches upward even when it hangs: from
 * 24, 342 with 52, 34 the tip is 76, 376 and the middle runs from y 332.8 to 345.8.
 */
const frond = (x: number, y: number, dx: number, dy: number, fill: string) =>
	blob(
		[
			[x, y, 0.2],
			[x + dx * 0.5, y + dy * 0.2 - 16],
			[x + dx, y + dy, 0.2],
			[x + dx * 0.5, y + dy * 0.2 - 3],
		],
		fill,
	);
/**
 * The trunk ends 30 to the side and 128 up, and the crown is placed there by hand: palm(-6, 470,
 * 1) ends at 24, 342, which is what crown gets. Move both together.
 */
const palm = (x: number, y: number, side: 1 | -1) => [
	stroke(
		[
			[x, y],
			[x + side * 8, y - 66],
			[x + side * 30, y - 128],
		],
		13,
		"#B98562",
		7,
	),
];
/**
 * The rows are inferred as number arrays, not pairs, hence the casts. They check nothing at run
 * time, and a row short of a number would put NaN into the outline.
 */
const crown = (x: number, y: number) =>
	[
		[-54, 22],
		[-34, -16],
		[12, -34],
		[50, -6],
		[52, 34],
		[-26, 48],
		[22, 50],
	].map(([dx, dy]) => frond(x, y, dx as number, dy as number, "#3FA08A"));
/**
 * Middle, half width and height above y 216. [78, 8, 96] spans x 70 to 86 with its tip at y 120.
 * The water starts at y 214 and is painted later, so it hides the feet.
 */
const TOWERS = [
	[24, 12, 50],
	[42, 9, 76],
	[58, 13, 44],
	[78, 8, 96],
	[94, 12, 60],
	[114, 9, 38],
] as const;

/**
 * Stands on y, 18 s wide and 13 s high. The size comes from spread and grows with y, from about
 * 0.66 at y 350 to 1.06 at y 800.
 */
const shell = (x: number, y: number, s: number) =>
	blob(
		[
			[x - 2 * s, y, 0.2],
			[x - 9 * s, y - 7 * s],
			[x - 4 * s, y - 13 * s],
			[x + 4 * s, y - 13 * s],
			[x + 9 * s, y - 7 * s],
			[x + 2 * s, y, 0.2],
		],
		"#FFB9A6",
	);

/** Out in the bay an old dragon sleeps, and the city has learned to whisper. */
export const dragonCityBeach = landscape(({ down, glow }) => [
	sky(down("#5BBBD8", "#A5E0E0", "#E6F6DE", "#FFF6D6"), 260),
	ellipse(230, 90, 170, 150, glow("#FFFDE6", 1, 0.16)),
	join(cloud(320, 70, 110, "#FFFFFF"), cloud(60, 84, 84, "#FFFFFF", 22)),
	join(
		...TOWERS.map(([x, w, h]) =>
			blob(
				[
					[x - w, 216, 0],
					[x - w * 0.8, 216 - h * 0.8, 0.4],
					[x, 216 - h, 0.2],
					[x + w * 0.8, 216 - h * 0.8, 0.4],
					[x + w, 216, 0],
				],
				down("#9CCFD8", "#C5E5DF"),
			),
		),
	),
	land(
		[
			[-30, 214, 0],
			[420, 214, 0],
		],
		down("#2FA8B8", "#5CCBC6", "#A7E8D6"),
		300,
	),
	solid(
		blob(
			[
				[196, 232, 0],
				[190, 212],
				[196, 196],
				[214, 188],
				[232, 206],
				[240, 232, 0],
			],
			DRAGON,
		),
		blob(
			[
				[186, 214],
				[162, 212],
				[152, 222],
				[160, 232, 0.2],
				[226, 232, 0.2],
				[222, 200],
			],
			DRAGON,
		),
		blob(
			[
				[230, 232, 0],
				[236, 204],
				[262, 176],
				[298, 168],
				[332, 186],
				[346, 216],
				[350, 232, 0],
			],
			DRAGON,
		),
		blob(
			[
				[360, 232, 0],
				[364, 212],
				[378, 198],
				[396, 184, 0],
				[390, 206],
				[380, 218],
				[378, 232, 0],
			],
			DRAGON,
		),
		...(
			[
				[206, 194, 12],
				[222, 196, 11],
				[244, 192, 14],
				[264, 178, 17],
				[287, 170, 19],
				[310, 174, 18],
				[330, 188, 14],
			] as const
		).map(([x, y, h], i) =>
			blob(
				[
					[x - 9, y + 6, 0],
					[x + 3 + i, y - h, 0],
					[x + 9, y + 6, 0],
				],
				DRAGON,
			),
		),
	),
	join(
		stroke(
			[
				[170, 217],
				[175, 220],
				[181, 218],
			],
			2,
			"#D8F4E6",
		),
		ellipse(266, 233, 120, 2.8, "#D8F4E6"),
		ellipse(90, 240, 44, 1.6, "#D8F4E6"),
		ellipse(40, 252, 40, 1.6, "#D8F4E6"),
	),
	land(
		[
			[-30, 262],
			[100, 272],
			[240, 254],
			[420, 266],
		],
		"#F4FCF0",
		330,
	),
	land(
		[
			[-30, 270],
			[100, 281],
			[240, 262],
			[420, 274],
		],
		down("#EBCF9D", "#F8E3B8"),
		420,
	),
	land(
		[
			[-30, 292],
			[100, 302],
			[240, 284],
			[420, 294],
		],
		down("#FFEDC6", "#F8DFB0", "#F0CF9C"),
	),
	land(
		[
			[-30, 456],
			[120, 430],
			[280, 478],
			[420, 450],
		],
		down("#FFEBC3", "#F3D4A4", "#EBC594"),
	),
	land(
		[
			[-30, 660],
			[130, 700],
			[290, 640],
			[420, 664],
		],
		down("#FAE0B4", "#EBC795", "#DFB586"),
	),
	faint(
		0.35,
		join(
			...spread(26, [4, 320, 386, 830], (x, y, s) =>
				ellipse(x, y, 3.6 * s, 1.5 * s, "#C79A6C"),
			),
		),
	),
	join(...palm(-6, 470, 1), ...palm(398, 640, -1)),
	join(...crown(24, 342), ...crown(368, 512)),
	join(...spread(7, [30, 350, 370, 800], shell)),
]);
