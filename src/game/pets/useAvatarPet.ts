import { useMemo } from "react";
import { isKnownSpecies } from "#/data/dex";
import type { Pet } from "#/data/pet";
import { useMainStore } from "#/state/main";
import { usePetStore } from "#/state/pets";
import { getStarter } from "./visitorRolls";

/** The pet that stands for the player: the chosen buddy, or the starter. */
export function useAvatarPet(): Pet {
	const pets = usePetStore((owned) => owned.pets);
	const buddyId = useMainStore((main) => main.buddyId);
	return useMemo(
		() =>
			pets.find(
				({ id, speciesId }) => id === buddyId && isKnownSpecies(speciesId),
			) ?? getStarter(),
		[pets, buddyId],
	);
}
