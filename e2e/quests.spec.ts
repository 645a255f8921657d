import { ItemId } from "../src/data/itemIds";
import { weekPets } from "../tools/worlds";
import { expect, test } from "./fixtures";

test("a fed pet completes a quest, a kept one the event's day, and the server's clock opens the next", async ({
	game,
	page,
	server,
}) => {
	await game.open({
		at: "2026-03-03T12:00:00Z",
		main2: { items: [{ itemId: ItemId["Bowl of rice"], quantity: 1 }] },
	});
	await game.press("Me");
	// The Tab key leaves out the tabs beside the one in view.
	await game.control("Pet menu").focus();
	await page.keyboard.press("Tab");
	await expect(game.control("Close")).toBeFocused();
	await page.getByRole("tab", { name: "Quests" }).click();
	await expect(game.control("Go").first()).toBeInViewport({ ratio: 1 });
	// A press counts while a swipe still comes to rest, and its screen stays open.
	await page.mouse.move(30, 400);
	await page.mouse.down();
	await page.mouse.move(340, 400, { steps: 8 });
	await page.mouse.up();
	await page.getByText("FEED", { exact: true }).dispatchEvent("click");
	await expect(page.locator('[role="tab"]').first()).toHaveAttribute(
		"aria-selected",
		"true",
	);
	await game.press(/^Bowl of rice/);
	await game.back();
	await expect(page.getByTestId("quest-waits")).toBeVisible();
	await page.getByRole("tab", { name: "Quests" }).click();
	// Scrolling to a button of a tab that still slides in would cancel its press.
	await expect(game.control("Claim")).toBeInViewport({ ratio: 1 });
	await game.press("Claim");
	await expect
		.poll(async () => (await game.stored("general2")).dailyQuestScore)
		.toBe(20);
	await game.back();

	await game.goTo("KeepPetDecision", { petId: weekPets.wild.id });
	await game.press("Befriend");
	await game.press("Done");
	await expect
		.poll(async () => (await game.stored("general2")).mEventProgress)
		.toBe(1);
	await game.reload();
	await expect(page.getByTestId("gift-waits")).toBeVisible();
	await game.press("Monthly Event");
	await game
		.control(/^Claim/)
		.first()
		.click();
	await game.press("Done");
	await expect(game.control(/^Claim/)).toHaveCount(1);

	await server.order("/clock", {
		offsetMs: Date.parse("2026-03-04T07:30:00Z") - Date.now(),
	});
	await game.leaveAndReturn();
	await expect(page.getByText("Day 2", { exact: true })).toBeVisible();

	// Rows are recycled, and each must take its new day, also where the gifts are alike.
	const days = page.getByText("DAY", { exact: true }).locator("+ *");
	await page.mouse.move(195, 600);
	for (const day of [9, 17, 25]) {
		await page.mouse.wheel(0, 1600);
		const inView = [day, day + 1, day + 2].map(String);
		await expect
			.poll(() => days.allTextContents())
			.toEqual(expect.arrayContaining(inView));
	}
});
