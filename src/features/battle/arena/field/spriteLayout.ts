import { sizeDeviationToFrameSize } from "#/data/sizes";

export const FIELD_WIDTH = 600;
export const FIELD_MARGIN = 12;
export const SIDE_GAP = 40;

/** The side of the square in which a pet stands. */
export const boxSideOf = (viewWidth: number) =>
	(Math.min(FIELD_WIDTH, viewWidth - 2 * FIELD_MARGIN) - SIDE_GAP) / 2;

/** The bigger a pet, the lower it stands and the further out, which leaves the middle free. */
export function spriteLayout(sizeDeviation: number, boxSide: number) {
	const frame = sizeDeviationToFrameSize(sizeDeviation);
	const bulk = (frame - 30) / 170;
	// Only a pet too big for its half is pulled over the screen's edge.
	const room = Math.abs(FIELD_MARGIN + boxSide / 2 - frame);
	const lowered = 150 * bulk;
	const feet = boxSide + lowered - 0.24 * frame;
	return {
		size: 2 * frame,
		lowered,
		// A sheet's ground lies 48 points under its middle; on a giant it aims at the body.
		fxLowered: feet - Math.max(48, 0.6 * frame) - boxSide / 2,
		outward: Math.min((50 + 100 * bulk) / 2, room),
	};
}
