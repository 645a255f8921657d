import { blob, ellipse, join, type Point, type Shape } from "../draw";

/** Where the shore of Lake Lucid meets its water. */
export const SHORE = 250;

/** Mountains, or anything else, and below the shore what the water makes of them. */
export const mirror = (
	points: readonly Point[],
	fill: string,
	reflection: string,
): Shape[] => [
	blob(points, fill),
	blob(
		points.map(([x, y, r = 1]): Point => [x, SHORE + (SHORE - y) * 0.72, r]),
		reflection,
	),
];

/** Long still lines of light on the water, wider towards the viewer. */
export const gleams = (fill: string) =>
	join(
		...(
			[
				[70, 276, 34],
				[300, 292, 46],
				[180, 322, 40],
				[340, 366, 50],
				[60, 396, 60],
				[236, 440, 70],
				[110, 520, 84],
				[330, 560, 74],
				[200, 650, 110],
				[40, 716, 80],
				[340, 760, 96],
			] as const
		).map(([x, y, w]) => ellipse(x, y, w, 0.7 + (y - SHORE) / 190, fill)),
	);

/** Lily pads: an oval with a bite. */
export const pads = (fill: string) =>
	join(
		...(
			[
				[26, 470, 30],
				[64, 492, 20],
				[372, 420, 24],
				[364, 668, 40],
				[316, 700, 24],
				[18, 690, 36],
			] as const
		).map(([x, y, r]) =>
			blob(
				[
					[x, y, 0],
					[x + r * 0.5, y - r * 0.26, 0.4],
					[x, y - r * 0.34],
					[x - r, y - r * 0.06],
					[x - r * 0.3, y + r * 0.34],
					[x + r * 0.8, y + r * 0.2],
					[x + r, y - r * 0.1, 0.4],
				],
				fill,
			),
		),
	);
