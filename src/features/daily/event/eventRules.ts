import { ItemId } from "#/data/itemIds";
import { getNextResetDate } from "#/game/days/resets";
import { checkMonthlyEventStatus } from "#/game/days/trustedResets";
import { eventMonthOf, isEventUnderWay } from "#/game/events/eventProgress";
import type { ActiveMonthlyEvent } from "#/game/events/monthlyEvents";
import type {
	MonthlyEventDay,
	MonthlyEventReward,
} from "#/game/events/monthlyRewards";
import { grant } from "#/game/money/paying";
import { monthOf, ONE_DAY, trueNow } from "#/lib/time";
import { trackEvent } from "#/platform/analytics";
import {
	getPublicUTCDateString,
	getTrustedUTCDateString,
} from "#/services/trustedTime";
import { type GeneralFields, useGeneralStore } from "#/state/general";
import { rewardAmount } from "../rewards";

export type Lane = keyof MonthlyEventDay;
export type LaneState = "claimed" | "locked" | "claimable" | "normal";

const noProgress: EventProgress = {
	completed: 0,
	unlocked: 0,
	stamp: "",
	claimed: {},
};

export interface EventProgress {
	completed: number;
	unlocked: number;
	/** When the last day was unlocked; empty for never. */
	stamp: string;
	claimed: GeneralFields["mEventRewardClaimed"];
}

/** Progress that is left from another month, or from this month of another year, counts for nothing here. */
export function progressIn(
	event: ActiveMonthlyEvent,
	general: GeneralFields,
): EventProgress {
	if (eventMonthOf(general) !== monthOf(event.endDate)) return noProgress;
	return {
		completed: general.mEventProgress,
		unlocked: general.mEventProgressLimit,
		stamp: general.mEventProgressLimitIncreasedAt,
		claimed: general.mEventRewardClaimed,
	};
}

export function laneState(
	{ completed, unlocked, claimed }: EventProgress,
	day: number,
	lane: Lane,
): LaneState {
	if (claimed[day - 1]?.[lane]) return "claimed";
	if (completed >= day) return "claimable";
	return completed === day - 1 && unlocked > completed ? "normal" : "locked";
}

/** Pays one lane of a completed day, once. Gives the reward, if it paid. */
export function claimEventReward(
	event: ActiveMonthlyEvent,
	day: number,
	lane: Lane,
): MonthlyEventReward | undefined {
	const general = useGeneralStore.getState();
	const progress = progressIn(event, general);
	const reward = event.rewards[day]?.[lane];
	if (!reward || laneState(progress, day, lane) !== "claimable") return;
	const isItem = "itemId" in reward;
	if (!grant(isItem ? { items: { [reward.itemId]: reward.quantity } } : reward))
		return;
	const { claimed } = progress;
	general.set({
		mEventRewardClaimed: {
			...claimed,
			[day - 1]: { ...claimed[day - 1], [lane]: true },
		},
	});
	const currency = "sm" in reward ? "sm" : "zg";
	trackEvent("MonthlyEventDailyRewardCollected", {
		rewardDay: day,
		rewardType: lane,
		rewardItem: isItem ? ItemId[reward.itemId] : currency,
		quantity: rewardAmount(reward),
		monthlyEventId: event.id,
	});
	return reward;
}

/** Begins the month or unlocks a day that is due. Rejects, with nothing written, when no time comes. */
export async function catchUpWithEvent(
	event: ActiveMonthlyEvent,
): Promise<void> {
	const hasBegun = () => isEventUnderWay(useGeneralStore.getState());
	if (!hasBegun()) {
		const now = await getPublicUTCDateString();
		// The game server's time may have begun it while this answer was on its way.
		if (!hasBegun()) checkMonthlyEventStatus(now);
		return;
	}
	const { stamp } = progressIn(event, useGeneralStore.getState());
	if (stamp && getNextResetDate(new Date(stamp)) < trueNow()) {
		checkMonthlyEventStatus(await getTrustedUTCDateString());
	}
}

/** Whole calendar days from one local date to another. */
export function getDaysDiff(a: Date, b: Date): number {
	const midnight = (date: Date) =>
		Date.UTC(date.getFullYear(), date.getMonth(), date.getDate());
	return Math.floor((midnight(b) - midnight(a)) / ONE_DAY);
}
