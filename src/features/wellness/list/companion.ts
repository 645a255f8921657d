import { genWildPet } from "#/data/genWildPet";
import type { PlantId } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { choose } from "#/lib/random";
import { getDayString } from "#/lib/time";
import { useActivePetStore } from "#/state/activePets";
import { usePetStore } from "#/state/pets";

/** Who keeps the player company at a plant: the same pet all day. */
export function companionAt(plantId: PlantId): Pet {
	const visitors = useActivePetStore.getState().pets;
	return (
		choose(usePetStore.getState().pets, `${getDayString()}${plantId}`) ??
		visitors.find(({ interactions }) => (interactions ?? 0) > 0) ??
		visitors[0] ??
		genWildPet()
	);
}
