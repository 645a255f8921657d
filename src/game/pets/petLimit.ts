import { type MainFields, useMainStore } from "#/state/main";
import { usePetStore } from "#/state/pets";

const BASE_PET_LIMIT = 1000;

const limitOf = (main: MainFields) => BASE_PET_LIMIT + main.bonusPetLimit;

/** How many pets the player can own. */
export const usePetLimit = (): number => useMainStore(limitOf);

/** The limit as the store is now, for a press. */
export const getPetLimit = (): number => limitOf(useMainStore.getState());

export const isPetStorageFull = (): boolean =>
	usePetStore.getState().pets.length >= getPetLimit();
