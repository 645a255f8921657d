import { blob, box, ellipse, join, type Point } from "../draw";
import { cloud, faint, land, landscape, roundTree, sky, spread } from "./place";

const leaf = (x: number, y: number, s: number, i: number) => {
	const [dx, dy] = [Math.cos(i * 1.9) * 8 * s, Math.sin(i * 1.9) * 5 * s];
	return blob(
		[
			[x - dx, y - dy, 0.1],
			[x - dy * 0.7, y + dx * 0.36],
			[x + dx, y + dy, 0.1],
			[x + dy * 0.7, y - dx * 0.36],
		],
		"#E07B45",
	);
};

const PILES = [
	[330, 700, 60],
	[70, 760, 44],
	[96, 622, 26],
] as const;
const pile = (
	[x, y, w]: (typeof PILES)[number],
	size: number,
	fill: string,
) => {
	const at = (along: number, up: number, round = 1): Point => [
		x + along * w * size,
		y - up * w * size,
		round,
	];
	return blob(
		[
			at(-1, 0, 0.2),
			at(-0.86, 0.24),
			at(-0.5, 0.34),
			at(-0.16, 0.5),
			at(0.2, 0.46),
			at(0.56, 0.36),
			at(0.88, 0.2),
			at(1, 0, 0.2),
		],
		fill,
	);
};

/** Autumn in the same park: a bench, long shadows, time enough. */
export const somethingParkSouthII = landscape(({ down, glow }) => [
	sky(down("#8FB0BE", "#CFCDBB", "#F9D9A6", "#FFE6B4"), 300),
	ellipse(318, 194, 230, 170, glow("#FFF4CC", 1)),
	ellipse(318, 190, 36, 39, "#FFF9E2"),
	faint(
		0.8,
		join(cloud(96, 84, 150, "#FFF6E6", 30), cloud(220, 116, 80, "#FFF6E6", 16)),
	),
	land(
		[
			[-30, 200],
			[90, 188],
			[240, 226],
			[420, 214],
		],
		down("#D9A977", "#F1D3A0"),
		330,
	),
	join(
		...(
			[
				[150, 30, 44],
				[178, 38, 62],
				[236, 34, 48],
				[262, 26, 36],
			] as const
		).map(([x, w, h]) => roundTree(x, 252, w, h, down("#E2A062", "#EDC08A"))),
	),
	land(
		[
			[-30, 246],
			[130, 240],
			[270, 254],
			[420, 240],
		],
		down("#D6B676", "#EBD59E"),
		330,
	),
	join(
		...(
			[
				[14, 90, 186],
				[384, 96, 200],
			] as const
		).map(([x, w, h]) => roundTree(x, 286, w, h, down("#D9653F", "#EB9150"))),
	),
	join(
		...(
			[
				[84, 58, 124],
				[322, 58, 118],
			] as const
		).map(([x, w, h]) => roundTree(x, 280, w, h, down("#EBA044", "#F3BC62"))),
	),
	land(
		[
			[-30, 268],
			[120, 262],
			[280, 272],
			[420, 264],
		],
		down("#F2DFA2", "#E3CB90", "#D4B981"),
	),
	faint(
		0.2,
		join(
			ellipse(-6, 286, 60, 7, "#A8703F"),
			ellipse(64, 284, 40, 5, "#A8703F"),
			ellipse(316, 288, 40, 5, "#A8703F"),
			ellipse(364, 294, 60, 7, "#A8703F"),
			ellipse(338, 482, 56, 6, "#A8703F"),
		),
	),
	blob(
		[
			[420, 420, 0],
			[330, 440],
			[226, 500],
			[110, 510],
			[-30, 470, 0],
			[-30, 850, 0],
			[420, 850, 0],
		],
		down("#EBD59A", "#D8BB83", "#C9A874"),
	),
	blob(
		[
			[-30, 640, 0],
			[90, 660],
			[210, 720],
			[320, 720],
			[420, 690, 0],
			[420, 850, 0],
			[-30, 850, 0],
		],
		down("#DFC48A", "#BE9A6A"),
	),
	// The bench
	join(box(316, 452, 4, 28, "#7A5244"), box(376, 452, 4, 28, "#7A5244")),
	join(
		box(304, 446, 88, 10, "#B3714F"),
		box(308, 420, 80, 8, "#B3714F"),
		box(308, 433, 80, 8, "#B3714F"),
	),
	// A tree that looks in from the side, and what it has let go
	faint(0.2, ellipse(6, 612, 110, 12, "#A8703F")),
	roundTree(-4, 616, 170, 300, down("#E2703F", "#F09A55")),
	faint(
		0.5,
		join(
			ellipse(-10, 400, 44, 52, "#F7B56A"),
			ellipse(34, 470, 26, 32, "#F7B56A"),
		),
	),
	join(...PILES.map((it) => pile(it, 1, "#D9653F"))),
	join(...PILES.map((it) => pile(it, 0.72, "#EE9A4E"))),
	join(...spread(30, [4, 150, 386, 830], leaf)),
]);
