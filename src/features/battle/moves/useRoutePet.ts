import { useEffect } from "react";
import type { Pet } from "#/data/pet";
import { useOwnedPet } from "#/game/pets/petRecords";
import { useCovered, useNavigation } from "#/ui/navigation/navigation";

/** The pet that a screen is about. When a sync has taken it away, the screen goes back. */
export function useRoutePet(petId: string): Pet | undefined {
	const pet = useOwnedPet(petId);
	const nav = useNavigation();
	const mustLeave = !useCovered() && !pet;
	useEffect(() => {
		if (mustLeave) nav.goBack();
	}, [mustLeave, nav]);
	return pet;
}
