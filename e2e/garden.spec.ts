/*
 * Waters a plant with two separate holds and then restarts the game on the streak screen. It shows
 * that a pause between holds loses no rain, and that the day is stored before the player leaves
 * the last screen.
 */
import { ActivityType, PlantId } from "../src/data/ids";
import { expect, test } from "./fixtures";

test("rain held in turns waters the plant, and a restart on the streak loses nothing", async ({
	game,
	page,
}) => {
	async function hold(ms: number) {
		await page.mouse.move(200, 400);
		await page.mouse.down();
		await page.waitForTimeout(ms);
		await page.mouse.up();
	}

	await game.open({ at: "2026-03-07T09:00" });
	await game.goTo("WaterPlant", {
		plantId: PlantId["Tree of Life"],
		activityType: ActivityType.Gratitude,
		wellnessUpdateData: { gratitude: "soup" },
	});
	await game.control("Tap and hold to make it rain.").waitFor();
	await page.waitForTimeout(600);
	// 1500 ms alone isn't enough, even after the pause. With the 2200 ms below it comes to 3700,
	// and the reward appears.
	await hold(1500);
	await page.waitForTimeout(2000);
	expect(await game.route()).toBe("WaterPlant");
	await hold(2200);
	await expect.poll(game.route).toBe("WaterReward");

	await game.press("Done");
	await expect.poll(game.stack).toEqual(["Plovan", "WaterStreak"]);
	await game.reload();
	const { streakCount, history } = await game.stored("wellness4");
	// The text was given only as a route parameter, so finding it here proves that it was saved.
	expect([streakCount, history[0]?.gratitude]).toEqual([8, "soup"]);
});
