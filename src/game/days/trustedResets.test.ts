/*
 * Checks how the store's daily and monthly counters move when a trusted time arrives while the
 * phone's own clock may show another day. Each case writes a starting state into the shared
 * general store, calls the reset functions with a trusted ISO text and reads the store again.
 * Since that store outlives a test, it is reset before each one, and real timers come back
 * afterwards. The monthly cases set both clocks; the table at the end sets the trusted time alone.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { compareClocks } from "#/lib/time";
import { useGeneralStore } from "#/state/general";
import { hasUnclaimedMonthlyEventReward } from "../events/eventProgress";
import { getEventToPlay } from "../events/monthlyEvents";
import { applyTrustedResets, checkMonthlyEventStatus } from "./trustedResets";

const { getState } = useGeneralStore;

beforeEach(() => getState().reset());
afterEach(() => vi.useRealTimers());

/** The month, the days done, the days open, and when the last one was opened. */
type Event = [id: number, done: number, open: number, openedAt?: string];

/**
 * A tuple without a fourth element takes `now` as its stamp. In an expected event this means that
 * the stamp moved to the trusted time; in a starting event, where `now` is left out, it means that
 * there is no stamp yet.
 */
const fieldsOf = ([id, done, open, openedAt]: Event, now = "") => ({
	mEventId: id,
	mEventProgress: done,
	mEventProgressLimit: open,
	mEventProgressLimitIncreasedAt: openedAt ?? now,
});

const third = "2025-12-03T08:00:00.000Z";
const day3: Event = [12, 3, 3, third];
const allDone: Event = [12, 31, 31, "2025-12-31T08:00Z"];
const eastern: Event = [12, 1, 1, "2025-11-30T11:00Z"];

test.each<[string, string, Event, Event | string, string?]>([
	// case, trusted time, event before, event after or why it stays, the phone's day if another
	["a fresh install opens day 1", "2025-12-05T12:00Z", [12, 0, 0], [12, 0, 1]],
	["before the reset nothing moves", "2025-12-04T06:59Z", day3, day3],
	["at the reset only the stamp moves", "2025-12-04T07:00Z", day3, [12, 3, 3]],
	["then the next day opens", "2025-12-04T07:00:00.001Z", day3, [12, 3, 4]],
	[
		"an open day holds the next one back",
		"2025-12-05T09:00Z",
		[12, 2, 3, third],
		[12, 2, 3],
	],
	[
		"an unreadable stamp counts as none",
		"2025-12-03T09:00Z",
		[12, 3, 3, "soon"],
		[12, 3, 4],
	],
	[
		"all days are done",
		"2025-12-31T12:00Z",
		allDone,
		"You've completed this monthly event!",
	],
	[
		"the trusted month is over already",
		"2026-01-02T12:00Z",
		day3,
		"Monthly event is over. Come back tomorrow.",
		"2025-12-31",
	],
	[
		"a phone that is a month late holds no new month back",
		"2026-02-02T12:00Z",
		day3,
		[2, 0, 1],
		"2025-12-31",
	],
	[
		"a new month starts afresh",
		"2025-12-01T12:00Z",
		[11, 9, 9, "2025-11-30T12:00Z"],
		[12, 0, 1],
	],
	[
		"a phone in a wrong month wipes nothing, and the event goes on",
		"2025-11-20T12:00Z",
		[11, 9, 9, "2025-11-19T12:00Z"],
		[11, 9, 10],
		"2025-12-05",
	],
	["a month begun further east goes on", "2025-11-30T12:00Z", eastern, eastern],
	[
		"last year's month starts afresh",
		"2025-12-05T12:00Z",
		[12, 31, 31, "2024-12-31T12:00Z"],
		[12, 0, 1],
	],
])("monthly event: %s", (_, now, before, after, phone = now.slice(0, 10)) => {
	// Without a Z the text is read as local time, so the phone stands at noon of the wanted day in
	// whatever zone the tests run.
	vi.useFakeTimers({ now: new Date(`${phone}T12:00`) });
	const mEventRewardClaimed = { 0: { free: true as const } };
	getState().set({ ...fieldsOf(before), mEventRewardClaimed });
	// A text in the fourth column is the message to be returned, and the event must then be just
	// as it was before.
	const stays = typeof after === "string";
	expect(checkMonthlyEventStatus(now)).toBe(stays ? after : "Success");
	const event = fieldsOf(stays ? before : after, now);
	expect(getState()).toMatchObject(event);
	// Claims are wiped along with the progress: going from 9 to 0 in a new month empties them,
	// while unlocking day 10 after day 9 keeps them.
	expect(getState().mEventRewardClaimed).toEqual(
		event.mEventProgress < before[1] ? {} : mEventRewardClaimed,
	);
});

test("while the phone still shows the old month, its last gift can be collected", () => {
	vi.useFakeTimers({ now: new Date("2025-12-31T23:50") });
	getState().set(fieldsOf(day3));
	// The given time is 20 minutes ahead of the phone, well within the three days in which
	// `isEventUnderWay` goes by the phone's month. December therefore lasts until the phone itself
	// reaches January.
	compareClocks(new Date("2026-01-01T00:10").toISOString());
	const isOffered = () => [
		getEventToPlay(getState()).id,
		hasUnclaimedMonthlyEventReward(getState()),
	];
	expect(isOffered()).toEqual([12, true]);
	vi.setSystemTime(new Date("2026-01-01T00:00"));
	expect(isOffered()).toEqual([1, false]);
	compareClocks();
});

// Both resets need a time strictly after the boundary. A stamp of 2 April 06:59 frees the boss one
// second past 07:00 that day, while the chat waits for 27 April. A stamp of exactly 07:00 has the
// next day's 07:00 as its boundary, and reaching that to the second is not enough.
test.each([
	// trusted time, stamp, whether the chat's count and the boss start again
	["2026-03-28T08:00:00Z", "", true, true],
	["2026-03-28T08:00:00Z", "never", true, true],
	["2026-04-27T06:59:00Z", "2026-03-28T08:00:00Z", false, true],
	["2026-04-27T07:00:01Z", "2026-03-28T08:00:00Z", true, true],
	["2026-04-02T07:00:01Z", "2026-04-02T06:59:00Z", false, true],
	["2026-04-03T07:00:00Z", "2026-04-02T07:00:00Z", false, false],
])("at %s after %j: chat %s, daily boss %s", (trusted, stamp, chat, boss) => {
	// `dailyBossWinLimit` is not set here, so the 0 expected without a boss reset is what the
	// store's own reset leaves.
	getState().set({
		numPetMsgsSent: 9,
		bonusPetMsgs: 4,
		petMsgLimitResetAt: stamp,
		dailyBossResetAt: stamp,
	});
	applyTrustedResets(trusted);
	expect(getState()).toMatchObject({
		numPetMsgsSent: chat ? 0 : 9,
		bonusPetMsgs: 4,
		petMsgLimitResetAt: chat ? trusted : stamp,
		dailyBossWinLimit: boss ? 1 : 0,
		dailyBossResetAt: boss ? trusted : stamp,
	});
});
