import { expect, test } from "vitest";
import { QuestId } from "#/data/ids";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { useWellnessStore, type WellnessDayEntry } from "#/state/wellness";
import { renderScreen, screen } from "#/testing/renderScreen";
import { resetNavigation } from "#/ui/navigation/navigation";
import { feedPages } from "./feed/feedPages";

const [yesterday, day, tomorrow] = ["2026-03-08", "2026-03-09", "2026-03-10"];
const wellness = () => useWellnessStore.getState();
const worldWith = (...history: WellnessDayEntry[]) => ({
	at: `${day}T12:00`,
	main2: { sm: 120, zg: 49 },
	wellness4: { history, level: 1, xp: 0 },
});
const field = (name: string) => screen.getByRole("textbox", { name });

test("the feed has one page a day in date order, also after a flight west", () => {
	const days = (...history: string[]) =>
		feedPages(
			history.map((day) => ({ day })),
			{ day },
		).map((page) => page.day);
	expect(days()).toEqual([day]);
	expect(days(tomorrow, yesterday)).toEqual([yesterday, day, tomorrow]);
	expect(days(day, tomorrow)).toEqual([day, tomorrow]);
});

test("every way out of the editor asks while words are unsaved, and Done stores them", async () => {
	const game = await renderScreen("EditEntry", { day }, worldWith());
	await game.type("Rain all day");
	for (const leave of [
		game.back,
		() => game.press("Go back"),
		() => game.act(resetNavigation),
	]) {
		await leave();
		expect(game.alert()).toContain("Go back?");
		await game.press("Cancel");
	}
	expect(wellness().history).toEqual([]);
	await game.pressTwice("Done");
	expect(wellness().history).toEqual([{ day, reflection: "Rain all day" }]);
	expect(game.stack()).toEqual(["Plovan"]);
});

test("a page that a sync closed half written is in the feed, also on another day, until it is given up", async () => {
	const game = await renderScreen("EditEntry", { day: yesterday }, worldWith());
	await game.type("Rain all day");
	await game.act(resetNavigation);
	await game.press("Yes");
	await game.goTo("JournalTabs");
	await game.wait(1000);
	screen.getByText("March 8, 2026");
	await game.goTo("EditEntry", { day: yesterday });
	expect(field("Reflection")).toHaveProperty("value", "Rain all day");
	await game.back();
	await game.press("Yes");
	await game.wait(1000);
	expect(screen.queryByText("March 8, 2026")).toBeNull();
	screen.getByText("March 9, 2026");
});

test("what is written outlasts the app's end, beside what the day got since, until it is given up", async () => {
	const game = await renderScreen(
		"EditEntry",
		{ day },
		worldWith({ day, moodScore: 0, extras: [{ vent: "Ugh" }] }),
	);
	const write = async (text: string) => {
		await game.type(text, "Reflection");
		await game.wait(1000);
		await game.restart();
	};
	await write("Rain all day");
	await game.act(() => {
		wellness().upsertExtra({ overthink: "Hm" });
		wellness().upsert({ goal: "Walk" });
	});
	await game.goTo("EditEntry", { day: yesterday });
	expect(field("Reflection")).toHaveProperty("value", "");
	await game.back();
	await game.goTo("EditEntry", { day });
	await game.press("Write");
	expect(field("Reflection")).toHaveProperty("value", "Rain all day");
	expect(field("Goal")).toHaveProperty("value", "Walk");
	await game.press("Done");
	expect(wellness().history[0]).toMatchObject({
		goal: "Walk",
		moodScore: 0,
		reflection: "Rain all day",
		extras: [{ vent: "Ugh" }, { overthink: "Hm" }],
	});

	await game.goTo("EditEntry", { day });
	await game.press("Write");
	await write("Never mind");
	await game.goTo("EditEntry", { day });
	await game.back();
	await game.press("Yes");
	await game.restart();
	await game.goTo("EditEntry", { day });
	await game.press("Write");
	expect(field("Reflection")).toHaveProperty("value", "Rain all day");
});

test("a past day takes the lowest mood, which counts for the quest once even unsaved", async () => {
	const game = await renderScreen(
		"EditEntryModal",
		{ day: yesterday },
		worldWith(),
	);
	await game.press("Add mood");
	await game.pressTwice("Bad");
	expect(field("Mood")).toHaveProperty("value", "Bad");
	expect(screen.queryByText("Add mood")).toBeNull();
	await game.back();
	await game.press("Yes");
	expect(wellness().history).toEqual([]);
	expect(
		useGeneralStore.getState().questProgress[QuestId.setMood]?.progress,
	).toBe(1);
});

test("today's own rows can't be deleted, but its extras and kits can", async () => {
	const extras = [{ vent: "Ugh" }, { overthink: "Hm" }];
	const game = await renderScreen(
		"EditEntry",
		{ day },
		worldWith({ day, moodScore: 0, extras, selfCareKitMap: { 7: true } }),
	);
	const trash = () => screen.queryByRole("button", { name: "Delete" });
	await game.act(() => field("Mood").focus());
	expect(trash()).toBeNull();
	await game.act(() => field("Vent retreat").focus());
	await game.press("Delete");
	expect(trash()).toBeNull();
	await game.press("Self care kit");
	await game.press("Delete");
	expect(game.alert()).toContain("Delete entry");
	await game.press("Delete");
	await game.press("Done");
	expect(wellness().history).toEqual([
		{
			day,
			moodScore: 0,
			moodScore_text: "Bad",
			extras: [{ overthink: "Hm", overthink_text: "Hm" }],
		},
	]);
});

test("a decoration is paid once, and never for what a sync has unlocked", async () => {
	const game = await renderScreen(
		"EditEntry",
		{ day },
		worldWith({ day, goal: "Walk" }),
	);
	await game.press("Text");
	await game.press("Locked: Creative");
	await game.press("50 gems");
	expect(game.alert()).toContain("Not enough zolt gems.");
	await game.press("Cancel");
	await game.pressTwice("50 sm");
	await game.press("Unlock");
	expect(game.alert()).toBeUndefined();

	await game.press("Locked: Neat");
	await game.press("50 sm");
	await game.act(() =>
		wellness().set({ fontUnlockMap: { ...wellness().fontUnlockMap, 4: true } }),
	);
	await game.press("Unlock");
	expect(useMainStore.getState()).toMatchObject({ sm: 70, zg: 49 });

	await game.press("Creative");
	await game.press("Done");
	expect(wellness().history[0]?.fontId).toBe("3");
});

test("back closes a sheet alone, and a sixth sticker is refused", async () => {
	const stickers = [..."abcd"].map((instanceId) => ({
		instanceId,
		stickerId: 1,
	}));
	const game = await renderScreen(
		"EditEntry",
		{ day },
		worldWith({ day, goal: "Walk", stickers }),
	);
	await game.press("Sticker");
	await game.back();
	await game.press("Sticker");
	await game.pressTwice("Rose Anger");
	await game.press("Sticker");
	expect(game.alert()).toContain("Max 5 stickers per entry");
	expect(screen.getAllByTestId("placed-sticker")).toHaveLength(5);
});

test("the today card shows today's page, whatever a newer version stored, and stamps it", async () => {
	const check = {
		thought: "I ruin things",
		distortions: ["unheardOf"],
		reframe: "One cake",
	};
	const today = {
		day,
		moodScore: 0,
		fontId: "99",
		tapeId: "99",
		bgColorId: 99,
		extras: [{ negativeThoughtCheck: check }],
	};
	const game = await renderScreen(
		"TodayWellnessCard",
		undefined,
		worldWith({ day: tomorrow }, today),
	);
	screen.getByText("Bad");
	screen.getByText("One cake");
	await game.press("Stamp");
	await game.pressTwice("Rose Anger");
	screen.getByText("+40 XP");
	expect(wellness()).toMatchObject({ level: 2, xp: 2 });
	await game.wait(3000);
	expect(screen.queryByText(/XP|Stamp/)).toBeNull();
	await game.press("my journal");
	expect(game.stack()).toEqual(["Plovan", "JournalTabs"]);
});
