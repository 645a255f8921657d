import type { Pet } from "#/data/pet";
import { useActivePetStore, type Visit } from "#/state/activePets";
import { usePetStore } from "#/state/pets";

/** A visitor, or an owned pet that isn't visiting and so has no visit. */
export type PetOrVisitor = Pet & Partial<Visit>;

const withId = <T extends Pet>(pets: readonly T[], petId?: string) =>
	pets.find(({ id }) => id === petId);

export const readOwnedPet = (petId?: string): Pet | undefined =>
	withId(usePetStore.getState().pets, petId);

/** A change to another pet redraws nothing. */
export const useOwnedPet = (petId?: string): Pet | undefined =>
	usePetStore(({ pets }) => withId(pets, petId));

/** The visitor with this id, else the owned pet, as the stores are now: for a press. */
export function readPet(petId: string): PetOrVisitor | undefined {
	return (
		withId(useActivePetStore.getState().pets, petId) ?? readOwnedPet(petId)
	);
}

/** The same for drawing. A change to another pet redraws nothing. */
export function usePetById(petId?: string): PetOrVisitor | undefined {
	const visitor = useActivePetStore(({ pets }) => withId(pets, petId));
	const owned = useOwnedPet(petId);
	return visitor ?? owned;
}

/** Changes both copies of a visiting friend: the owned pet and the visitor. */
export function changePet(petId: string, changes: Partial<Pet>): void {
	const owned = usePetStore.getState();
	const active = useActivePetStore.getState();
	// Each write saves a whole document, so a store without the pet is left alone.
	if (withId(owned.pets, petId)) owned.updatePet(petId, changes);
	if (withId(active.pets, petId)) active.updateActivePet(petId, changes);
}
