import { genWildPet } from "#/data/pets";
import { SpeciesId } from "#/data/species";
import { randInt } from "#/lib/random";
import { useMainStore } from "#/state/main";
import { usePetLogStore } from "#/state/petLog";
import { usePetStore } from "#/state/pets";

const trait = () => randInt(40, 62);

/** Makes the player's first pet and opens the world to it. */
export function createStarterPet(speciesId: SpeciesId, name: string): void {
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
	usePetStore.getState().set({ pets: [pet] });
	usePetLogStore.getState().logPet(pet);
	// Last, because it takes the onboarding screens away.
	useMainStore.getState().set({ starterId: speciesId });
}

/** Turns what onboarding has saved into the starter, once. */
export function completeOnboarding(): void {
	const { onboardingState, starterId } = useMainStore.getState();
	if (typeof starterId === "number") return;
	const chosen = onboardingState?.data.starterId;
	const speciesId =
		chosen !== undefined && chosen in SpeciesId ? chosen : SpeciesId.Anxious;
	const name = onboardingState?.data.starterName?.trim();
	createStarterPet(speciesId, name || SpeciesId[speciesId]);
}
