/*
 * Follows one affirmation from the tree through holding, sharing and watering back to the world,
 * then reloads to see what was kept. The order is fixed, as each step opens the next screen.
 */
import sharp from "sharp";
import { ActivityType, WellnessPlanId } from "../src/data/ids";
import { expect, test } from "./fixtures";

test("an affirmation is held, shared as a picture and watered in, and a restart loses nothing", async ({
	game,
	page,
}) => {
	async function hold(ms: number) {
		await page.mouse.move(200, 400);
		await page.mouse.down();
		await page.waitForTimeout(ms);
		await page.mouse.up();
	}

	// Starting without history and with a streak of 0 lets the end expect exactly one entry and a
	// streak of 1.
	await game.open({
		// A Thursday.
		at: "2026-12-24T09:00",
		wellness4: { planId: WellnessPlanId.guided, streakCount: 0, history: [] },
	});
	await game.press("Tree of Life");
	await game.press(/Nourish/);
	await game.press("Start");

	const ring = game.control(/TAP AND HOLD/);
	await ring.hover();
	await hold(300);
	// Waits as long as a full hold takes, so that a ring set off by the short touch would be gone
	// by now.
	await page.waitForTimeout(1200);
	await expect(ring).toBeVisible();
	await hold(1200);

	// Listens before the press, or a quick download could be missed.
	const download = page.waitForEvent("download");
	await game.press("Share");
	const picture = sharp(await (await download).path());
	expect((await picture.metadata()).format).toBe("jpeg");
	// A blank capture is of one colour.
	expect((await picture.stats()).entropy).toBeGreaterThan(2);

	await game.press("Next");
	await page.getByText(/created 3 crystals/).waitFor();
	await game.press("Next");
	await game.control("Tap and hold to make it rain.").waitFor();
	// The screen slides in.
	await page.waitForTimeout(600);
	await hold(3500);
	await game.press("Done");
	await expect.poll(game.stack).toEqual(["Plovan"]);

	await game.reload();
	expect(await game.stored("wellness4")).toMatchObject({
		history: [{ affirmation: expect.stringMatching(/\.$/) }],
		streakCount: 1,
		activityCounter: { [ActivityType.Affirmation]: 3 },
	});
});
