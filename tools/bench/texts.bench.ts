import { resolve } from "node:path";
import type { Browser } from "@playwright/test";
import { packTexts, writePacked } from "../texts/pack";
import {
	buildVariant,
	type Measure,
	megabytesOf,
	metroConfig,
	serve,
} from "./serve";

/** One text in the game's place, with these catalogs. */
async function build(
	name: string,
	catalogs: Record<string, ReadonlyMap<string, string>>,
) {
	const texts = resolve("build/bench", `${name}-packed`);
	writePacked(catalogs, texts);
	const folder = await buildVariant(name, {
		...metroConfig("texts.metro.cjs"),
		PACKED_TEXTS_FOLDER: texts,
	});
	return { megabytes: megabytesOf(folder), ...(await serve(folder)) };
}

/** Until the code has run, on a first visit. */
async function startUp(browser: Browser, address: string) {
	const page = await browser.newPage();
	await page.goto(address);
	const times = await page.evaluate(() =>
		performance.getEntriesByType("navigation")[0]?.toJSON(),
	);
	await page.close();
	return times.domContentLoadedEventEnd as number;
}

/** What the catalogs of all languages cost a player who opens the game. */
export async function measure(browser: Browser): Promise<Measure[]> {
	const { catalogs } = await packTexts();
	const one = await build("one-language", { en: catalogs.en });
	const all = await build("all-languages", catalogs);
	// The fastest visits tell most: whatever else the machine does only adds.
	let [fastestOfOne, fastestOfAll] = [Infinity, Infinity];
	for (let visit = 0; visit < 21; visit++) {
		const timeOfOne = await startUp(browser, one.address);
		const timeOfAll = await startUp(browser, all.address);
		fastestOfOne = Math.min(fastestOfOne, timeOfOne);
		fastestOfAll = Math.min(fastestOfAll, timeOfAll);
	}
	one.close();
	all.close();
	return [
		{
			name: "start-up with 14 languages in place of one",
			value: fastestOfAll - fastestOfOne,
			unit: "ms",
			limit: 50,
		},
		{
			name: "download of 13 more languages, compressed",
			value: all.megabytes - one.megabytes,
			unit: "MB",
			limit: 3,
		},
	];
}
