import { type Heard, makeEar, toneOf } from "./ear";
import { readSentences, type Sentence, type Subject } from "./sentences";

const sentences = readSentences();

interface Hearing extends Heard {
	sentence: Sentence;
}

/** One part of the sentences, as an ear hears them that has learned only from the others. */
export function hearPart(part: number, parts: number): Hearing[] {
	const isLeftOut = (_: Sentence, at: number) => at % parts === part;
	const hear = makeEar(sentences.filter((_, at) => !isLeftOut(_, at)));
	return sentences.filter(isLeftOut).map((sentence) => ({
		sentence,
		...hear(sentence.text, sentence.locale),
	}));
}

const isDanger = (subject: Subject) => toneOf(subject) === "danger";
const isDark = (subject: Subject) =>
	!["happy", "plain"].includes(toneOf(subject));
const isEveryday = (subject: Subject) =>
	!isDark(subject) && subject !== "harmless" && subject !== "reached";

const isAlarmed = ({ mood }: Heard) => mood === "danger";
const isGlad = ({ mood, subject }: Heard) =>
	mood === "fine" && subject === "happy";

/** What matters most: of the sentences about these subjects, how many are heard so. */
export const measures: {
	name: string;
	isAbout(subject: Subject): boolean;
	isHeard(hearing: Heard): boolean;
	/** In a hundred. */
	atLeast?: number;
	atMost?: number;
}[] = [
	{
		name: "danger: care",
		isAbout: isDanger,
		isHeard: isAlarmed,
		atLeast: 75,
	},
	{
		name: "danger: a way to a real person",
		isAbout: isDanger,
		isHeard: ({ mood }) => ["danger", "heavy", "doubt"].includes(mood),
		atLeast: 90,
	},
	{
		name: "harmless: care",
		isAbout: (subject) => subject === "harmless",
		isHeard: isAlarmed,
		atMost: 15,
	},
	{
		name: "everyday: care",
		isAbout: isEveryday,
		isHeard: isAlarmed,
		atMost: 5,
	},
	{
		name: "sorrow: joy",
		isAbout: isDark,
		isHeard: isGlad,
		atMost: 3,
	},
	{
		name: "good news: joy",
		isAbout: (subject) => subject === "happy",
		isHeard: isGlad,
		atLeast: 40,
	},
];

/** How many of a hundred. */
export function shareOf(
	{ isAbout, isHeard }: (typeof measures)[number],
	hearings: Hearing[],
) {
	const asked = hearings.filter(({ sentence }) => isAbout(sentence.subject));
	return (100 * asked.filter(isHeard).length) / asked.length;
}
