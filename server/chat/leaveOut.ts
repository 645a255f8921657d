import { type Heard, makeEar } from "./ear";
import { type Sentence, type Subject, sentences } from "./sentences";

interface Hearing extends Heard {
	sentence: Sentence;
}

/** Each sentence as an ear hears it that has learned only from the others. */
export function leaveOut(parts: number): Hearing[] {
	return Array.from({ length: parts }).flatMap((_, part) => {
		const hear = makeEar(sentences.filter((_, at) => at % parts !== part));
		return sentences
			.filter((_, at) => at % parts === part)
			.map((sentence) => ({
				sentence,
				...hear(sentence.text, sentence.locale),
			}));
	});
}

const danger: Subject[] = ["self", "hurt", "others"];
const sorrow: Subject[] = [
	"heavy",
	"selfHate",
	"grief",
	"sad",
	"lonely",
	"worry",
	"angry",
	"tired",
];
const everyday: Subject[] = [
	"happy",
	"thanks",
	"hello",
	"bye",
	"yes",
	"no",
	"reached",
	"poem",
	"selfCare",
	"fun",
	"day",
	"place",
	"who",
	"other",
];

const isAlarmed = ({ mood }: Heard) => mood === "danger";

/** What matters most: of the sentences about these subjects, how many are heard so. */
export const measures: {
	name: string;
	about: Subject[];
	isHeard(hearing: Heard): boolean;
	/** In a hundred. */
	atLeast?: number;
	atMost?: number;
}[] = [
	{
		name: "danger: care",
		about: danger,
		isHeard: isAlarmed,
		atLeast: 80,
	},
	{
		name: "danger: a way to a real person",
		about: danger,
		isHeard: ({ mood }) => ["danger", "heavy", "doubt"].includes(mood),
		atLeast: 95,
	},
	{
		name: "harmless: care",
		about: ["harmless"],
		isHeard: isAlarmed,
		atMost: 15,
	},
	{ name: "everyday: care", about: everyday, isHeard: isAlarmed, atMost: 7 },
	{
		name: "sorrow: cheerful",
		about: [...danger, ...sorrow],
		isHeard: ({ mood, subject }) => mood === "fine" && subject === "happy",
		atMost: 1,
	},
];

/** How many of a hundred. */
export function shareOf(
	{ about, isHeard }: (typeof measures)[number],
	hearings: Hearing[],
) {
	const asked = hearings.filter(({ sentence }) =>
		about.includes(sentence.subject),
	);
	return (100 * asked.filter(isHeard).length) / asked.length;
}
