import type { PlovanLocale } from "../../src/i18n/locales";
import { simplify } from "./fold";
import { keep } from "./keep";
import { judgeBy, learn } from "./learn";
import { piecesOf, wordsOf } from "./pieces";
import { readSentences } from "./sentences";

const cluesOf = (text: string) => new Uint32Array(piecesOf(wordsOf(text)));

const likelyLocales = judgeBy(
	keep("language", () =>
		learn<PlovanLocale>(
			readSentences()
				// A part of them is enough to know a language, but a "hola" is like no other.
				.filter(({ text }, at) => at % 5 === 0 || text.length < 8)
				.map(({ text, locale }) => ({
					pieces: cluesOf(text),
					// Both scripts are read alike.
					label: locale === "zh-Hant" ? "zh" : locale,
				})),
		),
	),
);

/** A "3Q" or a "w" looks strange in its own language. */
const UNTOLD = 0.02;

/** A message of this size outweighs the talk before it. */
const TELLING = 50;

/** So few characters can be the same in both Chinese scripts. */
const SHORT = 24;

/** So much speaks for English before anything was said: a "hi" is the same in many languages. */
const FIRST_GUESS = 0.05;

const isTraditional = (text: string) => simplify(text) !== text;

/** How much a text can tell of its language: a Chinese character as much as three letters, an "ok" little. */
const sizeOf = (text: string) =>
	Buffer.byteLength(text.replace(/[^\p{L}\p{M}]/gu, ""));

/**
 * The language to answer the newest of a talk's texts in. What is too short to tell
 * goes by the others: the player's, and the pet's, whose greeting comes from the app
 * and is in its language.
 */
export function languageOf([newest = "", ...before]: string[]): PlovanLocale {
	const others = before.map((text) => ({
		likely: likelyLocales(cluesOf(text)),
		size: sizeOf(text),
	}));
	const size = others.reduce((sum, other) => sum + other.size, 0);
	function expected(locale: PlovanLocale) {
		if (size === 0) return locale === "en" ? FIRST_GUESS : 0;
		return (
			others.reduce(
				(sum, other) => sum + (other.likely.get(locale) ?? 0) * other.size,
				0,
			) / size
		);
	}
	const own = (sizeOf(newest) / TELLING) ** 2;
	const [best] = [...likelyLocales(cluesOf(newest))]
		.map(([locale, likely]) => ({
			locale,
			score: (likely + UNTOLD) * (expected(locale) + own),
		}))
		.sort((a, b) => b.score - a.score);
	if (best?.locale !== "zh") return best?.locale ?? "en";
	const telling = newest.length < SHORT ? [newest, ...before] : [newest];
	return telling.some(isTraditional) ? "zh-Hant" : "zh";
}
