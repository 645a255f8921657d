import { describe, expect, test, vi } from "vitest";
import { ActivityType, type PlantId, WellnessPlanId } from "#/data/ids";
import { trackEvent } from "#/platform/analytics";
import { usePetStore } from "#/state/pets";
import { usePlantStore } from "#/state/plants";
import { useSyncStore } from "#/state/sync";
import { useWellnessStore } from "#/state/wellness";
import { type ScreenGame, screen } from "#/testing/renderScreen";
import { days, openListOn, plantId } from "#/testing/wellnessWeek";
import { resetNavigation } from "#/ui/navigation/navigation";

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

describe("an app that ends", () => {
	const rain = async (game: ScreenGame) => {
		await game.press(/make it rain/);
		await game.wait(3100);
	};
	const crystals = (type: ActivityType) =>
		useWellnessStore.getState().activityCounter[type];
	const world = { wellness4: { history: [], activityCounter: {} } };

	test.each<[string, (game: ScreenGame) => Promise<void>]>([
		["the phone", (game) => game.restart()],
		[
			"a sync that asks for an update",
			async (game) => {
				const { recordOutdated } = useSyncStore.getState();
				await game.act(() => recordOutdated(true));
				screen.getByText("Update needed");
				await game.act(() => recordOutdated(false));
			},
		],
	])(
		"in mid-sentence, by %s, leaves the words under their question",
		async (_, end) => {
			const game = await openListOn(days.positivity);
			await game.press("Start");
			await game.press("I've got some stress...");
			await write(game, "The rent");
			await game.type("Ask Sam");
			const shown = question();
			await game.wait(1000);
			await end(game);
			await game.goTo("PlantWellnessList", { plantId });
			expect(question()).toBe(shown);
			await game.press("Next");
			expect(game.params()).toMatchObject({
				wellnessUpdateData: { cbt: "Ask Sam" },
			});
		},
	);

	test.each([
		["words", days.gratitude, ActivityType.Gratitude, "Next"],
		["a minute of breathing", days.meditation, ActivityType.Meditate, "Start"],
	])(
		"after any step on the way to the reward of %s still pays it, once, for the day they were done",
		async (_, day, type, resume) => {
			const game = await openListOn(day, world);
			const plantXp = () =>
				usePlantStore
					.getState()
					.activePlants.find((plant) => plant?.plantId === plantId)?.xp;
			const xp = plantXp();
			await game.press("Start");
			if (type === ActivityType.Gratitude) await game.type("Toast");
			else {
				await game.press("Start");
				await game.wait(65_000);
				await game.press("Done");
			}
			await game.wait(1000);

			const steps = [
				() => game.press(resume),
				() => game.press("Next"),
				() => rain(game),
				() => game.pressTwice("Done"),
			];
			for (const last of steps.keys()) {
				await game.restart();
				expect([newest(), crystals(type), plantXp()]).toEqual([
					undefined,
					undefined,
					xp,
				]);
				await game.goTo("PlantWellnessList", { plantId });
				const isFirstOfItsDay = last === 1;
				if (isFirstOfItsDay && resume === "Next") await game.press("Start");
				for (const step of steps.slice(0, last + 1)) await step();
				vi.setSystemTime("2026-12-27T09:00");
			}
			const paid = () => [
				useWellnessStore.getState().history,
				crystals(type),
				plantXp(),
			];
			const once = paid();
			expect(once).toMatchObject([[{ day }], 3, expect.any(Number)]);
			expect(once[2]).not.toBe(xp);

			await game.restart();
			await game.goTo("PlantWellnessList", { plantId });
			screen.getByRole("heading", { name: "Set a goal" });
			expect(paid()).toEqual(once);
		},
	);

	test("still owes yesterday's reward for a reworded letter, whatever a sync brings today", async () => {
		const game = await openListOn(days.letter, world);
		await game.press("Start");
		await write(game, "Dear Sam");
		await game.press("Next");
		await game.wait(1000);
		vi.setSystemTime("2026-12-26T09:00");
		await game.restart();
		await game.act(() =>
			useWellnessStore.getState().upsert({ friendship: "Dear Kim" }),
		);
		await game.goTo("PlantWellnessList", { plantId });
		await game.press("Start");
		await game.type("");
		await write(game, "Dear Alex");
		await game.press("Next");
		expect(game.route()).toBe("TransformGem");
		expect(game.params()).toMatchObject({
			day: days.letter,
			wellnessUpdateData: { friendship: "Dear Alex" },
		});
	});

	test("leaves yesterday's words where they are while today's activity is done", async () => {
		const game = await openListOn(days.letter, world);
		const comeBack = async () => {
			await game.wait(1000);
			await game.restart();
			await game.goTo("PlantWellnessList", { plantId });
		};
		await game.press("Start");
		await game.type("Dear Sam");
		await game.wait(1000);
		vi.setSystemTime(`${today}T09:00`);
		await comeBack();
		screen.getByRole("tab", { name: "Letter, unfinished" });
		screen.getByRole("tab", { name: "Gratitude", selected: true });
		await game.press("Start");
		await game.type("Toast");
		await comeBack();
		screen.getByDisplayValue("Toast");
		await game.press("Next");
		await game.press("Next");
		await rain(game);
		await game.pressTwice("Done");
		expect(newest()).toMatchObject({ day: today, gratitude: "Toast" });
		await comeBack();
		await game.press("Start");
		screen.getByDisplayValue("Dear Sam");
	});

	test("forgets what the player has left unrewarded", async () => {
		const game = await openListOn(days.emotion, world);
		await game.press("Start");
		await game.press("Joyful");
		await game.press("Just joyful.");
		expect(game.route()).toBe("TransformGem");
		await game.back();
		await game.back();
		await game.restart();
		await game.goTo("PlantWellnessList", { plantId });
		await game.press("Start");
		screen.getByRole("heading", { name: /How do you feel/ });
	});
});

test("where a sync puts the plant away, the way leads back to the words, and to another plant", async () => {
	const game = await openListOn(today);
	await game.press("Start");
	await write(game, "Toast");
	await game.press("Next");
	const { activePlants, set } = usePlantStore.getState();
	const others = activePlants.map((it) =>
		it?.plantId === plantId ? null : it,
	);
	await game.act(() => set({ activePlants: others as typeof activePlants }));
	screen.getByText("Could not find plant.");
	await game.press("Go back");
	screen.getByDisplayValue("Toast");
	await game.press("Next");
	await game.press("Next");
	expect(others.find(Boolean)).toMatchObject({
		plantId: (game.params() as { plantId: PlantId }).plantId,
	});
	screen.getByText(/make it rain/);
});

test("a sync that closes every screen doesn't give up the words, nor does the player who lets it", async () => {
	const game = await openListOn(today);
	await game.press("Start");
	await write(game, "Toast");
	await game.press("Next");
	await game.act(resetNavigation);
	await game.press("Exit");
	expect(game.stack()).toEqual(["Plovan"]);
	await game.goTo("PlantWellnessList", { plantId });
	screen.getByDisplayValue("Toast");
	await game.back();
	await game.press("Exit");
	await game.goTo("PlantWellnessList", { plantId });
	screen.getByRole("button", { name: "Start" });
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
	const shown = question();
	await game.wait(1000);
	await game.restart();
	await game.goTo("PlantWellnessList", { plantId });
	screen.getByDisplayValue("Sun");
	expect(question()).toBe(shown);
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
