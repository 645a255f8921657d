/*
 * Gives the shown names of emotions, sort keys and battle stats in the current language. The
 * tables hold untranslated messages built once at load, and each call looks up the text anew, so a
 * change of language needs no rebuilding. Emotions are looked up by the word itself, the others
 * through nameFrom, which settles what an unknown id gives.
 */
import { emotionWords } from "#/data/emotionWheel";
import { PetSortKey } from "#/data/ids";
import { type KeyMessage, plovanMessage } from "./messages";
import { lookUpText, plovanI18n } from "./translator";

/** The name of a stored emotion word; any other text comes back as it is. */
export function displayEmotion(word: string): string {
	// Players' own words may come here too, and those have no key.
	if (!emotionWords.includes(word)) return word;
	// Keys have an underscore for the blank: "Burnt out" is found under emotion.Burnt_out. The
	// word itself serves as the English source.
	return lookUpText(`data:emotion.${word.replace(" ", "_")}`, word);
}

/** The same within a sentence, where only English keeps the capital. */
export function displayEmotionInSentence(word: string): string {
	const name = displayEmotion(word);
	const { language } = plovanI18n;
	// An unchanged name is either a text outside the wheel or one that reads the same as the
	// English; both keep their capitals.
	if (language === "en" || name === word) return name;
	// Only the first letter changes, by the rules of the language: "Épuisé" becomes "épuisé".
	return name.slice(0, 1).toLocaleLowerCase(language) + name.slice(1);
}

/**
 * Record demands a row for each member of an enum, so a new PetSortKey doesn't compile until it
 * has a name here.
 */
type Names<Id extends string | number> = Readonly<Record<Id, KeyMessage>>;

/** For keys from outside: inherited properties such as "constructor" aren't rows. */
function nameFrom(
	names: Partial<Names<string>>,
	id: string | number,
	unknown?: KeyMessage,
): string {
	const name = (Object.hasOwn(names, id) && names[id]) || unknown;
	// Without a fallback message an unknown id gives an empty string, not an error.
	return name ? lookUpText(name.key, name.source) : "";
}

const sortKeyNames: Names<PetSortKey> = {
	[PetSortKey.Recent]: plovanMessage("ui:sort.1", "Recent"),
	[PetSortKey.Favorite]: plovanMessage("ui:sort.2", "Favorite"),
	[PetSortKey.Name]: plovanMessage("ui:sort.3", "Name"),
	[PetSortKey.Vivid]: plovanMessage("ui:sort.4", "Vivid"),
	[PetSortKey.Species]: plovanMessage("ui:sort.5", "Species"),
	[PetSortKey.Stage]: plovanMessage("ui:sort.6", "Stage"),
	[PetSortKey.Level]: plovanMessage("ui:sort.7", "Level"),
	[PetSortKey["Likes to"]]: plovanMessage("ui:sort.8", "Likes to"),
	[PetSortKey["Relative size"]]: plovanMessage("ui:sort.9", "Relative size"),
	[PetSortKey.Element]: plovanMessage("ui:sort.10", "Element"),
};

/**
 * The fallback serves a key outside the enum, such as a stored number that no longer has a member.
 */
export const displayPetSortKey = (key: PetSortKey) =>
	nameFrom(sortKeyNames, key, plovanMessage("ui:sort.unknown", "Unknown"));

/**
 * One message under two ids, chanceToCrit and critChance, so that both show the same name.
 */
const critChance = plovanMessage("data:stats.critChance.name", "Crit Chance");

const statNames: Names<string> = {
	strength: plovanMessage("data:stats.strength.name", "Strength"),
	balance: plovanMessage("data:stats.balance.name", "Balance"),
	focus: plovanMessage("data:stats.focus.name", "Focus"),
	calm: plovanMessage("data:stats.calm.name", "Calm"),
	speed: plovanMessage("data:stats.speed.name", "Speed"),
	willpower: plovanMessage("data:stats.willpower.name", "Willpower"),
	chanceToCrit: critChance,
	critChance,
	critDmg: plovanMessage("data:stats.critDmg.name", "Crit Damage"),
	healing: plovanMessage("data:stats.healing.name", "Healing"),
	hp: plovanMessage("data:stats.hp.name", "Hp"),
	chanceToMiss: plovanMessage("data:stats.chanceToMiss.name", "ChanceToMiss"),
};

/** For the short word over a pet whose stat changes. */
const compactStatNames: Names<string> = {
	chanceToCrit: plovanMessage("data:stats.critChance.compact", "Crit chance"),
	critDmg: plovanMessage("data:stats.critDmg.compact", "Crit dmg"),
};

/**
 * The short names are laid over the full ones, so a stat without a short name keeps its full one.
 * With compact, critDmg gives "Crit dmg" but speed still "Speed"; critChance also stays "Crit
 * Chance", as only chanceToCrit has a short form.
 */
export const getBattleStatName = (stat: string, compact = false) =>
	nameFrom(
		compact ? { ...statNames, ...compactStatNames } : statNames,
		stat,
		plovanMessage("data:unknown.stat", "Unknown stat"),
	);

/**
 * Not every stat has a row: willpower, hp, chanceToCrit and chanceToMiss have none.
 */
const statDescriptions: Names<string> = {
	speed: plovanMessage(
		"data:stats.speed.description",
		"Determines who goes first in battle.",
	),
	critChance: plovanMessage(
		"data:stats.critChance.description",
		"Increases your chance to crit.",
	),
	critDmg: plovanMessage(
		"data:stats.critDmg.description",
		"Increases your crit damage.",
	),
	healing: plovanMessage(
		"data:stats.healing.description",
		"Increases the amount you heal.",
	),
	strength: plovanMessage(
		"data:stats.strength.description",
		"Increases your physical damage.",
	),
	focus: plovanMessage(
		"data:stats.focus.description",
		"Increases your mental damage.",
	),
	balance: plovanMessage(
		"data:stats.balance.description",
		"Increases your physical defense.",
	),
	calm: plovanMessage(
		"data:stats.calm.description",
		"Increases your mental defense.",
	),
};

/**
 * Gives an empty string for a stat without a description, so callers can test the result before
 * they show it.
 */
export const getBattleStatDescription = (stat: string) =>
	nameFrom(statDescriptions, stat);
