import { expect, test, vi } from "vitest";
import { ActivityType, PlantId, QuestId, TutProgress } from "#/data/ids";
import { SpeciesId } from "#/data/species";
import { useActivePetStore } from "#/state/activePets";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { usePetLogStore } from "#/state/petLog";
import { usePetStore } from "#/state/pets";
import { useWellnessStore } from "#/state/wellness";
import { renderScreen, screen, weekPets } from "#/testing/renderScreen";
import { readActivePlant } from "../activePlant";

const plantId = PlantId["Tree of Life"];
const saturday = { at: "2026-03-07T12:00" };
const gratitude = {
	plantId,
	activityType: ActivityType.Gratitude,
	wellnessUpdateData: { gratitude: "my sister's soup" },
};
const wellness = () => useWellnessStore.getState();
const crystals = () => wellness().activityCounter[ActivityType.Gratitude];
const comers = () => {
	const { pets, petQueue } = useActivePetStore.getState();
	return [...pets, ...petQueue];
};

test("the day's activity is written once, on Done, and none of its words are tracked", async () => {
	const { friend } = weekPets;
	// The route carries an older copy of the pet.
	const pet = { ...friend, level: 1, xp: 0 };
	const game = await renderScreen(
		"WaterReward",
		{ ...gratitude, pet },
		{
			...saturday,
			answers: { storeReview: { canShow: true } },
		},
	);
	const before = { crystals: crystals() ?? 0, visitors: comers().length };
	const shown = Number.parseInt(
		screen.getByText(/new visitor/).textContent,
		10,
	);
	expect(wellness().history[0]?.day).toBe("2026-03-06");

	await game.pressTwice("Done");
	expect(game.stack()).toEqual(["Plovan", "WaterStreak"]);
	expect(wellness().history[0]).toMatchObject(gratitude.wellnessUpdateData);
	expect(crystals()).toBe(before.crystals + 3);
	expect(readActivePlant(plantId)).toMatchObject({ level: 16, xp: 290 });
	expect(comers()).toHaveLength(before.visitors + shown);
	const copies = [...usePetStore.getState().pets, ...comers()]
		.filter(({ id }) => id === friend.id)
		.map(({ level, xp }) => ({ level, xp }));
	expect(copies[0]).toEqual(copies[1]);
	expect(copies[0]?.level).toBeGreaterThanOrEqual(friend.level);
	expect(copies[0]).not.toEqual({ level: friend.level, xp: friend.xp });

	expect(game.recorded("storeReview")).toHaveLength(0);
	await game.press(/8 day streak/);
	expect(game.recorded("storeReview")).toHaveLength(1);
	const tracked = JSON.stringify(game.recorded("analytics"));
	expect(tracked).toContain("WaterReward");
	expect(tracked).not.toContain("soup");
});

test("an activity that another device did meanwhile keeps both texts and pays no crystals", async () => {
	const game = await renderScreen("WaterReward", gratitude, saturday);
	await game.act(() => wellness().upsert({ gratitude: "rain" }));
	const before = crystals();
	await game.press("Done");
	expect(wellness().history[0]).toMatchObject({
		gratitude: "rain",
		extras: [gratitude.wellnessUpdateData],
	});
	expect([crystals(), game.route()]).toEqual([before, "Plovan"]);
});

test("midnight between the page and its Done changes nothing of what was shown", async () => {
	const game = await renderScreen("WaterReward", gratitude, {
		at: "2026-03-07T23:59",
	});
	const before = { crystals: crystals() ?? 0, visitors: comers().length };
	const shown = Number.parseInt(
		screen.getByText(/new visitor/).textContent,
		10,
	);
	vi.setSystemTime("2026-03-08T00:01");
	await game.press("Done");
	expect(game.route()).toBe("WaterStreak");
	expect(crystals()).toBe(before.crystals + 3);
	expect(comers()).toHaveLength(before.visitors + shown);
	expect(wellness().history[0]).toMatchObject({
		day: "2026-03-07",
		gratitude: "my sister's soup",
	});
	expect(readActivePlant(plantId)).toMatchObject({ level: 16, xp: 290 });
});

test("water that is too dear writes nothing, and can be left or paid later", async () => {
	const game = await renderScreen(
		"WaterReward",
		{ plantId },
		{ main2: { sm: 4 } },
	);
	const before = readActivePlant(plantId);
	await game.press("Done");
	expect(game.alert()).toContain("Not enough skev matter.");
	expect(readActivePlant(plantId)).toBe(before);
	await game.press("OK");
	await game.press("Go back");
	expect([readActivePlant(plantId), game.route()]).toEqual([before, "Plovan"]);

	await game.goTo("WaterReward", { plantId });
	await game.press("Done");
	await game.press("OK");
	await game.act(() => useMainStore.getState().set({ sm: 5 }));
	await game.press("Done");
	expect([useMainStore.getState().sm, game.route()]).toEqual([0, "Plovan"]);
});

test.each([
	[TutProgress.done, 30, TutProgress.done, "ViewActivePlant", 1],
	[TutProgress.vividWater, 0, TutProgress.outro, "Plovan", undefined],
])(
	"vivid water at step %i costs %i and colours the plant",
	async (tutProgress, sm, nextStep, route, questProgress) => {
		const game = await renderScreen(
			"ViewActivePlant",
			{ plantId },
			{
				main2: { sm, tutProgress, shownCurrTutModal: true },
			},
		);
		await game.press(/Conjure vivid cloud/);
		await game.press("Tap and hold to make it rain.");
		await game.wait(2100);
		await game.press(/Change to/);
		await game.press("Done");
		const vivid = readActivePlant(plantId)?.vivid;
		expect(usePetLogStore.getState().plantLog[plantId]).toEqual({
			[String(vivid)]: { count: 1, stage: 3 },
		});
		expect(useMainStore.getState()).toMatchObject({
			sm: 0,
			tutProgress: nextStep,
		});
		const quests = useGeneralStore.getState().questProgress;
		expect(quests[QuestId.waterTreeWithVividWater]?.progress).toBe(
			questProgress,
		);
		expect(game.route()).toBe(route);
	},
);

test("the tutorial's activity brings someone to befriend, and starts the streak", async () => {
	const game = await renderScreen("WaterReward", gratitude, {
		...saturday,
		from: "started",
		main2: { tutProgress: TutProgress.waterPlant, shownCurrTutModal: true },
	});
	const before = comers().length;
	await game.press("Done");
	expect(useMainStore.getState().tutProgress).toBe(TutProgress.befriendAPet);
	expect(comers().length).toBeGreaterThan(before);
	expect([wellness().streakCount, game.route()]).toEqual([1, "Plovan"]);
});

test.each(["a tap", "the system's back", "leaving the app"])(
	"%s counts the streak's day, once",
	async (way) => {
		const game = await renderScreen("WaterStreak", undefined, {
			wellness4: { streakCount: 6, highestStreakCount: 6 },
		});
		if (way === "leaving the app") {
			const hidden = vi.spyOn(document, "visibilityState", "get");
			hidden.mockReturnValue("hidden");
			await game.act(() =>
				document.dispatchEvent(new Event("visibilitychange")),
			);
			hidden.mockRestore();
			expect(wellness().streakCount).toBe(7);
		}
		if (way === "a tap") await game.pressTwice(/A Vivid determination/);
		else await game.back();
		expect(wellness()).toMatchObject({ streakCount: 7, highestStreakCount: 7 });
		expect(
			comers().filter(({ speciesId }) => speciesId === SpeciesId.Determination),
		).toMatchObject([{ isVivid: true, stage: 1 }]);
		expect(game.stack()).toEqual(["Plovan"]);
	},
);
