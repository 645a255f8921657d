import type { Browser } from "@playwright/test";
import { buildWeb, WEB_BUILD } from "../build";
import { type Documents, worlds } from "../worlds";
import {
	buildVariant,
	type Measure,
	median,
	megabytesOf,
	metroConfig,
	serve,
} from "./serve";

const VISITS = 9;

/** Milliseconds until there is something to press. */
async function firstScreen(
	browser: Browser,
	address: string,
	documents: Documents = {},
) {
	const times: number[] = [];
	for (let visit = 0; visit < VISITS; visit++) {
		const context = await browser.newContext({
			viewport: { width: 390, height: 844 },
		});
		await context.addInitScript((texts) => {
			if (localStorage.length === 0) {
				for (const [name, text] of Object.entries(texts)) {
					localStorage.setItem(name, text as string);
				}
			}
			new MutationObserver((_, observer) => {
				if (!document.querySelector("[role=button], button")) return;
				observer.disconnect();
				requestAnimationFrame(() => {
					document.title = String(performance.now());
				});
			}).observe(document, { childList: true, subtree: true });
		}, documents);
		const page = await context.newPage();
		await page.goto(address);
		await page.waitForFunction(() => Number(document.title) > 0);
		times.push(Number(await page.title()));
		await context.close();
	}
	return median(times);
}

export async function measure(browser: Browser): Promise<Measure[]> {
	await buildWeb();
	const blank = await serve(
		await buildVariant("blank", metroConfig("blank.metro.cjs")),
	);
	const game = await serve(WEB_BUILD);
	const nothing = await firstScreen(browser, blank.address);
	const empty = await firstScreen(browser, game.address);
	const started = await firstScreen(browser, game.address, worlds.started());
	const full = await firstScreen(browser, game.address, worlds.thousand());
	blank.close();
	game.close();
	return [
		{
			name: "first screen of a new player (limit: 4 times a blank app's)",
			value: empty,
			unit: "ms",
			limit: 4 * nothing,
		},
		{
			name: "first screen with 1,000 pets and three years of days (limit: a new world's and a quarter)",
			value: full,
			unit: "ms",
			limit: 1.25 * started,
		},
		{
			name: "first download, compressed",
			value: megabytesOf(WEB_BUILD, /index-[^/]*\.js$/),
			unit: "MB",
			limit: 3,
		},
	];
}
