import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { compareClocks } from "#/lib/time";
import { getTrustedUTCDateString } from "#/services/trustedTime";
import {
	type GeneralFields,
	hasUnclaimedMonthlyEventReward,
	useGeneralStore,
} from "#/state/general";
import { getEventToPlay } from "../events/monthlyEvents";
import { applyTrustedResets, checkMonthlyEventStatus } from "./trustedResets";

const { getState } = useGeneralStore;

beforeEach(() => getState().reset());
afterEach(() => {
	vi.useRealTimers();
	vi.unstubAllGlobals();
});

const completed = "You've completed this monthly event!";
const over = "Monthly event is over. Come back tomorrow.";
const ok = "Success";
const dec3 = "2025-12-03T08:00:00.000Z";

/** Event, progress, unlocked days, stamp. */
type Event = [id: number, progress: number, limit: number, stamp: string];

test.each<[string, string, string, Event, string, Event]>([
	// case, phone's clock, trusted time, before, answer, after ("now" is the trusted time)
	[
		"a fresh install opens day 1",
		"12-05",
		"2025-12-05T12:00:00Z",
		[12, 0, 0, ""],
		ok,
		[12, 0, 1, "now"],
	],
	[
		"before the reset nothing moves",
		"12-04",
		"2025-12-04T06:59:00Z",
		[12, 3, 3, dec3],
		ok,
		[12, 3, 3, dec3],
	],
	[
		"at the reset only the stamp moves",
		"12-04",
		"2025-12-04T07:00:00.000Z",
		[12, 3, 3, dec3],
		ok,
		[12, 3, 3, "now"],
	],
	[
		"after the reset the next day opens",
		"12-04",
		"2025-12-04T07:00:00.001Z",
		[12, 3, 3, dec3],
		ok,
		[12, 3, 4, "now"],
	],
	[
		"an open day holds the next one back",
		"12-05",
		"2025-12-05T09:00:00Z",
		[12, 2, 3, dec3],
		ok,
		[12, 2, 3, "now"],
	],
	[
		"an unreadable stamp counts as none",
		"12-03",
		"2025-12-03T09:00:00Z",
		[12, 3, 3, "soon"],
		ok,
		[12, 3, 4, "now"],
	],
	[
		"all days are done",
		"12-31",
		"2025-12-31T12:00:00Z",
		[12, 31, 31, dec3],
		completed,
		[12, 31, 31, dec3],
	],
	[
		"the trusted month is over already",
		"12-31",
		"2026-01-02T12:00:00Z",
		[12, 3, 3, dec3],
		over,
		[12, 3, 3, dec3],
	],
	[
		"a phone that is a month late holds no new month back",
		"12-31",
		"2026-02-02T12:00:00Z",
		[12, 3, 3, dec3],
		ok,
		[2, 0, 1, "now"],
	],
	[
		"a new month starts afresh",
		"12-01",
		"2025-12-01T12:00:00Z",
		[11, 9, 9, "2025-11-30T12:00:00Z"],
		ok,
		[12, 0, 1, "now"],
	],
	[
		"a phone in a wrong month wipes nothing, and the event goes on",
		"12-05",
		"2025-11-20T12:00:00Z",
		[11, 9, 9, "2025-11-19T12:00:00Z"],
		ok,
		[11, 9, 10, "now"],
	],
	[
		"a month that a phone further east has begun goes on",
		"11-30",
		"2025-11-30T12:00:00Z",
		[12, 1, 1, "2025-11-30T11:00:00Z"],
		ok,
		[12, 1, 1, "2025-11-30T11:00:00Z"],
	],
	[
		"last year's month starts afresh",
		"12-05",
		"2025-12-05T12:00:00Z",
		[12, 31, 31, "2024-12-31T12:00:00Z"],
		ok,
		[12, 0, 1, "now"],
	],
])("monthly event: %s", (_, phone, trusted, before, answer, after) => {
	vi.useFakeTimers({ now: new Date(`2025-${phone}T12:00:00`) });
	const claimed: GeneralFields["mEventRewardClaimed"] = { 0: { free: true } };
	const [mEventId, mEventProgress, mEventProgressLimit, stamp] = before;
	getState().set({
		mEventId,
		mEventProgress,
		mEventProgressLimit,
		mEventProgressLimitIncreasedAt: stamp,
		mEventRewardClaimed: claimed,
	});
	expect(checkMonthlyEventStatus(trusted)).toBe(answer);
	const state = getState();
	expect([
		state.mEventId,
		state.mEventProgress,
		state.mEventProgressLimit,
		state.mEventProgressLimitIncreasedAt,
	]).toEqual(after.map((value) => (value === "now" ? trusted : value)));
	const isFresh = after[1] === 0 && before[1] > 0;
	expect(state.mEventRewardClaimed).toEqual(isFresh ? {} : claimed);
});

test("while the phone still shows the old month, its last gift can be collected", () => {
	vi.useFakeTimers({ now: new Date("2025-12-31T23:50") });
	const progress = { mEventProgress: 3, mEventProgressLimit: 3 };
	const stamp = { mEventProgressLimitIncreasedAt: dec3 };
	getState().set({ mEventId: 12, ...progress, ...stamp });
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

test.each([
	// trusted time, stamp, whether the chat's count and the boss start again
	["2026-03-28T08:00:00Z", "", true, true],
	["2026-03-28T08:00:00Z", "never", true, true],
	["2026-04-27T06:59:00Z", "2026-03-28T08:00:00Z", false, true],
	["2026-04-27T07:00:01Z", "2026-03-28T08:00:00Z", true, true],
	["2026-04-02T07:00:01Z", "2026-04-02T06:59:00Z", false, true],
	["2026-04-03T07:00:00Z", "2026-04-02T07:00:00Z", false, false],
])("at %s after %j: chat %s, daily boss %s", (trusted, stamp, chat, boss) => {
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

test("a trusted time is a readable instant that came in time", async () => {
	const answer = vi.fn();
	vi.stubGlobal("fetch", answer);
	answer.mockResolvedValue(Response.json({ time: dec3 }));
	expect(await getTrustedUTCDateString()).toBe(dec3);
	for (const bad of [
		Response.json({ time: dec3 }, { status: 500 }),
		Response.json({ time: "soon" }),
		Response.json({}),
	]) {
		answer.mockResolvedValue(bad);
		await expect(getTrustedUTCDateString()).rejects.toThrow();
	}
	vi.useFakeTimers();
	answer.mockReturnValue(new Promise(() => {}));
	const late = expect(getTrustedUTCDateString()).rejects.toThrow("No time");
	await vi.advanceTimersByTimeAsync(15_000);
	await late;
});
