/*
 * Paints a cave from back to front, since later shapes cover earlier ones. Sky and light come
 * first, then three layers of rock whose openings widen from 104 to 146 to 190 on either side, so
 * that each nearer layer leaves the farther ones in view. Hanging spikes follow each layer, then
 * the pool with its rings, and last the near ground with the larger crystals.
 */
import { blob, ellipse, join, placed, ring, type Shape, solid } from "../draw";
import { faint, landscape, type Paints, sky } from "../places/place";
import { at } from "../plants/plant";
import { crag, hill, points, stars } from "./brushes";

type Tones = readonly [light: string, middle: string, shade: string];
const violet: Tones = ["#E6E0FF", "#B3A6F7", "#8575DC"];
const aqua: Tones = ["#DDFFF8", "#8DE6E0", "#4FB4CC"];
const rose: Tones = ["#FFE3F1", "#F7A9D2", "#CF78BA"];

/**
 * Three crystals share one foot, and the upright one comes last so that it stands in front. Each
 * is the same outline in the middle tone with a light sliver on its left and a dark one on its
 * right. With x 36, size 0.7 and lean 12, the first crystal stands at x 28.86, turned by -22 and
 * scaled by 0.434.
 */
const cluster = (
	x: number,
	y: number,
	size: number,
	lean: number,
	[light, middle, shade]: Tones,
	glow: Paints["glow"],
): Shape[] => [
	ellipse(x, y - 40 * size, 95 * size, 95 * size, glow(middle, 0.55)),
	...(
		[
			[-34, 0.62],
			[32, 0.74],
			[0, 1],
		] as const
	).flatMap(([turn, scale]) =>
		[
			crag([-10, 4, -16, -72, 0, -100, 16, -72, 10, 4], middle, 0),
			crag([-10, 4, -16, -72, 0, -100, -5, -68, -3, 4], light, 0),
			crag([10, 4, 16, -72, 0, -100, 7, -68, 4, 4], shade, 0),
		].map((face) =>
			placed(face, at(x + turn * 0.3 * size, y, lean + turn, size * scale)),
		),
	),
];

/**
 * Tapers from a base at `from` to a tip at `to`, and hangs down when `to` is the larger. Half way
 * it has 35% of its width, so a `half` of 16 leaves 5.6 on either side.
 */
const spike = (
	x: number,
	from: number,
	to: number,
	half: number,
	fill: string,
) =>
	blob(
		[
			[x - half, from, 0],
			[x - half * 0.35, (from + to) / 2],
			[x, to, 0.4],
			[x + half * 0.35, (from + to) / 2],
			[x + half, from, 0],
		],
		fill,
	);

/**
 * The point lies 2.4 r above y and the round end r below it. Four of the drops share their x with
 * a spike and hang just under its tip, so a spike and its drop must move together.
 */
const drop = (x: number, y: number, r: number) =>
	blob(
		[
			[x, y - r * 2.4, 0],
			[x + r, y],
			[x, y + r],
			[x - r, y],
		],
		"#E9FFFC",
	);

/** The rock around a hollow, which is as wide as `half` on either side. */
const vault = (half: number, top: number, fill: string) =>
	blob(
		[
			[-40, 640, 0],
			[-40, -10, 0],
			[430, -10, 0],
			[430, 640, 0],
			[195 + half, 640, 0],
			...points([
				195 + half * 1.04,
				470,
				195 + half * 0.9,
				top + 130,
				195 + half * 0.56,
				top + 30,
				190,
				top,
				195 - half * 0.62,
				top + 44,
				195 - half * 0.98,
				top + 160,
				195 - half * 0.94,
				490,
			]),
			[195 - half, 640, 0],
		],
		fill,
	);

/** Drop by drop, what was cloudy collects in a clear pool. */
export const nameEmotionPlace = landscape(({ down, glow }) => [
	sky(down("#B9B4F4", "#E4E6FF", "#C4F2F0"), 640),
	ellipse(195, 300, 150, 190, glow("#FFFFFF", 1, 0.1)),
	vault(104, 200, down("#A9A0EC", "#A5BCEE")),
	solid(spike(150, 200, 286, 16, "#A8A4EC"), spike(244, 206, 270, 13, "")),
	vault(146, 150, down("#8478D2", "#8088D6")),
	solid(
		spike(104, 170, 290, 20, "#837CD3"),
		spike(286, 166, 306, 22, ""),
		spike(196, 140, 206, 14, ""),
	),
	vault(190, 90, down("#54489E", "#5A58AC")),
	solid(
		spike(50, 130, 296, 26, "#564CA2"),
		spike(138, 80, 178, 20, ""),
		spike(250, 84, 166, 18, ""),
		spike(344, 130, 266, 24, ""),
	),
	stars(22, [4, 30, 370, 130], "#BDF6EE"),
	join(
		drop(138, 204, 4),
		drop(286, 332, 4),
		drop(50, 322, 4.5),
		drop(344, 292, 4),
	),
	hill([566, 584, 576, 588, 560], down("#6C68BC", "#433C88")),
	ellipse(195, 684, 214, 80, "#3D3882"),
	ellipse(195, 688, 204, 72, down("#C9FAF0", "#7FD8E2", "#629FDC")),
	faint(
		0.7,
		join(
			...[22, 52, 90, 134].map((r) =>
				ring(195, 668, r, r * 0.26, 1.8, "#FFFFFF"),
			),
		),
	),
	drop(195, 630, 5),
	...cluster(36, 622, 0.7, 12, rose, glow),
	...cluster(352, 616, 0.58, -10, aqua, glow),
	hill([740, 782, 804, 780, 736], down("#40387F", "#2B2660")),
	...cluster(44, 800, 1.05, 14, aqua, glow),
	...cluster(346, 796, 1.3, -12, violet, glow),
	...cluster(246, 826, 0.4, -4, rose, glow),
	solid(
		ellipse(40, 808, 52, 15, "#2B2660"),
		ellipse(350, 806, 58, 17, ""),
		ellipse(246, 830, 22, 7, ""),
	),
]);
