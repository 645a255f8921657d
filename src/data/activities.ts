import { ActivityType } from "./ids";

/**
 * Each activity's field in a day's entry, which holds its result, whatever the
 * value. Each weekday has its activity, Sunday first.
 */
const resultKeys = {
	Goal: "goal",
	Meditate: "meditateTimer",
	NameEmotion: "emotion",
	CBT: "cbt",
	Affirmation: "affirmation",
	Friendship: "friendship",
	Gratitude: "gratitude",
} as const satisfies Record<keyof typeof ActivityType, string>;

export interface WeekdayActivity {
	key: (typeof resultKeys)[keyof typeof resultKeys];
	activity: ActivityType;
}

export const activitiesOfWeek: readonly WeekdayActivity[] = Object.entries(
	resultKeys,
).map(([name, key]) => ({
	key,
	activity: ActivityType[name as keyof typeof ActivityType],
}));

export function activityOfDay(date = new Date()): WeekdayActivity {
	return activitiesOfWeek[date.getDay()] as WeekdayActivity;
}

/** The fields of an extra in which self-care kits leave a text, … */
export const textSelfCareKeys = ["overthink", "vent"] as const;

/** … and those with answers, which the journal draws in rows of their own kind. */
export const staticSelfCareKeys = [
	"physicalCheckIn",
	"negativeThoughtCheck",
] as const;

/** The landscape behind each activity. */
export enum WellnessActivityBgId {
	BountifulHillside = 1,
	DistillationCave,
	ManifestSummit,
	ForestOfFelicity,
	MirrorLagoon,
	AffirmationCanyon,
	ButterflyGlade,
}
