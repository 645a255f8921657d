/*
 * Flattens the game's data into one record from key to English text, the key being table, id and
 * field joined by dots. enumTexts takes the names of enums, recordTexts takes chosen fields of
 * records, and fieldTexts walks into nested values for it. tableTexts spreads the results into one
 * object, so a later part would replace an equal key of an earlier one. The two parts named vivids
 * stay apart because their fields differ.
 */
import { lines } from "../../server/chat/petLines";
import { dex } from "../../src/data/dex";
import { LoveLang, Nature, PetElement, Rarity } from "../../src/data/elements";
import { emotionWords } from "../../src/data/emotionWheel";
import { items } from "../../src/data/items";
import { emotionStoryMap } from "../../src/data/lore";
import { rawPlants } from "../../src/data/plants";
import { miscPetPrefs, petPrefMap } from "../../src/data/preferences";
import { questTexts } from "../../src/data/questTexts";
import { vividGuideData } from "../../src/data/vividGuide";
import { Vivid, VividRarity } from "../../src/data/vivids";
import { bossList } from "../../src/game/battle/bosses";
import { challengers } from "../../src/game/battle/challengers/table";
import { effectTable } from "../../src/game/battle/effects/effectTable";
import { petPassiveMap } from "../../src/game/battle/effects/passives";
import { trinketMap } from "../../src/game/battle/effects/trinkets";
import { skills } from "../../src/game/battle/skills/registry";
import photoReasons from "./photoReasons.json";

type Texts = Record<string, string>;

/** The texts inside a record's field; a list counts its places from 0. */
function fieldTexts(key: string, value: unknown): [string, string][] {
	// Ends the walk at a string; an empty one gives no entry. A number or a missing field has
	// nothing to walk into and gives none either, so callers may name fields that only some
	// records have. A list of "A" and "B" under "x" gives "x.0" and "x.1".
	if (typeof value === "string") return value ? [[key, value]] : [];
	return Object.entries(value ?? {}).flatMap(([step, inner]) =>
		fieldTexts(`${key}.${step}`, inner),
	);
}

/** `data:<table>.<id>.<field>` for each record that has such a text. */
function recordTexts(
	table: string,
	records: Record<string | number, object>,
	fields: readonly string[],
): Texts {
	// The id goes into the key as it is, so it may hold a dot: a challenger's id is its name and
	// stage, which makes the ".1.name" keys that joined.ts looks for.
	const entries = Object.entries(records).flatMap(([id, record]) =>
		fields.flatMap((field) =>
			fieldTexts(
				`data:${table}.${id}.${field}`,
				(record as Record<string, unknown>)[field],
			),
		),
	);
	return Object.fromEntries(entries);
}

/**
 * Keys follow the record's own id, not its place, so moving a record in its list changes no key.
 * Of two records with one id, the last stays.
 */
const byId = <T extends { id: number }>(records: readonly T[]) =>
	Object.fromEntries(records.map((record) => [record.id, record]));

/** A member's name is its English text. */
function enumTexts(
	table: string,
	members: Record<string, string | number>,
): Texts {
	// An enum with numbers holds both directions at run time: A = 2 is stored as A to 2 and as 2
	// to "A". The test for a number drops the way back, which would otherwise add a second,
	// senseless text.
	const entries = Object.entries(members).flatMap(([name, id]) =>
		typeof id === "number" ? [[`data:${table}.${id}.name`, name]] : [],
	);
	return Object.fromEntries(entries);
}

/** The texts of the data tables. A table that comes to the game adds its line. */
export const tableTexts = (): Texts => ({
	...enumTexts("LoveLang", LoveLang),
	...enumTexts("Nature", Nature),
	...enumTexts("PetElement", PetElement),
	...enumTexts("Rarity", Rarity),
	...enumTexts("VividRarity", VividRarity),
	...enumTexts("vivids", Vivid),
	...recordTexts("species", dex, ["species"]),
	...recordTexts("items", byId(items), ["name", "description"]),
	...recordTexts("plants", byId(rawPlants), [
		"name",
		"description",
		"unlockDescription",
		"progress",
	]),
	...recordTexts(
		"preferences",
		byId(petPrefMap.map((text, id) => ({ id, text }))),
		["text"],
	),
	...recordTexts("miscPreferences", byId(miscPetPrefs), ["text"]),
	...recordTexts("skills", byId(skills), [
		"name",
		"description",
		"upgradedDescription",
	]),
	...recordTexts("effects", effectTable, ["title", "desc", "tooltipDesc"]),
	...recordTexts("trinkets", trinketMap, ["name", "desc"]),
	...recordTexts("passives", petPassiveMap, ["name", "desc"]),
	...recordTexts("bosses", byId(bossList), ["name", "description"]),
	...recordTexts(
		"challengers",
		Object.fromEntries(
			challengers
				.flatMap(({ stages }) => stages)
				.map((record) => [`${record.name}.${record.stage}`, record]),
		),
		["name", "desc", "action", "statements"],
	),
	...recordTexts("quests", questTexts, ["description", "info"]),
	...recordTexts("vivids", byId(Object.values(vividGuideData)), [
		"derivation",
		"definitions",
	]),
	...Object.fromEntries(
		Object.entries(emotionStoryMap).flatMap(([id, text]) =>
			fieldTexts(`data:lore.${id}.text`, text),
		),
	),
	...Object.fromEntries(
		emotionWords.map((word) => [
			`data:emotion.${word.replace(" ", "_")}`,
			word,
		]),
	),
	// Only the server reads these: the app's lists hold the other two namespaces.
	...Object.fromEntries(
		Object.entries(lines).flatMap(([topic, texts]) =>
			fieldTexts(`chat:${topic}`, texts),
		),
	),
	// The iPhone project takes these, too.
	...photoReasons,
});
