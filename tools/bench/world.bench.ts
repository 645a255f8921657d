/*
 * Measures two things in the world of a player with 1,000 pets: the frame rate while the page is
 * left alone, and the time from a press on Menu until Shop shows. Both use the same page, one
 * after the other.
 */
import type { Browser } from "@playwright/test";
import { worlds } from "../worlds";
import { framesASecond, medianOf, msFromPress, playGame } from "./play";
import type { Measure } from "./serve";

export function measure(browser: Browser): Promise<Measure[]> {
	return playGame(browser, worlds.thousand(), async (page) => {
		const menu = page.getByRole("button", { name: "Menu", exact: true });
		const shop = page.getByRole("button", { name: "Shop", exact: true });
		await menu.waitFor();
		// By now every visitor has its frames.
		await page.waitForTimeout(4000);
		return [
			{
				name: "the world of a player with 1,000 pets",
				value: await medianOf(5, () => framesASecond(page)),
				unit: "frames/s",
				limit: 60,
			},
			{
				name: "from a press until the menu shows",
				value: await medianOf(5, async () => {
					const ms = await msFromPress(menu, shop);
					// Nothing answers while the menu flies.
					await page.waitForTimeout(500);
					// Shop has to be gone before the next round, because `msFromPress` throws if
					// its result is already there.
					await page.keyboard.press("Escape");
					await page.waitForTimeout(500);
					return ms;
				}),
				unit: "ms",
				limit: 100,
			},
		];
	});
}
