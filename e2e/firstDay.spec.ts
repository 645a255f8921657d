/*
 * Plays the whole tutorial in one run, from an empty device to the finished state. Each
 * `test.step` begins with the card the game shows by itself, carries out that card's task and
 * leaves the game ready for the next card, so the steps can't be reordered or run alone. At the
 * end the stores are read after a reload, to see that the whole day was kept.
 */
import { TutProgress } from "../src/data/ids";
import { expect, test } from "./fixtures";

test("a new player is led from the title through every step of the tutorial", async ({
	game,
	page,
}) => {
	// Four minutes for the whole run, since single waits may already take 20 seconds each.
	test.setTimeout(240_000);
	const pressAll = async (...names: (string | RegExp)[]) => {
		for (const name of names) await game.press(name);
	};
	// Polls the route in front, because rewards and cards arrive after animations of varying
	// length.
	const reach = (route: string) =>
		expect.poll(game.route, { timeout: 20_000 }).toBe(route);

	/** Reads the step's card, which comes by itself, and puts it away. */
	async function beginStep(step: TutProgress) {
		// The card must be in front before the store is read and before back is pressed, or back
		// would go to another screen.
		await reach("TutCard");
		expect((await game.stored("main2")).tutProgress).toBe(step);
		await game.back();
		await reach("Plovan");
	}

	async function makeItRain() {
		await game.control("Tap and hold to make it rain.").waitFor();
		// The screen is still sliding in.
		await page.waitForTimeout(600);
		await page.mouse.move(200, 400);
		await page.mouse.down();
		// The finger stays down until the game itself leaves the screen, so the test needn't know
		// how long the rain takes.
		await expect.poll(game.route, { timeout: 20_000 }).not.toBe("WaterPlant");
		await page.mouse.up();
	}

	await test.step("the starter and the survey", async () => {
		// A Saturday, whose activity is gratitude.
		await game.open({ from: "none", at: "2026-03-07T09:00" });
		await pressAll("Start", "Anxious", "I choose Anxious");
		await game.type("Pip");
		await pressAll(
			"Next",
			"Continue",
			"25-34",
			"Female",
			"Friends/family",
			"A few days a month",
			/Very happy/,
		);
		await pressAll("The task is boring", "Next", "Breaking bad habits", "Next");
	});

	await test.step("check in", async () => {
		await beginStep(TutProgress.checkInWithStarter);
		await pressAll("Pip", "Fine", "Claim");
	});

	await test.step("nourish the sprout", async () => {
		await beginStep(TutProgress.waterPlant);
		await pressAll("Tree of Life", /^Nourish/, "Start");
		await game.type("Warm soup");
		await game.press("Next");
		await reach("TransformGem");
		await game.press(/^(Next|Done)$/);
		await makeItRain();
		await game.press("Done");
	});

	await test.step("befriend the visitor", async () => {
		await beginStep(TutProgress.befriendAPet);
		const { pets } = await game.stored("active0");
		// The pet nobody has dealt with yet is the visitor; the starter had its check-in in an
		// earlier step.
		const stranger = pets.find(({ interactions }) => !interactions);
		// A pattern matches a part of the control's name, so the button may say more than the
		// pet's name.
		await pressAll(new RegExp(`${stranger?.name}`), /^Talk to/);
		await reach("AffirmPet");
		// The answers depend on who came; they are the only buttons that show a sentence.
		await page
			.getByRole("button")
			.filter({ hasText: /\S+ \S+ \S+/ })
			.first()
			.click();
		await game.press("Next");
		await pressAll("Befriend", "Done");
		// Who comes is left to chance, and so are the discoveries on the way.
		await expect.poll(game.route).not.toBe("Reward");
		// In the order in which the game shows them. Either may be left out, and then the loop
		// goes on without pressing anything.
		for (const discovery of ["NewSpecies", "NewVivid"]) {
			if ((await game.route()) !== discovery) continue;
			await game.press(/^(Next|Done)$/);
			// Waits until this discovery is gone. Otherwise the next look at the route could still
			// find the old screen.
			await expect.poll(game.route).not.toBe(discovery);
		}
		await reach("JustCaughtPet");
		await game.press(/^(Close|Done)$/);
	});

	await test.step("look at the pets", async () => {
		await beginStep(TutProgress.viewNimbrels);
		await game.openMenu();
		await game.press("Nimbrels");
		await expect(game.control(/Pip/)).toBeVisible();
		await game.press("Close");
	});

	await test.step("plant a tree", async () => {
		await beginStep(TutProgress.placeTree);
		await game.openMenu();
		await game.press("Plants");
		await game.control("Empty slot").first().click();
		// The group narrows the search to this one tree, whatever other plants offer a button of
		// the same name.
		await page
			.getByRole("group", { name: "Umbrella Tree" })
			.getByRole("button", { name: "Place" })
			.click();
		await game.press("Done");
	});

	await test.step("change its colour", async () => {
		await beginStep(TutProgress.vividWater);
		await pressAll("Umbrella Tree", /^Conjure vivid cloud/);
		await makeItRain();
		await pressAll(/^Change to/, "Done");
	});

	await page.getByText("Get reminders to check in").tap();
	await page.getByText("You're all good to go.").tap();
	await game.reload();
	await expect(game.control("Me")).toBeVisible();
	expect((await game.stored("main2")).tutProgress).toBe(TutProgress.done);
	// The starter and the visitor.
	expect((await game.stored("pets0")).pets).toHaveLength(2);
	// `toMatchObject` also compares the length of an array, so the whole tutorial must have made
	// exactly one day, holding the text typed for the sprout.
	expect((await game.stored("wellness4")).history).toMatchObject([
		{ moodScore: 2, gratitude: "Warm soup" },
	]);
});
