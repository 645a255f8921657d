import { useMemo } from "react";
import { type PlantId, WellnessPlanId } from "#/data/ids";
import {
	hasCompletedTodaysActivity,
	hasDoneAnActivityToday,
} from "#/game/wellness/activitiesDone";
import { choose } from "#/lib/random";
import { entryOfDay } from "#/lib/time";
import { usePlantStore } from "#/state/plants";
import { useWellnessStore, type WellnessFields } from "#/state/wellness";
import { useToday } from "#/ui/hooks/useToday";

/** Whether the day's activity still waits for the player. */
export function isOreDue({
	planId,
	history,
}: Pick<WellnessFields, "planId" | "history">): boolean {
	if (planId === WellnessPlanId.guided) {
		return !hasCompletedTodaysActivity(history);
	}
	return (
		planId === WellnessPlanId.freestyle &&
		!hasDoneAnActivityToday(entryOfDay(history))
	);
}

function pickPlant(): PlantId | undefined {
	const { activePlants } = usePlantStore.getState();
	return choose(activePlants.filter((plant) => plant !== null))?.plantId;
}

/** The plant that bears today's ore. It stays the same one until the history changes. */
export function useOreOfDay(): PlantId | undefined {
	useToday();
	const history = useWellnessStore((wellness) => wellness.history);
	const planId = useWellnessStore((wellness) => wellness.planId);
	// biome-ignore lint/correctness/useExhaustiveDependencies: another history means another draw
	const picked = useMemo(pickPlant, [history]);
	return isOreDue({ planId, history }) ? picked : undefined;
}
