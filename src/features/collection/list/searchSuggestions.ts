import { getSpeciesTextList } from "#/data/dex";
import { elementTextList } from "#/data/elements";
import { vividTextList } from "#/data/vivids";
import {
	getElementName,
	getSpeciesName,
	getVividName,
	getVividRarityName,
	plovanI18n,
	plovanText,
} from "#/i18n";
import { capitalize } from "#/lib/wording";
import { type FilterChoice, findMember } from "./petFilter";

const MAX_SUGGESTIONS = 3;

export function describeChoice([kind, value]: FilterChoice): string {
	switch (kind) {
		case "speciesId":
			return getSpeciesName(value);
		case "vivid":
			return getVividName(value);
		case "element":
			return getElementName(value);
		case "stage":
			return plovanText("ui:stage_13a604a90d", "Stage {{value1}}", {
				value1: value,
			});
		case "rarity":
			return value === 0
				? plovanText("ui:common_rarity", "Common")
				: getVividRarityName(value - 1);
	}
}

export const choiceOfSuggestion = (word: string) =>
	findMember(word === "downbad" ? "DownBad" : capitalize(word), [
		"speciesId",
		"vivid",
		"element",
	]);

export function getPlovanSearchSuggestionLabel(word: string): string {
	const choice = choiceOfSuggestion(word);
	return choice ? describeChoice(choice) : word;
}

const getCanonicalSuggestions = () =>
	[...getSpeciesTextList(), ...elementTextList, ...vividTextList].map((name) =>
		name.toLowerCase(),
	);

/** Words that start with the text, in English or as the player's language names them. */
export function getPlovanSearchSuggestions(text: string): string[] {
	if (!text) return [];
	const lower = (it: string) => it.toLocaleLowerCase(plovanI18n.language);
	const start = lower(text);
	return getCanonicalSuggestions()
		.filter(
			(word) =>
				word.startsWith(start) ||
				lower(getPlovanSearchSuggestionLabel(word)).startsWith(start),
		)
		.slice(0, MAX_SUGGESTIONS);
}
