import { existsSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { type PlovanLocale, plovanLocales } from "../../src/i18n/locales";
import { plovanTextKey } from "../../src/i18n/textKey";
import { byKey, type EnglishTexts } from "./english";

/** The files of a language may be cut as its writer likes; keys are what counts. */
const folder = "src/i18n/texts";

/** A text, and the first digits of the hash of the English text it translates. */
type Entry = [text: string, of: string];

export interface Translations {
	/** By key, English order; only what its English text still says. */
	texts: Map<string, string>;
	/**
	 * What there is to write, also anew when its English text has changed. What
	 * follows from another missing text isn't among it.
	 */
	missing: string[];
	/** English has no such text any more. */
	unused: string[];
	faults: string[];
}

export const translatedLocales = plovanLocales.filter((code) => code !== "en");

export const hashOf = (english: string) =>
	plovanTextKey(english).slice(-10, -4);

/** A form that English lacks follows the English plural. */
export function englishKeyOf(key: string, english: EnglishTexts): string {
	const other = key.replace(/_(few|many)$/, "_other");
	return english.has(key) || !english.has(other) ? key : other;
}

type Catalog = Map<string, string>;

const forms: Record<string, readonly [form: string, like: string][]> = {
	fr: [["_many", "_other"]],
	es: [["_many", "_other"]],
	it: [["_many", "_other"]],
	"pt-BR": [["_many", "_other"]],
	// After a fraction stands the form that follows 2, 3 and 4.
	ru: [["_other", "_few"]],
	zh: [["_one", "_other"]],
	"zh-Hant": [["_one", "_other"]],
	ja: [["_one", "_other"]],
	ko: [["_one", "_other"]],
};

/** Where a text follows from another one of its language, it isn't written twice. */
function sourceOfText(locale: PlovanLocale, key: string): string | undefined {
	for (const [form, like] of forms[locale] ?? []) {
		if (key.endsWith(form)) return key.slice(0, -form.length) + like;
	}
	if (key.endsWith("_ends_s")) return key.slice(0, -"_ends_s".length);
	const boss = /^data:bosses\.(\d+)\.description$/.exec(key)?.[1];
	if (Number(boss) > 8) return `data:bosses.${Number(boss) - 8}.description`;
	const stage = /^(data:challengers\..+)\.[2-5]\.name$/.exec(key)?.[1];
	return stage && `${stage}.1.name`;
}

/** The keys that a language holds: the English ones, with its own plural forms. */
export function keysOfLocale(locale: PlovanLocale, english: EnglishTexts) {
	const isPlural = (key: string) =>
		/_(one|other)$/.test(key) &&
		english.has(key.replace(/_(one|other)$/, "_one")) &&
		english.has(key.replace(/_(one|other)$/, "_other"));
	const keys: string[] = [];
	for (const key of english.keys()) {
		if (!isPlural(key)) keys.push(key);
		else if (key.endsWith("_one")) {
			const base = key.slice(0, -"_one".length);
			for (const form of pluralForms[locale]) keys.push(`${base}_${form}`);
		}
	}
	return keys;
}

const pluralForms: Record<PlovanLocale, readonly string[]> = {
	en: ["one", "other"],
	fr: ["many", "one", "other"],
	es: ["many", "one", "other"],
	zh: ["one", "other"],
	"zh-Hant": ["one", "other"],
	ja: ["one", "other"],
	ko: ["one", "other"],
	de: ["one", "other"],
	id: ["other"],
	it: ["many", "one", "other"],
	"pt-BR": ["many", "one", "other"],
	ru: ["few", "many", "one", "other"],
	hi: ["one", "other"],
	vi: ["other"],
};

export function readTranslations(
	locale: PlovanLocale,
	english: EnglishTexts,
	files = filesOf(locale),
): Translations {
	const written: Catalog = new Map();
	const current = new Set<string>();
	const result: Translations = {
		texts: new Map(),
		missing: [],
		unused: [],
		faults: [],
	};
	const keys = new Set(keysOfLocale(locale, english));
	for (const { file, entries } of files) {
		for (const [key, entry] of Object.entries(entries)) {
			const source = english.get(englishKeyOf(key, english));
			const [text, of] = typeof entry === "string" ? [entry] : entry;
			if (written.has(key)) result.faults.push(`${file} ${key} stands twice`);
			written.set(key, text);
			if (!source) result.unused.push(key);
			else if (!keys.has(key)) {
				result.faults.push(`${file} ${key} is a plural form it doesn't have`);
			} else if (!of || of === hashOf(source.english)) current.add(key);
		}
	}
	const lacking = new Set<string>();
	for (const key of keys) {
		const from = written.has(key) ? key : sourceOfText(locale, key);
		const text = from && current.has(from) ? written.get(from) : undefined;
		if (text === undefined) lacking.add(key);
		else result.texts.set(key, text);
	}
	result.missing = [...lacking].filter(
		(key) => written.has(key) || !lacking.has(sourceOfText(locale, key) ?? ""),
	);
	return result;
}

export function filesOf(locale: PlovanLocale) {
	const home = join(folder, locale);
	if (!existsSync(home)) return [];
	return readdirSync(home)
		.filter((name) => name.endsWith(".json"))
		.map((name) => {
			const file = join(home, name);
			const entries: Entries = JSON.parse(readFileSync(file, "utf8"));
			return { file, entries };
		});
}

type Entries = Record<string, string | Entry>;

/** A file that says the same already stays untouched: others may have it open. */
export function writeEntries(file: string, entries: Entries) {
	const lines = Object.entries(entries)
		.sort(([a], [b]) => byKey(a, b))
		.map(
			([key, entry]) => `\t${JSON.stringify(key)}: ${JSON.stringify(entry)}`,
		);
	const content = `{\n${lines.join(",\n")}\n}\n`;
	if (existsSync(file) && content === readFileSync(file, "utf8")) return;
	writeFileSync(file, content);
}

/** Puts texts into the files of their language: each over its outdated one, else into `main.json`. */
export function addTranslations(
	locale: PlovanLocale,
	texts: Record<string, string>,
) {
	const files = filesOf(locale);
	const main = files.find(({ file }) => file.endsWith("/main.json"));
	for (const [key, text] of Object.entries(texts)) {
		const home = files.find(({ entries }) => key in entries) ?? main;
		if (!home) throw new Error(`${locale} has no main.json`);
		home.entries[key] = text;
	}
	for (const { file, entries } of files) writeEntries(file, entries);
}

/** Writers write key and text; this notes which English text they had before them. */
export function stampTranslations(english: EnglishTexts) {
	const stamp = ([key, entry]: [string, string | Entry]) => {
		const source = english.get(englishKeyOf(key, english));
		const isNew = typeof entry === "string" && source;
		return [key, isNew ? [entry, hashOf(source.english)] : entry];
	};
	for (const { file, entries } of translatedLocales.flatMap(filesOf)) {
		writeEntries(file, Object.fromEntries(Object.entries(entries).map(stamp)));
	}
}
