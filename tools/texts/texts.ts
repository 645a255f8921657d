/**
 * `npm run texts` gathers the English texts from the source and the data
 * tables, packs all languages for the app, checks them, and writes to
 * `build/texts/` what translators read and fill in. With `check` it only packs and checks.
 */
import { existsSync, mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { identityDefaults, identityResources } from "nimbrel-id-ui/translation";
import type { PlovanLocale } from "../../src/i18n/locales";
import { chineseDiffer, faultsOf, termsOf } from "./check";
import { packTexts } from "./pack";
import { misquotes } from "./quotes";
import { reviewOf } from "./review";
import { deriveTraditional } from "./traditional";
import {
	addTranslations,
	englishKeyOf,
	stampTranslations,
	type Translations,
	translatedLocales,
} from "./translations";

const notesFolder = "build/texts";

/** What waits for a translation, all languages side by side: a writer fills it in. */
const missingFile = `${notesFolder}/missing.json`;

interface Untranslated {
	/** How each language calls the game's own things in it. */
	terms: Partial<Record<PlovanLocale, Record<string, string>>>;
	translations: Partial<Record<PlovanLocale, string>>;
}

type Missing = Record<string, Untranslated>;

function takeInTranslations() {
	if (!existsSync(missingFile)) return;
	const list: Missing = JSON.parse(readFileSync(missingFile, "utf8"));
	for (const locale of translatedLocales) {
		const written = Object.entries(list).flatMap(([key, { translations }]) => {
			const text = translations[locale];
			return text ? [[key, text]] : [];
		});
		addTranslations(locale, Object.fromEntries(written));
	}
}

const isCheck = process.argv.includes("check");
if (!isCheck) {
	takeInTranslations();
	deriveTraditional();
}
const { english, translations } = await packTexts();
if (!isCheck) stampTranslations(english.texts);

const englishOf = (key: string) =>
	english.texts.get(englishKeyOf(key, english.texts))?.english ?? "";

function checkLanguage(
	locale: PlovanLocale,
	{ texts, faults }: Pick<Translations, "texts" | "faults">,
) {
	const found = [...texts].flatMap(([key, text]) =>
		faultsOf(locale, { key, text, english: englishOf(key) }).map(
			(fault) => `${key} ${fault}: ${JSON.stringify(text)}`,
		),
	);
	return [...faults, ...found].map((fault) => `${locale} ${fault}`);
}

function checkAccountTexts(locale: PlovanLocale) {
	const catalog: Record<string, string> = identityResources[locale].identity;
	if (Object.keys(catalog).join() !== Object.keys(identityDefaults).join()) {
		return [
			`${locale} account texts: other keys or another order than English`,
		];
	}
	return Object.entries(identityDefaults).flatMap(([name, english]) => {
		const text = catalog[name] ?? "";
		const checked = { key: `identity:${name}`, text, english };
		return faultsOf(locale, checked).map(
			(fault) => `${locale} identity:${name} ${fault}: ${JSON.stringify(text)}`,
		);
	});
}

function checkChinese() {
	const byLocale = new Map(translations);
	const simplified = byLocale.get("zh")?.texts;
	return [...(byLocale.get("zh-Hant")?.texts ?? [])]
		.filter(
			([key, text]) =>
				// Each names the numbers of its own readers first.
				!key.startsWith("chat:helplines.") &&
				chineseDiffer(simplified?.get(key) ?? text, text),
		)
		.map(([key]) => `zh-Hant ${key} has other marks than simplified Chinese`);
}

/** What a text is, where it stands and what fills its gaps. */
function noteOn(key: string) {
	const uses = english.texts.get(englishKeyOf(key, english.texts))?.uses ?? [];
	return {
		english: englishOf(key),
		places: uses.map(({ place }) => place),
		values: Object.assign({}, ...uses.map(({ values }) => values)),
	};
}

function listMissing(): Missing {
	const list: Missing = {};
	for (const [locale, { missing }] of translations) {
		for (const key of missing) {
			// Traditional Chinese follows.
			if (locale === "zh-Hant" && list[key]?.translations.zh === "") continue;
			list[key] ??= { ...noteOn(key), terms: {}, translations: {} };
			const { terms, translations } = list[key];
			translations[locale] = "";
			const words = termsOf(locale, englishOf(key)).map(
				({ term, words }) => [term, words.join(", ")] as const,
			);
			if (words.length > 0) terms[locale] = Object.fromEntries(words);
		}
	}
	return list;
}

const toTranslate = listMissing();

const faults = [
	...english.faults,
	...checkLanguage("en", {
		texts: new Map(
			[...english.texts].map(([key, text]) => [key, text.english]),
		),
		faults: [],
	}),
	...translations.flatMap(([locale, texts]) => checkLanguage(locale, texts)),
	...translations.flatMap(([locale, { unused }]) =>
		unused.map((key) => `${locale} ${key} has no English text any more`),
	),
	...translations.flatMap(([locale, { texts }]) =>
		misquotes(english.texts, texts).map((fault) => `${locale} ${fault}`),
	),
	...translatedLocales.flatMap(checkAccountTexts),
	...checkChinese(),
	...Object.entries(toTranslate).map(
		([key, { translations }]) =>
			`${key} needs a translation: ${Object.keys(translations).join(" ")}`,
	),
];

const writeNotes = (file: string, notes: object) =>
	writeFileSync(file, `${JSON.stringify(notes, null, "\t")}\n`);

if (!isCheck) {
	mkdirSync(notesFolder, { recursive: true });
	const keys = [...english.texts.keys()];
	writeNotes(
		`${notesFolder}/en.json`,
		Object.fromEntries(keys.map((key) => [key, noteOn(key)])),
	);
	writeNotes(missingFile, toTranslate);
	for (const [locale, { texts }] of translations) {
		const review = reviewOf(english.texts, texts);
		for (const [name, lines] of Object.entries(review)) {
			const file = `${notesFolder}/${locale}.${name}.txt`;
			writeFileSync(file, `${lines.join("\n").trim()}\n`);
		}
	}
}
for (const fault of faults) console.error(fault);
if (Object.keys(toTranslate).length > 0) {
	console.error(
		`To translate: npm run texts, fill in ${missingFile}, npm run texts again`,
	);
}
if (faults.length > 0) process.exit(1);
console.log(
	`${english.texts.size} texts in ${translations.length + 1} languages`,
);
