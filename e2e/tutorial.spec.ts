/*
 * Checks both ends of the tutorial: what a new world allows at first, and how the last step hands
 * over to the normal game. Both tests begin with the saved state "started", and the second moves
 * it on by overriding `tutProgress`.
 */
import { TutProgress } from "../src/data/ids";
import { expect, test } from "./fixtures";

test("the starter is the first to visit a new world", async ({ game }) => {
	await game.open("started");
	await expect.poll(game.route).toBe("TutCard");
	await game.back();
	// The tree is there but locked, whereas the next two controls must be missing altogether.
	await expect(game.control("Tree of Life")).toBeDisabled();
	await expect(game.control("Battle")).toHaveCount(0);
	await expect(game.control("Me")).toHaveCount(0);
	await game.press("Momo");
	await expect.poll(game.route).toBe("PetCheckIn");
});

test("the tutorial ends with an offer of reminders", async ({ game, page }) => {
	await game.open({
		from: "started",
		main2: { tutProgress: TutProgress.outro },
	});
	await page.getByText("Get reminders to check in").tap();
	await page.getByText("You're all good to go.").tap();
	await expect(game.control("Me")).toBeVisible();
	await expect(page.getByText("Tutorial:")).toHaveCount(0);
	const scheduled = await page.evaluate(
		() => JSON.parse(localStorage["plovan.browser.notifications"]).length,
	);
	expect(scheduled).toBe(7);
});
