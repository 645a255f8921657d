/*
 * Measures two everyday actions in a world with a long journal: opening the avatar menu, and
 * scrolling the track of the monthly event.
 */
import type { Browser } from "@playwright/test";
import { worlds } from "../worlds";
import { framesASecond, medianOf, msFromPress, playGame } from "./play";
import type { Measure } from "./serve";

export function measure(browser: Browser): Promise<Measure[]> {
	return playGame(browser, worlds.thousand(), async (page) => {
		const button = (name: string) =>
			page.getByRole("button", { name, exact: true });
		await button("Me").waitFor();
		// By now the screens are fetched.
		await page.waitForTimeout(4000);
		const opening = await medianOf(5, async () => {
			const ms = await msFromPress(button("Me"), button("SWAP"));
			// Closes the menu again, so that the next round starts from the same screen.
			await page.keyboard.press("Escape");
			await page.waitForTimeout(500);
			return ms;
		});
		await button("Monthly Event").tap();
		await page.waitForTimeout(1000);
		// The wheel acts on what lies under the pointer, so it must be over the track first.
		await page.mouse.move(195, 600);
		const scrolling = await framesASecond(page, async () => {
			for (let step = 0; step < 60; step++) await page.mouse.wheel(0, 80);
		});
		return [
			{
				name: "the avatar menu opens on three years of journal",
				value: opening,
				unit: "ms",
				limit: 300,
			},
			{
				name: "scrolling the event's track",
				value: scrolling,
				unit: "frames/s",
				limit: 60,
			},
		];
	});
}
