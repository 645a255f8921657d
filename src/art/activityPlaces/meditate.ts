import { blob, ellipse, join, ring, type Shape, solid, stroke } from "../draw";
import { cloud, faint, landscape, sky } from "../places/place";
import { around, leaf } from "../plants/plant";
import { hill, points, stars } from "./brushes";

const WATER = 340;

/** An island, and the same upside down in the water. */
const island = (row: readonly number[], fill: string): Shape[] => [
	blob(points(row, 0.8), fill),
	faint(
		0.4,
		blob(
			points(row).map(([x, y]) => [x, WATER + (WATER - y) * 0.8, 0.8]),
			fill,
		),
	),
];

const lotus = (x: number, y: number, size: number): Shape[] => [
	ellipse(x, y + size * 0.1, size * 1.5, size * 0.4, "#3F9A98"),
	ellipse(x - size * 0.1, y + size * 0.03, size * 1.36, size * 0.32, "#62BBA6"),
	around(6, (turn) => leaf(x, y, size, size * 0.48, turn, "#F3A5C4"), -78, 156),
	around(
		3,
		(turn) => leaf(x, y, size * 1.04, size * 0.5, turn, "#FFD9E6"),
		-34,
		68,
	),
	leaf(x, y, size * 0.8, size * 0.42, 0, "#FFF5F4"),
];

const reeds = [
	[8, 640, 14],
	[26, 676, 22],
	[44, 716, 26],
	[384, 668, -16],
	[366, 712, -22],
] as const;

/** Moonrise over water so still that there are two of everything. */
export const meditatePlace = landscape(({ down, glow, veil }) => [
	sky(down("#4A5FB0", "#7FA6DC", "#BFE0EE", "#FBE9E4"), WATER + 4),
	stars(30, [4, 20, 370, 220], "#FFFFFF"),
	ellipse(250, 196, 150, 150, glow("#FFFFFF", 0.85, 0.2)),
	ellipse(250, 196, 44, 44, "#FFFDF2"),
	join(
		ellipse(236, 184, 9, 8, "#F0EDE6"),
		ellipse(264, 212, 6, 5, ""),
		ellipse(266, 180, 4, 4, ""),
	),
	faint(
		0.7,
		join(cloud(170, 240, 130, "#F4F4FF", 22), cloud(344, 170, 100, "", 18)),
	),
	hill([WATER, WATER], down("#E8EEF0", "#A5DCE2", "#6DBCD2", "#4488BA")),
	...island([60, WATER, 130, 306, 190, 322, 250, 310, 330, WATER], "#A5C2E0"),
	...island(
		[-40, WATER, -20, 230, 24, 196, 56, 250, 84, 262, 110, 316, 150, WATER],
		"#6F9CC8",
	),
	...island(
		[280, WATER, 316, 310, 338, 256, 372, 240, 420, 280, 430, WATER],
		"#6F9CC8",
	),
	...island([-40, WATER, -10, 296, 36, 304, 84, WATER], "#4F89AE"),
	ellipse(250, 470, 60, 190, glow("#FFFFFF", 0.6)),
	faint(
		0.7,
		join(
			...[362, 384, 412, 446, 486, 534, 588].map((y, i) =>
				ellipse(
					250 + (i % 2 ? 9 : -7),
					y,
					24 + i * 6,
					1.2 + i * 0.3,
					"#FFFFFF",
				),
			),
		),
	),
	faint(
		0.35,
		join(
			...[44, 78, 116].map((r) => ring(150, 690, r, r * 0.22, 1.6, "#FFFFFF")),
		),
	),
	hill([780, 780], veil("#2F6AA0", 0, 0.6)),
	...lotus(150, 688, 24),
	...lotus(326, 620, 16),
	...lotus(290, 776, 36),
	join(
		ellipse(56, 604, 24, 6, "#62BBA6"),
		ellipse(92, 790, 38, 10, ""),
		ellipse(362, 640, 18, 5, ""),
	),
	solid(
		...reeds.map(([x, y, lean]) =>
			stroke(
				points([x - lean, 850, x - lean * 0.7, y + 80, x, y]),
				4,
				"#2D6F86",
				2,
			),
		),
	),
	join(
		...reeds.map(([x, y, lean]) => ellipse(x, y, 5, 17, "#3B5580", lean * 0.6)),
	),
]);
