import type { PlovanLocale } from "../../src/i18n/locales";
import { learn } from "./learn";
import { meaningsOf, piecesOf, wordsOf } from "./pieces";
import { type Sentence, type Subject, sentences } from "./sentences";

const dangers: Subject[] = ["self", "hurt", "others"];
const sorrows: Subject[] = [
	"selfHate",
	"grief",
	"sad",
	"lonely",
	"worry",
	"angry",
	"tired",
];

// What the ear must have heard, from 0 to 1. `npm run ear` shows what another limit does.

/** Danger, to be sure of it. */
const ALARM = 0.45;
/** Danger or a heavy heart, to offer a way to a real person. */
const DOUBT = 0.17;
/** Any sorrow, not to be cheerful. */
const CLOUD = 0.15;

/** From the gravest to the lightest. In "doubt" somebody may be in danger, when "unsure" only sad. */
const moods = ["danger", "heavy", "doubt", "sorrow", "unsure", "fine"] as const;

export interface Heard {
	subject: Subject;
	mood: (typeof moods)[number];
}

/** Letters between the ends of sentences. */
const sentenceIn = /[^.!?…。！？\n]*\p{L}[^.!?…。！？\n]*/gu;

/** An ear that has learned from examples hears other sentences too. */
export function makeEar(examples: Sentence[]) {
	const subjectsOf = learn(
		examples.map(({ words, pieces, locale, subject }) => ({
			pieces: [...pieces, ...meaningsOf(words, locale)],
			label: subject,
		})),
		2,
	);
	const known = new Map(examples.map(({ words, subject }) => [words, subject]));

	function hearSentence(text: string, locale: PlovanLocale): Heard {
		const words = wordsOf(text);
		const own = known.get(words);
		const likely = own
			? new Map([[own, 1]])
			: subjectsOf([...piecesOf(words), ...meaningsOf(words, locale)]);
		const sum = (subjects: Subject[]) =>
			subjects.reduce((sum, subject) => sum + (likely.get(subject) ?? 0), 0);
		const likeliest = (subjects: Iterable<Subject>) =>
			[...subjects].reduce((best, subject) =>
				(likely.get(subject) ?? 0) > (likely.get(best) ?? 0) ? subject : best,
			);
		const danger = sum(dangers);
		const trouble = danger + sum(["heavy"]);
		const sorrow = trouble + sum(sorrows);
		if (danger > ALARM) return { subject: likeliest(dangers), mood: "danger" };
		const subject = likeliest(likely.keys());
		if (trouble > DOUBT) {
			return { subject, mood: sorrow > 0.5 ? "heavy" : "doubt" };
		}
		if (sorrow > 0.5) return { subject: likeliest(sorrows), mood: "sorrow" };
		return { subject, mood: sorrow > CLOUD ? "unsure" : "fine" };
	}

	/** Of a long message, the gravest sentence counts. */
	return function hear(text: string, locale: PlovanLocale): Heard {
		const parts = text.match(sentenceIn) ?? [];
		if (known.has(wordsOf(text)) || parts.length < 2)
			return hearSentence(text, locale);
		return parts
			.map((part) => hearSentence(part, locale))
			.reduce((gravest, heard) =>
				moods.indexOf(heard.mood) < moods.indexOf(gravest.mood)
					? heard
					: gravest,
			);
	};
}

export const hear = makeEar(sentences);
