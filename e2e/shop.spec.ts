import { ItemId } from "../src/data/itemIds";
import { weekPets } from "../tools/worlds";
import { expect, test } from "./fixtures";

test("a food sells out, a hat is bought, worn and taken off, and new goods cost more each time", async ({
	game,
	page,
}) => {
	const hat = ItemId["Wizard hat"];
	await game.open({
		at: "2026-03-01T09:00",
		main2: { sm: 1000, items: [] },
		shop3: {
			itemIds: [ItemId["Snow cone"], ItemId["Bowl of rice"], hat, ItemId.Duck],
			lastRefresh: "2026-03-01T08:00:00.000Z",
		},
	});
	const main = () => game.stored("main2");
	await game.openMenu();
	await game.press("Shop");
	const offer = await game.control(/^Snow cone/).innerText();
	const [supply = 0, price = 0] = offer.match(/\d+/g)?.map(Number) ?? [];

	await game.reload();
	await game.goTo("ItemShop");
	await game.press(`Snow cone ${supply} in stock ${price}sm`);
	for (let i = 0; i < supply; i++) await game.press("Buy");
	await expect(game.control("Buy")).toBeDisabled();
	await game.back();
	await expect(game.control(/^Snow cone 0 in stock/)).toBeDisabled();
	await game.press(/^Wizard hat/);
	await game.press("Buy");
	await game.back();
	await game.press("free shop refresh");
	// So soon after, a press counts as the second tap of a double one.
	await page.waitForTimeout(600);
	await game.press("10sm shop refresh");
	await expect(game.control("20sm shop refresh")).toBeVisible();
	await expect
		.poll(main)
		.toMatchObject({ sm: 1000 - supply * price - 100 - 10 });
	await game.back();

	async function dress(card: RegExp) {
		const pet = (await game.stored("pets0")).pets.find(
			({ id }) => id === weekPets.friend.id,
		);
		await game.goTo("CustomizePet", { pet: pet ?? weekPets.friend });
		await game.press(card, "radio");
		await game.press("Done");
		await expect.poll(game.stack).toEqual(["Plovan"]);
	}
	const worn = page.locator(
		'img[src*="wizard_hat"], image[href*="wizard_hat"]',
	);
	const cones = { itemId: ItemId["Snow cone"], quantity: supply };
	await dress(/^Wizard hat/);
	await game.reload();
	await expect(worn).toHaveCount(1);
	expect((await main()).items).toEqual([cones]);
	await dress(/^none/);
	await expect(worn).toHaveCount(0);
	await expect
		.poll(main)
		.toMatchObject({ items: [{ itemId: hat, quantity: 1 }, cones] });
});
