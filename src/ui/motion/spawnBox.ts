import { randInt } from "#/lib/random";

/** The part of the screen in which a walker stays: left edge, width, top edge, height. */
export interface SpawnBox {
	x0: number;
	xd: number;
	y0: number;
	yd: number;
}

export interface WorldPoint {
	x: number;
	y: number;
}

/** Where the upper left corner of a walker may be. One that is too large reaches out at the top. */
export function boxToRandomPoint(
	{ x0, xd, y0, yd }: SpawnBox,
	size: number,
): WorldPoint {
	const y = Math.min(randInt(1, yd - size), yd - size);
	return { x: x0 + randInt(1, xd - size), y: y0 + y };
}
