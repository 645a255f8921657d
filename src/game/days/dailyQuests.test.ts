import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { QuestId } from "#/data/ids";
import { trackEvent } from "#/platform/analytics";
import {
	DailyQuestState,
	dailyQuests,
	getDailyQuestRewards,
	getDailyQuestState,
	maybeIncDailyQuestProg,
} from "./dailyQuests";

vi.mock("#/platform/analytics", () => ({ trackEvent: vi.fn() }));

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

const { incomplete, complete, claimed } = DailyQuestState;
const yesterday = "2026-03-10T06:59:59.999Z";
const reset = "2026-03-10T07:00:00.000Z";
const today = "2026-03-10T07:00:00.001Z";

test.each([
	[undefined, incomplete, 0],
	[{ progress: 1, lastProgressAt: today }, complete, 1],
	[{ progress: 1, lastProgressAt: reset }, incomplete, 0],
	[{ progress: 1, lastProgressAt: "soon" }, incomplete, 0],
	[{ progress: 1 }, complete, 1],
	[
		{ progress: 1, lastProgressAt: yesterday, claimedAt: yesterday },
		incomplete,
		0,
	],
	[{ progress: 1, lastProgressAt: today, claimedAt: today }, claimed, 1],
])("a quest with %j is in state %i", (progress, type, percentDone) => {
	vi.setSystemTime("2026-03-10T20:00:00Z");
	expect(getDailyQuestState(QuestId.setMood, progress)).toEqual({
		type,
		percentDone,
	});
});

test("a step counts once a quest day, which begins at 07:00 UTC", () => {
	vi.setSystemTime(yesterday);
	const first = maybeIncDailyQuestProg({}, QuestId.setMood);
	expect(maybeIncDailyQuestProg(first, QuestId.setMood)).toBe(first);
	const old = { ...first[QuestId.setMood], progress: 1, claimedAt: yesterday };

	vi.setSystemTime(today);
	const second = maybeIncDailyQuestProg(
		{ [QuestId.setMood]: old, [QuestId.feedPet]: old },
		QuestId.setMood,
	);
	expect(second).toEqual({
		[QuestId.setMood]: { progress: 1, lastProgressAt: today },
		[QuestId.feedPet]: old,
	});
	expect(vi.mocked(trackEvent).mock.calls).toEqual(
		Array(2).fill([
			"DailyQuestCompleted",
			{ questId: "setMood", questScore: 1 },
		]),
	);
});

test("a day's quests reach every milestone, and a changed milestone stays the caller's", () => {
	getDailyQuestRewards().pop();
	const scores = getDailyQuestRewards().map(({ score }) => score);
	expect(scores).toEqual([40, 60, 100]);
	const total = dailyQuests.reduce((sum, { score }) => sum + score, 0);
	expect(total).toBe(140);
});
