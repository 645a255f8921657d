/*
 * Turns a row of plants into one flag per slot, in the same order, from the tutorial's step and
 * the screen.
 */
import { PlantId, TutProgress } from "#/data/ids";
import type { ActivePlant } from "#/state/plants";

type Row = readonly (ActivePlant | undefined)[];

/** The slots that the tutorial's hand points at. */
export function pointedSlots(
	row: Row,
	step: TutProgress,
	createScreen = false,
): boolean[] {
	const isUmbrellaTree = (plant?: ActivePlant) =>
		plant?.plantId === PlantId["Umbrella Tree"];
	const needsTree =
		createScreen && step === TutProgress.placeTree && !row.some(isUmbrellaTree);
	return row.map((plant) => {
		// Returns in either case, so the watering steps below never point at anything on this
		// screen.
		if (createScreen) return needsTree && !plant;
		if (step === TutProgress.waterPlant) return !!plant;
		return step === TutProgress.vividWater && isUmbrellaTree(plant);
	});
}
