import type { PlantId } from "#/data/ids";
import type { Vivid } from "#/data/vivids";
import { type ActivePlant, usePlantStore } from "#/state/plants";
import { darkTheme, lightTheme } from "#/ui/theme";

/** The plant as it stands in the world now: for a press. */
export function readActivePlant(plantId: PlantId): ActivePlant | undefined {
	const { activePlants } = usePlantStore.getState();
	return activePlants.find((it) => it?.plantId === plantId) ?? undefined;
}

/** Vivid 0 is a vivid. */
export const hasVivid = <Plant extends { vivid?: Vivid }>(
	plant?: Plant,
): plant is Plant & { vivid: Vivid } => typeof plant?.vivid === "number";

export const themeOfPlant = (plant?: ActivePlant) =>
	hasVivid(plant) ? darkTheme : lightTheme;
