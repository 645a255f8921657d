import type { ActivityType, PlantId, SelfCareId } from "#/data/ids";
import type { Pet } from "#/data/pet";

declare module "#/ui/navigation/navigation" {
	interface DeclaredRoutes {
		PlantWellnessList: { plantId: PlantId };
		ChooseWellnessPlan: undefined;
		ActivityNote: { activityType: ActivityType };
		TransformGem: {
			plantId: PlantId;
			type: ActivityType;
			pet: Pet;
			wellnessUpdateData?: WellnessUpdateData;
			/** The local day on which the activity was finished. */
			day?: string;
		};
		WellnessNoteShare: {
			text: string;
			pet: Pet;
			plantId: PlantId;
			activityType: ActivityType;
			/** Today's entry already holds this activity. */
			extra?: boolean;
		};
		SelfCareKit: { activePetId?: string } | undefined;
		SelfCareShell: { selfCareId: SelfCareId; activePetId?: string };
		SelfCareReward: {
			selfCareId: SelfCareId;
			wellnessUpdateData?: WellnessUpdateData;
			activePetId?: string;
		};
	}
}
