/*
 * Runs the daily screens as a player would: quests and their milestones, the buddy, the to-dos,
 * the journal's figures and the monthly event. Most tests seed the stores and the clock through
 * the render helper, press things by their visible labels, and then read the stores, the route
 * stack and the route params. The quest day and the event day both turn at 07:00 UTC here, so the
 * stamps around that hour decide what counts as today. A double press stands for an impatient
 * finger, and must neither pay nor navigate twice.
 */
import { within } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { MonthlyEventId, QuestId } from "#/data/ids";
import { ItemId } from "#/data/itemIds";
import { BattleTutProgress, Npc } from "#/data/npcs";
import { possibleBattleFoods } from "#/game/team/battleFoods";
import { ONE_MINUTE } from "#/lib/time";
import { useBattleStore } from "#/state/battle";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import {
	renderGame,
	renderScreen,
	screen,
	weekPets,
} from "#/testing/renderScreen";
import { teamWith } from "./avatar/explore";
import { journalStats } from "./avatar/journalStats";
import { claimDailyQuestReward, claimDailyQuests } from "./quests/questRules";

const at = "2025-12-03T10:00:00Z";
const general = () => useGeneralStore.getState();
const main = () => useMainStore.getState();
/**
 * The stamp equals the clock the tests start with, so the progress belongs to the quest day under
 * way.
 */
const done = (...ids: QuestId[]) =>
	Object.fromEntries(
		ids.map((id) => [id, { progress: 1, lastProgressAt: at }]),
	);
/**
 * Several quests have a button of the same name, so a query has to stay within one quest's group.
 */
const card = (name: RegExp) => within(screen.getByRole("group", { name }));

// The seeded claims are from 06:00, before the turn at 07:00, while the clock reads 10:00. The
// score of 100 and the claimed milestones are therefore yesterday's, and the count starts again
// from zero.
test("quests and milestones pay once, and yesterday's score is gone", async () => {
	const game = await renderScreen("AvatarMenu", undefined, {
		at,
		main2: { sm: 0, items: [] },
		general2: {
			questProgress: done(
				QuestId.setMood,
				QuestId.catchPet,
				QuestId.buyFromShop,
			),
			dailyQuestScore: 100,
			lastDailyQuestClaimedAt: "2025-12-03T06:00:00Z",
			lastDailyQuestScoreClaimed: 100,
			lastDailyQuestRewardClaimedAt: "2025-12-03T06:00:00Z",
		},
	});
	await game.press("Quests", "tab");
	await game.press(card(/^Befriend/).getByRole("button", { name: "Claim" }));
	// Neither id may add anything: catchPet was claimed by the press before, and feedPet has no
	// progress. The score stays at the 20 of the first claim, which also shows that the old 100
	// was dropped.
	await game.act(() => claimDailyQuests([QuestId.catchPet, QuestId.feedPet]));
	expect(general().dailyQuestScore).toBe(20);
	// Two finished quests are left, setMood and buyFromShop. They bring 40 together, so 20 becomes
	// 60, and the second press adds nothing.
	await game.pressTwice("Claim all");
	expect(general().dailyQuestScore).toBe(60);
	expect(screen.queryByTestId("quest-waits")).toBeNull();

	await game.pressTwice("Claim 100 skev matter");
	expect(game.stack()).toEqual(["Plovan", "AvatarMenu", "QuestReward"]);
	// The milestone is already paid, so asking again directly gives an empty list and leaves the
	// stores as the next checks expect them.
	expect(claimDailyQuestReward()).toEqual([]);
	// The food is not fixed in advance. It has to be one of the possible ones, and the reward
	// screen must show the same one that was paid.
	const [food] = main().items;
	expect(possibleBattleFoods).toContain(food?.itemId);
	expect(main()).toMatchObject({ sm: 100, items: [{ quantity: 1 }] });
	expect(game.params()).toMatchObject({
		rewards: [{ itemId: food?.itemId }, { sm: 100 }],
	});

	// Lifts the score straight to the last milestone, without claiming more quests.
	await game.act(() => general().set({ dailyQuestScore: 100 }));
	await game.press("Done");
	await game.press("Claim 1 Ghost mushroom");
	expect(game.params()).toEqual({
		rewards: [{ itemId: ItemId["Ghost mushroom"], quantity: 1 }],
	});
});

test("an open quests tab turns with the quest day", async () => {
	const game = await renderScreen("AvatarMenu", undefined, {
		at,
		general2: { questProgress: done(QuestId.feedPet) },
	});
	// The clock jumps to two seconds before the turn. Progress from 10:00 the day before still
	// counts, because it lies in the same quest day.
	vi.setSystemTime("2025-12-04T06:59:58Z");
	await game.press("Quests", "tab");
	screen.getByText(/^Refreshes in: 00:00:0[12]$/);
	screen.getByTestId("quest-waits");
	// Three seconds lead past 07:00, so the countdown starts again from 24 hours and the finished
	// quest no longer waits for its claim.
	await game.wait(3000);
	screen.getByText(/^Refreshes in: 23:59:5\d$/);
	expect(screen.queryByText("Claim all")).toBeNull();
	expect(screen.queryByTestId("quest-waits")).toBeNull();
});

// Without any progress the cards offer Go instead of Claim. The first three actions leave the
// menu, so it is missing from their stacks, while the self-care kit opens on top of it.
test.each([
	[/^Befriend/, ["Plovan"]],
	[/^Buy/, ["Plovan", "ItemShop"]],
	[/^Feed/, ["Plovan", "ViewNimbrels"]],
	[/physical/, ["Plovan", "AvatarMenu", "SelfCareKit"]],
])("Go of %s leads to its action", async (quest, stack) => {
	const game = await renderScreen("AvatarMenu", undefined, {
		general2: { questProgress: {} },
	});
	await game.press("Quests", "tab");
	await game.pressTwice(card(quest).getByRole("button", { name: "Go" }));
	expect(game.stack()).toEqual(stack);
});

test("a swapped buddy goes exploring at the head of the team", async () => {
	const game = await renderScreen("AvatarMenu", undefined, {
		general2: {
			battleTutProgress: BattleTutProgress.done,
			challengersClearedMap: {
				[Npc.Tilde]: {
					highestStageBeaten: 9,
					winCount: 5,
					reputationPoints: 0,
				},
				[Npc.Char]: { highestStageBeaten: 5, winCount: 5, reputationPoints: 0 },
			},
		},
	});
	await game.press("SWAP");
	await game.press(/^Pudding/);
	screen.getByText("25%");
	// A full team is set after the swap, so that the friend has to push someone out: it takes the
	// head, a and b move back, and c drops out.
	await game.act(() => useBattleStore.setState({ petIds: ["a", "b", "c"] }));
	await game.press(/Explore/);
	expect(game.stack()).toEqual(["Plovan", "ChooseChallenger"]);
	expect(useBattleStore.getState().petIds).toEqual([
		weekPets.friend.id,
		"a",
		"b",
	]);
	// An empty slot is filled before anyone is moved, and a pet that is already in the team
	// changes nothing.
	expect(teamWith("x", ["a", null, "c"])).toEqual(["a", "x", "c"]);
	expect(teamWith("x", ["a", "x"])).toEqual(["a", "x"]);
});

test("the to-dos open from the Me tab, and lead back to it", async () => {
	const game = await renderScreen("AvatarMenu");
	await game.press("Me", "tab");
	await game.pressTwice(/Todo List/);
	expect(game.stack()).toEqual(["Plovan", "AvatarMenu", "TodoList"]);
	await game.back();
	screen.getByRole("tab", { name: "Me", selected: true });
});

test("the worst mood counts, and a tie of stickers goes to the lower one", () => {
	const stickers = (...ids: number[]) =>
		ids.map((stickerId) => ({ stickerId }));
	// A score of 0 is a real mood and an entry without a score is left out, so the average is (0 +
	// 3) / 2 = 1.5. Stickers 12 and 7 both appear twice, and the lower number wins.
	const history = [
		{ moodScore: 0, stickers: stickers(12, 7) },
		{ moodScore: 3 },
		{ stickers: stickers(12, 7, 2) },
	];
	expect(journalStats(history as never)).toEqual({
		averageMood: 1.5,
		favoriteSticker: 7,
	});
});

/**
 * Day 1 is completed and is also the last one unlocked, with nothing claimed, so both of its lanes
 * can be claimed. The next day is due at 07:00 on the 4th.
 */
const dayOneDone = {
	mEventId: MonthlyEventId.December,
	mEventProgress: 1,
	mEventProgressLimit: 1,
	mEventProgressLimitIncreasedAt: "2025-12-03T08:00:00Z",
	mEventRewardClaimed: {},
};
/**
 * The same numbers under another month's id, which count for nothing in December.
 */
const november = { ...dayOneDone, mEventId: MonthlyEventId.November };
const claimable = () => screen.queryAllByRole("button", { name: /^Claim/ });

test("each lane of a day pays once", async () => {
	const game = await renderScreen("MonthlyEvent", undefined, {
		at,
		general2: dayOneDone,
		main2: { sm: 0, zg: 0, items: [] },
	});
	// From 10:00 to the turn at 07:00 the next morning it is 21 hours, and from the 3rd to the
	// 31st 28 days.
	screen.getByText("Next quest available in 21h");
	screen.getByText("28 days");
	await game.pressTwice(claimable()[0] as HTMLElement);
	// The gift may be an amount of sm or an item. The default of 0 and the absent quantity let one
	// comparison cover both kinds.
	const { sm = 0, quantity } = game.params() as {
		sm?: number;
		quantity?: number;
	};
	expect([main().sm, main().items[0]?.quantity]).toEqual([sm, quantity]);
	await game.press("Done");
	// Claims are kept by day minus one, so day 1 is found under 0. The zolt lane is still open and
	// keeps its button, yet the badge is gone.
	expect(general().mEventRewardClaimed).toEqual({ 0: { free: true } });
	expect(claimable()).toHaveLength(1);
	expect(screen.queryByTestId("gift-waits")).toBeNull();
});

test("offline in a new month, no badge calls for the old one's gift", async () => {
	const game = await renderGame({ at, general2: dayOneDone });
	screen.getByTestId("gift-waits");
	// Without a zone the string is read as local time, so it is noon on the first of January
	// wherever the test runs.
	vi.setSystemTime("2026-01-01T12:00");
	await game.wait(ONE_MINUTE);
	expect(screen.queryByTestId("gift-waits")).toBeNull();
});

// The clock reads September 2024, but the stored progress is stamped December 2025. The screen
// follows the progress and shows the December event.
test("a phone that was set back by years pays the goods of the month under way", async () => {
	const game = await renderScreen("MonthlyEvent", undefined, {
		at: "2024-09-10T10:00:00Z",
		general2: { ...dayOneDone, mEventProgress: 3, mEventProgressLimit: 3 },
		main2: { items: [] },
	});
	screen.getByText("Winter Wonderland");
	await game.press(claimable()[0] as HTMLElement);
	expect(game.params()).toMatchObject({ itemId: ItemId["Karen Hair"] });
});

// The id is December's in both years, so only the year of the stamp tells them apart.
test("offline, the same month of last year claims nothing", async () => {
	await renderScreen("MonthlyEvent", undefined, {
		at,
		general2: {
			...dayOneDone,
			mEventProgressLimitIncreasedAt: "2024-12-31T08:00:00Z",
		},
	});
	expect(claimable()).toEqual([]);
});

// Each case gives the status of the answer, the fields that are written while it is on its way,
// and the fields expected afterwards. In the second case the month has begun meanwhile, and the
// late answer must not reset day 1.
test.each([
	[
		"begins the month, read as UTC",
		200,
		november,
		{
			mEventProgress: 0,
			mEventProgressLimitIncreasedAt: "2025-12-03T10:00:00.000Z",
		},
	],
	["wipes nothing when it is slow", 200, dayOneDone, dayOneDone],
	["wipes nothing when it fails", 503, november, november],
])("the public time %s", async (_, status, meanwhile, after) => {
	// A promise runs its executor at once, so answer is the real resolve before anything calls it.
	// This lets the test hold the reply back until the store has changed.
	let answer = (_: Response) => {};
	const asked = new Promise<Response>((resolve) => {
		answer = resolve;
	});
	vi.stubGlobal(
		"fetch",
		vi.fn((url: string) =>
			String(url).includes("/api/Time/")
				? asked
				: Promise.reject(new TypeError("Failed to fetch")),
		),
	);
	const game = await renderScreen("MonthlyEvent", undefined, {
		at,
		general2: november,
	});
	expect(claimable()).toEqual([]);
	await game.act(() => {
		general().set(meanwhile);
		// The time carries no zone. Read as local time it would shift the expected stamp by the
		// machine's offset.
		answer(
			Response.json({ dateTime: "2025-12-03T10:00:00.0000000" }, { status }),
		);
	});
	await game.wait(100);
	expect(general()).toMatchObject(after);
});

test("offline, the next day can be asked for until it comes", async () => {
	const now = "2025-12-04T07:30:00Z";
	const game = await renderScreen("MonthlyEvent", undefined, {
		at: now,
		general2: dayOneDone,
	});
	// The button appears three seconds after the strip does.
	await game.wait(3000);
	await game.press("Load next quest");
	expect(game.alert()).toContain("Error");
	await game.press("OK");
	// With an answer at 07:30, after the turn, the limit rises and the strip asks for day 2.
	vi.stubGlobal("fetch", async () => Response.json({ time: now }));
	await game.press("Load next quest");
	await game.wait(100);
	screen.getByText("Day 2");
});
