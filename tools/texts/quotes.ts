/*
 * Finds translations that send the player to a tab or button by a name it doesn't bear in that
 * language. misquotes gathers short English texts as labels, looks in each English text for the
 * labels it mentions, and wants the translation to hold the translated label.
 */
import { englishLabels } from "../../src/i18n/englishLabels";
import type { EnglishTexts } from "./english";

const quoted = /["“]([^"“”]+)["”]/g;
/**
 * The i flag lets the name begin small as well, and up to three more words come along.
 * labelAtStart drops the surplus: "Retry to finish" becomes "Retry".
 */
const afterVerb =
	/\b(?:tap|press|hold|open|choose|select|back to)(?: on)?(?: the| your)? ([A-Z][\w'’]*(?: [\w'’]+){0,3})/gi;
const beforeThing = /\b([A-Z][\w'’]*(?: [A-Z][\w'’]*)*) (?:tab|button|menu)\b/g;

const sameEverywhere = new Set<string>(Object.values(englishLabels));

/** Labels of tabs, buttons and headings, each with the keys of all texts that read alike. */
function labelsOf(english: EnglishTexts): Map<string, string[]> {
	const labels = new Map<string, string[]>();
	for (const [key, { english: text }] of english) {
		if (/^[A-Z][^.!?:{]{0,29}$/.test(text)) {
			labels.set(text, [...(labels.get(text) ?? []), key]);
		}
	}
	for (const [label, keys] of labels) {
		if (!keys.some((key) => key.startsWith("ui:"))) labels.delete(label);
	}
	return labels;
}

/** The labels that an English text tells the player to look for. */
function labelsIn(
	english: string,
	labels: ReadonlyMap<string, string[]>,
): string[] {
	const labelAtStart = (words: string) => {
		const parts = words.split(" ");
		while (parts.length > 0 && !labels.has(parts.join(" "))) parts.pop();
		return parts.join(" ");
	};
	const wordsAfter = (pattern: RegExp) =>
		[...english.matchAll(pattern)].map(([, words = ""]) => words);
	const named = [
		...wordsAfter(quoted).filter((words) => labels.has(words)),
		...[...wordsAfter(afterVerb), ...wordsAfter(beforeThing)].map(labelAtStart),
	];
	// Drops the empty string left where no label fits, and a text that is itself the label.
	return [...new Set(named)].filter((label) => label && label !== english);
}

/** Texts that call a tab or a button otherwise than it calls itself. */
export function misquotes(
	english: EnglishTexts,
	texts: ReadonlyMap<string, string>,
): string[] {
	const labels = labelsOf(english);
	return [...english].flatMap(([key, { english: source }]) => {
		const text = texts.get(key)?.toLowerCase();
		if (text === undefined) return [];
		return labelsIn(source, labels).flatMap((label) => {
			const names = sameEverywhere.has(label)
				? [label]
				: (labels.get(label) ?? []).map((it) => texts.get(it) ?? "");
			// One match among the keys that read alike is enough. A label without a translation
			// counts as an empty name, which is part of any text and so raises no fault.
			return names.some((name) => text.includes(name.toLowerCase()))
				? []
				: [`${key} calls "${label}" otherwise than "${names[0]}": ${text}`];
		});
	});
}
