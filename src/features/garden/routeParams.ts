import type { ActivityType, PlantId } from "#/data/ids";
import type { Pet } from "#/data/pet";
import type { Vivid } from "#/data/vivids";
import type { PlantSlot } from "#/state/plants";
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
	/** The local day on which the activity was finished; today if absent. */
	day?: string;
}

export interface WaterRewardParams extends WaterPlantParams {
	/** The player took the vivid that the water brought. */
	acceptVivid?: boolean;
	vivid?: Vivid;
}

declare module "#/ui/navigation/navigation" {
	interface DeclaredRoutes {
		ViewActivePlant: { plantId: PlantId };
		/** The world slot to fill. */
		PlantInventory: { idx: PlantSlot };
		WaterPlant: WaterPlantParams;
		DecideVividTree: WaterPlantParams;
		WaterReward: WaterRewardParams;
		WaterStreak: { showStoreReviewPopUp?: boolean } | undefined;
		ChangePlantVivid: { plantId: PlantId };
		TerrainMenu: undefined;
		PetLetter: undefined;
	}
}
