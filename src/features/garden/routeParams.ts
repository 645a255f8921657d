import type { ActivityType, PlantId } from "#/data/ids";
import type { Pet } from "#/data/pet";
import type { Vivid } from "#/data/vivids";
import type { WellnessUpdateData } from "#/ui/navigation/navigation";

export interface WaterPlantParams {
	plantId: PlantId;
	/** Vivid water; plain rain without. */
	toxic?: boolean;
	/** Keeps the player company and learns from the watering. */
	pet?: Pet;
	/** The activity that the watering closes. */
	activityType?: ActivityType;
	wellnessUpdateData?: WellnessUpdateData;
}

declare module "#/ui/navigation/navigation" {
	interface DeclaredRoutes {
		ViewActivePlant: { plantId: PlantId };
		/** The world slot to fill. */
		PlantInventory: { idx: number };
		WaterPlant: WaterPlantParams;
		DecideVividTree: WaterPlantParams;
		WaterReward: WaterPlantParams & { acceptVivid?: boolean; vivid?: Vivid };
		WaterStreak: { showStoreReviewPopUp?: boolean } | undefined;
		ChangePlantVivid: { plantId: PlantId };
		TerrainMenu: undefined;
		PetLetter: undefined;
	}
}
