import { expect, test } from "./fixtures";

test("a new player comes from the title into a world with their creature", async ({
	game,
	page,
}) => {
	/** Also waits until the last question has left. */
	const asked = (question: string) =>
		expect(page.getByRole("heading")).toHaveText([question]);

	await game.open("none");
	await expect(page.getByText("Nimbrel Plovan").first()).toBeVisible();
	await game.press("Start");
	for (const starter of ["Anxious", "Sad", "Anger"]) await game.press(starter);
	await game.press("Are there any others?");
	await game.press("I choose Envy");
	await game.type("Pip");
	await game.press("Next");
	await expect(page.getByText("Pip", { exact: true })).toBeVisible();
	await game.press("Continue");

	await game.press("25-34");
	await asked("What is your gender?");
	await game.press("Go back");
	await asked("How old are you?");
	await game.press("18-24");
	await game.press("Prefer not to say");
	await asked("How did you hear about Nimbrel?");

	await game.reload();
	await asked("How did you hear about Nimbrel?");
	await game.press("Friends/family");
	await game.press("A few days a month");
	await game.press(/Very happy/);
	for (const reason of ["The task is boring", "Breaking bad habits"]) {
		await expect(game.control("Next")).toHaveCount(0);
		await game.press(reason);
		await game.press("Next");
	}

	await asked("Generating your self-care plan...");
	const card = page.getByText("creatures like your friend, Pip.");
	await expect(card).toBeVisible({ timeout: 20_000 });
	await card.tap();
	await expect(card).toHaveCount(0);
	await expect(page.getByText("Tutorial: Check in")).toBeVisible();
	const creature = game.control("Pip");
	const body = creature.locator('svg[viewBox="-25 -25 250 250"] path').first();
	const pose = () => body.getAttribute("d");
	const first = await pose();
	await expect.poll(pose).not.toBe(first);
});

test("double taps and Back lead a hurried player past nothing", async ({
	game,
	page,
}) => {
	await game.open("none");
	await game.control("Start").dblclick();
	for (const starter of ["Anger", "Sad", "Anxious"]) {
		await game.press(starter);
	}
	await game.control("Are there any others?").dblclick();
	await game.press("I choose Envy");
	await expect(page.getByPlaceholder("Your pet's name")).toBeFocused();
	// The first back leaves the text field.
	for (const _ of [1, 2]) await game.back();
	await expect(game.control("Take me back")).toBeVisible();
	await game.press("I choose Envy");
	await game.control("Next").dblclick();
	await game.control("Continue").dblclick();
	await expect(page.getByRole("radio", { name: "Under 18" })).toBeVisible();
	await expect(page.getByRole("radio", { checked: true })).toHaveCount(0);
});

test("a phone that may know the player looks first and then lets them choose", async ({
	game,
	page,
}) => {
	await game.launch({
		from: "none",
		answers: { restoreCredentials: { available: true, searching: 1500 } },
	});
	await expect(page.getByRole("progressbar")).toBeVisible();
	await expect(game.control("Start")).toHaveCount(0);
	await expect(game.control("Start")).toBeVisible();
	await expect(page.getByRole("progressbar")).toHaveCount(0);
});
