/*
 * Reads only the alpha channel of a picture, one byte a pixel, and looks for visible pixels along
 * its four edges, taking the picture to be square.
 */
import sharp from "sharp";

/** Whether something reaches the outermost row or column. */
export async function isCutOff(file: string) {
	const { data, info } = await sharp(file)
		.extractChannel("alpha")
		.raw()
		.toBuffer({ resolveWithObject: true });
	const side = info.width;
	const last = side - 1;
	// Each i gives one index on the top, bottom, left and right edge; an alpha up to 60 still
	// passes as empty.
	return Array.from({ length: side }, (_, i) => [
		i,
		last * side + i,
		i * side,
		i * side + last,
	])
		.flat()
		.some((at) => (data[at] ?? 0) > 60);
}
