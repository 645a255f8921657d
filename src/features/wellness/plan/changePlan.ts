import { WellnessPlanId } from "#/data/ids";
import { hasDoneAnActivityToday } from "#/game/wellness/activitiesDone";
import { entryOfDay, getDayString } from "#/lib/time";
import { setUserProperty, trackEvent } from "#/platform/analytics";
import { noCrystals, useWellnessStore } from "#/state/wellness";

/** The new plan holds at once, but pays nothing on a day that has had an activity. */
export function changePlan(to: WellnessPlanId): void {
	const { planId: from, history } = useWellnessStore.getState();
	// Another device may have made the same change while the question was open.
	if (from === to) return;
	useWellnessStore.setState({
		planId: to,
		skipCrystalsThisDay: hasDoneAnActivityToday(entryOfDay(history))
			? getDayString()
			: "",
		...(to === WellnessPlanId.guided && { activityCounter: noCrystals }),
	});
	trackEvent("ChangeWellnessPlan", {
		from: WellnessPlanId[from],
		to: WellnessPlanId[to],
	});
	setUserProperty("WellnessPlan", WellnessPlanId[to]);
}
