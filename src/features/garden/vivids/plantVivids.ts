import type { PlantId } from "#/data/ids";
import { compareVivids, rollVivid, Vivid } from "#/data/vivids";
import { usePetLogStore } from "#/state/petLog";
import type { ActivePlant } from "#/state/plants";

const MOST_ATTEMPTS = 100;

/** What vivid water brings next. Higher stages reach rarer ranks; leaving and watering again rolls the same. */
export function getNextPlantVivid(
	plant: Pick<ActivePlant, "stage" | "vivid" | "nextVividSeed">,
): Vivid {
	for (let attempt = 0; attempt < MOST_ATTEMPTS; attempt++) {
		const vivid = rollVivid({
			maxRow: plant.stage,
			maxCol: plant.stage === 4 ? { row: 3, value: 2 } : { row: 4, value: 4 },
			seed: `${plant.nextVividSeed}${attempt}`,
		});
		if (vivid !== plant.vivid) return vivid;
	}
	return plant.vivid ?? Vivid.Phantom;
}

/** The vivids that this plant has worn, the commonest first. */
export function loggedVivids(plantId: PlantId): Vivid[] {
	return Object.keys(usePetLogStore.getState().plantLog[plantId] ?? {})
		.map(Number)
		.filter((vivid) => vivid !== -1)
		.sort(compareVivids);
}
