import type { SpawnBox } from "#/ui/motion/spawnBox";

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

/** The first one stands nearest, at the lower right; the seventh joins it. */
export function placeOfVisitor(index: number): {
	boxIndex: number;
	zIndex: number;
} {
	const place = index % 6;
	return { boxIndex: 5 - place, zIndex: (6 - place) * 13 };
}
