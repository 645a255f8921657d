import type { RewardCard } from "#/components/reward/RewardCards";
import type { Pet } from "#/data/pet";
import { grant } from "#/game/money/paying";
import { randInt } from "#/lib/random";
import { useActivePetStore } from "#/state/activePets";
import type { InventoryChange } from "#/state/inventory";
import { usePetStore } from "#/state/pets";
import { type PlantFields, usePlantStore } from "#/state/plants";
import {
	advancePlants,
	type PlantAdvance,
	plantCards,
	storePlantAdvances,
} from "./plantUnlocks";

/** The skev matter that a pet brings when it is let go or checked in with. */
export function petToSmReward({ id, speciesId, stage }: Pet): number {
	return randInt(0, (speciesId % 10) + 10, id) + randInt(stage, 3 * stage, id);
}

/** What pets leave behind when they go. */
interface Parting {
	cards: RewardCard[];
	sm: number;
	/** What they wore. */
	items: InventoryChange;
	plants: PlantAdvance[];
}

export function partingOf(
	pets: readonly Pet[],
	unlockProgress: PlantFields["unlockProgress"],
): Parting {
	const sm = pets.reduce((sum, pet) => sum + petToSmReward(pet), 0);
	const items: Record<number, number> = {};
	for (const worn of pets.flatMap((pet) => [pet.headItemId, pet.neckItemId])) {
		if (worn) items[worn] = (items[worn] ?? 0) + 1;
	}
	const plants = advancePlants("let-go", pets, unlockProgress);
	return { cards: [...plantCards(plants), { sm }], sm, items, plants };
}

/** The parting of those of the pets that the player still owns. */
export function partingOfOwned(ids: readonly string[]): Parting {
	const chosen = new Set(ids);
	return partingOf(
		usePetStore.getState().pets.filter(({ id }) => chosen.has(id)),
		usePlantStore.getState().unlockProgress,
	);
}

export function letPetsGo(ids: readonly string[]): void {
	const { sm, items, plants } = partingOfOwned(ids);
	grant({ sm, items });
	storePlantAdvances(plants);
	usePetStore.getState().multiRemovePets(ids);
	useActivePetStore.getState().multiRemoveActivePets(ids);
}
