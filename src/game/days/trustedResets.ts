import { plovanText } from "#/i18n";
import { monthOf } from "#/lib/time";
import { useGeneralStore } from "#/state/general";
import { eventMonthOf, isEventUnderWay } from "../events/eventProgress";
import { monthlyEventDates } from "../events/monthlyEvents";
import { getNextMonthlyResetDate, getNextResetDate } from "./resets";

/** An unreadable stamp counts as none. */
function readStamp(stamp: string): Date | undefined {
	const date = new Date(stamp);
	return Number.isNaN(date.getTime()) ? undefined : date;
}

/** Resets the daily and monthly counters that are due. Every trusted time is an ISO text from the server. */
export function applyTrustedResets(trustedTime: string): void {
	resetPetMsgLimit(trustedTime);
	checkMonthlyEventStatus(trustedTime);
	maybeResetDailyBoss(trustedTime);
}

/** The pet chat's count starts again on the 27th. */
export function resetPetMsgLimit(trustedTime: string): void {
	const { petMsgLimitResetAt, set } = useGeneralStore.getState();
	const last = readStamp(petMsgLimitResetAt);
	if (last && new Date(trustedTime) <= getNextMonthlyResetDate(last)) return;
	set({ numPetMsgsSent: 0, petMsgLimitResetAt: trustedTime });
}

export function maybeResetDailyBoss(trustedTime: string): void {
	const { dailyBossResetAt, set } = useGeneralStore.getState();
	const last = readStamp(dailyBossResetAt);
	if (last && new Date(trustedTime) <= getNextResetDate(last)) return;
	set({ dailyBossResetAt: trustedTime, dailyBossWinLimit: 1 });
}

/**
 * Begins the month's event or unlocks its next day, one a day at most and only
 * after the last one was completed. Gives "Success", or why the event is over.
 */
export function checkMonthlyEventStatus(trustedTime: string): string {
	const general = useGeneralStore.getState();
	const { mEventProgress, mEventProgressLimit, set } = general;
	const now = new Date(trustedTime);
	if (!isEventUnderWay(general, now)) {
		set({
			mEventId: now.getMonth() + 1,
			mEventProgress: 0,
			mEventProgressLimit: 1,
			mEventProgressLimitIncreasedAt: trustedTime,
			mEventRewardClaimed: {},
		});
		return "Success";
	}

	const month = eventMonthOf(general, now);
	const { limit } = monthlyEventDates(2000, month + 1);
	if (mEventProgress >= limit) {
		return plovanText(
			"ui:you_ve_completed_this_monthly_8a0a4529c7",
			"You've completed this monthly event!",
		);
	}
	if (month < monthOf(now)) {
		return plovanText(
			"ui:monthly_event_is_over_come_47d2a6c652",
			"Monthly event is over. Come back tomorrow.",
		);
	}
	const last = readStamp(general.mEventProgressLimitIncreasedAt);
	const reset = last && getNextResetDate(last);
	if (mEventProgress === mEventProgressLimit && (!reset || now > reset)) {
		set({
			mEventProgressLimit: mEventProgressLimit + 1,
			mEventProgressLimitIncreasedAt: trustedTime,
		});
	} else if (!reset || now >= reset) {
		set({ mEventProgressLimitIncreasedAt: trustedTime });
	}
	return "Success";
}
