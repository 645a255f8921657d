import { ageOf, ONE_DAY } from "#/lib/time";
import { reportError } from "#/platform/crashReports";
import { useActivePetStore } from "#/state/activePets";
import { type QuestProgressMap, useGeneralStore } from "#/state/general";
import { onEggPrefix, scheduleEggPushNotif } from "../reminders/egg";
import { cancelNotifsWithPrefix } from "../reminders/queue";

/** An egg that was begun in the future begins now. */
function settleEgg(now: string): void {
	const { eggInfo, set } = useActivePetStore.getState();
	if (!eggInfo || ageOf(eggInfo.startedAt) < Infinity) return;
	set({ eggInfo: { ...eggInfo, startedAt: now } });
	cancelNotifsWithPrefix(onEggPrefix)
		.then(scheduleEggPushNotif)
		.catch(reportError);
}

/**
 * What was done for the quests of a day far ahead was done now: it neither pays
 * again today nor keeps the quests shut until that day. Tomorrow's stays
 * tomorrow's, since that day comes again.
 */
function settleQuests(now: string): void {
	let isSettled = true;
	const settle = <Instant extends string | undefined>(instant: Instant) => {
		if (!instant || Date.parse(instant) - Date.now() <= ONE_DAY) return instant;
		isSettled = false;
		return now as Instant;
	};
	const general = useGeneralStore.getState();
	const questProgress: QuestProgressMap = Object.fromEntries(
		Object.entries(general.questProgress).map(([id, quest]) => [
			id,
			{
				...quest,
				lastProgressAt: settle(quest.lastProgressAt),
				claimedAt: settle(quest.claimedAt),
			},
		]),
	);
	const stamps = {
		lastDailyQuestClaimedAt: settle(general.lastDailyQuestClaimedAt),
		lastDailyQuestRewardClaimedAt: settle(
			general.lastDailyQuestRewardClaimedAt,
		),
	};
	if (!isSettled) general.set({ questProgress, ...stamps });
}

/** Puts right what a clock that was ahead has dated, here or on another of the player's phones. */
export function followClock(): void {
	const now = new Date().toISOString();
	settleEgg(now);
	settleQuests(now);
}
