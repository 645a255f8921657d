/*
 * Checks what the self-care kits store and what they don't. Both tests type a text, restart the
 * game and then look at the wellness4 store or the journal, so only what reached the device
 * counts.
 */
import { expect, test } from "./fixtures";

test("a saved writing reaches today's entry, and a burnt one is stored nowhere", async ({
	game,
	page,
}) => {
	await game.open({ wellness4: { history: [] } });
	await game.goTo("SelfCareKit");
	await game.press("Deep dive");
	// Both kits take the same path and differ only in the last choice, which decides whether the
	// text is kept.
	for (const [kit, start, text, fate] of [
		[/Vent retreat/, "Cozy room", "Words to burn", "Burn 🔥"],
		[/Overthink timer/, "Start", "Words to keep", "Save 📖"],
	] as const) {
		await game.press(kit);
		await game.press(start);
		await game.type(text);
		await page.getByRole("textbox").blur();
		await game.back();
		// Going back asks first. After staying, the text must still be there to be burnt or saved.
		await game.press("Stay");
		await game.press("Done");
		await game.press(fate);
		await expect.poll(game.route).toBe("SelfCareReward");
		await game.press("Done");
		await expect.poll(game.route).toBe("SelfCareKit");
	}
	await game.reload();
	// Searches the whole store as text, so the words would be found in whatever field they had
	// ended up.
	expect(JSON.stringify(await game.stored("wellness4"))).not.toContain(
		"to burn",
	);
	await game.goTo("JournalTabs");
	await expect(page.getByText("Words to keep").last()).toBeVisible();
	// The burnt writing still leaves the kit's name in the journal.
	await expect(page.getByText("Vent retreat").last()).toBeVisible();
});

test("the hope box keeps what was typed the moment before the app closed", async ({
	game,
	page,
}) => {
	await game.open({ wellness4: { hopeBox: [] } });
	await game.goTo("SelfCareKit");
	await game.press(/Hope box/);
	await game.press("Nature");
	await page.getByPlaceholder("Write here...").fill("Moss on the wall");
	// Follows the typing without a pause, so a save that waits for the typing to end would have to
	// finish as the page closes.
	await game.reload();
	expect((await game.stored("wellness4")).hopeBox).toMatchObject([
		{ body: "Moss on the wall" },
	]);
});
