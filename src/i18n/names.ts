import { emotionWords } from "#/data/emotionWords";
import { ActivityType, PetSortKey } from "#/data/ids";
import { plovanText } from "./text";
import { lookUpText, plovanI18n } from "./translator";

/** The name of a stored emotion word; any other text comes back as it is. */
export function displayEmotion(word: string): string {
	if (!(emotionWords as readonly string[]).includes(word)) return word;
	return lookUpText(`data:emotion.${word.replace(" ", "_")}`, word);
}

/** The same within a sentence, where only English keeps the capital. */
export function displayEmotionInSentence(word: string): string {
	const name = displayEmotion(word);
	const { language } = plovanI18n;
	if (language === "en" || name === word) return name;
	return name.slice(0, 1).toLocaleLowerCase(language) + name.slice(1);
}

type Names<Id extends string | number> = Readonly<Record<Id, () => string>>;

/** For keys from outside: inherited properties such as "constructor" aren't rows. */
function nameFrom(
	names: Partial<Names<string>>,
	id: string | number,
	unknown: () => string,
): string {
	const name = Object.hasOwn(names, id) ? names[id] : undefined;
	return (name ?? unknown)();
}

const sortKeyNames: Names<PetSortKey> = {
	[PetSortKey.Recent]: () => plovanText("ui:sort.1", "Recent"),
	[PetSortKey.Favorite]: () => plovanText("ui:sort.2", "Favorite"),
	[PetSortKey.Name]: () => plovanText("ui:sort.3", "Name"),
	[PetSortKey.Vivid]: () => plovanText("ui:sort.4", "Vivid"),
	[PetSortKey.Species]: () => plovanText("ui:sort.5", "Species"),
	[PetSortKey.Stage]: () => plovanText("ui:sort.6", "Stage"),
	[PetSortKey.Level]: () => plovanText("ui:sort.7", "Level"),
	[PetSortKey["Likes to"]]: () => plovanText("ui:sort.8", "Likes to"),
	[PetSortKey["Relative size"]]: () => plovanText("ui:sort.9", "Relative size"),
	[PetSortKey.Element]: () => plovanText("ui:sort.10", "Element"),
};

export const displayPetSortKey = (key: PetSortKey) =>
	nameFrom(sortKeyNames, key, () => plovanText("ui:sort.unknown", "Unknown"));

const activityNames: Names<ActivityType> = {
	[ActivityType.NameEmotion]: () =>
		plovanText("ui:emotion_aca7d726ea", "Emotion"),
	[ActivityType.Meditate]: () =>
		plovanText("ui:meditation_5f2d6f6074", "Meditation"),
	[ActivityType.Goal]: () => plovanText("ui:goal_cdbf6975e8", "Goal"),
	[ActivityType.CBT]: () => plovanText("ui:cbt_e6112bada3", "CBT"),
	[ActivityType.Gratitude]: () =>
		plovanText("ui:gratitude_ce512d5c8e", "Gratitude"),
	[ActivityType.Affirmation]: () =>
		plovanText("ui:affirmation_6856b59084", "Affirmation"),
	[ActivityType.Friendship]: () =>
		plovanText("ui:friendship_380c1a7758", "Friendship"),
};

export const getPlovanActivityName = (type: ActivityType) =>
	nameFrom(activityNames, type, () =>
		plovanText("ui:unknown_activity", "Activity"),
	);

const critChance = () =>
	plovanText("data:stats.critChance.name", "Crit Chance");

const statNames: Names<string> = {
	strength: () => plovanText("data:stats.strength.name", "Strength"),
	balance: () => plovanText("data:stats.balance.name", "Balance"),
	focus: () => plovanText("data:stats.focus.name", "Focus"),
	calm: () => plovanText("data:stats.calm.name", "Calm"),
	speed: () => plovanText("data:stats.speed.name", "Speed"),
	willpower: () => plovanText("data:stats.willpower.name", "Willpower"),
	chanceToCrit: critChance,
	critChance,
	critDmg: () => plovanText("data:stats.critDmg.name", "Crit Damage"),
	healing: () => plovanText("data:stats.healing.name", "Healing"),
	hp: () => plovanText("data:stats.hp.name", "Hp"),
	chanceToMiss: () =>
		plovanText("data:stats.chanceToMiss.name", "ChanceToMiss"),
};

/** For the short word over a pet whose stat changes. */
const compactStatNames: Names<string> = {
	chanceToCrit: () =>
		plovanText("data:stats.critChance.compact", "Crit chance"),
	critDmg: () => plovanText("data:stats.critDmg.compact", "Crit dmg"),
};

export const getBattleStatName = (stat: string, compact = false) =>
	nameFrom(
		compact ? { ...statNames, ...compactStatNames } : statNames,
		stat,
		() => plovanText("data:unknown.stat", "Unknown stat"),
	);

const statDescriptions: Names<string> = {
	speed: () =>
		plovanText(
			"data:stats.speed.description",
			"Determines who goes first in battle.",
		),
	critChance: () =>
		plovanText(
			"data:stats.critChance.description",
			"Increases your chance to crit.",
		),
	critDmg: () =>
		plovanText("data:stats.critDmg.description", "Increases your crit damage."),
	healing: () =>
		plovanText(
			"data:stats.healing.description",
			"Increases the amount you heal.",
		),
	strength: () =>
		plovanText(
			"data:stats.strength.description",
			"Increases your physical damage.",
		),
	focus: () =>
		plovanText("data:stats.focus.description", "Increases your mental damage."),
	balance: () =>
		plovanText(
			"data:stats.balance.description",
			"Increases your physical defense.",
		),
	calm: () =>
		plovanText("data:stats.calm.description", "Increases your mental defense."),
};

export const getBattleStatDescription = (stat: string) =>
	nameFrom(statDescriptions, stat, () => "");
