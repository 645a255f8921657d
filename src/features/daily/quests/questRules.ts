/*
 * Turns finished quests into points and points into rewards, with the general store holding the
 * state of both. claimDailyQuests marks quests as claimed and raises the day score;
 * claimDailyQuestReward pays the milestones above the collected mark and up to that score, then
 * moves the mark. Score and mark are stored with the time of their claim and read as 0 once that
 * time lies outside this quest day, so a new day needs no reset here.
 */
import type { QuestId } from "#/data/ids";
import { ItemId } from "#/data/itemIds";
import {
	type DailyQuestMilestone,
	dailyQuests,
	getDailyQuestRewards,
	isQuestComplete,
	isThisQuestDay,
} from "#/game/days/dailyQuests";
import { grant } from "#/game/money/paying";
import {
	possibleBattleFoods,
	rollFoodByDropRate,
} from "#/game/team/battleFoods";
import { trackEvent } from "#/platform/analytics";
import { type GeneralFields, useGeneralStore } from "#/state/general";

type QuestReward = DailyQuestMilestone["reward"];

export enum QuestMilestoneStatus {
	CLAIMED = 1,
	CLAIMABLE = 2,
	UNCLAIMABLE = 3,
}

export const dayScoreOf = (general: GeneralFields) =>
	isThisQuestDay(general.lastDailyQuestClaimedAt) ? general.dailyQuestScore : 0;

/** The day score at today's latest collection. */
export const collectedMarkOf = (general: GeneralFields) =>
	isThisQuestDay(general.lastDailyQuestRewardClaimedAt)
		? general.lastDailyQuestScoreClaimed
		: 0;

export function milestoneStatus(
	score: number,
	dayScore: number,
	collectedMark: number,
): QuestMilestoneStatus {
	// With a day score of 60 and a mark of 30, a milestone at 25 is claimed, one at 50 claimable
	// and one at 100 out of reach.
	if (collectedMark >= score) return QuestMilestoneStatus.CLAIMED;
	return dayScore >= score
		? QuestMilestoneStatus.CLAIMABLE
		: QuestMilestoneStatus.UNCLAIMABLE;
}

/** Adds the points of those of the quests that wait for their claim. */
export function claimDailyQuests(ids: readonly QuestId[]): void {
	const general = useGeneralStore.getState();
	const questProgress = { ...general.questProgress };
	// The filter runs over dailyQuests and not over ids, so an id given twice still counts once.
	const due = dailyQuests.filter(
		({ id }) => ids.includes(id) && isQuestComplete(questProgress, id),
	);
	if (due.length === 0) return;
	const claimedAt = new Date().toISOString();
	// Starts from 0 if the last claim was on an earlier quest day. It must be read before the new
	// claim time is stored, or an old score would pass for today's.
	let dailyQuestScore = dayScoreOf(general);
	for (const { id, score } of due) {
		questProgress[id] = { progress: 0, ...questProgress[id], claimedAt };
		dailyQuestScore += score;
	}
	general.set({
		questProgress,
		dailyQuestScore,
		lastDailyQuestClaimedAt: claimedAt,
	});
}

/** A battle food on the score bar stands for any of them. */
function withFoodDrawn(reward: QuestReward): QuestReward {
	if ("sm" in reward || !possibleBattleFoods.includes(reward.itemId))
		return reward;
	return { ...reward, itemId: rollFoodByDropRate() };
}

/** Pays every milestone that is due, and gives the rewards as paid. */
export function claimDailyQuestReward(): QuestReward[] {
	const general = useGeneralStore.getState();
	const dayScore = dayScoreOf(general);
	const mark = collectedMarkOf(general);
	// The food is drawn once, here, so that what is granted, tracked and shown is the same item.
	const rewards = getDailyQuestRewards()
		.filter(
			({ score }) =>
				milestoneStatus(score, dayScore, mark) ===
				QuestMilestoneStatus.CLAIMABLE,
		)
		.map(({ reward }) => withFoodDrawn(reward));
	if (rewards.length === 0) return [];

	let sm = 0;
	const items: Partial<Record<ItemId, number>> = {};
	// Sums repeats: 1 and 2 of the same item from two milestones are granted as 3.
	for (const reward of rewards) {
		if ("sm" in reward) sm += reward.sm;
		else items[reward.itemId] = (items[reward.itemId] ?? 0) + reward.quantity;
	}
	// Without a grant the mark stays where it was, so the milestones remain claimable.
	if (!grant({ sm, items })) return [];
	general.set({
		lastDailyQuestScoreClaimed: dayScore,
		lastDailyQuestRewardClaimedAt: new Date().toISOString(),
	});
	trackEvent("DailyQuestRewardCollected", {
		questScore: dayScore,
		rewardCount: rewards.length,
		rewards: rewards.map((reward) =>
			"sm" in reward
				? { rewardType: "sm", quantity: reward.sm }
				: { rewardType: ItemId[reward.itemId], quantity: reward.quantity },
		),
	});
	return rewards;
}
