import { expect, test, vi } from "vitest";
import { QuestId } from "#/data/ids";
import { ItemId } from "#/data/itemIds";
import { changePet } from "#/game/pets/petRecords";
import { useActivePetStore } from "#/state/activePets";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { usePetStore } from "#/state/pets";
import { renderScreen, screen, weekPets } from "#/testing/renderScreen";

const build = vi.hoisted(() => ({ bookShopUrl: "" }));
vi.mock("#/platform/buildSettings", async (original) => ({
	...(await original()),
	get bookShopUrl() {
		return build.bookShopUrl;
	},
}));

const hat = ItemId["Top hat"];
const leaf = ItemId.Leaf;
const main = () => useMainStore.getState();
const quest = (id: QuestId) =>
	useGeneralStore.getState().questProgress[id]?.progress;

test("a double press buys the last one once", async () => {
	const offer = { itemId: leaf, price: 50, supply: 1 };
	const game = await renderScreen("BuyItem", offer, {
		main2: { sm: 250, items: [] },
	});
	await game.pressTwice("Buy");
	expect(main()).toMatchObject({
		sm: 200,
		items: [{ itemId: leaf, quantity: 1 }],
	});
	screen.getByText("0 in stock");
	screen.getByText("Purchased 1");
	expect(quest(QuestId.buyFromShop)).toBe(1);
});

test.each([
	["Top hat", 300, "You don't have enough skev matter."],
	["Duck", 0, "Not enough zolt gems."],
	["Memory drive", 200, "Not enough zolt gems."],
] as const)(
	"%s beyond the player's means says so and changes nothing",
	async (name, price, told) => {
		const game = await renderScreen("BuyItem", {
			itemId: ItemId[name],
			price,
			supply: 1,
		});
		const before = main();
		await game.press("Buy");
		expect(game.alert()).toContain(told);
		expect(main()).toBe(before);
		expect(quest(QuestId.buyFromShop)).toBeUndefined();
	},
);

test("the second tap of a double one pays for no new goods", async () => {
	const game = await renderScreen("ItemShop", undefined, {
		main2: { sm: 100 },
	});
	await game.press("free shop refresh");
	await game.press(/shop refresh$/);
	expect(main().sm).toBe(100);
	await game.wait(500);
	await game.press(/shop refresh$/);
	expect(main().sm).toBe(90);
});

test("a memory drive makes room, again and again, and is no item", async () => {
	const game = await renderScreen("ItemShop", undefined, {
		main2: { zg: 400, items: [] },
	});
	expect(screen.queryByRole("link")).toBeNull();
	// The gem is only drawn, so a screen reader is told of it.
	await game.press("Memory drive 200 gems");
	await game.pressTwice("Buy");
	expect(main()).toMatchObject({
		zg: 0,
		sm: 240,
		bonusPetLimit: 100,
		items: [],
	});
});

test("the shop beside a meal has only food, and a book's banner that closes for good", async () => {
	build.bookShopUrl = "https://books.example";
	const game = await renderScreen("ItemShopModal", { showMushrooms: true });
	expect(screen.getAllByText(/in stock$/)).toHaveLength(2);
	screen.getByText("Dream reaper");
	expect(screen.queryByText("Memory drive")).toBeNull();
	const open = vi.spyOn(window, "open").mockReturnValue(null);
	await game.press(/^Nimbrel Lorrim/, "link");
	expect(open.mock.lastCall?.[0]).toBe(build.bookShopUrl);
	await game.press("Hide this banner");
	expect(screen.queryByRole("link")).toBeNull();
	expect(useGeneralStore.getState().hideBanner.book).toBe(true);
	build.bookShopUrl = "";
});

const { id: petId } = weekPets.friend;
const hatsOfBothCopies = () =>
	[usePetStore, useActivePetStore].map(
		(store) => store.getState().pets.find(({ id }) => id === petId)?.headItemId,
	);

/** Pudding wears the only top hat, and two leaves are in the bag. */
async function openWardrobe() {
	const pet = { ...weekPets.friend, headItemId: hat };
	const game = await renderScreen(
		"CustomizePet",
		{ pet },
		{ main2: { items: [{ itemId: leaf, quantity: 2 }] } },
	);
	await game.act(() => changePet(petId, { headItemId: hat }));
	return game;
}

test("the cards count what will be left, and Done swaps once for both copies of the pet", async () => {
	const game = await openWardrobe();
	screen.getByRole("radio", { name: "Top hat 0", checked: true });
	await game.press("Leaf 2", "radio");
	screen.getByRole("radio", { name: "Top hat 1" });
	screen.getByRole("radio", { name: "Leaf 1", checked: true });
	await game.pressTwice("Done");
	expect(main().items).toEqual([
		{ itemId: leaf, quantity: 1 },
		{ itemId: hat, quantity: 1 },
	]);
	expect(hatsOfBothCopies()).toEqual([leaf, leaf]);
	expect(quest(QuestId.PutCosmeticOnPet)).toBe(1);
	expect(game.stack()).toEqual(["Plovan"]);
});

test.each([
	["took the leaves", () => main().set({ items: [] }), [], [hat, hat]],
	[
		"took the hat off",
		() => changePet(petId, { headItemId: undefined }),
		[{ itemId: leaf, quantity: 1 }],
		[leaf, leaf],
	],
	[
		"took the pet",
		() => {
			usePetStore.getState().set({ pets: [weekPets.starter] });
			useActivePetStore.getState().set({ pets: [] });
		},
		[{ itemId: leaf, quantity: 2 }],
		[undefined, undefined],
	],
])(
	"no item is made or lost after a sync that %s",
	async (_, sync, items, hats) => {
		const game = await openWardrobe();
		await game.press("Leaf 2", "radio");
		await game.act(sync);
		await game.press("Done");
		expect(main().items).toEqual(items);
		expect(hatsOfBothCopies()).toEqual(hats);
	},
);
