import { useMemo } from "react";
import type { Pet } from "#/data/pet";
import {
	type ActivePet,
	useActivePetStore,
	type Visit,
} from "#/state/activePets";
import { usePetStore } from "#/state/pets";

/** A visitor, or an owned pet that isn't visiting and so has no visit. */
export type PetOrVisitor = Pet & Partial<Visit>;

const withId = <T extends Pet>(pets: readonly T[], petId?: string) =>
	pets.find(({ id }) => id === petId);

/**
 * A friend that visits is stored twice. The owned record counts, also for what
 * it lacks, such as a hat; only the visit is the visitor's own.
 */
function asOne(visitor: ActivePet, owned: Pet | undefined): ActivePet {
	if (!owned) return visitor;
	const { spawnId, checkedIn, canFastCatch, shouldAskHowYouAre } = visitor;
	return { ...owned, spawnId, checkedIn, canFastCatch, shouldAskHowYouAre };
}

/** For what only the player's own pets can do. */
export const readOwnedPet = (petId?: string): Pet | undefined =>
	withId(usePetStore.getState().pets, petId);

export const readOwnedStarter = (): Pet | undefined =>
	usePetStore.getState().pets.find(({ isStarter }) => isStarter);

/** A change to another pet redraws nothing. */
export const useOwnedPet = (petId?: string): Pet | undefined =>
	usePetStore(({ pets }) => withId(pets, petId));

/** The pet, owned or visiting, as the stores are now: for a press. */
export function readPet(petId: string): PetOrVisitor | undefined {
	const visitor = withId(useActivePetStore.getState().pets, petId);
	const owned = readOwnedPet(petId);
	return visitor ? asOne(visitor, owned) : owned;
}

/** The same for drawing. A change to another pet redraws nothing. */
export function usePetById(petId?: string): PetOrVisitor | undefined {
	const visitor = useActivePetStore(({ pets }) => withId(pets, petId));
	const owned = useOwnedPet(petId);
	return useMemo(
		() => (visitor ? asOne(visitor, owned) : owned),
		[visitor, owned],
	);
}

/** The same for one that stands in the world. */
export function useVisitor(visitor: ActivePet): ActivePet {
	const owned = useOwnedPet(visitor.id);
	return useMemo(() => asOne(visitor, owned), [visitor, owned]);
}

/** Changes the pet wherever it is stored. */
export function changePet(petId: string, changes: Partial<Pet>): void {
	const owned = usePetStore.getState();
	const active = useActivePetStore.getState();
	// Each write saves a whole document, so a store without the pet is left alone.
	if (withId(owned.pets, petId)) owned.updatePet(petId, changes);
	if (withId(active.pets, petId)) active.updateActivePet(petId, changes);
}
