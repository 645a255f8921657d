import { activitiesOfWeek } from "#/data/activities";
import { ActivityType } from "#/data/ids";
import { getDayString } from "#/lib/time";
import { anyRecord, number, oneOf, recordWith, text } from "#/state/shapes";
import type { ActivityResults } from "#/state/wellness";
import { forgetDraft, keepDraft, keptDraft } from "./drafts";

/** An answer, and the question that it was written under. */
export interface WrittenAnswer {
	answer: string;
	/** Of an activity that asks several times. */
	step?: number;
	/** The position in the list of questions. */
	question?: number;
	/** What was chosen before, and led to that list. */
	branch?: string;
}

/** A daily activity that isn't rewarded yet. */
interface BegunActivity extends Partial<WrittenAnswer> {
	activityType: ActivityType;
	/** What it has left, if only the reward is missing, … */
	result?: ActivityResults;
	/** … and the day that the reward is for, also when it is collected later. */
	day?: string;
	/** The day on which the player was last at it. */
	keptOn?: string;
}

const placeOf = (activityType: ActivityType) => `activity ${activityType}`;

const shape = recordWith(
	{ activityType: oneOf(ActivityType) },
	{
		answer: text,
		step: number,
		question: number,
		branch: text,
		result: anyRecord,
		day: text,
		keptOn: text,
	},
);

export const begunActivity = (activityType: ActivityType) =>
	keptDraft<BegunActivity>(placeOf(activityType), shape);

/** The one to come back to: today's before an owed reward, and that before the words of another day. */
export function anyBegunActivity(): BegunActivity | undefined {
	const today = getDayString();
	const rank = ({ answer, day, keptOn }: BegunActivity) => {
		if (keptOn === today) return answer === undefined ? 1 : 0;
		return day ? 2 : 3;
	};
	return activitiesOfWeek
		.flatMap(({ activity }) => begunActivity(activity) ?? [])
		.sort((a, b) => rank(a) - rank(b))[0];
}

/** The days of finished activities whose reward is still to be collected. */
export const owedDays = (): string[] =>
	activitiesOfWeek.flatMap(
		({ activity }) => begunActivity(activity)?.day ?? [],
	);

/** For every keystroke, and for the way to the reward: the app may end at any moment. */
export const keepActivity = (begun: BegunActivity) =>
	keepDraft(placeOf(begun.activityType), {
		...begun,
		keptOn: getDayString(),
	});

/** It is rewarded, filed or given up. */
export const forgetActivity = (activityType: ActivityType) =>
	forgetDraft(placeOf(activityType));
