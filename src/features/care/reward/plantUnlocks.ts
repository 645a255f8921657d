/*
 * Moves locked plants toward their goals when pets are caught or let go, and turns the result into
 * cards or stored progress. The advances are computed from the progress passed in, so they can be
 * shown first and saved later. Saving is a separate call, and it is the one place here that
 * writes.
 */
import type { RewardCard } from "#/components/reward/RewardCards";
import type { Pet } from "#/data/pet";
import { getAllPlants, type KnownPlant } from "#/data/plants";
import {
	PLANT_PROGRESS_UNLOCKED,
	type PlantFields,
	usePlantStore,
} from "#/state/plants";

export interface PlantAdvance {
	plant: KnownPlant;
	progress: number;
	complete: boolean;
}

/** The locked plants that these pets bring nearer, in the table's order. None passes its goal. */
export function advancePlants(
	kind: KnownPlant["unlockType"],
	pets: readonly Pet[],
	unlockProgress: PlantFields["unlockProgress"],
): PlantAdvance[] {
	return getAllPlants().flatMap((plant) => {
		// A plant without an entry starts from 0.
		let progress = unlockProgress[plant.id] ?? 0;
		if (plant.unlockType !== kind || progress === PLANT_PROGRESS_UNLOCKED)
			return [];
		let steps = pets.filter((pet) => plant.shouldIncProgress(pet)).length;
		if (steps === 0) return [];
		// A function, because `progress` changes in the loop and has to be measured anew.
		const isComplete = () => plant.toPercentComplete(progress) >= 1;
		// Steps first and checks afterwards, until the pets or the way to the goal run out. Three
		// matching pets and a goal two steps away give two steps.
		do progress += 1;
		while (--steps > 0 && !isComplete());
		return { plant, progress, complete: isComplete() };
	});
}

/** The last plant of the table comes first. */
export function plantCards(advances: readonly PlantAdvance[]): RewardCard[] {
	return advances
		.map(
			({ plant: { id: plantId }, progress, complete }): RewardCard =>
				complete ? { plantId, complete } : { plantId, progress },
		)
		.reverse();
}

export function storePlantAdvances(advances: readonly PlantAdvance[]): void {
	if (advances.length === 0) return;
	const { unlockProgress: before, set } = usePlantStore.getState();
	// A copy, so the object held by the store isn't changed in place and plants without an advance
	// keep their values.
	const unlockProgress = { ...before };
	for (const { plant, progress, complete } of advances) {
		unlockProgress[plant.id] = complete ? PLANT_PROGRESS_UNLOCKED : progress;
	}
	set({ unlockProgress });
}
