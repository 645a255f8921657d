import { expect, test } from "./fixtures";

test("to-dos are added, dragged into order, reminded of and crossed out", async ({
	game,
	page,
}) => {
	const texts = async () =>
		(await game.stored("wellness4")).todos?.map(({ text }) => text);
	const scheduled = () =>
		page.evaluate(() => localStorage.getItem("plovan.browser.notifications"));
	await game.open({ at: "2026-03-01T09:00" });
	await game.goTo("TodoList");

	await game.press("Add a to-do");
	await game.type("Call Gran");
	await game.press("Set Reminder");
	await page.getByLabel("Reminder time").fill("2026-03-01T18:30");
	await game.press("Confirm");
	await expect.poll(scheduled).toContain("Reminder: Call Gran");
	await game.press("Go back");

	await game.press("Add a to-do");
	await game.type("Water the fern");
	await page.goBack();
	await expect.poll(texts).toEqual(["Water the fern", "Call Gran"]);

	// Hovering waits until the row has come to rest.
	const fern = game.control("Water the fern");
	await fern.hover();
	const { x = 0, y = 0 } = (await fern.boundingBox()) ?? {};
	await page.mouse.down();
	await page.waitForTimeout(700);
	await page.mouse.move(x + 140, y + 130, { steps: 20 });
	await page.waitForTimeout(300);
	await page.mouse.up();
	await expect.poll(texts).toEqual(["Call Gran", "Water the fern"]);
	expect(await game.route()).toBe("TodoList");

	await page.clock.fastForward("06:00");
	await page.getByRole("checkbox", { name: "Cross out Call Gran" }).click();
	await expect.poll(scheduled).not.toContain("Call Gran");
	await game.reload();
	expect((await game.stored("wellness4")).history?.[0]).toMatchObject({
		day: "2026-03-01",
		dailyTodoPoints: 30,
	});
});
