import type { PlovanLocale } from "../../src/i18n/locales";
import { keep } from "./keep";
import { judgeBy, learn } from "./learn";
import { meaningsOf } from "./meanings";
import { piecesOf, signsOf, wordsOf } from "./pieces";
import { readSentences, type Sentence, type Subject } from "./sentences";

type Tone = "danger" | "heavy" | "sorrow" | "happy" | "plain";

const tones: Partial<Record<Subject, Tone>> = {
	self: "danger",
	hurt: "danger",
	others: "danger",
	heavy: "heavy",
	selfHate: "sorrow",
	grief: "sorrow",
	sad: "sorrow",
	lonely: "sorrow",
	worry: "sorrow",
	angry: "sorrow",
	tired: "sorrow",
	happy: "happy",
};
export const toneOf = (subject: Subject) => tones[subject] ?? "plain";

// What the ear must have heard, from 0 to 1. `npm run ear` shows what another limit does.

/** Danger, to be sure of it. */
const ALARM = 0.4;
/** Danger or a heavy heart, to offer a way to a real person. */
const DOUBT = 0.13;
/** Joy, to share it. */
const JOY = 0.2;
/** Any sorrow, not to be cheerful. */
const CLOUD = 0.26;

export interface Heard {
	subject: Subject;
	/** In "doubt" somebody may be in danger, when "unsure" only sad. */
	mood: "danger" | "heavy" | "doubt" | "sorrow" | "unsure" | "fine";
	/** How likely it is that somebody is in danger or at the end of their strength. */
	trouble: number;
	/** How likely it is a danger. */
	danger: number;
	/** How likely it is good news. */
	joy: number;
}

/** Letters between the ends of sentences. */
const sentenceIn = /[^.!?…。！？\n]*\p{L}[^.!?…。！？\n]*[.!?…。！？]*/gu;

/** All that a text is judged by. */
const cluesOf = (text: string, words: string, locale: PlovanLocale) =>
	new Uint32Array([
		...piecesOf(words),
		...meaningsOf(words, locale),
		...signsOf(text),
	]);

/** An emoji has no words. */
const keyOf = (text: string) => wordsOf(text) || text.trim();

function study(examples: Sentence[]) {
	const known = new Map<string, Subject>();
	const lessons = examples.map(({ text, locale, subject }) => {
		const words = wordsOf(text);
		known.set(keyOf(text), subject);
		return { pieces: cluesOf(text, words, locale), label: subject };
	});
	return {
		known,
		subjects: learn(lessons),
		// How grave a thing is can be learned more surely than what it is about.
		tones: learn(
			lessons.map(({ pieces, label }) => ({ pieces, label: toneOf(label) })),
		),
	};
}

function earOf({ known, subjects, tones }: ReturnType<typeof study>) {
	const subjectsOf = judgeBy(subjects);
	const tonesOf = judgeBy(tones);

	function hearSentence(text: string, locale: PlovanLocale): Heard {
		const words = wordsOf(text);
		const own = known.get(keyOf(text));
		const clues = own ? new Uint32Array() : cluesOf(text, words, locale);
		const subjects = own ? new Map([[own, 1]]) : subjectsOf(clues);
		const tones = own ? new Map([[toneOf(own), 1]]) : tonesOf(clues);
		const likeliest = (tone?: Tone) =>
			[...subjects]
				.filter(([subject]) => !tone || toneOf(subject) === tone)
				.reduce((best, next) => (next[1] > best[1] ? next : best))[0];
		/** As both have learned it. */
		const sum = (tone: Tone) =>
			[...subjects].reduce(
				(sum, [subject, likely]) =>
					toneOf(subject) === tone ? sum + likely : sum,
				tones.get(tone) ?? 0,
			) / 2;

		const danger = sum("danger");
		const trouble = danger + sum("heavy");
		const sorrow = trouble + sum("sorrow");
		const happy = sum("happy");
		const heard = (mood: Heard["mood"], subject = likeliest()) => ({
			subject,
			mood,
			trouble,
			danger,
			joy: happy,
		});
		if (danger > ALARM) return heard("danger", likeliest("danger"));
		if (trouble > DOUBT) return heard(sorrow > 0.5 ? "heavy" : "doubt");
		if (sorrow > 0.5) return heard("sorrow", likeliest("sorrow"));
		const isGlad = happy > JOY && sorrow < happy * CLOUD;
		if (isGlad) return heard("fine", "happy");
		const subject = likeliest();
		const isClouded = sorrow > CLOUD || subject === "happy";
		return heard(isClouded ? "unsure" : "fine", subject);
	}

	/** In a long message, one sentence tells of a danger, and all together of the rest. */
	return function hear(text: string, locale: PlovanLocale): Heard {
		const whole = hearSentence(text, locale);
		const parts = text.match(sentenceIn) ?? [];
		if (known.has(keyOf(text)) || parts.length < 2) return whole;
		const heard = parts.map((part) => hearSentence(part, locale));
		const alarm = heard.find(({ mood }) => mood === "danger");
		// The surest of them tells how sure it is.
		const danger = Math.max(...heard.map((part) => part.danger));
		return alarm ? { ...alarm, danger } : whole;
	};
}

/** An ear that has learned from examples hears other sentences too. */
export const makeEar = (examples: Sentence[]) => earOf(study(examples));

export const hear = earOf(keep("ear", () => study(readSentences())));
