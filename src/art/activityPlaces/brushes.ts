import { blob, ellipse, join, type Point, type Shape, solid } from "../draw";
import { land, spread } from "../places/place";
import { around, leaf, sparkle } from "../plants/plant";

/** Points from a row of x, y, x, y … */
export const points = (row: readonly number[], roundness = 1): Point[] =>
	Array.from({ length: row.length / 2 }, (_, i) => [
		row[2 * i] as number,
		row[2 * i + 1] as number,
		roundness,
	]);

/** An outline with corners: rock, crystal, roof. */
export const crag = (row: readonly number[], fill: string, roundness = 0.15) =>
	blob(points(row, roundness), fill);

/** Land below a soft line through these heights, evenly spaced from edge to edge. */
export const hill = (
	heights: readonly number[],
	fill: string,
	bottom?: number,
) =>
	land(
		heights.map((y, i): Point => [-30 + (450 * i) / (heights.length - 1), y]),
		fill,
		bottom,
	);

export const stars = (
	count: number,
	area: readonly [number, number, number, number],
	fill: string,
) =>
	join(
		...spread(count, area, (x, y, _size, i) =>
			i % 5 === 0
				? sparkle(x, y, 5.5, fill)
				: ellipse(x + ((i * 37) % 23), y, 1.2, 1.2, fill),
		),
	);

/** Leaves that fan out from one foot, leaning by `lean` degrees. */
export const fan = (
	x: number,
	y: number,
	length: number,
	lean: number,
	fill: string,
	slim = 0.24,
) =>
	solid(
		...[-56, -28, 0, 28, 56].map((turn) =>
			leaf(
				x,
				y,
				length * (1 - Math.abs(turn) / 220),
				length * slim,
				lean + turn,
				fill,
			),
		),
	);

/** Five-petalled flowers: all the petals, then all the hearts. */
export const blossoms = (
	spots: readonly (readonly [x: number, y: number, size: number])[],
	petal: string,
	heart: string,
): Shape[] => [
	solid(
		...spots.map(([x, y, size]) =>
			around(5, (turn) => leaf(x, y, size, size * 0.85, turn + x, petal)),
		),
	),
	join(
		...spots.map(([x, y, size]) =>
			ellipse(x, y, size * 0.26, size * 0.26, heart),
		),
	),
];
