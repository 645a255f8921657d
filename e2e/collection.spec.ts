/*
 * Checks the list of pets and the pager behind it, partly in a world of a thousand pets. What to
 * expect is read from the pets0 store, and what is drawn is read from the page, so no pet's level
 * is written down here. Swipes and taps use fixed pixels and pauses, which count on a page 390
 * pixels wide.
 */
import { expect, test } from "./fixtures";

test("among a thousand pets the pager opens on the one pressed and follows the list's order", async ({
	game,
	page,
}) => {
	await game.open("thousand");
	await game.goTo("ViewNimbrels");
	await game.press(/^Sort by/);
	await game.press("Level");
	await expect.poll(game.route).toBe("ViewNimbrels");
	await game.press("Search");
	await game.type("Joy");
	await expect(page.getByRole("button", { name: /^Momo / })).toBeHidden();

	// Highest level first. The sort is stable, so pets of equal level keep their stored order, and
	// the list has to agree with that too.
	const joys = (await game.stored("pets0")).pets
		.filter(({ name }) => name === "Joy")
		.sort((a, b) => b.level - a.level);
	// Skips four, so these are the fifth and sixth Joy. A pager that just opened at its first page
	// would fail.
	const [pressed, next] = joys.slice(4);
	await game.control(`Joy Lv${pressed?.level}`).first().click();
	await expect.poll(game.params).toMatchObject({ filter: { name: "joy" } });

	// The star in the top right corner belongs to the page that shows.
	const starred = async () =>
		(await game.stored("pets0")).pets
			.filter((pet) => pet.favorite)
			.map(({ level }) => level)
			.sort();
	// A page that is still turning could take the tap for the wrong pet, so it gets 800 ms to
	// settle.
	const star = async () => {
		await page.waitForTimeout(800);
		await page.mouse.click(351, 54);
	};
	await star();
	await expect.poll(starred).toEqual([pressed?.level]);
	await page.mouse.move(340, 250);
	await page.mouse.down();
	await page.mouse.move(40, 250, { steps: 8 });
	await page.mouse.up();
	await star();
	await game.reload();
	// Without a comparator `sort` compares numbers as text, 10 before 9. Both sides are sorted
	// that way, so they still match.
	expect(await starred()).toEqual([pressed?.level, next?.level].sort());
});

test("a late one of a thousand pets opens on its own page, and the pager goes on from there", async ({
	game,
	page,
}) => {
	await game.open("thousand");
	const { pets } = await game.stored("pets0");
	const pageOf = (place: number) => game.control(`Rename ${pets[place]?.name}`);
	await game.goTo("ViewPet", { petId: pets[756]?.id ?? "", filter: {} });
	// A trial click presses nothing. It waits until the page is in place and can be touched.
	await pageOf(756).click({ trial: true });
	await page.mouse.move(200, 300);
	// A hundred pages of 390 pixels back: 756 - 100 = 656.
	await page.mouse.wheel(-390 * 100, 0);
	await expect(pageOf(656)).toBeVisible();
	await page.waitForTimeout(800);
	await page.mouse.wheel(-390, 0);
	await expect(pageOf(655)).toBeVisible();
});

test("the list comes back where it was left", async ({ game, page }) => {
	await game.open("thousand");
	await game.goTo("ViewNimbrels");
	const pet = (await game.stored("pets0")).pets[135];
	const tile = game.control(`${pet?.name} Lv${pet?.level}`);
	// While the screen comes in, the wheel would turn the world beneath.
	await game
		.control(/ Lv\d+$/)
		.first()
		.click({ trial: true });
	await page.mouse.move(200, 400);
	await page.mouse.wheel(0, 5800);
	await tile.click();
	await expect.poll(game.route).toBe("ViewPet");
	// Without this wait the last check could pass on the list as it was before the pet opened.
	await expect(tile).toBeHidden();
	await game.back();
	await expect(tile).toBeInViewport();
});

test("a discovery's grid opens at the row of what is new", async ({ game }) => {
	await game.open();
	await game.goTo("NewVivid", { speciesId: 3, stage: 2, vivid: 40 });
	// `\D` keeps out longer numbers that end the same way, such as 151.
	await expect(game.control(/\D ?51$/)).toBeInViewport({ ratio: 0.9 });
});

test("a list over the world follows the window's size", async ({
	game,
	page,
}) => {
	await game.open();
	await game.goTo("ViewNimbrels");
	const { name, level } = (await game.stored("pets0")).pets[0] ?? {};
	const tileHeight = async () =>
		(await game.control(`${name} Lv${level}`).boundingBox())?.height;
	const before = await tileHeight();
	await page.setViewportSize({ width: 600, height: 844 });
	await expect.poll(tileHeight).toBeGreaterThan(before ?? 0);
});
