import { afterEach, expect, test } from "vitest";
import { dex, getSpeciesTextList, isKnownSpecies } from "./dex";
import { PetElement } from "./elements";
import { ItemId, ItemType } from "./itemIds";
import {
	isKnownItem,
	items,
	itemsById,
	itemsByType,
	knownItems,
} from "./items";
import { getMaxSpeciesId } from "./releases";
import { SpeciesId } from "./species";
import { connectSpeciesLimit } from "./speciesLimit";

afterEach(() => connectSpeciesLimit(() => SpeciesId.Rancor));

test("a species from a newer version reads as a mystery and stays unknown", () => {
	const unknown = dex[60 as SpeciesId];
	expect(unknown).toMatchObject({
		species: "Mystery Nimbrel",
		primaryElement: PetElement.Earth,
	});
	expect(dex[60 as SpeciesId]).toBe(unknown);
	expect(isKnownSpecies(60)).toBe(false);
	expect(dex[-1 as SpeciesId]).toBeUndefined();
	expect(Object.keys(dex)).toHaveLength(60);
});

test("the species list holds what is released, in alphabetical order", () => {
	const names = getSpeciesTextList();
	expect(names).toHaveLength(59);
	expect([names[0], names.at(-1)]).toEqual(["Abandonment", "Wrath"]);
	connectSpeciesLimit(() => SpeciesId.Dauntless);
	expect(getSpeciesTextList()).toContain("Dauntless");
});

test("species are released strictly after their instant", () => {
	const cases: [string, SpeciesId][] = [
		["2026-03-01T19:00:00.000Z", SpeciesId.Rancor],
		["2026-03-01T19:00:00.001Z", SpeciesId.Temperance],
		["2026-05-15T00:00:00.000Z", SpeciesId.Humble],
		["2026-10-01T19:00:00.000Z", SpeciesId.Rancor],
		["2026-10-01T19:00:00.001Z", SpeciesId.Dauntless],
	];
	for (const [instant, species] of cases) {
		expect(getMaxSpeciesId(new Date(instant))).toBe(species);
	}
	expect(getMaxSpeciesId()).toBe(SpeciesId.Rancor);
});

test("items are found by id and type; unknown ones are dropped from lists", () => {
	expect(items).toHaveLength(364);
	expect(itemsByType[ItemType.petHead]).toHaveLength(133);
	expect(itemsByType[ItemType.hair]).toBeUndefined();
	const drive = itemsById[ItemId["Memory drive"]];
	expect(drive).toMatchObject({ name: "Memory drive", zoltCost: 200 });
	const unknown = itemsById[1 as ItemId];
	expect(unknown).toMatchObject({ id: 1, type: ItemType.crafts });
	expect(itemsById[1 as ItemId]).toBe(unknown);
	expect(isKnownItem(1)).toBe(false);
	expect(itemsById[-1 as ItemId]).toBeUndefined();
	expect(knownItems([20000, 1, 20000])).toEqual([drive, drive]);
});
