import sharp from "sharp";
import { activitiesOfWeek } from "../src/data/activities";
import { WellnessPlanId } from "../src/data/ids";
import { expect, test } from "./fixtures";
import type { Game } from "./game";

const morningOf = (weekDay: number) => `2026-12-${20 + weekDay}T09:00`;

async function hold({ page }: Game, ms: number) {
	await page.mouse.move(200, 400);
	await page.mouse.down();
	await page.waitForTimeout(ms);
	await page.mouse.up();
}

async function write(game: Game, text: string) {
	await game.type(text);
	await game.press("Next");
}

async function openActivities(game: Game) {
	await game.press("Tree of Life");
	await game.press(/Nourish/);
}

/** What the player does after "Start", Sunday first, and what the day then holds. */
const week: [play: (game: Game) => Promise<void>, result: object][] = [
	[
		async (game) => {
			await write(game, "Swim again");
			await game.press("Big milestone");
		},
		{ goal: "Swim again", goalSize: 3 },
	],
	[
		async (game) => {
			await game.control("Audio meditation").waitFor();
			await game.press("Start");
			await expect
				.poll(() => game.recorded("audioSession"))
				.toContain("voice first");
			await game.page.clock.fastForward(65_000);
			await game.press("Done");
		},
		{ meditateTimer: true },
	],
	[
		async (game) => {
			for (const word of ["Tired", "Exhausted", "Burnt out"])
				await game.press(word);
		},
		{ emotion: "Burnt out" },
	],
	[
		async (game) => {
			await game.press("I've got some stress...");
			await write(game, "The rent");
			await write(game, "Ask Sam");
		},
		{ cbt: "Ask Sam" },
	],
	[
		async (game) => {
			const ring = game.control(/TAP AND HOLD/);
			await ring.hover();
			await hold(game, 300);
			await game.page.waitForTimeout(1200);
			await expect(ring).toBeVisible();
			await hold(game, 1500);
			await game.press("Next");
		},
		{ affirmation: expect.stringMatching(/\.$/) },
	],
	[
		async (game) => {
			await write(game, "Thank you for the soup.");
			const download = game.page.waitForEvent("download");
			await game.press("Share");
			const picture = sharp(await (await download).path());
			expect((await picture.metadata()).format).toBe("jpeg");
			// A blank capture is of one colour.
			expect((await picture.stats()).entropy).toBeGreaterThan(2);
			await game.press("Next");
		},
		{ friendship: "Thank you for the soup." },
	],
	[(game) => write(game, "Toast"), { gratitude: "Toast" }],
];

test("a week of activities waters the plant, and each day is paid once", async ({
	game,
	page,
}) => {
	test.setTimeout(300_000);
	const wellness = () => game.stored("wellness4");
	await game.open({
		at: morningOf(0),
		wellness4: { planId: WellnessPlanId.guided, streakCount: 0, history: [] },
	});

	const crystals: Record<number, number> = {};
	for (const [weekDay, [play, result]] of week.entries()) {
		await page.clock.setSystemTime(morningOf(weekDay));
		await openActivities(game);
		await game.press("Start");
		await play(game);
		await page.getByText(/created 3 crystals/).waitFor();
		await game.press("Next");
		await game.control("Tap and hold to make it rain.").waitFor();
		// The screen slides in.
		await page.waitForTimeout(600);
		await hold(game, 3800);
		await expect.poll(game.route).toBe("WaterReward");
		expect((await wellness()).history).toHaveLength(weekDay);

		await game.press("Done");
		await expect.poll(game.route).toMatch(/Plovan|WaterStreak/);
		await game.reload();
		crystals[activitiesOfWeek[weekDay]?.activity ?? 0] = 3;
		const stored = await wellness();
		expect(stored.history[0]).toMatchObject({ ...result });
		expect(stored).toMatchObject({
			streakCount: weekDay + 1,
			activityCounter: crystals,
		});
	}

	await openActivities(game);
	await game.press("Do again");
	await write(game, "Jam");
	await expect.poll(game.route).toBe("TodayWellnessCard");
	await game.reload();
	const { history, activityCounter } = await wellness();
	expect(history[0]).toMatchObject({
		gratitude: "Toast",
		extras: [{ gratitude: "Jam" }],
	});
	expect(activityCounter).toEqual(crystals);
});
