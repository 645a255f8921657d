import type { Pet } from "#/data/pet";
import { usePetStore } from "#/state/pets";

/** A change to another pet redraws nothing. */
export const useOwnedPet = (petId: string): Pet | undefined =>
	usePetStore(({ pets }) => pets.find(({ id }) => id === petId));
