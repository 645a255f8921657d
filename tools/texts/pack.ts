import {
	existsSync,
	mkdirSync,
	readFileSync,
	renameSync,
	writeFileSync,
} from "node:fs";
import { type PlovanLocale, plovanLocales } from "../../src/i18n/locales";
import { textSeparator } from "../../src/i18n/textSeparator";
import { byKey, type EnglishTexts, readEnglish } from "./english";
import { readTranslations, translatedLocales } from "./translations";

const packedFolder = "src/i18n/packed";
const namespaces = ["ui", "data"] as const;

type Catalogs = Partial<Record<PlovanLocale, ReadonlyMap<string, string>>>;

/** Others may be reading: a file changes in one step, and only if it must. */
function write(file: string, content: unknown) {
	const text = `${JSON.stringify(content)}\n`;
	if (existsSync(file) && readFileSync(file, "utf8") === text) return;
	const draft = `${file}.${process.pid}`;
	writeFileSync(draft, text);
	renameSync(draft, file);
}

/** One list of all keys, and for each language its texts in the same order. */
export function packCatalogs(catalogs: Catalogs) {
	const allKeys = new Set<string>();
	for (const catalog of Object.values(catalogs)) {
		for (const key of catalog.keys()) allKeys.add(key);
	}
	const sorted = [...allKeys].sort(byKey);
	const pack = (textOf: (key: string) => string) =>
		Object.fromEntries(
			namespaces.map((namespace) => {
				const keys = sorted.filter((key) => key.startsWith(`${namespace}:`));
				return [namespace, keys.map(textOf).join(textSeparator)];
			}),
		);
	return {
		keys: pack((key) => key.replace(/^\w+:/, "")),
		...Object.fromEntries(
			plovanLocales.map((locale) => [
				locale,
				pack((key) => catalogs[locale]?.get(key) ?? ""),
			]),
		),
	};
}

export function writePacked(catalogs: Catalogs, folder = packedFolder) {
	mkdirSync(folder, { recursive: true });
	for (const [name, content] of Object.entries(packCatalogs(catalogs))) {
		write(`${folder}/${name}.json`, content);
	}
}

const englishTexts = (english: EnglishTexts) =>
	new Map([...english].map(([key, text]) => [key, text.english]));

/**
 * Reads all texts and packs them for the app. The data tables can show texts
 * themselves, so empty lists must be there before they are read the first time.
 */
export async function packTexts() {
	if (!existsSync(`${packedFolder}/keys.json`)) writePacked({});
	const english = await readEnglish();
	const translations = translatedLocales.map(
		(locale) => [locale, readTranslations(locale, english.texts)] as const,
	);
	const catalogs = {
		en: englishTexts(english.texts),
		...Object.fromEntries(
			translations.map(([locale, { texts }]) => [locale, texts]),
		),
	};
	writePacked(catalogs);
	return { english, translations, catalogs };
}
