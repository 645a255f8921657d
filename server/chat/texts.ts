import { readdirSync, readFileSync } from "node:fs";
import { miscPetPrefs, petPrefMap } from "../../src/data/preferences";
import { type PlovanLocale, plovanLocales } from "../../src/i18n/locales";
import { fold } from "./fold";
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

/** The questions that the app suggests, which its catalogs hold in every language. */
const suggestedQuestions: Record<string, Topic> = {
	"ui:got_any_ideas_for_something_577c53a3b2": "fun",
	"ui:can_you_share_a_poem_7b4fa50ecf": "poem",
	"ui:what_have_you_been_up_c407399382": "day",
	"ui:what_s_a_cool_new_bccd86b1e3": "place",
	"ui:got_any_self_care_activities_b60cc61cf1": "selfCare",
};

/** By its words, whatever is typed around them. */
export const suggested = new Map<
	string,
	{ locale: PlovanLocale; topic: Topic }
>();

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
	for (const [key, topic] of Object.entries(suggestedQuestions)) {
		const question = textOf(key);
		if (question) suggested.set(fold(question), { locale, topic });
	}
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
