import { type PlantId, WellnessPlanId } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { treeGrowPrices } from "#/data/prices";
import { pay } from "#/game/money/paying";
import { readPet } from "#/game/pets/petRecords";
import {
	hasCompletedTodaysActivity,
	hasDoneAllActivitiesToday,
} from "#/game/wellness/activitiesDone";
import { choose } from "#/lib/random";
import { entryOfDay, getDayString } from "#/lib/time";
import { useActivePetStore } from "#/state/activePets";
import { usePetLogStore } from "#/state/petLog";
import { usePetStore } from "#/state/pets";
import { usePlantStore } from "#/state/plants";
import { useWellnessStore } from "#/state/wellness";
import { readActivePlant } from "../activePlant";

/** The level from which a plant of this stage may grow. */
export const levelToGrow = (stage: number) => stage * 5;

/** Buys the next stage, unless the plant is no longer at the one that the player saw. */
export function growPlant(
	plantId: PlantId,
	fromStage: number,
): "grown" | "tooDear" | "changed" {
	const plant = readActivePlant(plantId);
	const price = treeGrowPrices[fromStage - 1];
	if (plant?.stage !== fromStage || price === undefined) return "changed";
	if (!pay({ sm: price })) return "tooDear";
	const stage = fromStage + 1;
	usePlantStore.getState().updateActivePlant(plantId, { stage });
	usePetLogStore.getState().logPlant({ ...plant, stage }, 0);
	return "grown";
}

/** Whether the player's plan still has an activity for today. */
export function isWellnessOpen(): boolean {
	const { planId, history } = useWellnessStore.getState();
	return planId === WellnessPlanId.guided
		? !hasCompletedTodaysActivity(history)
		: !hasDoneAllActivitiesToday(entryOfDay(history));
}

/** Who comes along for plain water: a visitor, best one who knows the player; else the plant's pet of the day. */
export function petForPlainWater(plantId: PlantId): Pet | undefined {
	const { pets: visitors } = useActivePetStore.getState();
	const visitor =
		visitors.find(({ interactions }) => interactions > 0) ?? visitors[0];
	return visitor
		? readPet(visitor.id)
		: choose(usePetStore.getState().pets, `${getDayString()}${plantId}`);
}
