/*
 * Measures how soon the first screen has something to press, and how much has been downloaded by
 * then. Four series of visits follow one another: a blank app, the game with nothing stored, a
 * world just started, and one with 1,000 pets. The blank app and the started world serve only as
 * yardsticks, so a slow machine raises the limits along with the times. Sizes are worked out from
 * the build's files that each visit asked for, not from the network traffic.
 */
import { existsSync } from "node:fs";
import { join } from "node:path";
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

/**
 * Odd, so that the median is one visit's own value: of nine sorted times it is the one at index 4,
 * with four on either side.
 */
const VISITS = 9;

/** Milliseconds until there is something to press, and the files that had come by then. */
async function firstScreen(
	browser: Browser,
	address: string,
	documents: Documents = {},
) {
	const visits: { ms: number; files: string[] }[] = [];
	for (let visit = 0; visit < VISITS; visit++) {
		// The world is stored beforehand, as a player's is: storing it is no part of a start.
		const localStorage = Object.entries(documents).map(([name, value]) => ({
			name,
			value,
		}));
		// A new context starts with an empty cache, so each visit downloads everything as a first
		// one does.
		const context = await browser.newContext({
			viewport: { width: 390, height: 844 },
			storageState: {
				cookies: [],
				origins: [{ origin: address, localStorage }],
			},
		});
		// An init script runs before the page's own scripts, so the observer is in place before
		// the first button can appear.
		await context.addInitScript(() => {
			new MutationObserver((_, observer) => {
				if (!document.querySelector("[role=button], button")) return;
				// Disconnecting first keeps later changes to the page from replacing the time.
				observer.disconnect();
				// The time is taken in the next frame's callback, counted from the start of the
				// navigation, and leaves the page through its title.
				requestAnimationFrame(() => {
					document.title = String(performance.now());
				});
			}).observe(document, { childList: true, subtree: true });
		});
		const page = await context.newPage();
		await page.goto(address);
		// A title in words becomes NaN, which isn't above 0, so only the time written by the
		// observer ends the wait.
		await page.waitForFunction(() => Number(document.title) > 0);
		const ms = Number(await page.title());
		// The time is already read, so this wait adds nothing to it; it makes the visit fail if a
		// stored world never gets as far as its menu.
		if (localStorage.length > 0) {
			await page.getByRole("button", { name: "Menu", exact: true }).waitFor();
		}
		// `responseEnd` and `ms` are on the same clock, so whatever arrived later is left out. The
		// page itself is no "resource" entry, which is why index.html is added by hand below.
		const asked = await page.evaluate(
			(until) =>
				(
					performance.getEntriesByType(
						"resource",
					) as PerformanceResourceTiming[]
				)
					.filter(({ responseEnd }) => responseEnd <= until)
					.map(({ name }) => decodeURIComponent(new URL(name).pathname)),
			ms,
		);
		// The game server's answers are no files of the build.
		const files = ["index.html", ...new Set(asked)].filter((file) =>
			existsSync(join(WEB_BUILD, file)),
		);
		visits.push({ ms, files });
		await context.close();
	}
	return visits;
}

type Visits = Awaited<ReturnType<typeof firstScreen>>;

const time = (visits: Visits) => median(visits.map(({ ms }) => ms));

const download = (who: string, visits: Visits): Measure => ({
	name: `first download of ${who}, compressed`,
	value: median(visits.map(({ files }) => megabytesOf(WEB_BUILD, files))),
	unit: "MB",
	limit: 3,
});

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
			value: time(empty),
			unit: "ms",
			limit: 4 * time(nothing),
		},
		{
			name: "first screen with 1,000 pets and three years of days (limit: a new world's and a quarter)",
			value: time(full),
			unit: "ms",
			limit: 1.25 * time(started),
		},
		download("a new player", empty),
		download("a player with 1,000 pets", full),
	];
}
