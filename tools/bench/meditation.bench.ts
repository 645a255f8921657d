/*
 * Measures the frame rate of the visual meditation. A world derived from "thousand" gets a changed
 * `wellness4` document, the page is taken step by step to the running meditation, and the median
 * of eight counts is reported against a floor of 60.
 */
import type { Browser } from "@playwright/test";
import { PlantId, WellnessPlanId } from "../../src/data/ids";
import { setUpWorld } from "../worlds";
import { framesASecond, medianOf, playGame } from "./play";
import type { Measure } from "./serve";

export function measure(browser: Browser): Promise<Measure[]> {
	const { documents } = setUpWorld({
		from: "thousand",
		// The visual meditation has the most to draw.
		wellness4: (wellness) => ({
			...wellness,
			planId: WellnessPlanId.freestyle,
			meditationSoundOn: false,
		}),
	});
	return playGame(browser, documents, async (page) => {
		const button = (name: string) =>
			page.getByRole("button", { name, exact: true });
		await button("Menu").waitFor();
		// The string runs in the page, where `plovan` is a global; the plant's id is filled in
		// beforehand, in Node.
		await page.evaluate(
			`plovan.navigation.navigate("PlantWellnessList", { plantId: ${PlantId["Tree of Life"]} })`,
		);
		await page.getByRole("tab", { name: "Meditation" }).click();
		await button("Start").click();
		await button("Visual meditation").waitFor();
		// The name pressed just before is pressed again, so the wait above must come first:
		// without it this click could land on the earlier button.
		await button("Start").click();
		await page.getByRole("timer").waitFor();
		return [
			{
				name: "the meditation",
				value: await medianOf(8, () => framesASecond(page)),
				unit: "frames/s",
				limit: 60,
			},
		];
	});
}
