/*
 * Drives the to-do screen through the shared `game` fixture and judges the outcome mostly by what
 * the app has stored, not by what it draws. Each test opens the game at a fixed time and reads the
 * `wellness4` state back as a short list of texts or ids. Dragging is done with raw mouse steps,
 * press, wait, move, wait and release, because the waits are part of the gesture.
 */
import { expect, test } from "./fixtures";

test("to-dos are added, dragged into order, reminded of and crossed out", async ({
	game,
	page,
}) => {
	const texts = async () =>
		(await game.stored("wellness4")).todos?.map(({ text }) => text);
	// Gives the raw stored string, which the checks search for the to-do's text instead of parsing
	// it.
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
	// Leaves through the browser's history instead of a button, and the typed text must be kept
	// all the same. The newer to-do then stands first.
	await page.goBack();
	await expect.poll(texts).toEqual(["Water the fern", "Call Gran"]);

	// Hovering waits until the row has come to rest.
	const fern = game.control("Water the fern");
	await fern.hover();
	const { x = 0, y = 0 } = (await fern.boundingBox()) ?? {};
	await page.mouse.down();
	// A long press lifts the row, so the pointer has to rest before it moves.
	await page.waitForTimeout(700);
	await page.mouse.move(x + 140, y + 130, { steps: 20 });
	await page.waitForTimeout(300);
	await page.mouse.up();
	await expect.poll(texts).toEqual(["Call Gran", "Water the fern"]);
	// Letting go of a dragged row must not count as a press on it, which would open the to-do.
	expect(await game.route()).toBe("TodoList");

	// Two fields mean minutes and seconds, so it is now about 09:06. The reminder for 18:30 is
	// still ahead, and only crossing out can explain its disappearance.
	await page.clock.fastForward("06:00");
	await page.getByRole("checkbox", { name: "Cross out Call Gran" }).click();
	await expect.poll(scheduled).not.toContain("Call Gran");
	await game.reload();
	expect((await game.stored("wellness4")).history?.[0]).toMatchObject({
		day: "2026-03-01",
		dailyTodoPoints: 30,
	});
});

test("among many to-dos the last one opens, and a drop keeps those that aren't drawn yet", async ({
	game,
	page,
}) => {
	// Ids equal places, so the stored order reads as plain numbers.
	const todos = Array.from({ length: 80 }, (_, place) => ({
		id: `${place}`,
		text: `Task ${place}`,
		createdAt: "2026-02-01T09:00:00.000Z",
		crossedOutAt: "",
		remindAt: "",
		dailyRecurring: false,
		remindPushToken: "",
	}));
	const order = async () =>
		(await game.stored("wellness4")).todos?.map(({ id }) => Number(id));
	const inOrder = todos.map((_, place) => place);
	await game.open({ at: "2026-03-01T09:00", wellness4: { todos } });
	await game.goTo("TodoList");
	// Proves that some rows aren't drawn; otherwise the drop below would show nothing about them.
	expect(await page.getByText(/^Task/).count()).toBeLessThan(80);

	const first = game.control("Task 0");
	const { x = 0, y = 0 } = (await first.boundingBox()) ?? {};
	// Rows can be lifted once all have been measured.
	await expect(async () => {
		await first.hover();
		await page.mouse.down();
		await page.waitForTimeout(700);
		await page.mouse.move(x + 140, y + 100, { steps: 20 });
		await page.waitForTimeout(300);
		await page.mouse.up();
		// Tasks 0 and 1 change places, and the other 78 must follow in their old order.
		expect(await order()).toEqual([1, 0, ...inOrder.slice(2)]);
	}).toPass();

	const last = game.control("Task 79");
	await expect(async () => {
		// The list may grow as it is scrolled, so one turn of the wheel need not reach the end.
		// The short timeout below brings the next turn soon.
		await page.mouse.wheel(0, 3000);
		await expect(last).toBeInViewport({ timeout: 100 });
	}).toPass();
	await last.click();
	await expect(page.getByRole("textbox")).toHaveValue("Task 79");
});
