import { PetSortKey } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { elementOfPet } from "#/data/petElement";
import { getVividRank } from "#/data/vivids";
import type { PetFields, PetSortInfo } from "#/state/pets";
import { filterPets, type PetFilter } from "./petFilter";

const newestFirst: PetSortInfo = { sortKey: PetSortKey.Recent, asc: false };

export const sortInfoOf = ({ sortBy }: PetFields) => sortBy ?? newestFirst;

type KeyOf = (pet: Pet, place: number) => number | string;

const byFavorite: KeyOf = (pet) => (pet.favorite ? 1 : 0);

const keys: Record<PetSortKey, KeyOf> = {
	// The store holds the newest first.
	[PetSortKey.Recent]: (_, place) => -place,
	[PetSortKey.Favorite]: byFavorite,
	[PetSortKey.Name]: (pet) => pet.name,
	[PetSortKey.Vivid]: ({ isVivid, variant }) => {
		const { positionInTable, chartIdx } = getVividRank(variant);
		return (isVivid ? 10_000 : 0) + positionInTable * 100 + chartIdx;
	},
	[PetSortKey.Species]: (pet) => pet.speciesId,
	[PetSortKey.Stage]: (pet) => pet.stage,
	[PetSortKey.Level]: (pet) => pet.level,
	[PetSortKey["Likes to"]]: (pet) =>
		(pet.clarity || 0) + (pet.stability || 0) + (pet.intensity || 0),
	[PetSortKey["Relative size"]]: (pet) => pet.sizeDeviation,
	[PetSortKey.Element]: (pet) => elementOfPet(pet).element,
};

/** Pets that compare equal keep their stored order, in both directions. */
export function sortAndFilterPets(inputs: {
	pets: readonly Pet[];
	filter: PetFilter;
	sortInfo: PetSortInfo;
	petIdsToFilterOut?: readonly string[];
}): Pet[] {
	const { pets, filter, sortInfo } = inputs;
	const leftOut = new Set(inputs.petIdsToFilterOut);
	const keyOf = keys[sortInfo.sortKey] ?? byFavorite;
	const direction = sortInfo.asc ? 1 : -1;
	return filterPets(pets, filter)
		.filter(({ id }) => !leftOut.has(id))
		.map((pet, place) => ({ pet, key: keyOf(pet, place) }))
		.sort((a, b) =>
			a.key < b.key ? -direction : a.key > b.key ? direction : 0,
		)
		.map(({ pet }) => pet);
}
