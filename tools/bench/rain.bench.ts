/*
 * Measures the frame rate while the pointer is held down in the watering of the Tree of Life. Each
 * of five rounds opens the watering, holds, counts frames and leaves with Escape, so that the next
 * round can press the same button again.
 */
import type { Browser } from "@playwright/test";
import { worlds } from "../worlds";
import { framesASecond, medianOf, playGame } from "./play";
import type { Measure } from "./serve";

export function measure(browser: Browser): Promise<Measure[]> {
	return playGame(browser, worlds.thousand(), async (page) => {
		// Without `exact`, a string matches any button whose name contains it, whatever its case.
		const button = (name: string | RegExp) =>
			page.getByRole("button", { name });
		await button("Tree of Life").click();

		async function framesInTheRain() {
			await button(/Or plain water/).click();
			await button(/Tap and hold/).waitFor();
			await page.waitForTimeout(800);
			await page.mouse.move(200, 400);
			// The mouse stays down through the wait and the count, and is let go only once the
			// rate is in.
			await page.mouse.down();
			// By now all twenty drops are falling.
			await page.waitForTimeout(1000);
			const rate = await framesASecond(page);
			await page.mouse.up();
			await page.keyboard.press("Escape");
			return rate;
		}

		return [
			{
				name: "while it rains on a plant",
				value: await medianOf(5, framesInTheRain),
				unit: "frames/s",
				limit: 60,
			},
		];
	});
}
