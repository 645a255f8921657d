/*
 * Feeds mushrooms to a made-up fire pet through effectOf and compares all the vivids that turn up
 * with the expected ones. The rolls are random, so outcomes repeats the meal thousands of times
 * and keeps the distinct results. The first table checks only the charts reached, the second the
 * exact vivids of a dream reaper.
 */
import { expect, test } from "vitest";
import { dex } from "#/data/dex";
import { PetElement } from "#/data/elements";
import { ItemId } from "#/data/itemIds";
import type { Pet } from "#/data/pet";
import { Vivid } from "#/data/vivids";
import { effectOf } from "./specialFoods";

/**
 * Object.entries gives the species ids as strings, hence Number.
 */
const fireSpecies = Number(
	Object.entries(dex).find(
		([, { primaryElement }]) => primaryElement === PetElement.Fire,
	)?.[0],
);

/** Every vivid that a fire pet gets from a mushroom, over very many meals. */
function outcomes(food: keyof typeof ItemId, variant?: number) {
	const pet = {
		speciesId: fireSpecies,
		isVivid: variant !== undefined,
		variant: variant ?? 0,
	} as Pet;
	const seen = Array.from(
		{ length: 5000 },
		() => effectOf(pet, ItemId[food]).variant as number,
	);
	// Without the comparator, sort would compare as text and put 10 before 9.
	return [...new Set(seen)].sort((a, b) => a - b);
}

// Chart 2 is fire's own; vivid 70 lies on water's, chart 4.
test.each([
	["Ghost mushroom", undefined, [0, 2]],
	["Ghost mushroom", 70, [4]],
	["Cosmic truffle", undefined, [1, 3, 4, 5]],
	["Cosmic truffle", 70, [0, 1, 2, 3, 5]],
	["Dream reaper", undefined, [0, 2]],
] as const)("a %s takes vivid %s to the charts %j", (food, variant, charts) => {
	// A chart holds 16 vivids, so vivid 70 is on chart 4.
	const reached = outcomes(food, variant).map((vivid) =>
		Math.floor(vivid / 16),
	);
	expect([...new Set(reached)]).toEqual(charts);
});

// Rows have four columns: 73 is row 2, column 1 of its chart, so only columns 2 and 3 of rows 2
// and 3 remain.
test.each([
	["the last of a row leads to the next row", 75, [76, 77, 78, 79]],
	["elsewhere row and column only rise", 73, [74, 75, 78, 79]],
	["the first chart runs backwards", 1, [Vivid.Tartarean, Vivid.Infernal]],
	[
		"the rarest of no element becomes fire's",
		Vivid.Tartarean,
		[Vivid.Infernal],
	],
	["and back", Vivid.Infernal, [Vivid.Tartarean]],
])("a dream reaper: %s", (_, variant, expected) => {
	expect(outcomes("Dream reaper", variant)).toEqual(expected);
});
