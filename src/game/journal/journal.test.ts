/*
 * Runs reward claims, the profile sticker and journal stamps against the real wellness store. The
 * clock stands at noon of `day` and the store is reset before each test, so a test builds up its
 * own state step by step.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { StickerId } from "#/data/ids";
import { journalRewards } from "#/data/journalRanks";
import { SpeciesId } from "#/data/species";
import { useWellnessStore, type WellnessDayEntry } from "#/state/wellness";
import {
	hasRewardToClaim,
	laneState,
	profileSticker,
	unlockDecorations,
} from "./decorationUnlocks";
import { canStamp, journalStampXp, stampJournalEntry } from "./stamp";

const wellness = () => useWellnessStore.getState();
const day = "2026-03-09";

beforeEach(() => {
	// The string names no zone, so this is noon in local time.
	vi.setSystemTime(new Date(`${day}T12:00`));
	wellness().reset();
});
afterEach(() => vi.useRealTimers());

test("the ranks pay every sticker but the first four, each once", () => {
	const paid = (["free", "zolt"] as const).flatMap((lane) =>
		journalRewards.flatMap((rank) => rank[lane] ?? []),
	);
	// Order counts too: ids 5 to 80 run through the free lane of all ranks first, then through the
	// zolt lane.
	expect(paid.map(({ id }) => id)).toEqual(
		Array.from({ length: 76 }, (_, index) => 5 + index),
	);
});

test("a reward waits until both lanes of every reached rank are claimed", () => {
	expect(laneState(2, "free", wellness())).toBe("locked");
	unlockDecorations(journalRewards[1]?.free ?? []);
	expect(hasRewardToClaim(wellness())).toBe(true);
	unlockDecorations(journalRewards[1]?.zolt ?? []);
	expect(hasRewardToClaim(wellness())).toBe(false);
	expect(hasRewardToClaim({ ...wellness(), level: 2 })).toBe(true);
});

// Sticker 1 is the initial one and gives way to the starter's, unless `picked` decides: true keeps
// 1, false replaces even 7.
test.each([
	[{ id: 1 }, SpeciesId.Envy, StickerId.BeachBallEnvy],
	[{ id: "1" }, SpeciesId.Sad, StickerId.BirthdaySad],
	[{ id: 1 }, undefined, StickerId.CowboyAnxious],
	[{ id: "7" }, SpeciesId.Sad, 7],
	[{ id: 1, picked: true }, SpeciesId.Sad, 1],
	[{ id: 7, picked: false }, SpeciesId.Anger, StickerId.RoseAnger],
])(
	"the profile sticker of %o with starter %s is %i",
	(choice, starter, shown) => {
		expect(profileSticker(choice, starter)).toBe(shown);
	},
);

// A stamp is worth 40, and 2 more for each filled field: mood, goal and reflection give 46. A mood
// of 0 makes the entry stampable but adds nothing, while a reflection adds 2 without making it
// stampable.
test.each<[Partial<WellnessDayEntry>, boolean, number]>([
	[{ moodScore: 0 }, true, 40],
	[{ moodScore: 2, goal: "Walk", reflection: "Rain" }, true, 46],
	[{ reflection: "Rain", extras: [{ goal: "Walk" }] }, false, 42],
	[{ day: "2026-03-08", goal: "Walk" }, false, 42],
])("%o can be stamped: %s, and is worth %i", (fields, isOffered, xp) => {
	expect(canStamp({ day, ...fields }, "")).toBe(isOffered);
	expect(journalStampXp({ day, ...fields })).toBe(xp);
});

test("a stamp goes on the entry as it is stored by then, and pays once", () => {
	const tomorrow = { day: "2026-03-10", goal: "Land" };
	const captured = { day, moodScore: 0 };
	wellness().set({
		level: 5,
		history: [tomorrow, { ...captured, goal: "Walk" }],
	});
	expect(stampJournalEntry(captured, "2")).toBe(true);
	expect(stampJournalEntry(captured, "3")).toBe(false);
	// 42 and not 40, because the stored entry has a goal that `captured` lacks.
	expect(wellness()).toMatchObject({
		xp: 42,
		xpClaimedDay: day,
		history: [tomorrow, { goal: "Walk", stickers: [{ stickerId: "2" }] }],
	});
});
