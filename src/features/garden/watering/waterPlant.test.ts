import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { ActivityType, PlantId, TutProgress, WellnessPlanId } from "#/data/ids";
import type { WaterRewardParams } from "../routeParams";
import { type Watering, type WateringWorld, waterPlant } from "./waterPlant";

const plantId = PlantId["Tree of Life"];
const plant = { plantId, level: 1, xp: 0, stage: 1, nextVividSeed: "0.1" };
// A Monday, whose activity is the meditation.
const [today, yesterday] = ["2026-03-02", "2026-03-01"];
const meditation = { activityType: ActivityType.Meditate };
const goal = { activityType: ActivityType.Goal };
const flexible = { planId: WellnessPlanId.freestyle };

function water(
	given: Partial<WateringWorld>,
	params: Partial<WaterRewardParams>,
) {
	return waterPlant(
		{
			plant,
			activePlants: [null, plant, null],
			tutProgress: TutProgress.done,
			askedToReviewAt: null,
			history: [{ day: yesterday }],
			planId: WellnessPlanId.guided,
			streakCount: 3,
			skipCrystalsThisDay: "",
			...given,
		},
		{ plantId, ...params },
	);
}

beforeEach(() => void vi.setSystemTime(`${today}T23:30`));
afterEach(() => void vi.useRealTimers());

// biome-ignore format: a table
test.each<[string, Partial<WateringWorld>, Partial<WaterRewardParams>, Partial<Watering>]>([
	["the day's activity", {}, meditation, { price: 0, xp: 1100, streak: "goesOn" }],
	["another day's activity", {}, goal, { price: 0, xp: 220, visitorCount: 0, streak: undefined }],
	["the flexible plan's first", flexible, goal, { xp: 1100, visitorCount: 1, streak: "goesOn" }],
	["its second", { ...flexible, history: [{ day: today, cbt: "" }] }, goal, { xp: 220, streak: undefined, isRepeat: false }],
	["the day of a switch of plan", { skipCrystalsThisDay: today }, meditation, { xp: 220, streak: undefined }],
	["a missed day", { history: [{ day: "2026-02-28" }] }, meditation, { streak: "restarts" }],
	["a day whose reward is still owed", { history: [{ day: "2026-02-28" }], owedDays: [yesterday] }, meditation, { streak: "goesOn" }],
	["a missed day, but a mood today", { history: [{ day: today, moodScore: 0 }] }, meditation, { xp: 1100, streak: "goesOn" }],
	["no streak yet", { streakCount: 0 }, meditation, { streak: "restarts" }],
	["plain water", {}, {}, { price: 5, xp: 220, visitorCount: 0 }],
	["vivid water", {}, { toxic: true }, { price: 30, xp: 660 }],
	["the tutorial's vivid water", { tutProgress: TutProgress.vividWater }, { toxic: true }, { price: 0, tutorialStep: TutProgress.vividWater }],
	["the tutorial's activity after midnight", { tutProgress: TutProgress.waterPlant }, goal, { visitorCount: 1, tutorialStep: TutProgress.waterPlant }],
])("%s", (_, world, params, expected) => {
	expect({ streak: undefined, ...water(world, params) }).toMatchObject(expected);
});

test("vivid water renews the seed, and changes the colours only if they were taken", () => {
	const [taken, kept] = [true, false].map(
		(acceptVivid) =>
			water({}, { toxic: true, acceptVivid, vivid: 0 }).plantChanges,
	);
	expect(taken).toMatchObject({ vivid: 0, level: 3, xp: 100 });
	expect(kept).not.toHaveProperty("vivid");
	expect(kept?.nextVividSeed).toMatch(/^0\.\d{3}/);
});

test("a review is asked for once, of a grateful or faithful player with a grown plant", () => {
	const grown: Partial<WateringWorld> = {
		activePlants: [{ ...plant, level: 12 }, null, null],
	};
	const entries = (length: number) => Array(length).fill({ day: yesterday });
	const gratitude = { activityType: ActivityType.Gratitude };
	const asked = [
		water(grown, gratitude),
		water({ ...grown, history: entries(11) }, {}),
		water({ ...grown, history: entries(10) }, {}),
		water({}, gratitude),
		water({ ...grown, askedToReviewAt: yesterday }, gratitude),
	].map((it) => it.showStoreReviewPopUp);
	expect(asked).toEqual([true, true, false, false, false]);
});
