import { eld } from "eld/medium";
import { Converter } from "opencc-js/cn2t";
import type { PlovanLocale } from "../../src/i18n/locales";
import { simplify } from "./fold";

/** The languages in Latin letters. Indonesian goes by Malay in the library. */
const codes = {
	en: "en",
	fr: "fr",
	es: "es",
	de: "de",
	it: "it",
	pt: "pt-BR",
	ms: "id",
	vi: "vi",
} as const;
export type Latin = (typeof codes)[keyof typeof codes];
eld.setLanguageSubset(Object.keys(codes));

/** How much a text looks like each language, from 0 to 1; none of them for a mere "ok". */
export function likenesses(text: string): Map<Latin, number> {
	const scores = eld.detect(text).getScores();
	return new Map(
		Object.entries(codes).flatMap(([code, language]) => {
			const score = scores[code];
			return score === undefined ? [] : [[language, score] as const];
		}),
	);
}

const traditional = Converter({ from: "cn", to: "tw" });

/** Hindi is often typed in Latin letters, which the library doesn't know. */
const latinHindi =
	/\b(mujhe|muje|mera|meri|mere|main|mai|hai|hain|hoon|hun|nahi|nahin|nhi|kya|kyu|kaise|kaisi|karna|raha|rahi|bahut|aur|tum|apni|apna|yaar|kuch|koi|acha|accha)\b/g;

function ofScript(text: string): PlovanLocale | undefined {
	if (/[\p{Script=Hiragana}\p{Script=Katakana}]/u.test(text)) return "ja";
	if (/\p{Script=Hangul}/u.test(text)) return "ko";
	if (/\p{Script=Devanagari}/u.test(text)) return "hi";
	if (/\p{Script=Cyrillic}/u.test(text)) return "ru";
	if (/\p{Script=Han}/u.test(text)) {
		if (simplify(text) !== text) return "zh-Hant";
		if (traditional(text) !== text) return "zh";
	}
	const hindiWords = text.toLowerCase().match(latinHindi) ?? [];
	return hindiWords.length > 1 ? "hi" : undefined;
}

/** The weight of a text whose language is sure. */
const SURE = 10;

/** So much clearer than the next must a language be to be believed at once. */
const CLEAR = 0.12;

/** The languages of one text, from 0 to 1 each, and how much that is worth. */
function read(text: string): [Map<PlovanLocale, number>, weight: number] {
	const script = ofScript(text);
	if (script) return [new Map([[script, 1]]), SURE];
	const found: Map<PlovanLocale, number> = likenesses(text);
	const [best = 0, next = 0] = [...found.values()].sort((a, b) => b - a);
	const isClear = text.length > 25 && best > 0.6 && best - next > CLEAR;
	// Squared, a good guess outweighs several poor ones.
	for (const [language, score] of found) found.set(language, score ** 2);
	return [found, isClear ? SURE : Math.min(2, text.length / 15)];
}

/**
 * The languages that a talk may be in, likeliest first; of its texts the newest
 * comes first. What is too short to tell goes by what was said before: by the
 * player, and by the pet, whose greeting comes from the app and is in its language.
 * One that is sure stands alone.
 */
export function languagesOf([
	newest = "",
	...before
]: string[]): PlovanLocale[] {
	const [totals, weight] = read(newest);
	for (const [language, score] of totals) totals.set(language, score * weight);
	for (const text of before) {
		for (const [language, score] of read(text)[0]) {
			totals.set(language, (totals.get(language) ?? 0) + score);
		}
	}
	const isHan = /\p{Script=Han}/u.test(newest);
	const ranked = [...totals]
		.sort(([, a], [, b]) => b - a)
		.map(([language]) => language)
		// Characters that all three write alike.
		.filter((language) => !isHan || ["ja", "zh", "zh-Hant"].includes(language));
	const [best] = ranked;
	return best && weight === SURE ? [best] : [...ranked, isHan ? "zh" : "en"];
}
