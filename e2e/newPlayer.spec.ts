import { TutProgress } from "../src/data/ids";
import { worlds } from "../tools/worlds";
import { expect, test } from "./fixtures";

test("a new player comes from the title into a world with their creature", async ({
	page,
}) => {
	test.setTimeout(90_000);
	const press = (name: string) => page.getByRole("button", { name }).click();
	const choose = (name: string) => page.getByRole("radio", { name }).click();
	const asked = (question: string) =>
		expect(page.getByRole("heading", { name: question })).toBeVisible();

	await page.goto("/");
	await press("Start");
	for (const starter of ["Anxious", "Sad", "Anger"]) await press(starter);
	await press("Are there any others?");
	await press("I choose Envy");
	await page.getByPlaceholder("Your pet's name").fill("Pip");
	await press("Next");
	await expect(page.getByText("Pip", { exact: true })).toBeVisible();
	await press("Continue");

	await choose("25-34");
	await asked("What is your gender?");
	await choose("Female");
	await press("Go back");
	await asked("How old are you?");
	// Longer than an answer takes to lead on: the way back has called it off.
	await page.waitForTimeout(600);
	await asked("How old are you?");
	await choose("18-24");
	await choose("Prefer not to say");
	await asked("How did you hear about Nimbrel?");

	await page.reload();
	await asked("How did you hear about Nimbrel?");
	await choose("Friends/family");
	await choose("A few days a month");
	await choose("Very happy");
	for (const reason of ["The task is boring", "Breaking bad habits"]) {
		await expect(page.getByRole("button", { name: "Next" })).toHaveCount(0);
		await page.getByRole("checkbox", { name: reason }).click();
		await press("Next");
	}

	await asked("Generating your self-care plan...");
	const card = page.getByText("creatures like your friend, Pip.");
	await expect(card).toBeVisible({ timeout: 20_000 });
	await card.tap();
	await expect(card).toHaveCount(0);
	await expect(page.getByText("Tutorial: Check in")).toBeVisible();
	const creature = page.getByRole("button", { name: "Pip" });
	const body = creature.locator('svg[viewBox="0 0 200 200"] path').first();
	const pose = () => body.getAttribute("d");
	const first = await pose();
	await expect.poll(pose).not.toBe(first);
});

test("the tutorial ends with an offer of reminders", async ({ page }) => {
	const world = worlds.started();
	const main = JSON.parse(world.main2 ?? "");
	main.state.tutProgress = TutProgress.outro;
	await page.addInitScript(
		(documents) => {
			for (const [name, text] of Object.entries(documents)) {
				localStorage.setItem(name, text);
			}
		},
		{ ...world, main2: JSON.stringify(main) },
	);
	await page.goto("/");
	await page.getByText("Get reminders to check in").tap();
	await page.getByText("You're all good to go.").tap();
	await expect(
		page.getByRole("button", { name: "Me", exact: true }),
	).toBeVisible();
	await expect(page.getByText("Tutorial:")).toHaveCount(0);
	const scheduled = await page.evaluate(
		() => JSON.parse(localStorage["plovan.browser.notifications"]).length,
	);
	expect(scheduled).toBe(7);
});

test("double taps and Back lead a hurried player past nothing", async ({
	page,
}) => {
	const button = (name: string) => page.getByRole("button", { name });
	await page.goto("/");
	await button("Start").dblclick();
	for (const starter of ["Anger", "Sad", "Anxious"]) {
		await button(starter).click();
	}
	await button("Are there any others?").dblclick();
	await button("I choose Envy").click();
	await expect(page.getByPlaceholder("Your pet's name")).toBeFocused();
	// The first back leaves the text field.
	for (const _ of [1, 2]) await page.keyboard.press("Escape");
	await expect(button("Take me back")).toBeVisible();
	await button("I choose Envy").click();
	await button("Next").dblclick();
	await button("Continue").dblclick();
	await expect(page.getByRole("radio", { name: "Under 18" })).toBeVisible();
	await expect(page.getByRole("radio", { checked: true })).toHaveCount(0);
});

test("a phone that may know the player looks first and then lets them choose", async ({
	page,
}) => {
	await page.addInitScript(() => {
		Object.assign(globalThis, {
			plovanAnswers: {
				restoreCredentials: { available: true, searching: 1500 },
			},
		});
	});
	await page.goto("/");
	await expect(page.getByRole("progressbar")).toBeVisible();
	await expect(page.getByRole("button", { name: "Start" })).toHaveCount(0);
	await expect(page.getByRole("button", { name: "Start" })).toBeVisible();
	await expect(page.getByRole("progressbar")).toHaveCount(0);
});
