import { Keyboard } from "react-native";
import { wellnessActivityOf } from "#/components/wellness/activities";
import { activityOfDay } from "#/data/activities";
import { crystalsFor } from "#/data/crystals";
import { ActivityType, type PlantId, WellnessPlanId } from "#/data/ids";
import type { Pet } from "#/data/pet";
import {
	begunActivity,
	forgetActivity,
	keepActivity,
} from "#/game/wellness/begunActivity";
import { dateOfDay, entryOfDay, getDayString } from "#/lib/time";
import { trackEvent } from "#/platform/analytics";
import { isAndroid } from "#/platform/build";
import { usePlantStore } from "#/state/plants";
import { type ActivityResults, useWellnessStore } from "#/state/wellness";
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

/** A sync may have put the plant away. Then another one is watered. */
function standingPlant(plantId: PlantId): PlantId {
	const ids = usePlantStore
		.getState()
		.activePlants.flatMap((plant) => plant?.plantId ?? []);
	return ids.includes(plantId) ? plantId : (ids[0] ?? plantId);
}

/**
 * A repeat is filed at once. A first result is only handed on: the watering's
 * reward stores it, and pays for the day on which the activity was first finished.
 */
function completeActivity(
	nav: PlovanNavigation,
	{ activityType, pet, extra, ...nourishing }: Nourishing,
	result: ActivityResults,
) {
	if (isAndroid) Keyboard.dismiss();
	const wellness = useWellnessStore.getState();
	const begun = begunActivity(activityType);
	const day = begun?.day ?? getDayString();
	const done = entryOfDay(wellness.history, day) ?? {};
	// A sync may have brought the day's result meanwhile, which this one mustn't replace.
	const isRepeat = extra && !begun?.day;
	if (isRepeat || wellnessActivityOf(activityType).key in done) {
		playSound("success");
		wellness.upsertExtra(result);
		forgetActivity(activityType);
		nav.navigate("TodayWellnessCard");
		trackEvent("ExtraActivityCompleted", {
			planName: WellnessPlanId[wellness.planId],
			type: activityType,
			typeName: ActivityType[activityType],
		});
		return;
	}
	keepActivity({ ...begun, activityType, result, day });
	const plantId = standingPlant(nourishing.plantId);
	const onward = { plantId, pet, wellnessUpdateData: { ...result }, day };
	const isActivityOfDay =
		activityOfDay(dateOfDay(day)).activity === activityType;
	if (crystalsFor(wellness, isActivityOfDay, day) > 0) {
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
