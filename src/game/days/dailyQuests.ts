import { QuestId } from "#/data/ids";
import { ItemId } from "#/data/itemIds";
import { questTexts } from "#/data/questTexts";
import { clampNum } from "#/lib/numbers";
import { trackEvent } from "#/platform/analytics";
import {
	type DailyQuestProgress,
	type QuestProgressMap,
	useGeneralStore,
} from "#/state/general";
import { getLastDailyResetDate } from "./resets";

export interface DailyQuest {
	id: QuestId;
	/** English; shown through the quest's display texts. */
	description: string;
	/** The fraction done, 0 to 1. */
	progressToPercent: (progress: DailyQuestProgress) => number;
	score: number;
	info?: string;
}

export enum DailyQuestState {
	incomplete = 1,
	complete = 2,
	claimed = 3,
}

export interface DailyQuestMilestone {
	score: number;
	reward: { itemId: ItemId; quantity: number } | { sm: number };
}

const quest = (id: QuestId): DailyQuest => ({
	id,
	...questTexts[id],
	progressToPercent: ({ progress }) => clampNum(progress, 0, 1),
	score: 20,
});

/** The order of ties in the list of quests. */
export const dailyQuests: readonly DailyQuest[] = [
	quest(QuestId.setMood),
	quest(QuestId.catchPet),
	quest(QuestId.buyFromShop),
	quest(QuestId.physicalCheckIn),
	quest(QuestId.feedPet),
	quest(QuestId.waterTreeWithVividWater),
	quest(QuestId.PutCosmeticOnPet),
];

/** What happened before the latest reset belongs to an earlier quest day. */
export function isThisQuestDay(instant: string): boolean {
	return new Date(instant) > getLastDailyResetDate();
}

export function getDailyQuestState(
	id: QuestId,
	progress: DailyQuestProgress | undefined,
	dailyQuest = dailyQuests.find((known) => known.id === id),
): { type: DailyQuestState; percentDone: number } {
	if (!progress || !dailyQuest) {
		return { type: DailyQuestState.incomplete, percentDone: 0 };
	}
	if (progress.claimedAt && isThisQuestDay(progress.claimedAt)) {
		return { type: DailyQuestState.claimed, percentDone: 1 };
	}
	const isOld =
		progress.lastProgressAt && !isThisQuestDay(progress.lastProgressAt);
	const percentDone = dailyQuest.progressToPercent(
		isOld ? { ...progress, progress: 0 } : progress,
	);
	const type =
		percentDone >= 1 ? DailyQuestState.complete : DailyQuestState.incomplete;
	return { type, percentDone };
}

/** Done today, and not yet claimed. */
export const isQuestComplete = (questProgress: QuestProgressMap, id: QuestId) =>
	getDailyQuestState(id, questProgress[id]).type === DailyQuestState.complete;

export const hasQuestToClaim = (questProgress: QuestProgressMap) =>
	dailyQuests.some(({ id }) => isQuestComplete(questProgress, id));

/** Gives the progress after one step of a quest, the same map if the step doesn't count. */
export function maybeIncDailyQuestProg(
	questProgress: QuestProgressMap,
	id: QuestId,
): QuestProgressMap {
	const old = questProgress[id];
	if (getDailyQuestState(id, old).type !== DailyQuestState.incomplete) {
		return questProgress;
	}
	const isUnderWay =
		old && (!old.lastProgressAt || isThisQuestDay(old.lastProgressAt));
	const progress: DailyQuestProgress = {
		...(isUnderWay ? old : undefined),
		progress: (isUnderWay ? old.progress : 0) + 1,
		lastProgressAt: new Date().toISOString(),
	};
	if (getDailyQuestState(id, progress).type === DailyQuestState.complete) {
		trackEvent("DailyQuestCompleted", {
			questId: QuestId[id],
			questScore: progress.progress,
		});
	}
	return { ...questProgress, [id]: progress };
}

/** The player has just done what a quest asks for. */
export function countQuestStep(id: QuestId): void {
	const { questProgress, set } = useGeneralStore.getState();
	const progressed = maybeIncDailyQuestProg(questProgress, id);
	if (progressed !== questProgress) set({ questProgress: progressed });
}

/** What a day's score brings, a fresh list at each call. */
export function getDailyQuestRewards(): DailyQuestMilestone[] {
	return [
		{ score: 40, reward: { itemId: ItemId["Bowl of rice"], quantity: 1 } },
		{ score: 60, reward: { sm: 100 } },
		{ score: 100, reward: { itemId: ItemId["Ghost mushroom"], quantity: 1 } },
	];
}
