/** Latin, Cyrillic and Devanagari: the scripts whose words must stay whole. */
const LETTER = "[A-Za-zÀ-ɏḀ-ỿЀ-ӿ\\u0900-\\u0963]";
const ENDS_IN_LETTER = new RegExp(`${LETTER}$`);
const STARTS_WITH_LETTER = new RegExp(`^${LETTER}`);

/** How many of the lines that a phone has laid out may stay. One that only a broken word has caused may not. */
export function linesAllowed(lines: string[], atMost?: number): number {
	const whole = lines.filter(
		(line, i) =>
			!STARTS_WITH_LETTER.test(line) ||
			!ENDS_IN_LETTER.test(lines[i - 1] ?? ""),
	);
	return Math.min(whole.length, atMost || Infinity);
}
