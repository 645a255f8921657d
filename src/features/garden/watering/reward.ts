/*
 * Works out what one watering costs and changes, from a WateringWorld and the route's params.
 * waterPlant first settles whether this is the day's first activity, since experience, visitors
 * and streak all hang on that, and then gathers the helpers' answers into one Watering. Nothing is
 * stored, but the clock and the dice are read, so two calls with the same world can differ; a
 * caller who shows a result must keep it.
 */
import { activitiesOfWeek, activityOfDay } from "#/data/activities";
import { ActivityType, TutProgress, WellnessPlanId } from "#/data/ids";
import { givePlantXp, giveXp, questXp } from "#/data/levels";
import type { Pet } from "#/data/pet";
import {
	hasCompletedTodaysActivity,
	hasDoneAnActivityToday,
} from "#/game/wellness/activitiesDone";
import { randInt, rollChance } from "#/lib/random";
import { getDayString, getPrevDayString } from "#/lib/time";
import type { MainFields } from "#/state/main";
import type { ActivePlant, PlantFields } from "#/state/plants";
import type { WellnessFields } from "#/state/wellness";
import { vividWaterPrice, waterPrice } from "../prices";
import type { WaterRewardParams } from "../routeParams";

/** What a watering looks at, as it is before anything is written. */
export interface WateringWorld
	extends Pick<MainFields, "tutProgress" | "askedToReviewAt">,
		Pick<PlantFields, "activePlants">,
		Pick<
			WellnessFields,
			"history" | "planId" | "streakCount" | "skipCrystalsThisDay"
		> {
	plant: ActivePlant;
	pet?: Pet;
}

/** All that a watering costs and changes. */
export interface Watering {
	price: number;
	firstActivityOfTheDay: boolean;
	/** For the plant, and as much for the pet. */
	xp: number;
	visitorCount: number;
	/**
	 * Only the fields that change, to be laid over the plant.
	 */
	plantChanges: Partial<ActivePlant>;
	petChanges?: Partial<Pet>;
	/** Today's entry holds this activity already, from another device. */
	isRepeat: boolean;
	/**
	 * Set only for the first activity of the day; later waterings leave it undefined.
	 */
	streak?: "restarts" | "goesOn";
	/** The step of the tutorial that this watering completes. */
	tutorialStep?: TutProgress.waterPlant | TutProgress.vividWater;
	showStoreReviewPopUp: boolean;
}

const FIRST_OF_DAY_FACTOR = 5;
/**
 * Per unit of price, vivid water gives half the experience of plain water. Were the prices 60 and
 * 10, the factor would be 0.5 * 60 / 10 = 3.
 */
const VIVID_FACTOR = (0.5 * vividWaterPrice) / waterPrice;
const PET_REMEMBERS_CHANCE = 0.1;

/**
 * A watering without an activity is never the first. On the guided plan only the day's own
 * activity counts, and only until it is completed; on other plans whichever activity comes first
 * does.
 */
function isFirstOfDay(world: WateringWorld, activity?: ActivityType): boolean {
	const { history, planId, skipCrystalsThisDay } = world;
	if (!activity || skipCrystalsThisDay === getDayString()) return false;
	return planId === WellnessPlanId.guided
		? activityOfDay().activity === activity &&
				!hasCompletedTodaysActivity(history)
		: !hasDoneAnActivityToday(history[0]);
}

/**
 * Guided: randInt(1, 3) for the first activity, otherwise nobody. Other plans: one visitor for the
 * first, later one with a chance that shrinks as the newest entry fills up. With four activities
 * still open it is 4 / 10; with none open it is 0.
 */
function rollVisitorCount(world: WateringWorld, isFirst: boolean): number {
	if (world.planId === WellnessPlanId.guided) {
		return isFirst ? randInt(1, 3) : 0;
	}
	const newest = world.history[0] ?? {};
	const open = activitiesOfWeek.filter(({ key }) => !(key in newest)).length;
	return isFirst || rollChance(open / 10) ? 1 : 0;
}

function isRepeat({ history }: WateringWorld, activity?: ActivityType) {
	const today = history.find(({ day }) => day === getDayString()) ?? {};
	return activitiesOfWeek.some(
		(it) => it.activity === activity && it.key in today,
	);
}

/** An entry of any kind, of today or yesterday, keeps the streak. */
function streakGoesOn({ streakCount, history }: WateringWorld): boolean {
	// An empty history gives undefined, which matches neither day. A streak of 5 whose newest
	// entry is two days old doesn't go on either.
	const day = history[0]?.day;
	return (
		streakCount > 0 && (day === getDayString() || day === getPrevDayString())
	);
}

/**
 * Needs all three: not asked before, a gratitude activity or more than 10 entries, and a plant of
 * level 12 or higher. Places in activePlants can be empty, hence the check before `level`.
 */
function isTimeForReview(world: WateringWorld, activity?: ActivityType) {
	return (
		!world.askedToReviewAt &&
		(activity === ActivityType.Gratitude || world.history.length > 10) &&
		world.activePlants.some((plant) => plant && plant.level >= 12)
	);
}

/**
 * The pet grows every time, but remembers the activity in about one of ten waterings. The moment
 * goes to the front of a new array; the pet's own history isn't altered.
 */
function changesOfPet(pet: Pet, xp: number, activityType?: ActivityType) {
	const growth = giveXp(pet, xp);
	if (!activityType || !rollChance(PET_REMEMBERS_CHANCE)) return growth;
	const moment = { day: getDayString(), activityType };
	return {
		...growth,
		wellnessHistory: [moment, ...(pet.wellnessHistory ?? [])],
	};
}

/** What this watering would do to the world now. Writes nothing. */
export function waterPlant(
	world: WateringWorld,
	{ toxic, activityType, acceptVivid, vivid }: WaterRewardParams,
): Watering {
	const { plant, pet, tutProgress } = world;
	const isFirst = isFirstOfDay(world, activityType);
	// Vivid water comes before the first-of-day bonus; the two are never multiplied.
	const factor = toxic ? VIVID_FACTOR : isFirst ? FIRST_OF_DAY_FACTOR : 1;
	// Rounded down to whole points: a base of 15 with a factor of 2.5 would give 37, not 37.5.
	const xp = Math.floor(questXp * factor);
	const taughtStep = activityType
		? TutProgress.waterPlant
		: TutProgress.vividWater;
	// Set only if the player stands at that very step, so a later watering of the same kind
	// doesn't move the tutorial again.
	const tutorialStep = tutProgress === taughtStep ? taughtStep : undefined;
	const isFree = activityType || tutorialStep;
	// Vivid water renews the seed even when the vivid is refused, so the next offer is rolled
	// anew; until this is written, the old seed repeats its offer. The vivid itself changes only
	// on acceptance. Spreading a false condition adds no field, so untouched fields stay out of
	// the changes.
	return {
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
		petChanges: pet && changesOfPet(pet, xp, activityType),
		isRepeat: isRepeat(world, activityType),
		...(isFirst && { streak: streakGoesOn(world) ? "goesOn" : "restarts" }),
		tutorialStep,
		showStoreReviewPopUp: isTimeForReview(world, activityType),
	};
}
