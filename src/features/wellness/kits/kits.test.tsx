import { fireEvent } from "@testing-library/react";
import { describe, expect, onTestFinished, test, vi } from "vitest";
import { QuestId, SelfCareId } from "#/data/ids";
import { type PlovanMessage, plovanTextList } from "#/i18n";
import { getDayString, ONE_MINUTE } from "#/lib/time";
import { useActivePetStore } from "#/state/activePets";
import { useGeneralStore } from "#/state/general";
import { usePetStore } from "#/state/pets";
import { useWellnessStore } from "#/state/wellness";
import {
	renderScreen,
	type ScreenGame,
	screen,
	weekPets,
} from "#/testing/renderScreen";
import { resetNavigation } from "#/ui/navigation/navigation";
import { soundFiles } from "#/ui/sound/soundFiles";
import { chadLines, stacyLines } from "./panic/lines";

const today = () =>
	useWellnessStore.getState().history.find(({ day }) => day === getDayString());
const hopeBox = () => useWellnessStore.getState().hopeBox;
const offers = (name: string) =>
	screen.queryByRole("button", { name }) !== null;

async function openKit(selfCareId: SelfCareId, activePetId?: string) {
	const game = await renderScreen("SelfCareKit", undefined, {
		wellness4: { history: [], hopeBox: [] },
	});
	await game.goTo("SelfCareShell", { selfCareId, activePetId });
	return game;
}

async function answer(game: ScreenGame, ...choices: string[]) {
	for (const choice of choices) {
		await game.press(choice);
		await game.wait(300);
	}
}

test("a kit that this version doesn't know leaves an empty frame", async () => {
	const game = await openKit(99 as SelfCareId);
	await game.press("Go back");
	await game.press("Exit");
	expect(game.route()).toBe("SelfCareKit");
});

describe("the reward", () => {
	test("pays both copies of a visitor once, from the pet as it is now", async () => {
		const { id } = weekPets.friend;
		const copies = () =>
			[usePetStore, useActivePetStore].map((store) =>
				store.getState().pets.find((pet) => pet.id === id),
			);
		const game = await openKit(SelfCareId.vent, id);
		const change = (values: object) =>
			game.act(() => {
				usePetStore.getState().updatePet(id, values);
				useActivePetStore.getState().updateActivePet(id, values);
			});
		await change({ level: 1, xp: 0 });
		await game.goTo("SelfCareReward", {
			selfCareId: SelfCareId.vent,
			activePetId: id,
			wellnessUpdateData: { vent: "Enough." },
		});
		await change({ xp: 10 });
		expect(today()).toBeUndefined();

		await game.pressTwice("Done");
		expect(game.stack()).toEqual(["Plovan", "SelfCareKit"]);
		expect(copies()).toMatchObject([
			{ level: 2, xp: 34 },
			{ level: 2, xp: 34 },
		]);
		expect(today()?.extras).toEqual([
			{ vent: "Enough.", time: expect.any(String) },
		]);
	});
});

describe("the physical check-in", () => {
	test("takes the first tap, drops an answer that Back overtakes, and counts for the quest", async () => {
		const game = await openKit(SelfCareId.physicalCheckIn);
		await game.press("Totally drained.");
		await answer(game, "Energized!", "I barely slept.");
		await game.press("No");
		await answer(game, "Back", "I slept alright.", "Yes", "No");
		expect(
			useGeneralStore.getState().questProgress[QuestId.physicalCheckIn]
				?.progress,
		).toBe(1);
		await game.press("Done");
		expect(today()?.extras?.[0]?.physicalCheckIn).toEqual({
			energyLevel: 0,
			sleepQuality: 3,
			drankWaterToday: true,
			nourishedBodyToday: false,
		});
	});
});

describe("grounding", () => {
	test("gives each colour its time, and can be finished again after going back from the reward", async () => {
		const game = await openKit(SelfCareId.grounding);
		for (const colour of [
			"red",
			"orange",
			"yellow",
			"green",
			"blue",
			"purple",
		]) {
			await game.wait(1900);
			expect(screen.getByText(`Something ${colour}`)).toBeTruthy();
			expect(offers("Next")).toBe(false);
			await game.wait(100);
			await game.pressTwice("Next");
		}
		await game.back();
		expect(today()).toBeUndefined();
		await game.press("Next");
		await game.press("Done");
		expect(today()).toMatchObject({
			extras: [],
			selfCareKitMap: { [SelfCareId.grounding]: true },
		});
	});
});

describe("panic relief", () => {
	const shownLine = (lines: readonly PlovanMessage[]) =>
		plovanTextList(lines).findIndex((line) => screen.queryByText(line)) + 1;
	const kitSounds = (game: ScreenGame) =>
		game
			.recorded("sounds")
			.filter((file) => String(file).includes("panic-relief"));

	test("speaks the line shown, and moves on only when that recording ends", async () => {
		const play = vi.spyOn(HTMLMediaElement.prototype, "play");
		onTestFinished(() => play.mockRestore());
		const voice = () => play.mock.contexts.at(-1) as HTMLMediaElement;
		const game = await openKit(SelfCareId.panicRelief);
		await game.press(/Chad/);
		const first = voice();
		expect(first.src).toMatch(new RegExp(`ChadPanic${shownLine(chadLines)}$`));

		await game.press("NEXT");
		const second = shownLine(chadLines);
		await game.act(() => fireEvent.ended(first));
		expect(shownLine(chadLines)).toBe(second);
		await game.act(() => fireEvent.ended(voice()));
		expect(shownLine(chadLines)).not.toBe(second);

		await game.back();
		const stillLoaded = play.mock.contexts.map(
			(audio) => (audio as HTMLMediaElement).src,
		);
		expect(stillLoaded.join()).not.toContain("panic-relief");
	});

	test("with the audio off it is read at the player's pace, and asks after every seventh line", async () => {
		const game = await openKit(SelfCareId.panicRelief);
		await game.press("Audio on");
		await game.press(/Stacy/);
		const seen = new Set<number>();
		for (const verdict of ["No, keep going", "Yes, I feel better"]) {
			for (let line = 0; line < 7; line++) {
				seen.add(shownLine(stacyLines));
				await game.press("NEXT");
			}
			await answer(game, verdict);
		}
		expect(seen.size).toBe(14);
		expect(kitSounds(game)).toEqual([]);
		expect(game.route()).toBe("SelfCareReward");
	});
});

describe("the negative thought check", () => {
	test("keeps the distortions in the order of their first choice, also when the app ends", async () => {
		const game = await openKit(SelfCareId.negativeThoughtCheck);
		await game.type("Nobody likes me");
		await game.press("Next");
		for (const name of [
			/Mind reading/,
			/Mental filter/,
			/Magnification/,
			/Labeling/,
			/Mental filter/,
			/Magnification/,
			/Mental filter/,
		]) {
			await game.press(name, "checkbox");
		}
		await game.press("Next");
		await game.type("Some do ");
		await game.wait(1000);
		await game.restart();
		await game.goTo("SelfCareKit");
		await game.goTo("SelfCareShell", {
			selfCareId: SelfCareId.negativeThoughtCheck,
		});
		await game.press("Next");
		await game.press("Done");
		expect(game.route()).toBe("SelfCareKit");
		expect(today()?.extras?.[0]?.negativeThoughtCheck).toEqual({
			thought: "Nobody likes me",
			distortions: ["mindReading", "filter", "labeling"],
			reframe: "Some do ",
		});
	});
});

describe("the hope box", () => {
	function hidePage() {
		const hidden = vi
			.spyOn(document, "visibilityState", "get")
			.mockReturnValue("hidden");
		onTestFinished(() => hidden.mockRestore());
		document.dispatchEvent(new Event("visibilitychange"));
	}

	test.each<[string, (game: ScreenGame) => Promise<unknown>]>([
		["after a pause", (game) => game.wait(1000)],
		["when the kit closes", (game) => game.back()],
		["when the app goes to the background", (game) => game.act(hidePage)],
	])("saves what was typed %s", async (_, then) => {
		const game = await openKit(SelfCareId.hopeBox);
		await game.pressTwice("Nature");
		await game.type("Moss", "Write here...");
		expect(hopeBox()[0]?.body).toBe("");
		await then(game);
		expect(hopeBox()).toEqual([
			{ id: "nature", title: "Nature", emoji: "🌱", body: "Moss" },
		]);
	});

	test("a waiting save keeps what a sync brought, and doesn't bring a deleted entry back", async () => {
		const game = await openKit(SelfCareId.hopeBox);
		await game.press("Nature");
		await game.type("Moss", "Write here...");
		await game.act(() =>
			useWellnessStore.setState({
				hopeBox: hopeBox().map((entry) => ({ ...entry, title: "Outside" })),
			}),
		);
		await game.wait(1000);
		expect(hopeBox()).toMatchObject([{ title: "Outside", body: "Moss" }]);

		await game.act(() => screen.getByPlaceholderText("Write here...").focus());
		await game.type("Moss and rain", "Write here...");
		await game.press("Delete");
		await game.wait(1000);
		expect(hopeBox()).toEqual([]);
		expect(offers("Nature")).toBe(true);
	});
});

describe.each([
	{ kit: SelfCareId.vent, field: "vent", start: "The Skev" },
	{ kit: SelfCareId.overthinkTimer, field: "overthink", start: "Start" },
])("writing in the $field kit", ({ kit, field, start }) => {
	async function write(text: string) {
		const game = await openKit(kit);
		await game.press(start);
		await game.type(text.slice(0, 5));
		expect(offers("Done")).toBe(false);
		await game.type(text);
		await game.press("Done");
		await game.wait(600);
		return game;
	}

	test("outlasts the system's back and a closing of all screens, and is saved as typed", async () => {
		const game = await write(" Why? ");
		await game.back();
		await game.press("Stay");
		await game.press("Save 📖");
		await game.back();
		await game.press("Save 📖");
		await game.act(resetNavigation);
		await game.press("Stay");
		await game.press("Done");
		expect(game.stack()).toEqual(["Plovan", "SelfCareKit"]);
		expect(today()?.extras).toMatchObject([{ [field]: " Why? " }]);
	});

	test("outlasts the app's end, also on the reward, which is paid once", async () => {
		const game = await write("Why me?");
		await game.wait(1000);
		await game.restart();
		await game.goTo("SelfCareShell", { selfCareId: kit });
		await game.wait(600);
		await game.press("Save 📖");
		await game.restart();
		expect(today()).toBeUndefined();

		await game.goTo("SelfCareShell", { selfCareId: kit });
		await game.wait(600);
		await game.press("Save 📖");
		await game.press("Done");
		await game.restart();
		expect(today()?.extras).toMatchObject([{ [field]: "Why me?" }]);
		await game.goTo("SelfCareShell", { selfCareId: kit });
		expect(offers(start)).toBe(true);
	});

	test("once burnt is nowhere, though the kit counts", async () => {
		const game = await write("A secret");
		await game.wait(1000);
		expect(localStorage.getItem("drafts0")).toContain("secret");
		await game.press("Burn 🔥");
		await game.wait(2000);
		expect(
			JSON.stringify([
				game.params(),
				game.recorded("analytics"),
				document.body.textContent,
				{ ...localStorage },
			]),
		).not.toContain("secret");
		await game.back();
		await game.press("Done");
		await game.press("Done");
		expect(today()).toEqual({
			day: getDayString(),
			extras: [],
			selfCareKitMap: { [kit]: true },
		});
	});

	test("opens no reward for a player who left while it burnt", async () => {
		const game = await write("A secret");
		await game.press("Burn 🔥");
		await game.press("Go back");
		await game.press("Exit");
		await game.wait(3000);
		expect(game.stack()).toEqual(["Plovan", "SelfCareKit"]);
	});
});

test("the overthink timer rings once and lets the player write on; Exit asks only once", async () => {
	const game = await openKit(SelfCareId.overthinkTimer);
	await game.press("Start");
	await game.wait(16 * ONE_MINUTE);
	await game.type("Still going");
	expect(screen.getByText("00:00")).toBeTruthy();
	expect(
		game.recorded("sounds").filter((file) => file === soundFiles.timer),
	).toHaveLength(1);
	await game.press("Go back");
	await game.press("Exit");
	expect(game.route()).toBe("SelfCareKit");
});
