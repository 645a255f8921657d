import { getDayString } from "#/lib/time";
import { WellnessPlanId } from "./ids";

/** What an activity pays; under the guided plan only the activity of the day does. */
export const crystalsOfPlan: Record<WellnessPlanId, number> = {
	[WellnessPlanId.freestyle]: 1,
	[WellnessPlanId.guided]: 3,
};

/** The crystals that an activity pays when it is first done on a day. */
export function crystalsFor(
	{
		skipCrystalsThisDay,
		planId,
	}: { skipCrystalsThisDay: string; planId: WellnessPlanId },
	isActivityOfDay: boolean,
	day = getDayString(),
): number {
	const isUnpaid =
		skipCrystalsThisDay === day ||
		(planId === WellnessPlanId.guided && !isActivityOfDay);
	return isUnpaid ? 0 : crystalsOfPlan[planId];
}
