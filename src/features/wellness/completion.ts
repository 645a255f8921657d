import { Keyboard } from "react-native";
import { activityOfDay } from "#/data/activities";
import { ActivityType, type PlantId, WellnessPlanId } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { hasDoneToday } from "#/game/wellness/activitiesDone";
import { wellnessActivityOf } from "#/game/wellness/wellnessActivityList";
import { entryOfDay, getDayString } from "#/lib/time";
import { trackEvent } from "#/platform/analytics";
import { isAndroid } from "#/platform/build";
import {
	type ActivityResults,
	crystalsFor,
	useWellnessStore,
} from "#/state/wellness";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import {
	type PlovanNavigation,
	useNavigation,
} from "#/ui/navigation/navigation";
import { playSound } from "#/ui/sound/sounds";

interface Nourishing {
	activityType: ActivityType;
	plantId: PlantId;
	pet: Pet;
	/** It was begun as a repeat. */
	extra?: boolean;
}

/** A repeat is filed at once. A first result is only handed on: the watering's reward stores it. */
function completeActivity(
	nav: PlovanNavigation,
	{ activityType, plantId, pet, extra }: Nourishing,
	result: ActivityResults,
) {
	if (isAndroid) Keyboard.dismiss();
	const wellness = useWellnessStore.getState();
	// A sync may have brought today's result meanwhile, which this one mustn't replace.
	if (
		extra ||
		hasDoneToday(
			wellnessActivityOf(activityType).key,
			entryOfDay(wellness.history),
		)
	) {
		playSound("success");
		wellness.upsertExtra(result);
		nav.navigate("TodayWellnessCard");
		trackEvent("ExtraActivityCompleted", {
			planName: WellnessPlanId[wellness.planId],
			type: activityType,
			typeName: ActivityType[activityType],
		});
		return;
	}
	const day = getDayString();
	const onward = { plantId, pet, wellnessUpdateData: { ...result }, day };
	if (crystalsFor(wellness, activityOfDay().activity === activityType) > 0) {
		nav.navigate("TransformGem", { ...onward, type: activityType });
	} else {
		nav.navigate("WaterPlant", { ...onward, activityType });
	}
}

/** Ends an activity with its result: once, and again only after the player has come back. */
export function useCompleteActivity(nourishing: Nourishing) {
	const nav = useNavigation();
	return usePressOnce(
		(result: ActivityResults) => completeActivity(nav, nourishing, result),
		{ releaseOnFocus: true },
	);
}
