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
