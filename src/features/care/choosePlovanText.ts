import { type PlovanMessage, renderPlovanMessage } from "#/i18n";
import { choose } from "#/lib/random";

/** Picks a line once; the function that it gives reads that line in the language of the moment. */
export function choosePlovanText(
	lines: readonly PlovanMessage[],
	seed?: string,
): () => string {
	const line = choose(lines, seed);
	return () => renderPlovanMessage(line);
}
