import { randInt } from "#/lib/random";

/** Picks a line once; the function that it gives reads that line in the language of the moment. */
export function choosePlovanText(
	lines: readonly string[],
	seed?: string,
): () => string {
	const place = randInt(0, lines.length - 1, seed);
	return () => lines[place] ?? "";
}
