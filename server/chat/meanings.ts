import { readFileSync } from "node:fs";
import type { PlovanLocale } from "../../src/i18n/locales";
import { squeeze, withoutAccents } from "./fold";
import { jumble, pieceOf, wordsOf } from "./pieces";

/** Languages whose words stand anywhere in a text. Elsewhere a blank ends them. */
const dense: PlovanLocale[] = ["zh", "ja", "ko"];

/** Other words have the same letters as a short one. */
const LONG = 4;

/** So many meanings further on, another one still belongs to it. */
const REACH = 3;

interface Entry {
	/** A word or phrase, with the blank that ends it. */
	text: string;
	/** Of what it means. */
	names: string[];
}

function readLexicon(locale: PlovanLocale) {
	const isDense = dense.includes(locale);
	const shelve = (words: string) =>
		isDense ? words.replaceAll(" ", "") : `${words} `;
	/** Entries that begin alike lie together. */
	const startAt = (text: string, at: number) =>
		text.slice(at, at + (isDense ? 1 : 2));

	const entries = new Map<string, Entry>();
	/** Of words whose letters may be mixed up. */
	const jumbled = new Map<string, string[]>();
	const file = new URL(`meanings/${locale}.txt`, import.meta.url);
	for (const line of readFileSync(file, "utf8").trim().split("\n")) {
		const [name = "", words = ""] = line.split(": ");
		for (const typed of words.split(", ")) {
			const word = squeeze(wordsOf(typed));
			for (const form of new Set([word, withoutAccents(word)])) {
				const text = typed.endsWith("*") ? form : shelve(form);
				const { names } = entries.get(text) ?? { names: [] };
				entries.set(text, { text, names: [...names, name] });
				if (form.length >= LONG) jumbled.set(jumble(form), [name]);
			}
		}
	}
	const shelves = new Map<string, Entry[]>();
	for (const entry of entries.values()) {
		const start = startAt(entry.text, 0);
		shelves.set(start, [...(shelves.get(start) ?? []), entry]);
	}
	for (const alike of shelves.values()) {
		alike.sort((a, b) => b.text.length - a.text.length);
	}

	/** The longest words and phrases that are known in a text, as the names of their meanings. */
	return function namesIn(words: string) {
		const text = shelve(squeeze(words));
		const names: string[] = [];
		for (let at = 0; at < text.length; ) {
			const entry = shelves
				.get(startAt(text, at))
				?.find((entry) => text.startsWith(entry.text, at));
			if (entry) names.push(...entry.names);
			const end = at + (entry?.text.length ?? 1);
			if (isDense || text[end - 1] === " ") {
				at = end;
				continue;
			}
			const next = text.indexOf(" ", end) + 1;
			const word = text.slice(at, next - 1);
			if (!entry && word.length >= LONG) {
				names.push(...(jumbled.get(jumble(word)) ?? []));
			}
			at = next;
		}
		return names;
	};
}

const lexicons = new Map<PlovanLocale, ReturnType<typeof readLexicon>>();

function lexiconOf(locale: PlovanLocale) {
	const lexicon = lexicons.get(locale) ?? readLexicon(locale);
	lexicons.set(locale, lexicon);
	return lexicon;
}

/**
 * What the words of a text mean, and what stands near what. These pieces are the same
 * in all languages: what the ear learns in one, it knows in the others.
 */
export function meaningsOf(words: string, locale: PlovanLocale): number[] {
	const names = lexiconOf(locale === "zh-Hant" ? "zh" : locale)(words);
	const pieces = new Set<number>();
	names.forEach((name, at) => {
		pieces.add(pieceOf(`~${name}`));
		for (const next of names.slice(at + 1, at + 1 + REACH)) {
			pieces.add(pieceOf(`~${name}~${next}`));
		}
	});
	return [...pieces];
}
