import { randInt } from "#/lib/random";

/** The part of the world in which a visitor stays: left edge, width, top edge, height. */
export interface SpawnBox {
	x0: number;
	xd: number;
	y0: number;
	yd: number;
}

/** Names under the lowest row and the buttons of the world. */
const BELOW_VISITORS = 112;

/** Three rows of two, from the plants down to the menu. */
export function spawnBoxesOf(
	{ width: w, height: h }: { width: number; height: number },
	nestFree = true,
): SpawnBox[] {
	const yd = 0.15 * h;
	// The upper row leaves the middle to the nest.
	const upper = (nestFree ? 0.4 : 0.5) * w;
	const left = { x0: 0, xd: w / 2, yd };
	const right = { x0: w / 2, xd: w / 2, yd };
	const lowest = { y0: 0.7 * h, yd: Math.min(yd, 0.3 * h - BELOW_VISITORS) };
	return [
		{ x0: w - upper, xd: upper, y0: 0.4 * h, yd },
		{ x0: 0, xd: upper, y0: 0.4 * h, yd },
		{ ...left, y0: 0.55 * h },
		{ ...right, y0: 0.55 * h },
		{ ...left, ...lowest },
		{ ...right, ...lowest },
	];
}

export interface WorldPoint {
	x: number;
	y: number;
}

/** Where the upper left corner of a visitor may be. One that is too large reaches out at the top. */
export function boxToRandomPoint(
	{ x0, xd, y0, yd }: SpawnBox,
	size: number,
): WorldPoint {
	const y = Math.min(randInt(1, yd - size), yd - size);
	return { x: x0 + randInt(1, xd - size), y: y0 + y };
}

/** The first one stands nearest, at the lower right; the seventh joins it. */
export function placeOfVisitor(index: number): {
	boxIndex: number;
	zIndex: number;
} {
	const place = index % 6;
	return { boxIndex: 5 - place, zIndex: (6 - place) * 13 };
}
