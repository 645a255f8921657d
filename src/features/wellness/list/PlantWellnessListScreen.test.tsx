import { describe, expect, test, vi } from "vitest";
import { ActivityType, WellnessPlanId } from "#/data/ids";
import { trackEvent } from "#/platform/analytics";
import { usePetStore } from "#/state/pets";
import { useWellnessStore } from "#/state/wellness";
import { type ScreenGame, screen } from "#/testing/renderScreen";
import { days, openListOn, plantId } from "#/testing/wellnessWeek";

vi.mock("#/platform/analytics", { spy: true });

const { guided, freestyle } = WellnessPlanId;
const today = days.gratitude;
const newest = () => useWellnessStore.getState().history[0];
const question = () => screen.getByRole("heading").textContent;

async function write(game: ScreenGame, text: string) {
	await game.type(text);
	await game.press("Next");
}

describe("a first completion", () => {
	test.each([
		[
			guided,
			"Gratitude",
			"",
			"TransformGem",
			"Your warmth created 3 crystals.",
		],
		[guided, "Positivity", "", "WaterPlant"],
		[guided, "Gratitude", today, "WaterPlant"],
		[
			freestyle,
			"Positivity",
			"2026-12-25",
			"TransformGem",
			"Your thoughtfulness created 1 crystal.",
		],
		[freestyle, "Gratitude", today, "WaterPlant"],
	])(
		"on plan %i, %s, skipping '%s', stores nothing and leads to %s",
		async (planId, activity, skipCrystalsThisDay, route, message?: string) => {
			const game = await openListOn(today, {
				wellness4: { planId, skipCrystalsThisDay },
			});
			const before = useWellnessStore.getState();
			if (planId === guided) await game.press("All activities");
			await game.press(activity);
			await game.press("Start");
			if (activity === "Positivity") await game.press("???");
			await write(game, " Toast ");

			expect(game.route()).toBe(route);
			if (message) {
				screen.getByText(message);
				await game.pressTwice("Next");
			}
			expect(game.stack().filter((it) => it === "WaterPlant")).toHaveLength(1);
			expect(game.params()).toMatchObject({
				plantId,
				wellnessUpdateData: {
					[activity === "Gratitude" ? "gratitude" : "cbt"]: " Toast ",
				},
			});
			expect(useWellnessStore.getState()).toBe(before);
		},
	);

	test("can be finished again after going back from the crystals", async () => {
		const game = await openListOn(today);
		await game.press("Start");
		await write(game, "Toast");
		await game.back();
		await game.press("Next");
		expect(game.params()).toMatchObject({
			wellnessUpdateData: { gratitude: "Toast" },
		});
	});

	test("earns no crystals once midnight has made it yesterday's activity", async () => {
		const game = await openListOn(today);
		await game.press("Start");
		await game.type("Toast");
		vi.setSystemTime("2026-12-27T00:01");
		await game.press("Next");
		expect(game.route()).toBe("WaterPlant");
	});
});

test("a repeat is filed once, beside the first result, and its words reach no analytics", async () => {
	const entry = { day: today, gratitude: "Tea" };
	const game = await openListOn(today, { wellness4: { history: [entry] } });
	screen.getByRole("tab", { name: "Gratitude, complete" });
	await game.press("Do again");
	await game.type("Toast");
	await game.pressTwice("Next");

	expect(game.route()).toBe("TodayWellnessCard");
	expect(newest()).toEqual({ ...entry, extras: [{ gratitude: "Toast" }] });
	expect(trackEvent).toHaveBeenLastCalledWith("ExtraActivityCompleted", {
		planName: "guided",
		type: ActivityType.Gratitude,
		typeName: "Gratitude",
	});
});

test("leaving asks only while there are words that would be lost", async () => {
	const entry = { day: today, gratitude: "Tea" };
	const game = await openListOn(today, { wellness4: { history: [entry] } });
	await game.press("Do again");
	await game.type("Toast");
	await game.back();
	await game.press("Stay");
	screen.getByDisplayValue("Toast");
	await game.back();
	await game.press("Exit");
	expect([game.route(), newest()]).toEqual(["Plovan", entry]);

	await game.goTo("PlantWellnessList", { plantId });
	await game.press("Do again");
	await write(game, "Jam");
	await game.back();
	await game.back();
	expect(game.route()).toBe("Plovan");
});

test("a goal needs words and a size", async () => {
	const game = await openListOn(days.goal);
	await game.back();
	await game.act(() => usePetStore.getState().set({ pets: [] }));
	await game.goTo("PlantWellnessList", { plantId });
	await game.press("Start");
	// Without a pet of one's own, a befriended visitor listens.
	await game.press("Next");
	expect(question()).toBe("Tell Pudding about a goal you want to achieve.");
	await write(game, "Swim");
	await game.press("Big milestone");
	expect(game.params()).toMatchObject({
		wellnessUpdateData: { goal: "Swim", goalSize: 3 },
	});
});

test("a reroll always brings another prompt, and keeps what was typed", async () => {
	const game = await openListOn(days.positivity);
	await game.press("Start");
	await game.press("Happy thoughts!");
	await game.type("Sun");
	for (let i = 0; i < 12; i++) {
		const shown = question();
		await game.press("Another prompt");
		expect(question()).not.toBe(shown);
	}
	screen.getByDisplayValue("Sun");
});

test("of stress, only the answer to the second prompt is handed on", async () => {
	const game = await openListOn(days.positivity);
	await game.press("Start");
	await game.press("I've got some stress...");
	await write(game, "The rent");
	await game.press("Next");
	expect(game.route()).toBe("PlantWellnessList");
	await write(game, "Ask Sam");
	expect(JSON.stringify(game.params())).not.toContain("rent");
	expect(game.params()).toMatchObject({
		wellnessUpdateData: { cbt: "Ask Sam" },
	});
});

test.each([
	[["Joyful", "Just joyful."], "Joyful"],
	[["Sad", "Apathetic", "Bored"], "Bored"],
	[["Tired", "Numb", "Previous words", "Exhausted", "Burnt out"], "Burnt out"],
])("the wheel's way %j names %s", async (presses, emotion) => {
	const game = await openListOn(days.emotion);
	for (const name of ["Start", ...presses]) await game.press(name);
	expect(game.params()).toMatchObject({ wellnessUpdateData: { emotion } });
});

describe("a change of plan", () => {
	const activityCounter = { [ActivityType.Goal]: 4 };
	const wellness = () => useWellnessStore.getState();

	test.each([
		[{ moodScore: 2 }, "immediately", ""],
		[{ goal: "Swim" }, "tomorrow", today],
	])(
		"to flexible after %j takes effect %s, and keeps the crystals",
		async (done, when, skipCrystalsThisDay) => {
			const game = await openListOn(today, {
				wellness4: { activityCounter, history: [{ day: today, ...done }] },
			});
			await game.press("Guided plan");
			await game.press(/^Flexible/);
			screen.getByText(`This will take effect ${when}.`);
			await game.wait(1500);
			await game.pressTwice("Confirm");
			expect(wellness()).toMatchObject({
				planId: freestyle,
				skipCrystalsThisDay,
				activityCounter,
			});
			expect(game.route()).toBe("PlantWellnessList");
			expect(screen.getAllByRole("tab")).toHaveLength(7);
		},
	);

	test("to guided resets the crystals, but only after a second yes", async () => {
		const game = await openListOn(today, {
			wellness4: { planId: freestyle, activityCounter },
		});
		await game.press("Flexible plan");
		await game.press(/^Guided/);
		await game.wait(2000);
		await game.press("Confirm");
		await game.press("Cancel");
		expect(wellness()).toMatchObject({ planId: freestyle, activityCounter });
		await game.press("Confirm");
		await game.press("Confirm");
		expect(wellness().planId).toBe(guided);
		expect(Object.values(wellness().activityCounter)).toEqual(Array(7).fill(0));
	});
});
