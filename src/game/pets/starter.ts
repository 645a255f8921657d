import { isKnownSpecies } from "#/data/dex";
import { genWildPet } from "#/data/genWildPet";
import { SpeciesId } from "#/data/species";
import { randInt } from "#/lib/random";
import { useMainStore } from "#/state/main";
import { usePetLogStore } from "#/state/petLog";
import { usePetStore } from "#/state/pets";
import { changePet, readOwnedStarter } from "./petRecords";

const trait = () => randInt(40, 62);

function addStarter(speciesId: SpeciesId, name: string) {
	const pet = genWildPet({
		speciesId,
		name,
		level: 1,
		stage: 1,
		interactions: 1,
		isVivid: false,
		isStarter: true,
		intensity: trait(),
		clarity: trait(),
		stability: trait(),
	});
	usePetStore.getState().set(({ pets }) => ({ pets: [...pets, pet] }));
	return pet;
}

/** Makes the player's first pet, unless there is one, and opens the world to it. */
export function createStarterPet(speciesId: SpeciesId, name: string): void {
	let pet = readOwnedStarter();
	if (!pet) {
		pet = addStarter(speciesId, name);
		usePetLogStore.getState().logPet(pet);
	}
	// Last, because it takes the onboarding screens away.
	useMainStore.getState().set({ starterId: pet.speciesId });
}

/** The starter as onboarding has saved it. */
function chosenStarter(chosen: number | undefined): [SpeciesId, string] {
	const speciesId =
		chosen !== undefined && isKnownSpecies(chosen) ? chosen : SpeciesId.Anxious;
	const typed = useMainStore.getState().onboardingState?.data.starterName;
	return [speciesId, typed?.trim() || SpeciesId[speciesId]];
}

/** Turns what onboarding has saved into the starter, once. */
export function completeOnboarding(): void {
	const { onboardingState, starterId } = useMainStore.getState();
	if (typeof starterId === "number") return;
	createStarterPet(...chosenStarter(onboardingState?.data.starterId));
}

/**
 * The starter and `starterId` lie in two documents, and a loaded save can lack
 * either. If one of them was lost, the other brings it back.
 */
export function repairStarter(): void {
	const { starterId, set } = useMainStore.getState();
	const owned = readOwnedStarter();
	if (typeof starterId !== "number") {
		if (owned) set({ starterId: owned.speciesId });
		return;
	}
	if (owned) return;
	// New pets are put in front, imported ones at the end.
	const unmarked = usePetStore
		.getState()
		.pets.findLast((pet) => pet.speciesId === starterId && !pet.webId);
	if (unmarked) {
		changePet(unmarked.id, { isStarter: true });
		return;
	}
	const pet = addStarter(...chosenStarter(starterId));
	usePetLogStore.getState().addMissing([pet]);
}
