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
import { getMaxSpeciesId, petQueue } from "./releases";
import { SpeciesId } from "./species";
import { connectSpeciesLimit } from "./speciesLimit";

afterEach(() => connectSpeciesLimit(() => SpeciesId.Rancor));

test("a species from a newer version reads as a mystery and stays unknown", () => {
	const unknown = dex[900 as SpeciesId];
	expect(unknown).toMatchObject({
		species: "Mystery Nimbrel",
		primaryElement: PetElement.Earth,
	});
	expect(dex[900 as SpeciesId]).toBe(unknown);
	expect(isKnownSpecies(900)).toBe(false);
	expect(dex[-1 as SpeciesId]).toBeUndefined();
	expect(Object.keys(dex)).not.toContain("900");
});

test("the species list holds what is released, in alphabetical order", () => {
	const names = getSpeciesTextList();
	expect([names[0], names.at(-1)]).toEqual(["Abandonment", "Wrath"]);
	expect(names).not.toContain("Dauntless");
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

test("each newer species has its day, one after the other", () => {
	const newer = Object.values(SpeciesId).filter(
		(id) => typeof id === "number" && id > SpeciesId.Chastity,
	);
	expect(petQueue.map(({ speciesId }) => speciesId)).toEqual(newer);
	const days = petQueue.map(({ startDt }) => startDt.getTime());
	expect([...new Set(days)].sort((a, b) => a - b)).toEqual(days);
});

test("items are found by id and type; unknown ones are dropped from lists", () => {
	expect(new Set(items.map(({ id }) => id)).size).toBe(items.length);
	expect(itemsByType[ItemType.petHead]).toContain(itemsById[ItemId["Top hat"]]);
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
