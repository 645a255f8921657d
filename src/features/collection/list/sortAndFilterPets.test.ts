import { expect, test } from "vitest";
import { PetElement } from "#/data/elements";
import { genWildPet } from "#/data/genWildPet";
import { PetSortKey } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { SpeciesId } from "#/data/species";
import { Vivid } from "#/data/vivids";
import type { PetFilter } from "./petFilter";
import { sortAndFilterPets } from "./sortAndFilterPets";

const pet = (name: string, speciesId: SpeciesId, given: Partial<Pet> = {}) =>
	genWildPet({
		name,
		speciesId,
		isVivid: false,
		variant: 0,
		level: 1,
		stage: 1,
		...given,
	});
const vivid = (variant: Vivid) => ({ isVivid: true, variant });

const pets = [
	pet("Zed", SpeciesId.Anger, { level: 5 }),
	pet("abe", SpeciesId.Anger, vivid(Vivid.Pithy)),
	pet("Sadie", SpeciesId.Envy, { level: 5 }),
	pet("12", SpeciesId.Sad, vivid(Vivid.Infernal)),
	pet("__proto__", SpeciesId.DownBad, vivid(12)),
];

const namesOf = (filter: PetFilter, sortKey = PetSortKey.Recent, asc = false) =>
	sortAndFilterPets({ pets, filter, sortInfo: { sortKey, asc } })
		.map(({ name }) => name)
		.join(" ");

test.each<[PetFilter, string]>([
	[{ name: "sad" }, "12"],
	[{ name: "sa" }, "Sadie"],
	[{ name: "12" }, "12"],
	[{ name: "__proto__" }, "__proto__"],
	[{ name: "down bad" }, "__proto__"],
	[{ name: "downbad" }, ""],
	[{ name: "pithy" }, "abe"],
	[{ name: "wood", speciesId: SpeciesId.Anger }, "abe"],
	[{ element: PetElement.Fire, speciesId: SpeciesId.Sad }, "12"],
	[{ speciesId: 0 }, "Sadie"],
	[{ vivid: 0 }, ""],
	[{ rarity: 0 }, "Zed Sadie"],
	[{ rarity: 4 }, "12"],
	[{ rarity: 0, vivid: Vivid.Pithy }, ""],
])("the filter %o leaves '%s'", (filter, names) => {
	expect(namesOf(filter)).toBe(names);
});

test.each([
	["Recent", true, "__proto__ 12 Sadie abe Zed"],
	["Name", true, "12 Sadie Zed __proto__ abe"],
	["Level", true, "abe 12 __proto__ Zed Sadie"],
	["Level", false, "Zed Sadie abe 12 __proto__"],
	["Vivid", false, "12 __proto__ abe Zed Sadie"],
] as const)(
	"by %s, ascending %s, equal pets keep their order",
	(key, asc, names) => {
		expect(namesOf({}, PetSortKey[key], asc)).toBe(names);
	},
);
