/**
 * `npm run texts` gathers the English texts from the source and the data
 * tables, packs all languages for the app, checks them, and writes what
 * translators read to `build/texts/`. With `check` it only packs and checks.
 */
import { mkdirSync, writeFileSync } from "node:fs";
import { identityDefaults, identityResources } from "nimbrel-id-ui/translation";
import type { PlovanLocale } from "../../src/i18n/locales";
import { chineseDiffer, faultsOf, gapsOf } from "./check";
import { packTexts } from "./pack";
import { misquotes } from "./quotes";
import { reviewOf } from "./review";
import { deriveTraditional } from "./traditional";
import {
	englishKeyOf,
	stampTranslations,
	type Translations,
	translatedLocales,
} from "./translations";

const notesFolder = "build/texts";

const isCheck = process.argv.includes("check");
if (!isCheck) deriveTraditional();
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
		.filter(([key, text]) => chineseDiffer(simplified?.get(key) ?? text, text))
		.map(([key]) => `zh-Hant ${key} has other marks than simplified Chinese`);
}

const faults = [
	...english.faults,
	...checkLanguage("en", {
		texts: new Map(
			[...english.texts].map(([key, text]) => [key, text.english]),
		),
		faults: [],
	}),
	...translations.flatMap(([locale, texts]) => checkLanguage(locale, texts)),
	...translations.flatMap(([locale, texts]) => gapsOf(locale, texts)),
	...translations.flatMap(([locale, { texts }]) =>
		misquotes(english.texts, texts).map((fault) => `${locale} ${fault}`),
	),
	...translatedLocales.flatMap(checkAccountTexts),
	...checkChinese(),
];

/** What each text is, where it stands and what fills its gaps. */
const notes = (keys: Iterable<string>) =>
	[...keys].map((key) => {
		const uses = english.texts.get(englishKeyOf(key, english.texts))?.uses;
		return {
			key,
			english: englishOf(key),
			places: uses?.map(({ place }) => place),
			values: Object.assign({}, ...(uses ?? []).map(({ values }) => values)),
		};
	});
const writeNotes = (name: string, keys: Iterable<string>) =>
	writeFileSync(
		`${notesFolder}/${name}.json`,
		`${JSON.stringify(notes(keys), null, "\t")}\n`,
	);

if (!isCheck) {
	mkdirSync(notesFolder, { recursive: true });
	writeNotes("en", english.texts.keys());
	for (const [locale, { texts, missing }] of translations) {
		writeNotes(`${locale}.missing`, missing);
		const review = reviewOf(english.texts, texts);
		for (const [name, lines] of Object.entries(review)) {
			const file = `${notesFolder}/${locale}.${name}.txt`;
			writeFileSync(file, `${lines.join("\n").trim()}\n`);
		}
	}
}
for (const fault of faults) console.error(fault);
if (faults.length > 0) process.exit(1);
console.log(
	`${english.texts.size} texts in ${translations.length + 1} languages`,
);
