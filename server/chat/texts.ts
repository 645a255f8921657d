import { readdirSync, readFileSync } from "node:fs";
import { miscPetPrefs, petPrefMap } from "../../src/data/preferences";
import { type PlovanLocale, plovanLocales } from "../../src/i18n/locales";
import { lines, type Topic } from "./petLines";

type Catalog = Record<string, string | [text: string, of: string]>;

const folder = new URL("../../src/i18n/texts/", import.meta.url);

/** All texts of a language. English has no catalog: it stands in the code. */
function readCatalog(locale: PlovanLocale): Catalog {
	if (locale === "en") return {};
	const home = new URL(`${locale}/`, folder);
	const files = readdirSync(home).filter((name) => name.endsWith(".json"));
	return Object.assign(
		{},
		...files.map((name) =>
			JSON.parse(readFileSync(new URL(name, home), "utf8")),
		),
	);
}

const preferenceKeys = new Map([
	...petPrefMap.map(
		(text, id) => [text, `data:preferences.${id}.text`] as const,
	),
	...miscPetPrefs.map(
		({ id, text }) => [text, `data:miscPreferences.${id}.text`] as const,
	),
]);

interface Speech {
	lines: Record<Topic, string[]>;
	preferences: Map<string, string>;
}

/** A number that breaks over two lines is hard to dial. */
const unbroken = (text: string) =>
	text
		.replace(/(?<=\d) (?=\d)/g, "\u00a0")
		.replace(/(?<=\d)-(?=\d)/g, "\u2011");

function readSpeech(locale: PlovanLocale): Speech {
	const catalog = readCatalog(locale);
	const textOf = (key: string) => [catalog[key]].flat()[0];
	const helplines = textOf("chat:helplines.0") ?? lines.helplines[0] ?? "";
	const own = Object.entries(lines).map(([topic, english]) => [
		topic,
		english.map((line, index) =>
			unbroken(
				(textOf(`chat:${topic}.${index}`) ?? line).replace(
					"{{helplines}}",
					helplines,
				),
			),
		),
	]);
	return {
		lines: Object.fromEntries(own),
		preferences: new Map(
			[...preferenceKeys].map(([english, key]) => [
				english,
				textOf(key) ?? english,
			]),
		),
	};
}

export const speech = Object.fromEntries(
	plovanLocales.map((locale) => [locale, readSpeech(locale)]),
) as Record<PlovanLocale, Speech>;

/** What kind of line a pet has said, in whatever language. Requests carry the first 500 characters. */
export const topicOfLine = new Map(
	Object.values(speech).flatMap((own) =>
		Object.entries(own.lines).flatMap(([topic, texts]) =>
			texts.map((text) => [text.slice(0, 500), topic as Topic] as const),
		),
	),
);

/** In which language it was said. */
export const localeOfLine = new Map(
	plovanLocales.flatMap((locale) =>
		Object.values(speech[locale].lines).flatMap((texts) =>
			texts.map((text) => [text.slice(0, 500), locale] as const),
		),
	),
);
