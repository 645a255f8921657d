/*
 * Times the list of 1,000 pets: how soon it shows after a press, how smoothly it scrolls, and how
 * long sorting and filtering take. The first two share one browser page, so the list is opened and
 * closed for five rounds and then left open for the scrolling. The third runs in Node on pets made
 * for it, and reports the worst case instead of a typical one.
 */
import { performance } from "node:perf_hooks";
import type { Browser } from "@playwright/test";
import { PetSortKey } from "../../src/data/ids";
import { sortAndFilterPets } from "../../src/features/collection/list/sortAndFilterPets";
import { readyMadePet, worlds } from "../worlds";
import { framesASecond, medianOf, msFromPress, playGame } from "./play";
import type { Measure } from "./serve";

/**
 * Each pairing of a sort key with a filter gets the median of five runs, which drops a stray
 * pause; the largest of these medians is returned.
 */
async function slowestOrder(): Promise<number> {
	// Levels run from 1 to 60 and start over: pet 59 has level 60, pet 60 has level 1 again.
	// Sorting by level therefore meets many ties.
	const pets = Array.from({ length: 1000 }, (_, i) =>
		readyMadePet(i, { level: 1 + (i % 60) }),
	);
	// `Object.values` of a numeric enum yields the names as well as the numbers; only the numbers
	// are keys to sort by.
	const sortKeys = Object.values(PetSortKey).filter(
		(key) => typeof key === "number",
	);
	let slowest = 0;
	for (const sortKey of sortKeys) {
		for (const filter of [{}, { name: "s" }, { name: "fire", rarity: 0 }]) {
			const ms = await medianOf(5, async () => {
				const start = performance.now();
				sortAndFilterPets({ pets, filter, sortInfo: { sortKey, asc: true } });
				return performance.now() - start;
			});
			slowest = Math.max(slowest, ms);
		}
	}
	return slowest;
}

export function measure(browser: Browser): Promise<Measure[]> {
	return playGame(browser, worlds.thousand(), async (page) => {
		const button = (name: string) =>
			page.getByRole("button", { name, exact: true });
		// This tile is the sign that the list shows. `msFromPress` throws if it is there before
		// the press, so the list has to be closed between rounds.
		const firstTile = page.getByRole("button", { name: /^Momo Lv/ });
		async function openList() {
			await button("Menu").tap();
			// Nothing answers while the menu flies.
			await page.waitForTimeout(800);
			const ms = await msFromPress(button("Nimbrels"), firstTile);
			await page.waitForTimeout(600);
			return ms;
		}
		await button("Menu").waitFor();
		// By now every visitor has its frames, and the screens are fetched.
		await page.waitForTimeout(4000);

		const opening = await medianOf(5, async () => {
			const ms = await openList();
			await button("Close").last().tap();
			await page.waitForTimeout(800);
			return ms;
		});
		await openList();
		// A brisk flick: 30 points a frame.
		const scroll = () =>
			page.evaluate(async () => {
				// Climbs from whatever lies near the middle of the screen to the first ancestor
				// with at least 10,000 pixels left to scroll, which passes over smaller scrolling
				// boxes.
				let list = document.elementFromPoint(195, 400);
				while (list && list.scrollHeight - list.clientHeight < 10_000)
					list = list.parentElement;
				if (!list) throw new Error("The list isn't there");
				// 90 steps of 30 move the list 2,700 points a round, and the next round goes on
				// from there.
				for (let frame = 0; frame < 90; frame += 1) {
					list.scrollTop += 30;
					await new Promise(requestAnimationFrame);
				}
			});
		return [
			{
				name: "from a press until the list of 1,000 pets shows",
				value: opening,
				unit: "ms",
				limit: 300,
			},
			{
				name: "scrolling the list of 1,000 pets",
				value: await medianOf(5, () => framesASecond(page, scroll)),
				unit: "frames/s",
				limit: 60,
			},
			{
				name: "sorting and filtering 1,000 pets, at the slowest",
				value: await slowestOrder(),
				unit: "ms",
				limit: 16,
			},
		];
	});
}
