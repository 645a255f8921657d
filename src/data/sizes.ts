import { interpolate, normalizeRange, toRange } from "#/lib/numbers";

/** Maps a size deviation of 0 to 255 onto -4 to 4. */
export function toNormalizedDeviation(deviation: number): number {
	return toRange(normalizeRange(deviation, 0, 255), -4, 4);
}

/** A height or weight around the species' mean; the spread is a fraction of the mean. */
export function deviationToValue(
	deviation: number,
	mean: number,
	spread: number,
): number {
	return Math.ceil(mean + mean * spread * toNormalizedDeviation(deviation));
}

/** How much of its frame a pet fills, in percent. */
export function sizeDeviationToFrameSize(deviation: number): number {
	return Math.floor(
		interpolate(deviation, [
			[0, 30],
			[56, 50],
			[200, 100],
			[255, 200],
		]),
	);
}

export function getPetSize(
	pet: { sizeDeviation: number },
	frameWidth: number,
): number {
	return Math.ceil(
		(frameWidth * sizeDeviationToFrameSize(pet.sizeDeviation)) / 100,
	);
}
