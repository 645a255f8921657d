import { ActivityType } from "./ids";

export interface WeekdayActivity {
	/** The field of a day's entry that holds its result, whatever the value. */
	key:
		| "goal"
		| "meditateTimer"
		| "emotion"
		| "cbt"
		| "affirmation"
		| "friendship"
		| "gratitude";
	activity: ActivityType;
}

/** Each weekday has its activity, Sunday first. */
export const activitiesOfWeek: readonly WeekdayActivity[] = [
	{ key: "goal", activity: ActivityType.Goal },
	{ key: "meditateTimer", activity: ActivityType.Meditate },
	{ key: "emotion", activity: ActivityType.NameEmotion },
	{ key: "cbt", activity: ActivityType.CBT },
	{ key: "affirmation", activity: ActivityType.Affirmation },
	{ key: "friendship", activity: ActivityType.Friendship },
	{ key: "gratitude", activity: ActivityType.Gratitude },
];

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
