import { TutProgress } from "#/data/ids";
import { SpeciesId } from "#/data/species";
import { createStarterPet } from "#/game/pets/starter";
import { useMainStore } from "#/state/main";
import { usePetStore } from "#/state/pets";

/** The old starter stays as an ordinary pet: as a starter it would be put back in office. */
export function resetOnboarding(): void {
	usePetStore.getState().set(({ pets }) => ({
		pets: pets.map((pet) =>
			pet.isStarter ? { ...pet, isStarter: false } : pet,
		),
	}));
	useMainStore.getState().set({ starterId: null, onboardingState: undefined });
}

/** Replaces every pet by a new starter. */
export function skipOnboarding(): void {
	usePetStore.getState().set({ pets: [] });
	createStarterPet(SpeciesId.Anxious, SpeciesId[SpeciesId.Anxious]);
	useMainStore.getState().set({ onboardingState: undefined });
}

export function skipOnboardingAndTutorial(): void {
	useMainStore
		.getState()
		.set({ tutProgress: TutProgress.done, shownCurrTutModal: false });
	skipOnboarding();
}
