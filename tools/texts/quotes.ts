import type { EnglishTexts } from "./english";

/** What a text may call a tab or a button by. */
const longestLabel = 30;

const quoted = /["“]([^"“”]+)["”]/g;
const afterVerb =
	/\b(?:tap|press|hold|open|choose|select|visit|in|under|on|to|from)(?: on)?(?: the| your)? ((?:[A-Z][\w'’]*|\+)(?: [\w'’]+){0,3})/gi;

/** English labels, each with the keys that say it. */
export function labelsOf(english: EnglishTexts) {
	const labels = new Map<string, string[]>();
	for (const [key, text] of english) {
		const isLabel =
			key.startsWith("ui:") &&
			text.english.length <= longestLabel &&
			/^[A-Z][^.!?:{]*$/.test(text.english);
		if (isLabel) {
			labels.set(text.english, [...(labels.get(text.english) ?? []), key]);
		}
	}
	return labels;
}

/** The labels that an English text names: in quotes, or where it says what to press. */
export function quotedLabels(
	english: string,
	labels: ReadonlyMap<string, string[]>,
): string[] {
	const named = new Set<string>();
	for (const [, words = ""] of english.matchAll(quoted)) {
		if (labels.has(words)) named.add(words);
	}
	for (const [, words = ""] of english.matchAll(afterVerb)) {
		if (!/^[A-Z]/.test(words)) continue;
		const parts = words.split(" ");
		while (parts.length > 0 && !labels.has(parts.join(" "))) parts.pop();
		if (parts.length > 0) named.add(parts.join(" "));
	}
	named.delete(english);
	return [...named];
}
