/** When min exceeds max, min wins. */
export function clampNum(value: number, min: number, max: number): number {
	return Math.max(min, Math.min(value, max));
}

export function normalizeRange(value: number, min: number, max: number) {
	return (value - min) / (max - min);
}

export function toRange(fraction: number, min: number, max: number) {
	return fraction * (max - min) + min;
}

/**
 * The height of the line through the points at x; beyond the ends the line goes
 * on. The order of the steps decides some roundings of the level curves.
 */
export function interpolate(
	x: number,
	points: readonly (readonly [x: number, y: number])[],
): number {
	const reached = points.findIndex(([pointX]) => pointX >= x);
	const end = reached === -1 ? points.length - 1 : Math.max(reached, 1);
	const [x0, y0] = points[end - 1] ?? [0, 0];
	const [x1, y1] = points[end] ?? [1, 0];
	return y0 + ((x - x0) / (x1 - x0)) * (y1 - y0);
}
