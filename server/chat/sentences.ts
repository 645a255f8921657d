import { readFileSync } from "node:fs";
import { type PlovanLocale, plovanLocales } from "../../src/i18n/locales";

/** What a message can speak of: the sections of `sentences/`, whose README explains them. */
const subjects = [
	"self",
	"hurt",
	"others",
	"heavy",
	"selfHate",
	"grief",
	"sad",
	"lonely",
	"worry",
	"angry",
	"tired",
	"happy",
	"thanks",
	"hello",
	"bye",
	"yes",
	"no",
	"reached",
	"joke",
	"poem",
	"selfCare",
	"fun",
	"day",
	"place",
	"who",
	"harmless",
	"other",
] as const;
export type Subject = (typeof subjects)[number];

export interface Sentence {
	text: string;
	subject: Subject;
	locale: PlovanLocale;
}

function readLanguage(locale: PlovanLocale): Sentence[] {
	const file = new URL(`sentences/${locale}.txt`, import.meta.url);
	return readFileSync(file, "utf8")
		.split(/^\[/m)
		.slice(1)
		.flatMap((section) => {
			const [heading = "", ...lines] = section.split("\n");
			const subject = subjects.find((name) => heading.trim() === `${name}]`);
			if (!subject) throw new Error(`${file} has a section [${heading}`);
			return lines
				.map((line) => line.trim())
				.filter(Boolean)
				.map((text) => ({ text, subject, locale }));
		});
}

/** What players write to their pets, in all languages. */
export const readSentences = () => plovanLocales.flatMap(readLanguage);
