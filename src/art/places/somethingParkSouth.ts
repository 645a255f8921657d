import { blob, ellipse, join, solid, stroke } from "../draw";
import { cloud, land, landscape, sky, spread, way } from "./place";

const TREES = [
	[26, 268, 58],
	[92, 262, 36],
	[318, 262, 40],
	[372, 270, 62],
	[2, 560, 84],
	[396, 720, 96],
] as const;
const trunk = ([x, y, r]: (typeof TREES)[number]) =>
	join(
		stroke(
			[
				[x, y],
				[x - r * 0.04, y - r * 0.6],
				[x + r * 0.06, y - r * 1.3],
			],
			r * 0.2,
			"#A87C80",
			r * 0.1,
		),
		stroke(
			[
				[x, y - r * 0.7],
				[x + r * 0.36, y - r * 1.3],
			],
			r * 0.1,
			"#A87C80",
			r * 0.05,
		),
	);
const blossom = (
	[x, y, r]: (typeof TREES)[number],
	size: number,
	fill: string,
) =>
	solid(
		...[
			[-0.48, 1.12, 0.42],
			[0.46, 1.16, 0.44],
			[0, 1.5, 0.52],
			[-0.06, 1.04, 0.4],
		].map(([dx, dy, s]) =>
			ellipse(
				x + (dx as number) * r - (1 - size) * r * 0.24,
				y - (dy as number) * r - (1 - size) * r * 0.24,
				(s as number) * r * size,
				(s as number) * r * size,
				fill,
			),
		),
	);

/** Spring in the south of the park, when even the path turns pink. */
export const somethingParkSouth = landscape(({ down, glow }) => [
	sky(down("#9CCBEA", "#D3E4F1", "#FCE6E8", "#FFF2E2"), 300),
	ellipse(206, 170, 230, 170, glow("#FFFDF0", 1)),
	join(
		cloud(206, 90, 150, "#FFFFFF", 44),
		cloud(350, 60, 80, "#FFFFFF", 20),
		cloud(40, 54, 90, "#FFFFFF", 22),
	),
	land(
		[
			[-30, 206],
			[100, 222],
			[250, 194],
			[420, 216],
		],
		down("#B5DCC6", "#DDEFD2"),
		330,
	),
	land(
		[
			[-30, 250],
			[120, 244],
			[270, 254],
			[420, 242],
		],
		down("#A4D4B4", "#CDE8C2"),
		330,
	),
	join(...TREES.slice(0, 4).map(trunk)),
	join(...TREES.slice(0, 4).map((it) => blossom(it, 1, "#F2A3BC"))),
	join(...TREES.slice(0, 4).map((it) => blossom(it, 0.68, "#FBC6D4"))),
	land(
		[
			[-30, 270],
			[130, 262],
			[260, 270],
			[420, 264],
		],
		down("#D8F0C0", "#BBE2B2", "#A2D3A6"),
	),
	way(
		[
			[206, 266, 12],
			[190, 300, 26],
			[166, 362, 42],
			[222, 446, 60],
			[240, 560, 88],
			[170, 690, 126],
			[200, 860, 220],
		],
		down("#FFF0EC", "#FBDCDD", "#F2C9CF"),
	),
	blob(
		[
			[420, 390, 0],
			[350, 396],
			[288, 470],
			[300, 560],
			[420, 610, 0],
		],
		down("#C8E8B7", "#A6D6A8"),
	),
	blob(
		[
			[-30, 500, 0],
			[60, 510],
			[134, 610],
			[112, 690],
			[-30, 730, 0],
		],
		down("#BFE3B3", "#9BCFA3"),
	),
	blob(
		[
			[420, 680, 0],
			[340, 690],
			[280, 780],
			[290, 850, 0],
			[420, 850, 0],
		],
		down("#B5DEAF", "#8AC49A"),
	),
	join(...TREES.slice(4).map(trunk)),
	join(...TREES.slice(4).map((it) => blossom(it, 1, "#F2A3BC"))),
	join(...TREES.slice(4).map((it) => blossom(it, 0.68, "#FBC6D4"))),
	join(
		...spread(34, [4, 120, 386, 830], (x, y, s, i) =>
			ellipse(x, y, 4.2 * s, 2.5 * s, "#F6B1C6", i * 47),
		),
	),
]);
