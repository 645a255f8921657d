/*
 * Checks when the day's ore is due under each wellness plan, and which slots the tutorial's hand
 * points at. The first part depends on the weekday, so the clock is set before each test and given
 * back after it.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { PlantId, TutProgress, WellnessPlanId } from "#/data/ids";
import type { ActivePlant } from "#/state/plants";
import { isOreDue } from "./oreOfDay";
import { pointedSlots } from "./pointedSlots";

// A Tuesday: the day of the emotions.
beforeEach(() => {
	// Months count from 0, so 2 is March. Only `Date` is faked; timers keep running as usual.
	vi.useFakeTimers({ now: new Date(2026, 2, 10, 9), toFake: ["Date"] });
});
afterEach(() => {
	vi.useRealTimers();
});

/**
 * Must name the same day as the faked clock, or the entries below would count as another day's.
 */
const today = "2026-03-10";
const { guided, freestyle } = WellnessPlanId;

test.each([
	["nothing done yet", [], true, true],
	["only a mood", [{ day: today, moodScore: 3 }], true, true],
	["another day's activity", [{ day: today, goal: "Rest" }], true, false],
	["the day's own", [{ day: today, emotion: "Calm" }], false, false],
	["that of last week", [{ day: "2026-03-03", emotion: "Calm" }], true, true],
])("the ore of the day: %s", (_, history, inGuided, inFreestyle) => {
	// A goal on the day of the emotions leaves the guided ore due but settles the freestyle one,
	// which takes any activity. A mood alone settles neither.
	expect(isOreDue({ planId: guided, history })).toBe(inGuided);
	expect(isOreDue({ planId: freestyle, history })).toBe(inFreestyle);
	// No plan has this id, so no ore is due whatever the history says.
	expect(isOreDue({ planId: 9 as WellnessPlanId, history })).toBe(false);
});

/**
 * The cast is enough here because `pointedSlots` reads nothing but the id.
 */
const plant = (plantId: PlantId) => ({ plantId }) as ActivePlant;
const life = plant(PlantId["Tree of Life"]);
const umbrella = plant(PlantId["Umbrella Tree"]);

test.each([
	["water", TutProgress.waterPlant, false, [umbrella, life, undefined], "110"],
	["vivid", TutProgress.vividWater, false, [umbrella, life, undefined], "100"],
	["place", TutProgress.placeTree, true, [undefined, life, undefined], "101"],
	["placed", TutProgress.placeTree, true, [umbrella, life, undefined], "000"],
	["world", TutProgress.placeTree, false, [undefined, life, undefined], "000"],
	["over", TutProgress.done, false, [umbrella, life, undefined], "000"],
])("the tutorial's hand: %s", (_, step, isCreating, row, pointed) => {
	const slots = pointedSlots(row, step, isCreating);
	// One digit for each slot: true, true, false reads as "110".
	expect(slots.map(Number).join("")).toBe(pointed);
});
