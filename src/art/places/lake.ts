import {
	blob,
	ellipse,
	join,
	type Point,
	placed,
	type Shape,
	shift,
	solid,
} from "../draw";
import { land, spread, tuft } from "./place";

/** Where the far shore of Lake Lucid meets its water. */
export const SHORE = 250;

/** What lies across the water, higher up: it leaves room for the bank that everybody stands on. */
export const across = (...shapes: readonly Shape[]): Shape[] =>
	shapes.map((shape) => placed(shape, shift(0, SHORE_SEEN - SHORE)));
const SHORE_SEEN = 192;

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
				[70, 262, 30],
				[300, 270, 40],
				[180, 284, 34],
				[350, 296, 44],
				[60, 304, 48],
				[236, 316, 40],
			] as const
		).map(([x, y, w]) => ellipse(x, y, w, 0.7 + (y - SHORE) / 120, fill)),
	);

/** Lily pads: an oval with a bite. */
export const pads = (fill: string) =>
	join(
		...(
			[
				[34, 300, 15],
				[58, 309, 10],
				[346, 306, 14],
				[368, 298, 10],
				[226, 312, 11],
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

interface BankColours {
	ground: string;
	/** Where the water wets it. */
	edge: string;
	grass: string;
	flowers: string;
	reeds: string;
}

/** The near bank: plants and pets stand on land. */
export const bank = ({
	ground,
	edge,
	grass,
	flowers,
	reeds,
}: BankColours): Shape[] => {
	const crest = (rise: number): Point[] => [
		[-30, 274 - rise],
		[54, 264 - rise],
		[136, 275 - rise],
		[214, 279 - rise],
		[300, 268 - rise],
		[372, 262 - rise],
		[420, 270 - rise],
	];
	const reed = (x: number, y: number, height: number) =>
		solid(
			blob(
				[
					[x - 1.4, y, 0],
					[x - 0.5, y - height, 0],
					[x + 1.4, y, 0],
				],
				reeds,
			),
			ellipse(x - 0.4, y - height * 0.86, 2.6, height * 0.15, reeds),
		);
	return [
		land(crest(5), edge),
		solid(
			reed(10, 278, 40),
			reed(20, 280, 54),
			reed(29, 279, 34),
			reed(366, 276, 46),
			reed(376, 277, 34),
		),
		land(crest(0), ground),
		join(
			...spread(26, [6, 300, 384, 820], (x, y, size) =>
				tuft(x, y, size * 0.9, grass),
			),
		),
		join(
			...spread(11, [14, 330, 376, 800], (x, y, size) =>
				solid(
					...[0, 1, 2, 3, 4].map((petal) => {
						const angle = (petal * 2 * Math.PI) / 5;
						return ellipse(
							x + 3.6 * size * Math.sin(angle),
							y - 2.9 * size * Math.cos(angle),
							2.7 * size,
							2.3 * size,
							flowers,
						);
					}),
				),
			),
		),
	];
};
