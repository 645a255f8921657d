import { bar, blob, ellipse, join, type Shape, solid, stroke } from "../draw";
import { landscape, roundTree, sky, spread, tuft, way } from "../places/place";
import { crown, type Lump } from "../plants/plant";
import { blossoms, crag, fan, hill, points } from "./brushes";

const lanterns = [
	[74, 236],
	[128, 262],
	[262, 250],
	[318, 222],
] as const;

const toadstool = (x: number, y: number, s: number): Shape[] => [
	bar([x, y], [x, y - 16 * s], 9 * s, "#FFF4DC", 6 * s),
	blob(
		[
			[x - 17 * s, y - 13 * s, 0.4],
			[x - 9 * s, y - 28 * s],
			[x + 9 * s, y - 28 * s],
			[x + 17 * s, y - 13 * s, 0.4],
		],
		"#F58A7B",
	),
	join(
		ellipse(x - 7 * s, y - 20 * s, 3 * s, 2.4 * s, "#FFF4DC"),
		ellipse(x + 3 * s, y - 25 * s, 2.4 * s, 2 * s, ""),
		ellipse(x + 9 * s, y - 17 * s, 2 * s, 1.7 * s, ""),
	),
];

const canopy: Lump[] = [
	[-6, 170, 62],
	[56, 128, 60],
	[128, 104, 54],
	[198, 80, 56],
	[266, 100, 54],
	[334, 120, 60],
	[398, 166, 60],
	[20, 40, 80],
	[130, 16, 70],
	[270, 10, 74],
	[376, 40, 80],
];

/** Two old trees hold lanterns over a path that leads into the light. */
export const cbtPlace = landscape(({ down, glow, veil }) => [
	sky(down("#8FDCC0", "#D6F5C8", "#FFFAD2", "#FFFAD2"), 560),
	ellipse(195, 300, 190, 190, glow("#FFFFF0", 1, 0.2)),
	solid(
		...[
			[40, 250],
			[110, 200],
			[286, 214],
			[356, 260],
		].map(([x = 0, h = 0]) => roundTree(x, 480, h * 0.56, h, "#BCE8BC")),
	),
	hill([470, 452, 470, 456], down("#C9EDB4", "#A9DEA6"), 640),
	solid(
		roundTree(66, 560, 130, 210, down("#8FD6A8", "#74C39C")),
		roundTree(330, 556, 124, 196, ""),
	),
	hill([560, 540, 552, 536], down("#B6E6A4", "#6FC08F", "#4AA284")),
	way(
		[
			[196, 470, 10],
			[180, 540, 30],
			[224, 620, 64],
			[166, 720, 110],
			[210, 880, 190],
		],
		down("#FFF8D6", "#F3DCA4"),
	),
	solid(
		stroke(
			points([2, 660, 18, 520, 12, 340, 34, 140]),
			66,
			down("#6A7F66", "#8A7560"),
			26,
		),
		stroke(points([14, 290, 62, 200, 130, 140]), 18, "", 8),
		stroke(points([392, 650, 374, 500, 382, 330, 356, 140]), 62, "", 26),
		stroke(points([380, 270, 330, 186, 258, 136]), 17, "", 8),
	),
	...crown(canopy, "#5CC79A", "#3AA385"),
	...blossoms(
		[
			[40, 140, 8],
			[104, 112, 7],
			[150, 128, 6],
			[214, 104, 8],
			[282, 124, 7],
			[346, 138, 8],
			[14, 200, 7],
			[380, 196, 6],
		],
		"#FFE0E6",
		"#FFC24D",
	),
	join(...lanterns.map(([x, y]) => bar([x, 150], [x, y], 1.2, "#5C7A62"))),
	...lanterns.map(([x, y]) => ellipse(x, y, 34, 34, glow("#FFD966", 0.8))),
	join(...lanterns.map(([x, y]) => ellipse(x, y, 11, 13, "#FFBE4D"))),
	join(...lanterns.map(([x, y]) => ellipse(x, y, 5.5, 12, "#FFF0B0"))),
	join(
		...lanterns.flatMap(([x, y]) =>
			[-13, 13].map((dy) =>
				bar([x - 5, y + dy], [x + 5, y + dy], 3, "#B9743C"),
			),
		),
	),
	crag([170, 150, 226, 150, 330, 720, 70, 720], veil("#FFFFE0", 0.35, 0), 0),
	...crown(
		[
			[-4, 660, 44],
			[48, 672, 30],
			[396, 650, 44],
			[346, 668, 28],
		],
		"#6CCB98",
		"#45AA86",
	),
	join(
		...spread(12, [10, 700, 380, 840], (x, y, size) =>
			tuft(x < 195 ? x * 0.5 : 390 - (390 - x) * 0.5, y, size, "#3F9679"),
		),
	),
	...toadstool(66, 756, 1.4),
	...toadstool(94, 768, 0.8),
	...toadstool(300, 716, 0.9),
	...blossoms(
		[
			[108, 636, 6],
			[286, 606, 5],
			[316, 770, 9],
			[276, 742, 6],
			[28, 730, 7],
		],
		"#FFFDF0",
		"#FFC24D",
	),
	fan(0, 856, 110, 24, "#2E8270"),
	fan(392, 856, 124, -24, "#2E8270"),
]);
