import { monthOf, ONE_DAY, trueNow } from "#/lib/time";
import type { GeneralFields } from "#/state/general";

type EventStamp = Partial<
	Pick<GeneralFields, "mEventId" | "mEventProgressLimitIncreasedAt">
>;

/**
 * The month to which the event's progress belongs, as `monthOf` counts it. The
 * event's id names only the month of a year. The year shows in the trusted stamp
 * of the last unlocked day, which elsewhere can be a day of the next month.
 * Not a number where the two don't match.
 */
export function eventMonthOf(
	{ mEventId, mEventProgressLimitIncreasedAt = "" }: EventStamp,
	now = trueNow(),
): number {
	const stamped = monthOf(new Date(mEventProgressLimitIncreasedAt));
	const months = Number.isNaN(stamped)
		? [monthOf(now)]
		: [stamped, stamped + 1, stamped - 1];
	const isEvent = (month: number) =>
		mEventId === undefined || new Date(2000, month).getMonth() + 1 === mEventId;
	return months.find(isEvent) ?? Number.NaN;
}

/**
 * An event once begun goes on, also where the month before it comes again after
 * a flight. On a phone whose clock is a little late it lasts until that turns to
 * the next month, so that its last gifts can be collected.
 */
export function isEventUnderWay(general: EventStamp, now = trueNow()) {
	const late = now.getTime() - Date.now();
	const isALittleLate = late > 0 && late < 3 * ONE_DAY;
	return (
		eventMonthOf(general, now) >= monthOf(isALittleLate ? new Date() : now)
	);
}

/** The reached day of the monthly event has an unclaimed reward. */
export function hasUnclaimedMonthlyEventReward(
	general: EventStamp &
		Pick<
			GeneralFields,
			"mEventProgress" | "mEventProgressLimit" | "mEventRewardClaimed"
		>,
): boolean {
	const { mEventProgress, mEventProgressLimit, mEventRewardClaimed } = general;
	return (
		mEventProgress > 0 &&
		mEventProgress === mEventProgressLimit &&
		!mEventRewardClaimed[mEventProgress - 1] &&
		isEventUnderWay(general)
	);
}
