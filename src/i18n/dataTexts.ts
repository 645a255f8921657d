import type { LoveLang, Nature, PetElement, Rarity } from "#/data/elements";
import type { VividGuideEntry } from "#/data/vividGuide";
import { capitalize } from "#/lib/wording";
import { plovanResources } from "./catalogs";
import { plovanText } from "./text";
import { lookUpText, plovanI18n } from "./translator";

/**
 * The English texts of the data tables by full key. They alone tell whether a
 * record has such a text: an id from a newer version of the game has none.
 */
export const plovanDataDefaults: Readonly<Record<string, string | undefined>> =
	new Proxy(
		{},
		{
			get: (_, key) =>
				plovanResources.en.data[String(key).replace(/^data:/, "")],
		},
	);

function dataText(
	table: string,
	id: number | string,
	field: string,
	fallback = "",
): string {
	const key = `data:${table}.${id}.${field}`;
	const english = plovanDataDefaults[key];
	return english ? lookUpText(key, english) : fallback;
}

export const getItemName = (id: number) =>
	dataText(
		"items",
		id,
		"name",
		plovanText("data:unknown.item.name", "Mystery item"),
	);

export const getPlantName = (id: number) =>
	dataText(
		"plants",
		id,
		"name",
		plovanText("data:unknown.plant.name", "Mystery plant"),
	);

export const getSpeciesName = (id: number) =>
	dataText(
		"species",
		id,
		"species",
		plovanText("data:unknown.species", "Mystery Nimbrel"),
	);

export const getSpeciesLore = (id: number) => dataText("lore", id, "text");

export const getVividName = (vivid: number) =>
	dataText(
		"vivids",
		vivid,
		"name",
		plovanText("data:unknown.vivid", "Unknown vivid"),
	);

/** A pet's species or a plant in its vivid: not every language puts the vivid first. */
export const getNameInVivid = (vivid: number, name: string) =>
	plovanText("ui:name_in_vivid", "{{vivid}} {{name}}", {
		vivid: getVividName(vivid),
		name,
	});

export const getElementName = (element: PetElement) =>
	dataText(
		"PetElement",
		element,
		"name",
		plovanText("data:unknown.element", "Unknown element"),
	);

const unknownRarity = () => plovanText("data:unknown.rarity", "Unknown rarity");

export const getRarityName = (rarity: Rarity) =>
	dataText("Rarity", rarity, "name", unknownRarity());

/** Takes the rank's place in the list of ranks, counted from 0. */
export function getVividRarityName(rank: number): string {
	const name = dataText("VividRarity", rank + 1, "name", unknownRarity());
	return plovanI18n.language === "en" ? capitalize(name) : name;
}

export const getNatureName = (nature: Nature) =>
	dataText(
		"Nature",
		nature,
		"name",
		plovanText("data:unknown.nature", "Unknown nature"),
	);

export const getLoveLanguageName = (loveLanguage: LoveLang) =>
	dataText(
		"LoveLang",
		loveLanguage,
		"name",
		plovanText("data:unknown.loveLanguage", "Unknown love language"),
	);

export const getPreferenceText = (id: number) =>
	dataText(
		id >= 1000 ? "miscPreferences" : "preferences",
		id,
		"text",
		plovanText("data:preferences.unknown", "doing nothing."),
	);

export const getSkillName = (id: number) =>
	dataText(
		"skills",
		id,
		"name",
		plovanText("data:unknown.skill.name", "Mystery move"),
	);

export const getPassiveName = (speciesId: number) =>
	dataText("passives", speciesId, "name");

export const getEffectName = (id: number) =>
	dataText(
		"effects",
		id,
		"title",
		plovanText("data:unknown.effect", "Unknown effect"),
	);

export const getBossName = (id: number) => dataText("bosses", id, "name");

export const getBossDescription = (id: number) =>
	dataText("bosses", id, "description");

/** The getters below copy a record and put the texts to show in it. */
interface OfRecord<Needed, Texts> {
	<T extends Needed>(record: T): T & Texts;
	<T extends Needed>(record: T | undefined): (T & Texts) | undefined;
}

const ofRecord = <Needed extends object, Texts extends object>(
	textsOf: (record: Needed) => Texts,
) =>
	((record?: Needed) =>
		record && { ...record, ...textsOf(record) }) as OfRecord<Needed, Texts>;

/** Item variants that bear a name of their own, by `<item id>:<English name>`. */
export const plovanItemVariantIds: Readonly<Record<string, string>> = {};

export const getItemDisplay = ofRecord(
	({
		id,
		name,
		description,
	}: {
		id: number;
		name: string;
		description?: string;
	}) => ({
		name: dataText(
			"itemVariants",
			plovanItemVariantIds[`${id}:${name}`] ?? id,
			"name",
			getItemName(id),
		),
		...(description && {
			description: dataText(
				"items",
				id,
				"description",
				plovanText(
					"data:unknown.item.description",
					"Update Nimbrel Plovan to use this item.",
				),
			),
		}),
	}),
);

export const getPlantDisplay = ofRecord(
	({
		id,
		description,
		toProgressString,
	}: {
		id: number;
		description?: string;
		toProgressString?: (progress?: number) => string;
	}) => ({
		name: getPlantName(id),
		description: dataText(
			"plants",
			id,
			"description",
			description &&
				plovanText(
					"data:unknown.plant.description",
					"Update Nimbrel Plovan to see this plant.",
				),
		),
		unlockDescription: dataText("plants", id, "unlockDescription"),
		...(toProgressString && {
			toProgressString: (progress = 0) => {
				const key = `data:plants.${id}.progress`;
				return lookUpText(key, plovanDataDefaults[key] ?? "", { progress });
			},
		}),
	}),
);

export const getSkillDisplay = ofRecord(
	({
		id,
		upgradedDescription,
	}: {
		id: number;
		upgradedDescription?: string;
	}) => ({
		name: getSkillName(id),
		description: dataText(
			"skills",
			id,
			"description",
			plovanText(
				"data:unknown.skill.description",
				"Update Nimbrel Plovan to use this move.",
			),
		),
		...(upgradedDescription && {
			upgradedDescription: dataText("skills", id, "upgradedDescription"),
		}),
	}),
);

export const getQuestDisplay = ofRecord(
	({ id, info }: { id: number; info?: string }) => ({
		description: dataText(
			"quests",
			id,
			"description",
			plovanText("data:unknown.quest", "Unknown quest"),
		),
		...(info && { info: dataText("quests", id, "info") }),
	}),
);

export const getPassiveDisplay = ofRecord(
	({ speciesId }: { speciesId: number }) => ({
		name: getPassiveName(speciesId),
		desc: dataText("passives", speciesId, "desc"),
	}),
);

export const getTrinketDisplay = ofRecord(({ id }: { id: number }) => ({
	name: dataText(
		"trinkets",
		id,
		"name",
		plovanText("data:unknown.trinket", "Unknown trinket"),
	),
	desc: dataText("trinkets", id, "desc"),
}));

export const getEffectDisplay = <T extends { tooltipDesc?: string }>(
	id: number,
	info: T | undefined,
) =>
	info && {
		...info,
		title: getEffectName(id),
		desc: dataText("effects", id, "desc"),
		...(info.tooltipDesc && {
			tooltipDesc: dataText("effects", id, "tooltipDesc"),
		}),
	};

export const getChallengerDisplay = ofRecord(
	({
		name,
		stage,
		desc,
		action,
		statements,
	}: {
		name: string;
		stage: number;
		desc?: string;
		action?: string;
		statements?: readonly string[];
	}) => {
		const text = (field: string, fallback?: string) =>
			dataText("challengers", `${name}.${stage}`, field, fallback);
		return {
			name: text("name", name),
			...(desc && { desc: text("desc") }),
			...(action && { action: text("action") }),
			...(statements && {
				statements: statements.map((_, index) => text(`statements.${index}`)),
			}),
		};
	},
);

export const getVividGuideDisplay = ofRecord(
	({ id, definitions }: Pick<VividGuideEntry, "id" | "definitions">) => {
		const text = (field: string) => dataText("vivids", id, field);
		return {
			derivation: text("derivation"),
			definitions: definitions.map((group, i) => ({
				...group,
				partOfSpeech: text(`definitions.${i}.partOfSpeech`),
				defs: group.defs.map((meaning, j) => ({
					...meaning,
					def: text(`definitions.${i}.defs.${j}.def`),
					...("example" in meaning && {
						example: text(`definitions.${i}.defs.${j}.example`),
					}),
				})),
			})),
		};
	},
);

/** The pet's own name, or that of its species. */
export function getPetDisplayName(
	pet: { name: string; speciesId: number } | undefined,
	ofSpecies = false,
): string {
	if (!pet) return "";
	return ofSpecies ? getSpeciesName(pet.speciesId) : pet.name;
}
