import type { PlovanLocale } from "../../src/i18n/locales";
import glossaries from "./glossaries.json";
import {
	type CheckedText,
	copiedEnglish,
	inAccountTexts,
	rulesOfAccountTexts,
	rulesOfAll,
	rulesOfLanguage,
} from "./rules";
import settled from "./settled.json";

/** For an English term, the beginnings of the words that may stand for it. */
type Glossary = Record<string, string | string[]>;

const glossaryOf: Partial<Record<PlovanLocale, Glossary>> = glossaries;

/** The game's own terms in an English text, each with its words in a language. */
export const termsOf = (locale: PlovanLocale, english: string) =>
	Object.entries(glossaryOf[locale] ?? {})
		.filter(([term]) =>
			new RegExp(`(?<![\\w{])${term}s?(?![\\w}])`).test(english),
		)
		.map(([term, words]) => ({ term, words: [words].flat() }));

function missingTerms(locale: PlovanLocale, { text, english }: CheckedText) {
	const lower = text.toLowerCase();
	return termsOf(locale, english)
		.filter(
			({ words }) => !words.some((it) => lower.includes(it.toLowerCase())),
		)
		.map(({ term, words }) => `lacks "${words[0]}" for "${term}"`);
}

/** Wordings that a language's other texts follow, by key. */
const settledTexts: Partial<Record<PlovanLocale, Record<string, string>>> =
	settled;

/** What is wrong with one translated text, in a few words each. */
export function faultsOf(locale: PlovanLocale, checked: CheckedText): string[] {
	const rules = inAccountTexts(checked)
		? [...rulesOfAll, ...rulesOfAccountTexts]
		: rulesOfAll;
	const broken = rules.filter((rule) => rule.isBroken(checked));
	// A name or a link that stays as in English keeps its marks too.
	const isKept = checked.text === checked.english && locale !== "en";
	const ownRules = isKept ? [copiedEnglish] : rulesOfLanguage[locale];
	broken.push(...ownRules.filter((rule) => rule.isBroken(checked)));
	const wording = settledTexts[locale]?.[checked.key] ?? checked.text;
	return [
		...(wording === checked.text ? [] : [`isn't the settled "${wording}"`]),
		...broken.map(({ says }) => says),
		...missingTerms(locale, checked),
	];
}

/** Traditional and simplified Chinese differ in nothing but the characters. */
export function chineseDiffer(simplified: string, traditional: string) {
	const others = (text: string) => text.replace(/\p{Script=Han}+/gu, "字");
	return others(simplified) !== others(traditional);
}
