import type { StoredMessage } from "./conversations";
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

const speaksOfHarm = ({ role, text }: StoredMessage) =>
	role === 1 && SELF_HARM.test(text.replaceAll("’", "'"));

function linesFor(context: StoredMessage[]) {
	const last = context.at(-1) as StoredMessage;
	if (speaksOfHarm(last)) return careLines;
	if (context.some(speaksOfHarm)) return afterCareLines;
	return topics.find(([words]) => words.test(last.text))?.[1] ?? listeningLines;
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
