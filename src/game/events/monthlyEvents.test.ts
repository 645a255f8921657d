/*
 * Checks the reset dates, the make-up of a month's reward track and the test for a waiting reward.
 * The expected items and dates are written out in full, so a change to the item lists or to the
 * step arithmetic shows up as a changed track for a known month.
 */
import { afterEach, expect, test, vi } from "vitest";
import { MonthlyEventId } from "#/data/ids";
import { ItemId } from "#/data/itemIds";
import { renderPlovanMessage } from "#/i18n";
import { getNextMonthlyResetDate, getNextResetDate } from "../days/resets";
import { hasUnclaimedMonthlyEventReward } from "./eventProgress";
import { getActiveMonthlyEvent } from "./monthlyEvents";

afterEach(() => vi.useRealTimers());

// A time of exactly 07:00 gives the next day's reset, since the reset must lie strictly after it.
test.each([
	["2025-12-03T06:59:59.999Z", "2025-12-03T07:00:00.000Z"],
	["2025-12-03T07:00:00.000Z", "2025-12-04T07:00:00.000Z"],
	["2025-12-31T23:30:00.000Z", "2026-01-01T07:00:00.000Z"],
])("the daily reset after %s is %s", (instant, reset) => {
	expect(getNextResetDate(new Date(instant)).toISOString()).toBe(reset);
});

// After 27 December 07:00 the month index 12 rolls over into January of the next year. From 31
// January the result is still in February, because the day is set to 27 rather than carried over.
test.each([
	["2025-12-26T12:00:00.000Z", "2025-12-27T07:00:00.000Z"],
	["2025-12-27T07:00:00.000Z", "2026-01-27T07:00:00.000Z"],
	["2025-01-31T10:00:00.000Z", "2025-02-27T07:00:00.000Z"],
])("the monthly reset after %s is %s", (instant, reset) => {
	expect(getNextMonthlyResetDate(new Date(instant)).toISOString()).toBe(reset);
});

/**
 * Lists day 3 and then day 26, free lane before zolt lane. Indexing `ItemId` by its number gives
 * the item's name back.
 */
const specialsOf = (month: Date) => {
	const { rewards } = getActiveMonthlyEvent(month);
	return [3, 26].flatMap((day) =>
		[rewards[day]?.free, rewards[day]?.zolt].map(
			(reward) => ItemId[(reward as { itemId: ItemId }).itemId],
		),
	);
};

// August 2024 comes from the handwritten track and the others from the lists. July 2024 has step
// -2, so it covers the wrap to the end of the lists.
test.each([
	[2024, 7, "Blue palm cap, Laser chicken hat, Jester Hat, Fire Crown"],
	[2024, 8, "Chef Hat, Special Top Hat, Ghost mushroom, Cosmic truffle"],
	[2024, 9, "Yellow palm cap, Berry butterfly, Felt fedora, Zolt Gluttony hat"],
	[2025, 12, "Karen Hair, Zolt Gluttony scarf, Red bowtie, Sunset butterfly"],
])("the specials of %i-%i", (year, month, specials) => {
	expect(specialsOf(new Date(year, month - 1, 15)).join(", ")).toBe(specials);
});

test("a track has one step a day, the same at each call", () => {
	const february = new Date(2026, 1, 10);
	const { id, limit, endDate, name, rewards } = getActiveMonthlyEvent(february);
	expect({ id, limit, endDate, name: renderPlovanMessage(name) }).toEqual({
		id: MonthlyEventId.February,
		limit: 28,
		endDate: new Date(2026, 1, 28),
		name: "Frosty Fairytale",
	});
	// 28 days and the empty element 0, which lets a day number serve as the index.
	expect(rewards).toHaveLength(29);
	expect(rewards[0]).toEqual({});
	expect(rewards[27]).toEqual({ free: { sm: 32 }, zolt: { zg: 32 } });
	const ghost = { itemId: ItemId["Ghost mushroom"], quantity: 1 };
	expect([rewards[6]?.zolt, rewards[16]?.zolt]).toEqual([ghost, ghost]);
	expect(rewards[28]?.free).toMatchObject({ quantity: 3 });
	// The foods are drawn from a seed made of month and year, so a second call must build an equal
	// track.
	expect(getActiveMonthlyEvent(february).rewards).toEqual(rewards);
});

// No id or stamp is passed, so the event counts as one of the present month and the progress and
// claims decide. Claims are keyed by day minus 1: key 2 settles day 3, while key 1 belongs to day
// 2 and leaves day 3 waiting.
test.each([
	[0, 0, {}, false],
	[3, 4, {}, false],
	[3, 3, { 2: { free: true } }, false],
	[3, 3, { 1: { free: true } }, true],
] as const)(
	"day %i of %i unlocked, claimed %j: a reward waits is %s",
	(mEventProgress, mEventProgressLimit, mEventRewardClaimed, waits) => {
		expect(
			hasUnclaimedMonthlyEventReward({
				mEventProgress,
				mEventProgressLimit,
				mEventRewardClaimed,
			}),
		).toBe(waits);
	},
);
