import { readFileSync } from "node:fs";
import { type PlovanLocale, plovanLocales } from "../../src/i18n/locales";
import { blur, plain, simplify, withoutAccents } from "./fold";

/** Languages that write no blanks, or whose words grow endings that none part. */
const dense =
	/[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}]/u;

/** A power of two, far above the number of pieces. */
export const PIECES = 2 ** 20;

/** Pieces are numbers, since learning from words themselves takes three times as long. */
function pieceOf(text: string, start = 0, end = text.length) {
	let hash = end - start;
	for (let at = start; at < end; at++) {
		hash = Math.imul(hash ^ text.charCodeAt(at), 0x5bd1e995);
		hash ^= hash >>> 15;
	}
	return hash & (PIECES - 1);
}

function addRuns(pieces: Set<number>, text: string, length: number) {
	for (let end = length; end <= text.length; end++) {
		pieces.add(pieceOf(text, end - length, end));
	}
}

/** Stands for the letters of a word without their order, which typing fingers mix up: "wnat", "dei", "kil". */
function jumble(word: string) {
	let sum = 0;
	for (let at = 0; at < word.length; at++) {
		if (word.indexOf(word.charAt(at)) === at) sum += pieceOf(word, at, at + 1);
	}
	return `#${sum}`;
}

/** A text as the two below take it. Both Chinese scripts are heard alike. */
export const wordsOf = (text: string) =>
	plain(/\p{Script=Han}/u.test(text) ? simplify(text) : text);

/**
 * What words are known by, whatever their language: each word, each pair of words, and
 * all fours of letters, which stay alike when a word is bent or misspelt. In a dense
 * script, one to three letters take their place.
 */
export function piecesOf(text: string): number[] {
	const pieces = new Set<number>();
	if (dense.test(text)) {
		const letters = `<${blur(text).replaceAll(" ", "")}>`;
		for (const length of [1, 2, 3]) addRuns(pieces, letters, length);
	} else {
		const words = blur(text).split(" ");
		let before = "";
		for (const word of [...words, ""]) {
			pieces.add(pieceOf(jumble(word)));
			pieces.add(pieceOf(`${before} ${word}`));
			addRuns(pieces, ` ${word} `, 4);
			before = word;
		}
	}
	return [...pieces];
}

/** Words, or letters in a dense script. */
const unitsOf = (text: string) =>
	dense.test(text) ? [...text.replaceAll(" ", "")] : text.split(" ");

/** The names of what a word or a phrase means. */
type Meanings = Map<string, string[]>;

/** Other words have the same letters as a short one, or as a phrase. */
const isLongEnough = (word: string) => /^\p{L}{3,}$/u.test(word);

function readMeanings(locale: PlovanLocale): Meanings {
	const file = locale === "zh-Hant" ? "zh" : locale;
	const meanings: Meanings = new Map();
	readFileSync(new URL(`meanings/${file}.txt`, import.meta.url), "utf8")
		.split("\n")
		.forEach((line) => {
			const [name = "", words = ""] = line.split(": ");
			for (const word of words.split(", ")) {
				const typed = unitsOf(wordsOf(word)).join(" ");
				const ending = word.endsWith("*") ? "*" : "";
				for (const form of new Set([typed, withoutAccents(typed)])) {
					const key = form + ending;
					meanings.set(key, [...(meanings.get(key) ?? []), name]);
					const mixed = jumble(form);
					if (isLongEnough(key) && !meanings.has(mixed)) {
						meanings.set(mixed, [name]);
					}
				}
			}
		});
	return meanings;
}

const meanings = new Map(
	plovanLocales.map((locale) => [locale, readMeanings(locale)]),
);

const LONGEST_PHRASE = 5;

/** So many meanings further on, another one still belongs to it. */
const REACH = 3;

/**
 * What the words of a text mean, and what stands near what. These pieces are the same
 * in all languages: what the ear learns in one, it knows in the others.
 */
export function meaningsOf(text: string, locale: PlovanLocale): number[] {
	const known = meanings.get(locale);
	const units = unitsOf(text);
	const found = units.flatMap((unit, start) => {
		for (let length = LONGEST_PHRASE; length > 0; length--) {
			const names = known?.get(units.slice(start, start + length).join(" "));
			if (names) return names;
		}
		for (let length = unit.length; length > 1; length--) {
			const names = known?.get(`${unit.slice(0, length)}*`);
			if (names) return names;
		}
		return (isLongEnough(unit) && known?.get(jumble(unit))) || [];
	});
	const pieces = new Set<number>();
	found.forEach((name, at) => {
		pieces.add(pieceOf(`~${name}`));
		for (const next of found.slice(at + 1, at + 1 + REACH)) {
			pieces.add(pieceOf(`~${name}~${next}`));
		}
	});
	return [...pieces];
}
