import { useMemo } from "react";
import { isKnownSpecies } from "#/data/dex";
import type { Pet } from "#/data/pet";
import { type BattleFields, useBattleStore } from "#/state/battle";
import { usePetStore } from "#/state/pets";

type Slots = (Pet | undefined)[];

/** The pet of each slot; a slot stays empty when its pet has left or is unknown to this version. */
export function teamSlots(
	petIds: BattleFields["petIds"],
	pets: readonly Pet[],
): Slots {
	return petIds.map((petId) =>
		petId
			? pets.find(
					({ id, speciesId }) => id === petId && isKnownSpecies(speciesId),
				)
			: undefined,
	);
}

const withoutEmpty = (slots: Slots) => slots.filter((pet) => pet !== undefined);

/** The team of the run under way, without its empty slots. */
export function useBattlePets(): Pet[] {
	const petIds = useBattleStore((state) => state.petIds);
	const pets = usePetStore((state) => state.pets);
	return useMemo(() => withoutEmpty(teamSlots(petIds, pets)), [petIds, pets]);
}

export const readTeamSlots = (): Slots =>
	teamSlots(useBattleStore.getState().petIds, usePetStore.getState().pets);

/** `useBattlePets` for a press. */
export const readBattlePets = (): Pet[] => withoutEmpty(readTeamSlots());
