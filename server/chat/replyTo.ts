import type { StoredMessage } from "./conversations";
import { distressInOtherLanguages } from "./distress";
import {
	afterCareLines,
	careLines,
	listeningLines,
	SELF_HARM,
	topics,
} from "./lines";

interface PetFacts {
	name: string;
	species: string;
	likesTo: string;
}

/** Keyboards differ in their apostrophes, and in how they put accents together. */
const wordsOf = ({ text }: StoredMessage) =>
	text.normalize("NFC").toLowerCase().replaceAll("’", "'");

const distressIn = (words: string, kind: "harm" | "low") =>
	distressInOtherLanguages.find(
		(language) =>
			(language.script?.test(words) ?? true) && language[kind].test(words),
	);

function linesFor(context: StoredMessage[]) {
	const [last = "", ...before] = context
		.filter(({ role }) => role === 1)
		.map(wordsOf)
		.reverse();
	// English comes second: its "suicid" is a part of other languages' words.
	const harm = distressIn(last, "harm");
	if (harm) return [harm.care];
	if (SELF_HARM.test(last)) return careLines;
	for (const words of before) {
		const earlierHarm = distressIn(words, "harm");
		if (earlierHarm) return [earlierHarm.afterCare];
		if (SELF_HARM.test(words)) return afterCareLines;
	}
	const low = distressIn(last, "low");
	if (low) return [low.comfort];
	return topics.find(([words]) => words.test(last))?.[1] ?? listeningLines;
}

/** Answers the last of `context` with the fitting line that was said longest ago. Both lists are oldest first. */
export function replyTo(
	pet: PetFacts,
	context: StoredMessage[],
	earlier: StoredMessage[],
): string {
	const facts: Record<string, string> = {
		name: pet.name,
		species: pet.species,
		likes: pet.likesTo.replace(/[.…!]+$/, ""),
	};
	const said = [...earlier, ...context].map(({ text }) => text);
	return linesFor(context)
		.map((line) => line.replace(/\{(\w+)\}/g, (_, fact) => facts[fact] ?? ""))
		.reduce((best, line) =>
			said.lastIndexOf(line) < said.lastIndexOf(best) ? line : best,
		);
}
