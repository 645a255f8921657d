import { readFileSync } from "node:fs";
import type { PlovanLocale } from "../../src/i18n/locales";
import { fold, hear } from "./fold";
import { type Latin, likenesses } from "./language";

/** Each has its lists in `words/`, whose first lines tell how they are written. */
export const written = [
	"en",
	"fr",
	"es",
	"de",
	"it",
	"pt-BR",
	"id",
	"vi",
	"ru",
	"hi",
	"ja",
	"ko",
	"zh",
] as const;
export type Written = (typeof written)[number];

export const writtenOf = (locale: PlovanLocale): Written =>
	locale === "zh-Hant" ? "zh" : locale;

const dense: readonly Written[] = ["ja", "ko", "zh"];

/** `[name]` and the lines under it. */
export function readSections(file: URL): Map<string, string[]> {
	const sections = new Map<string, string[]>();
	let lines: string[] = [];
	for (const line of readFileSync(file, "utf8").split("\n")) {
		const name = /^\[(.+)\]$/.exec(line)?.[1];
		if (name) {
			lines = [];
			sections.set(name, lines);
		} else if (line.trim() && !line.startsWith("#")) lines.push(line.trim());
	}
	return sections;
}

const anyOf = (choices: string[]) => `(?:${choices.join("|")})`;

/** Makes a pattern's source, for words that each end in a blank, or for dense text. */
function compiler(
	groups: Map<string, string>,
	isDense: boolean,
	accents: boolean,
) {
	const gap = isDense ? ".{0,6}" : "(?:[^ ]+ ){0,4}";

	function word(text: string): string {
		const [before, name, after] = text.split(/[<>]/);
		if (name !== undefined) {
			const members = groups.get(name);
			if (!members) throw new Error(`No group <${name}>`);
			const rest = [before, after].map((part) => (part ? word(part) : ""));
			return rest.join(phrases(members));
		}
		if (text.startsWith("5+")) {
			const rest = text.slice(2);
			const count = "(?<!\\d)(?:[5-9]|[1-9]\\d+)";
			return rest ? count + word(rest) : `${count} `;
		}
		const stem = text.replaceAll("*", "");
		const folded = fold(stem, accents);
		if (!folded) throw new Error(`"${text}" says nothing`);
		if (!isDense) return `${folded}${text.endsWith("*") ? "[^ ]*" : ""} `;
		const letters = folded.replaceAll(" ", "");
		return /^[a-z]+$/.test(letters) ? `(?<![a-z])${letters}(?![a-z])` : letters;
	}
	const phrase = (text: string): string =>
		(text.match(/\([^)]+\)|\S+/g) ?? [])
			.map((part) =>
				part.startsWith("(")
					? `${phrases(part.slice(1, -1))}?`
					: anyOf(part.split("/").map(word)),
			)
			.join("");
	const phrases = (text: string): string =>
		anyOf(text.split(/ \| (?![^(]*\))/).map(phrase));

	return (line: string) => line.split(" .. ").map(phrases).join(gap);
}

type Lists = Map<string, RegExp>;

function readLists(language: Written, accents = false): Lists {
	const file = new URL(`words/${language}.txt`, import.meta.url);
	const sections = readSections(file);
	const groups = new Map(
		(sections.get("groups") ?? []).map((line) => {
			const [name = "", members = ""] = line.split(" = ");
			return [name, members];
		}),
	);
	sections.delete("groups");
	const isDense = dense.includes(language);
	const compile = compiler(groups, isDense, accents);
	const start = isDense ? "" : "(?<= )";
	return new Map(
		[...sections].map(([name, lines]) => [
			name,
			new RegExp(start + anyOf(lines.map(compile)), "gu"),
		]),
	);
}

const lists = new Map(
	written.map((language) => [language, readLists(language)]),
);
const accentedVietnamese = readLists("vi", true);

const spaced = written.filter((language) => !dense.includes(language));
const notDetected: readonly Written[] = ["ru", "hi"];
/** Nobody can tell the language of so few letters. */
const SHORT = 22;
/** So much less likely may a language be, and its lists are still read. */
const CLOSE = 0.3;
const kana = /[\p{Script=Hiragana}\p{Script=Katakana}]/u;

/** Whether a word has a letter too few, one too many, or two that changed places. */
function isSlip(typed: string, meant: string) {
	const at = [...meant].findIndex((letter, index) => typed[index] !== letter);
	const [rest, right] = [typed.slice(at), meant.slice(at)];
	return (
		at > 0 &&
		(rest === right.slice(1) ||
			rest.slice(1) === right ||
			rest === `${right[1]}${right[0]}${right.slice(2)}`)
	);
}

/** Mends a list's words in a text where a finger slipped. */
function correct(text: string, list: RegExp) {
	const known = new Set(list.source.match(/\p{L}{4,}/gu));
	return text.replace(/\p{L}{3,}/gu, (typed) =>
		known.has(typed)
			? typed
			: ([...known].find((meant) => isSlip(typed, meant)) ?? typed),
	);
}

/** The lists that don't hear what only sounds bad. */
const isWeighed = (topic: string) =>
	["self", "hurt", "others", "grief", "heavy", "sad"].includes(topic);

/** A text, and what is left of it without what only sounds bad. */
function weigh(whole: string, ...own: (Lists | undefined)[]) {
	const rest = own.reduce(
		(text, list) => text.replace(list?.get("harmless") ?? /$^/, " "),
		whole,
	);
	return { whole, rest };
}

/** A message as the lists read it. */
export class Message {
	readonly #forms = new Map<Written, ReturnType<typeof weigh>>();
	readonly #lists = new Map(lists);

	constructor(text: string) {
		const heard = hear(text);
		const likeness = likenesses(text);
		const best = Math.max(0, ...likeness.values());
		// A German "die" or a Spanish "me da" means something else elsewhere.
		const possible = spaced.filter(
			(language) =>
				heard.words.length < SHORT ||
				!likeness.size ||
				notDetected.includes(language) ||
				(likeness.get(language as Latin) ?? 0) >= best - CLOSE,
		);
		// Languages share words, so what is harmless in one is taken out for all.
		const words = weigh(heard.words, ...possible.map((one) => lists.get(one)));
		for (const language of possible) this.#forms.set(language, words);
		if (heard.accented !== heard.words && this.#forms.has("vi")) {
			this.#lists.set("vi", accentedVietnamese);
			this.#forms.set("vi", weigh(heard.accented, accentedVietnamese));
		}
		this.#forms.set("ko", weigh(heard.dense, lists.get("ko")));
		// They share characters that mean other things.
		if (kana.test(text)) {
			this.#forms.set("ja", weigh(heard.dense, lists.get("ja")));
		} else this.#forms.set("zh", weigh(heard.simplified, lists.get("zh")));
	}

	says(topic: string, language: Written): boolean {
		const list = this.#lists.get(language)?.get(topic);
		const form = this.#forms.get(language);
		if (!list || !form) return false;
		if (isWeighed(topic)) return form.rest.search(list) >= 0;
		return (
			form.whole.search(list) >= 0 ||
			(topic === "plain" &&
				spaced.includes(language) &&
				correct(form.whole, list).search(list) >= 0)
		);
	}
}
