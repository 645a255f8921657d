import { dex } from "../../src/data/dex";
import { LoveLang, Nature, PetElement, Rarity } from "../../src/data/elements";
import { items } from "../../src/data/items";
import { emotionStoryMap } from "../../src/data/lore";
import { type Plant, rawPlants } from "../../src/data/plants";
import { vividGuideData } from "../../src/data/vividGuide";
import { Vivid, VividRarity } from "../../src/data/vivids";

type Texts = Record<string, string>;

/** `data:<table>.<id>.<field>` for each record that has such a text. */
function recordTexts<T extends object>(
	table: string,
	records: Iterable<T>,
	idOf: (record: T) => number | string,
	fields: readonly (keyof T & string)[],
): Texts {
	const texts: Texts = {};
	for (const record of records) {
		for (const field of fields) {
			const text = record[field];
			if (typeof text === "string" && text) {
				texts[`data:${table}.${idOf(record)}.${field}`] = text;
			}
		}
	}
	return texts;
}

function enumTexts(
	table: string,
	members: Record<string, string | number>,
	field = "name",
): Texts {
	const texts: Texts = {};
	for (const [name, id] of Object.entries(members)) {
		if (typeof id === "number") texts[`data:${table}.${id}.${field}`] = name;
	}
	return texts;
}

/** The dictionary entries of the vivids' names. */
function vividGuideTexts(): Texts {
	const entries = Object.values(vividGuideData);
	const texts = recordTexts("vivids", entries, ({ id }) => id, ["derivation"]);
	for (const { id, definitions } of entries) {
		definitions.forEach(({ partOfSpeech, defs }, group) => {
			const place = `${id}.definitions.${group}`;
			texts[`data:vivids.${place}.partOfSpeech`] = partOfSpeech;
			Object.assign(
				texts,
				recordTexts(
					"vivids",
					defs,
					(meaning) => `${place}.defs.${defs.indexOf(meaning)}`,
					["def", "example"],
				),
			);
		});
	}
	return texts;
}

/** The texts of the data tables. A table that comes to the game adds its line. */
export const tableTexts = (): Texts => ({
	...enumTexts("LoveLang", LoveLang),
	...enumTexts("Nature", Nature),
	...enumTexts("PetElement", PetElement),
	...enumTexts("Rarity", Rarity),
	...enumTexts("VividRarity", VividRarity),
	...enumTexts("vivids", Vivid),
	...vividGuideTexts(),
	...recordTexts(
		"species",
		Object.entries(dex).map(([id, { species }]) => ({ id, species })),
		({ id }) => id,
		["species"],
	),
	...recordTexts(
		"lore",
		Object.entries(emotionStoryMap).map(([id, text]) => ({ id, text })),
		({ id }) => id,
		["text"],
	),
	...recordTexts<Partial<Plant> & { id: number }>(
		"plants",
		rawPlants,
		({ id }) => id,
		["name", "description", "unlockDescription", "progress"],
	),
	...recordTexts("items", items, ({ id }) => id, ["name", "description"]),
	// The system's questions before the app reads or adds photos.
	"ui:native.photoLibrary":
		"Nimbrel accesses your photo library only when you choose to share or save an image from the app, for example sharing a picture of your Nimbrel.",
	"ui:native.photoLibraryAdd":
		"Nimbrel saves images to your photo library only when you choose to save one from the app, for example a picture of your Nimbrel.",
});
