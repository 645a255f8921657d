import { create } from "zustand";
import { PetElement } from "#/data/elements";
import type { Pet } from "#/data/pet";
import { elementOfPet } from "#/data/petElement";
import { SpeciesId } from "#/data/species";
import { getVividRank, Vivid, vividRanks } from "#/data/vivids";
import { capitalize } from "#/lib/wording";

/** Every field that is present narrows the list. Chips show in the order of the keys. */
export interface PetFilter {
	/** Lower-cased and trimmed. */
	name?: string;
	speciesId?: SpeciesId;
	vivid?: Vivid;
	stage?: number;
	element?: PetElement;
	/** A place in `petRarityList`. */
	rarity?: number;
}

export type FilterKind = Exclude<keyof PetFilter, "name">;

export type FilterChoice = [kind: FilterKind, value: number];

export const petRarityList = ["Common", ...vividRanks] as const;

/** Through it the filter dialog hands its choice to the search bar. */
export const useTmpFilterStore = create<{
	tmpFilter: PetFilter;
	set: (changes: { tmpFilter: PetFilter }) => void;
}>((set) => ({ tmpFilter: {}, set: (changes) => set(changes) }));

const valueOfPet: Record<FilterKind, (pet: Pet) => number | undefined> = {
	speciesId: (pet) => pet.speciesId,
	vivid: (pet) => (pet.isVivid ? pet.variant : undefined),
	stage: (pet) => pet.stage,
	element: (pet) => elementOfPet(pet).element,
	rarity: (pet) =>
		pet.isVivid ? getVividRank(pet.variant).vividRankIdx + 1 : 0,
};

export const choicesOf = (filter: PetFilter) =>
	Object.entries(filter).filter(
		([kind, value]) => kind !== "name" && typeof value === "number",
	) as FilterChoice[];

const enumerations = {
	vivid: Vivid,
	speciesId: SpeciesId,
	element: PetElement,
};

/** The first of these kinds that has a member of this name. "12" is no name. */
export function findMember(
	name: string,
	kinds: readonly (keyof typeof enumerations)[],
): FilterChoice | undefined {
	for (const kind of kinds) {
		const value: unknown = Reflect.get(enumerations[kind], name);
		if (typeof value === "number") return [kind, value];
	}
}

/** A search text that names a vivid, species or element stands for it; any other for the start of a pet's name. */
export function filterPets(pets: readonly Pet[], filter: PetFilter): Pet[] {
	const { name = "" } = filter;
	const member = findMember(
		name === "down bad" ? "DownBad" : capitalize(name),
		["vivid", "speciesId", "element"],
	);
	const choices = [...choicesOf(filter), ...(member ? [member] : [])];
	return pets.filter(
		(pet) =>
			(member || !name || pet.name.toLowerCase().startsWith(name)) &&
			choices.every(([kind, value]) => valueOfPet[kind](pet) === value),
	);
}
