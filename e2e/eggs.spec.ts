/*
 * Follows one egg from placing crystals to the befriended pet's page in the log. The world opens
 * with no egg and two crystals of each of two kinds, and every later step needs the one before it.
 * Reloads in between prove that the egg and then the pet come from the device's storage and not
 * from memory.
 */
import { dex } from "../src/data/dex";
import { ActivityType } from "../src/data/ids";
import { ONE_HOUR } from "../src/lib/time";
import { expect, test } from "./fixtures";

test("crystals become an egg, the egg a friend, and the friend a page of the log", async ({
	game,
	page,
}) => {
	await game.open({
		at: "2026-03-01T09:00",
		active0: { eggInfo: null },
		wellness4: {
			activityCounter: { [ActivityType.Gratitude]: 2, [ActivityType.CBT]: 2 },
		},
	});
	// Finds eggs by the colour they are painted in, as the drawing has no name to look for.
	const eggsOf = (color: string) => page.locator(`[fill="${color}"]:visible`);
	await game.press("Egg");
	// Each click places one crystal, so a double click uses up both.
	await game.control(/^warmth: 2 to place/).dblclick();
	await expect(eggsOf("rgb(220, 183, 196)")).toHaveCount(1);
	await game.control(/^thoughtfulness: 2 to place/).dblclick();
	await expect(page.getByText("Uncommon or higher guaranteed")).toBeVisible();
	await game.press("Start incubation");
	await expect(page.getByText("8h")).toBeVisible();

	await game.reload();
	await expect(eggsOf("rgb(147, 183, 122)")).toHaveCount(1);
	await game.press("Egg");
	// Moves only the page's clock, by the 8h shown above. The server's clock stays where `open`
	// set it.
	await page.clock.fastForward(8 * ONE_HOUR);
	await game.press("Hatch!");
	await game.press("Next");
	await game.press("Befriend");
	// The reward, and whatever is new about this pet, each wait for a press.
	await expect(async () => {
		// Each round presses at most one button. While another screen is in front, the check below
		// fails and `toPass` starts the next round.
		if ((await game.route()) !== "JustCaughtPet")
			await game.press(/^(Next|Done)$/);
		expect(await game.route()).toBe("JustCaughtPet");
	}).toPass();

	await game.reload();
	const [pet] = (await game.stored("pets0")).pets;
	if (!pet) throw new Error("No pet was kept");
	// The colour the pet likes is the one its egg had after the reload above.
	expect(pet).toMatchObject({
		isVivid: true,
		likes: [{ eggColor: "rgb(147, 183, 122)" }],
	});
	expect((await game.stored("active0")).eggInfo).toBeNull();
	await game.goTo("ViewPetLog", { speciesId: pet.speciesId });
	await expect(
		page.getByRole("heading", {
			name: `#${pet.speciesId}. ${dex[pet.speciesId].species}`,
		}),
	).toBeInViewport();
	await page.getByRole("switch", { name: "Vivid chart" }).click();
	await expect(page.getByText(/^Total befriended/)).toBeInViewport();
	await game.back();
	await expect.poll(game.route).toBe("Plovan");
});
