import { TutProgress } from "#/data/ids";
import { SpeciesId } from "#/data/species";
import { changePet } from "#/game/pets/petRecords";
import { createStarterPet } from "#/game/pets/starter";
import { useMainStore } from "#/state/main";
import { usePetStore } from "#/state/pets";

/** The old starter stays as an ordinary pet: as a starter it would be put back in office. */
export function resetOnboarding(): void {
	for (const { id, isStarter } of usePetStore.getState().pets) {
		if (isStarter) changePet(id, { isStarter: false });
	}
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
