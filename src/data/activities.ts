import { ActivityType } from "./ids";

/**
 * In the order of the journal's rows. Their texts and pictures stand in
 * `components/wellness/activities.tsx`.
 */
const activities = {
	CBT: { key: "cbt", weekDay: 3 },
	Goal: { key: "goal", weekDay: 0 },
	Gratitude: { key: "gratitude", weekDay: 6 },
	Friendship: { key: "friendship", weekDay: 5 },
	Affirmation: { key: "affirmation", weekDay: 4 },
	Meditate: { key: "meditateTimer", weekDay: 1 },
	NameEmotion: { key: "emotion", weekDay: 2 },
} as const satisfies Record<keyof typeof ActivityType, object>;

export interface WeekdayActivity {
	activity: ActivityType;
	/** The field of a day's entry that holds its result, whatever the value. */
	key: (typeof activities)[keyof typeof activities]["key"];
	/** 0 is Sunday. */
	weekDay: number;
}

const all = Object.entries(activities).map(
	([name, fields]): WeekdayActivity => ({
		activity: ActivityType[name as keyof typeof ActivityType],
		...fields,
	}),
);

/** A day's results, in the order of their rows. */
export const wellnessEntryKeys = [
	"moodScore" as const,
	...all.map(({ key }) => key),
];

/** Each weekday has its activity, Sunday first. */
export const activitiesOfWeek: readonly WeekdayActivity[] = [...all].sort(
	(a, b) => a.weekDay - b.weekDay,
);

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
