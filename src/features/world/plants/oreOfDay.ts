import { useMemo, useSyncExternalStore } from "react";
import { type PlantId, WellnessPlanId } from "#/data/ids";
import {
	hasCompletedTodaysActivity,
	hasDoneAnActivityToday,
} from "#/game/wellness/activitiesDone";
import { choose } from "#/lib/random";
import { getDayString } from "#/lib/time";
import { listenToLifeCycle } from "#/platform/appState";
import { usePlantStore } from "#/state/plants";
import { useWellnessStore, type WellnessFields } from "#/state/wellness";

/** Whether the day's activity still waits for the player. */
export function isOreDue({
	planId,
	history,
}: Pick<WellnessFields, "planId" | "history">): boolean {
	if (planId === WellnessPlanId.guided) {
		return !hasCompletedTodaysActivity(history);
	}
	return (
		planId === WellnessPlanId.freestyle && !hasDoneAnActivityToday(history[0])
	);
}

function pickPlant(): PlantId | undefined {
	const { activePlants } = usePlantStore.getState();
	return choose(activePlants.filter((plant) => plant !== null))?.plantId;
}

/** Redraws when the player comes back on another day. */
const useToday = () => useSyncExternalStore(listenToLifeCycle, getDayString);

/** The plant that bears today's ore. It stays the same one until the history changes. */
export function useOreOfDay(): PlantId | undefined {
	useToday();
	const history = useWellnessStore((wellness) => wellness.history);
	const planId = useWellnessStore((wellness) => wellness.planId);
	// biome-ignore lint/correctness/useExhaustiveDependencies: another history means another draw
	const picked = useMemo(pickPlant, [history]);
	return isOreDue({ planId, history }) ? picked : undefined;
}
