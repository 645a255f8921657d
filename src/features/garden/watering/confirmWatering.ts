/*
 * Gathers the state that a watering depends on, and carries a watering out across the stores.
 * confirmWatering reads the world anew, has waterPlant work out the result, pays, and only then
 * writes and tracks. Both the write and the tracking work from the world as read before the
 * payment, so a store that has already changed can't alter what later steps see.
 */
import { ActivityType, QuestId, TutProgress, WellnessPlanId } from "#/data/ids";
import { countQuestStep } from "#/game/days/dailyQuests";
import { pay } from "#/game/money/paying";
import { changePet, readPet } from "#/game/pets/petRecords";
import { rollWildPet } from "#/game/pets/visitorRolls";
import { advanceTutorial } from "#/game/tutorial/advanceTutorial";
import { forgetActivity, owedDays } from "#/game/wellness/begunActivity";
import { trackEvent } from "#/platform/analytics";
import { useActivePetStore } from "#/state/activePets";
import { useMainStore } from "#/state/main";
import { usePetLogStore } from "#/state/petLog";
import { type ActivePlant, usePlantStore } from "#/state/plants";
import { useWellnessStore } from "#/state/wellness";
import type { WaterRewardParams } from "../routeParams";
import { type Watering, type WateringWorld, waterPlant } from "./waterPlant";

export function readWateringWorld(
	plant: ActivePlant,
	{ pet }: WaterRewardParams,
): WateringWorld {
	// Snapshots through getState, not hooks, so this can run in a press handler or a state
	// initialiser as well. They don't follow later changes.
	const { tutProgress, askedToReviewAt } = useMainStore.getState();
	const { history, lastEntryAt, planId, streakCount, skipCrystalsThisDay } =
		useWellnessStore.getState();
	return {
		tutProgress,
		askedToReviewAt,
		history,
		lastEntryAt,
		owedDays: owedDays(),
		planId,
		streakCount,
		skipCrystalsThisDay,
		activePlants: usePlantStore.getState().activePlants,
		plant,
		// The route's copy is as old as the activity.
		pet: pet && (readPet(pet.id) ?? pet),
	};
}

/**
 * Numbers and booleans go out as they are, anything else as true: { mood: 4, note: "hello" } is
 * sent as mood 4 and note true. Without wellness data no such fields are added.
 */
function track(world: WateringWorld, params: WaterRewardParams, it: Watering) {
	const { toxic, activityType, acceptVivid, wellnessUpdateData = {} } = params;
	// What the player wrote stays on the device: only that there was a text is told.
	const results = Object.entries(wellnessUpdateData).map(([field, value]) => [
		field,
		typeof value === "number" || typeof value === "boolean" ? value : true,
	]);
	trackEvent("WaterReward", {
		planName: WellnessPlanId[world.planId],
		toxic,
		activityType,
		firstActivityOfTheDay: it.firstActivityOfTheDay,
		acceptVivid,
		activityTypeName: activityType ? ActivityType[activityType] : "",
		...Object.fromEntries(results),
	});
}

/**
 * Takes a result that is already worked out and paid. The order of the stores therefore doesn't
 * change the amounts, but the tutorial has to come last, after the visitors are rolled.
 */
function write(world: WateringWorld, params: WaterRewardParams, it: Watering) {
	const { plant, pet } = world;
	const { toxic, activityType, wellnessUpdateData } = params;

	// The player's words come first.
	const wellness = useWellnessStore.getState();
	// Today's entry holds this activity already, so the data goes in as an extra and not as the
	// activity's own entry.
	if (wellnessUpdateData && it.isRepeat) {
		wellness.upsertExtra(wellnessUpdateData);
	} else if (wellnessUpdateData) {
		wellness.upsert(
			wellnessUpdateData,
			activityType,
			it.firstActivityOfTheDay,
			it.day,
		);
	}
	// Only after the entry is in the store, so that the begun activity isn't dropped before its
	// data is kept.
	if (activityType) forgetActivity(activityType);
	// The watering that restarts a streak is its first day, hence 1. For "goesOn" the count isn't
	// touched here.
	if (it.streak === "restarts") wellness.set({ streakCount: 1 });

	usePlantStore
		.getState()
		.updateActivePlant(plant.plantId, it.plantChanges, true);
	// `plant` is still the one from before the update, so the changes are merged in again for the
	// log.
	usePetLogStore.getState().logPlant({ ...plant, ...it.plantChanges });
	if (pet && it.petChanges) changePet(pet.id, it.petChanges);

	if (it.visitorCount > 0) {
		// Asks the snapshot, which still names the step that this watering completes.
		const isTut = world.tutProgress === TutProgress.waterPlant;
		const visitors = Array.from({ length: it.visitorCount }, () =>
			rollWildPet({ isTut }),
		);
		useActivePetStore.getState().addPets(visitors);
	}

	// A vivid watering that completes a tutorial step doesn't count for the quest as well.
	if (it.tutorialStep) {
		advanceTutorial(it.tutorialStep);
	} else if (toxic) {
		countQuestStep(QuestId.waterTreeWithVividWater);
	}
}

/**
 * Pays for a watering and writes all of it in one step; nothing if it is too dear.
 * It counts for the day on which it was `shown`, though midnight may have passed.
 */
export function confirmWatering(
	plant: ActivePlant,
	params: WaterRewardParams,
	shown: Watering,
): Watering | undefined {
	const world = readWateringWorld(plant, params);
	const watering = waterPlant(world, params, shown);
	// The visitor count is rolled, so the fresh result may differ from the promise on the page.
	// The shown count is kept while both agree on first activity and tutorial step; if either has
	// changed since, the new roll stands.
	const isAsShown =
		watering.firstActivityOfTheDay === shown.firstActivityOfTheDay &&
		watering.tutorialStep === shown.tutorialStep;
	if (isAsShown) watering.visitorCount = shown.visitorCount;

	// Paying comes before any write, so a refused payment leaves the stores as they were. A free
	// watering passes here with a price of 0.
	if (!pay({ sm: watering.price })) return undefined;
	write(world, params, watering);
	track(world, params, watering);
	return watering;
}
