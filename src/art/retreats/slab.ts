import type { Shape } from "../draw";

/** A box with round corners, from its upper left; the lower two may differ. */
export function slab(
	x: number,
	y: number,
	width: number,
	height: number,
	radius: number,
	fill: string,
	lowerRadius = radius,
): Shape {
	const [right, bottom] = [x + width, y + height];
	const [r, s] = [radius, lowerRadius];
	// How far short of its corner a quarter circle's handle ends.
	const [a, b] = [r * 0.448, s * 0.448];
	const straight = (toX: number, toY: number) => [toX, toY, toX, toY, toX, toY];
	const outline = [
		...[x, y + r],
		...[x, y + a, x + a, y, x + r, y],
		...straight(right - r, y),
		...[right - a, y, right, y + a, right, y + r],
		...straight(right, bottom - s),
		...[right, bottom - b, right - b, bottom, right - s, bottom],
		...straight(x + s, bottom),
		...[x + b, bottom, x, bottom - b, x, bottom - s],
	];
	return { fill, outlines: [outline] };
}
