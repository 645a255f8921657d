import { activitiesOfWeek, activityOfDay } from "#/data/activities";
import { ActivityType, TutProgress, WellnessPlanId } from "#/data/ids";
import { givePlantXp, giveXp, questXp } from "#/data/levels";
import type { Pet } from "#/data/pet";
import { vividWaterPrice, waterPrice } from "#/data/prices";
import { randInt, rollChance } from "#/lib/random";
import { dateOfDay, entryOfDay, getDayString } from "#/lib/time";
import type { MainFields } from "#/state/main";
import type { ActivePlant, PlantFields } from "#/state/plants";
import type { WellnessFields } from "#/state/wellness";
import type { WaterRewardParams } from "../routeParams";
import { type StreakRecords, streakGoesOn } from "../streak/streak";

/** What a watering looks at, as it is before anything is written. */
export interface WateringWorld
	extends Pick<MainFields, "tutProgress" | "askedToReviewAt">,
		Pick<PlantFields, "activePlants">,
		Pick<WellnessFields, "planId" | "skipCrystalsThisDay">,
		StreakRecords {
	plant: ActivePlant;
	pet?: Pet;
}

/** All that a watering costs and changes. */
export interface Watering {
	day: string;
	price: number;
	firstActivityOfTheDay: boolean;
	/** For the plant, and as much for the pet. */
	xp: number;
	visitorCount: number;
	plantChanges: Partial<ActivePlant>;
	petChanges?: Partial<Pet>;
	/** Today's entry holds this activity already, from another device. */
	isRepeat: boolean;
	streak?: "restarts" | "goesOn";
	/** The step of the tutorial that this watering completes. */
	tutorialStep?: TutProgress.waterPlant | TutProgress.vividWater;
	showStoreReviewPopUp: boolean;
}

const FIRST_OF_DAY_FACTOR = 5;
const VIVID_FACTOR = (0.5 * vividWaterPrice) / waterPrice;
const PET_REMEMBERS_CHANCE = 0.1;

function isFirstOfDay(
	{ history, planId, skipCrystalsThisDay }: WateringWorld,
	day: string,
	activity?: ActivityType,
): boolean {
	if (!activity || skipCrystalsThisDay === day) return false;
	const done = entryOfDay(history, day) ?? {};
	const ofDay = activityOfDay(dateOfDay(day));
	return planId === WellnessPlanId.guided
		? ofDay.activity === activity && !(ofDay.key in done)
		: !activitiesOfWeek.some(({ key }) => key in done);
}

function rollVisitorCount(world: WateringWorld, isFirst: boolean): number {
	if (world.planId === WellnessPlanId.guided) {
		return isFirst ? randInt(1, 3) : 0;
	}
	const newest = world.history[0] ?? {};
	const open = activitiesOfWeek.filter(({ key }) => !(key in newest)).length;
	return isFirst || rollChance(open / 10) ? 1 : 0;
}

function isRepeat(
	{ history }: WateringWorld,
	day: string,
	activity?: ActivityType,
) {
	const done = entryOfDay(history, day) ?? {};
	return activitiesOfWeek.some(
		(it) => it.activity === activity && it.key in done,
	);
}

function isTimeForReview(world: WateringWorld, activity?: ActivityType) {
	return (
		!world.askedToReviewAt &&
		(activity === ActivityType.Gratitude || world.history.length > 10) &&
		world.activePlants.some((plant) => plant && plant.level >= 12)
	);
}

function changesOfPet(
	pet: Pet,
	xp: number,
	day: string,
	activityType?: ActivityType,
) {
	const growth = giveXp(pet, xp);
	if (!activityType || !rollChance(PET_REMEMBERS_CHANCE)) return growth;
	const moment = { day, activityType };
	return {
		...growth,
		wellnessHistory: [moment, ...(pet.wellnessHistory ?? [])],
	};
}

/** What this watering would do to the world now. Writes nothing. What was `shown` as the day's first stays it, unless its activity has come by a sync. */
export function waterPlant(
	world: WateringWorld,
	params: WaterRewardParams,
	shown?: Watering,
): Watering {
	const { toxic, activityType, acceptVivid, vivid } = params;
	const { plant, pet, tutProgress } = world;
	const day = shown?.day ?? params.day ?? getDayString();
	const repeats = isRepeat(world, day, activityType);
	const isFirst = shown
		? shown.firstActivityOfTheDay && !repeats
		: isFirstOfDay(world, day, activityType);
	const factor = toxic ? VIVID_FACTOR : isFirst ? FIRST_OF_DAY_FACTOR : 1;
	const xp = Math.floor(questXp * factor);
	const taughtStep = activityType
		? TutProgress.waterPlant
		: TutProgress.vividWater;
	const tutorialStep = tutProgress === taughtStep ? taughtStep : undefined;
	const isFree = activityType || tutorialStep;
	return {
		day,
		price: isFree ? 0 : toxic ? vividWaterPrice : waterPrice,
		firstActivityOfTheDay: isFirst,
		xp,
		visitorCount: Math.max(
			rollVisitorCount(world, isFirst),
			// The tutorial's next step needs someone to befriend.
			tutorialStep === TutProgress.waterPlant ? 1 : 0,
		),
		plantChanges: {
			...givePlantXp(plant, xp),
			...(toxic && { nextVividSeed: String(Math.random()) }),
			...(toxic && acceptVivid && { vivid }),
		},
		petChanges: pet && changesOfPet(pet, xp, day, activityType),
		isRepeat: repeats,
		...(isFirst && {
			streak: streakGoesOn(world, day) ? "goesOn" : "restarts",
		}),
		tutorialStep,
		showStoreReviewPopUp: isTimeForReview(world, activityType),
	};
}
