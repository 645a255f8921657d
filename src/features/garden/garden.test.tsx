/*
 * Plays the garden's screens as a player would, by pressing buttons, and then checks the stores,
 * the route and the alerts. Each test begins with `renderScreen`, which takes a route, its params
 * and, where needed, the saved state to start from. Purchases are pressed twice in quick
 * succession, since a double tap must be charged only once.
 */
import { expect, test } from "vitest";
import { BgId, PlantId } from "#/data/ids";
import { getVividName, plovanTextList } from "#/i18n";
import { useMainStore } from "#/state/main";
import { usePetLogStore } from "#/state/petLog";
import { usePlantStore } from "#/state/plants";
import { renderScreen, screen, within } from "#/testing/renderScreen";
import { readActivePlant } from "./activePlant";
import { petLetters } from "./letter/letters";

const plantId = PlantId["Tree of Life"];
/**
 * A function, not a constant, so that each check reads the store as it is at that moment.
 */
const main = () => useMainStore.getState();
/**
 * Several cards carry buttons of the same name, so the search is limited to the group that bears
 * the card's name.
 */
const buttonOf = (card: string, name: string | RegExp) =>
	within(screen.getByRole("group", { name: card })).getByRole("button", {
		name,
	});

test("a double tap grows a plant by one stage, also when the next is within reach", async () => {
	const plant = { plantId, level: 10, xp: 0, stage: 1, nextVividSeed: "" };
	const game = await renderScreen(
		"ViewActivePlant",
		{ plantId },
		{
			main2: { sm: 150 },
			plants0: { activePlants: [null, plant, null] },
		},
	);
	// These three quick presses count as one growth, from stage 1 to 2 for 50 of the 150 `sm`. The
	// remaining 100 would pay for the next stage, so lack of money is not what stops them. After
	// the wait, one press spends that 100.
	await game.pressTwice(/Grow your plant/);
	await game.press(/Grow your plant/);
	expect([readActivePlant(plantId)?.stage, main().sm]).toEqual([2, 100]);
	await game.wait(600);
	await game.press(/Grow your plant/);
	expect(main().sm).toBe(0);
	// A plant without a vivid is logged under -1, because 0 is taken by a real vivid.
	expect(usePetLogStore.getState().plantLog[plantId]).toEqual({
		[-1]: { count: 0, stage: 3 },
	});
	screen.getByRole("button", { name: "Locked until level 15" });

	// The plant vanishes while its screen is open, which must lead to a message and not a crash.
	await game.act(() => usePlantStore.getState().putAway(plantId));
	screen.getByText("Could not find plant.");
});

test("a switch of vivid is paid once, and vivid 0 is a vivid", async () => {
	const game = await renderScreen(
		"ChangePlantVivid",
		{ plantId },
		{
			main2: { sm: 299 },
			petlog: { plantLog: { [plantId]: { 0: { count: 1, stage: 1 } } } },
		},
	);
	// Each switch costs 100, so 299 falls to 199 and then 99. That is one short of a third switch,
	// which the end of the test sees refused. "Default" stands for having no vivid, hence
	// undefined and not 0.
	for (const [name, vivid, sm] of [
		[getVividName(0), 0, 199],
		["Default", undefined, 99],
	] as const) {
		await game.pressTwice(name);
		await game.press("Confirm");
		expect([readActivePlant(plantId)?.vivid, main().sm]).toEqual([vivid, sm]);
		expect([game.alert(), game.route()]).toEqual([undefined, "Plovan"]);
		await game.goTo("ChangePlantVivid", { plantId });
	}
	await game.press("Default");
	expect(game.alert()).toContain("Not enough skev matter.");
});

test("a plant that was put away comes back as it was", async () => {
	// `idx` is the slot that the inventory was opened for. The umbrella tree starts in slot 2 and
	// the tree of life in slot 1.
	const game = await renderScreen("PlantInventory", { idx: 2 });
	const umbrella = readActivePlant(PlantId["Umbrella Tree"]);
	await game.pressTwice(buttonOf("Umbrella Tree", "Put away"));
	expect(usePlantStore.getState().myPlants).toEqual([umbrella]);

	await game.goTo("PlantInventory", { idx: 1 });
	await game.pressTwice(buttonOf("Umbrella Tree", "Replace Tree of Life"));
	const { activePlants, myPlants } = usePlantStore.getState();
	// The umbrella tree comes back into slot 1 with the values it had before, and slot 2 stays
	// empty. The plant it replaced moves to the inventory with its stage kept.
	expect(activePlants.slice(1)).toEqual([umbrella, null]);
	expect(myPlants).toMatchObject([{ plantId, stage: 3 }]);
});

test("a terrain is paid once, from what the player has when they confirm", async () => {
	const game = await renderScreen("TerrainMenu", undefined, {
		main2: { zg: 1600 },
	});
	await game.wait(1000);
	await game.pressTwice(buttonOf("Dragon City Beach", /Unlock for/));
	await game.press("Unlock");
	// 1600 less one price of 800. `bgId` is still null, since buying a terrain does not move the
	// player there.
	const bought = { zg: 800, bgs: [BgId.DragonCityBeach], bgId: null };
	expect(main()).toMatchObject(bought);

	await game.press(buttonOf("Something Park South", /Unlock for/));
	// The gems drop to 799 while the question is open, one short of the price. A check made only
	// when the dialog opened would let the purchase through.
	await game.act(() => main().set({ zg: 799 }));
	await game.press("Unlock");
	expect(game.alert()).toContain("Not enough gems.");
	expect(main()).toMatchObject({ ...bought, zg: 799 });

	await game.press("OK");
	await game.press("Relocate");
	expect([main().bgId, game.route()]).toEqual([BgId.DragonCityBeach, "Plovan"]);
});

test("the starter's own world is named like the terrain that others buy", async () => {
	await renderScreen("TerrainMenu", undefined, { language: "de" });
	screen.getByRole("group", { name: "Angst-Startwelt" });
});

test("the letter and its writer stay until the visitors change", async () => {
	const game = await renderScreen("PetLetter");
	// The parent of the "FROM" line holds writer and letter together, so comparing its text covers
	// both.
	const read = () => screen.getByText(/^FROM /).parentElement?.textContent;
	const first = read();
	// The text must end with exactly one of the listed letters, which shows that a real one was
	// drawn.
	expect(
		plovanTextList(petLetters).filter((it) => first?.endsWith(it)),
	).toHaveLength(1);
	await game.back();
	await game.goTo("PetLetter");
	expect(read()).toBe(first);
});
