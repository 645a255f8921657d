/** When min exceeds max, min wins. */
export function clampNum(value: number, min: number, max: number): number {
	return Math.max(min, Math.min(value, max));
}

/**
 * Not clamped: a value outside the bounds leaves 0 to 1, and equal bounds divide by zero.
 */
export function normalizeRange(value: number, min: number, max: number) {
	return (value - min) / (max - min);
}

export function toRange(fraction: number, min: number, max: number) {
	return fraction * (max - min) + min;
}
