/*
 * Measures the logs with everything in them filled: how fast the grid of vivids and a species'
 * page open, and how smoothly both scroll. The steps run in one page and each relies on the screen
 * the last one left, so their order matters.
 */
import type { Browser, Page } from "@playwright/test";
import { getSpeciesTextList } from "../../src/data/dex";
import { SpeciesId } from "../../src/data/species";
import { vividTextList } from "../../src/data/vivids";
import { setUpWorld } from "../worlds";
import { framesASecond, medianOf, msFromPress, playGame } from "./play";
import type { Measure } from "./serve";

/**
 * The position in the list serves as the id: two items give the keys 0 and 1. All of them hold the
 * same value object.
 */
const keyed = <T>(list: readonly unknown[], value: T) =>
	Object.fromEntries(list.map((_, id) => [id, value]));

/** A brisk flick of what lies in the middle of the screen: 30 points a frame, and back at its end. */
const flick = (page: Page, along: "scrollTop" | "scrollLeft") =>
	page.evaluate(async (along) => {
		const overflow = along === "scrollTop" ? "overflowY" : "overflowX";
		let list = document.elementFromPoint(195, 400);
		// Climbs from the element in the middle to the nearest one that scrolls in the wanted
		// direction.
		while (list && !/auto|scroll/.test(getComputedStyle(list)[overflow])) {
			list = list.parentElement;
		}
		if (!(list instanceof HTMLElement)) throw new Error("The list isn't there");
		// Snapping would undo every step that is shorter than half a page.
		list.style.scrollSnapType = "none";
		// A flick covers up to 65 × 30 = 1950 points, so a vertical list that went down from the
		// top goes back up on the next flick, and repeated runs don't get stuck at its end.
		// Sideways it keeps going forward.
		const step = list[along] > 1000 && along === "scrollTop" ? -30 : 30;
		const start = list[along];
		for (let frame = 0; frame < 65; frame += 1) {
			list[along] += step;
			await new Promise(requestAnimationFrame);
		}
		// A list that stands still would give a fine frame rate and prove nothing.
		if (list[along] === start) throw new Error("The list didn't move");
	}, along);

export function measure(browser: Browser): Promise<Measure[]> {
	const { documents: everythingMet } = setUpWorld({
		petlog: {
			log: keyed(getSpeciesTextList(), { [-1]: { count: 1, stage: 5 } }),
			vividLog: keyed(vividTextList, { speciesId: SpeciesId.Envy, stage: 1 }),
		},
	});
	return playGame(browser, everythingMet, async (page) => {
		const button = (name: string) =>
			page.getByRole("button", { name, exact: true });
		const tab = (name: string) => page.getByRole("radio", { name });
		const settle = () => page.waitForTimeout(800);
		const rate = (along: "scrollTop" | "scrollLeft") =>
			medianOf(5, () => framesASecond(page, () => flick(page, along)));
		await button("Menu").waitFor();
		// By now every visitor has its frames, and the screens are fetched.
		await page.waitForTimeout(4000);
		await button("Menu").tap();
		await settle();
		await button("Logs").tap();
		await settle();

		const gridOpens = await medianOf(5, async () => {
			// Leaving the grid first makes each press on the other tab open it anew. The last
			// round ends on the grid, which the scrolling below needs.
			await tab("Pets").tap();
			await settle();
			return msFromPress(tab("Vivids"), button("Phantom"));
		});
		await settle();
		const gridScrolls = await rate("scrollTop");

		await tab("Pets").tap();
		await settle();
		const pagerOpens = await medianOf(5, async () => {
			const ms = await msFromPress(
				button("Sad"),
				page.getByRole("heading", { name: "#2. Sad" }),
			);
			await settle();
			await page.keyboard.press("Escape");
			await settle();
			return ms;
		});
		// The rounds above closed the page each time, so it is opened again to be paged through.
		await button("Sad").tap();
		await settle();
		const pagerScrolls = await rate("scrollLeft");

		const opening = { unit: "ms", limit: 300 } as const;
		const scrolling = { unit: "frames/s", limit: 60 } as const;
		return [
			{
				name: "from a press until the grid of 96 vivids shows",
				value: gridOpens,
				...opening,
			},
			{
				name: "scrolling the grid of 96 vivids",
				value: gridScrolls,
				...scrolling,
			},
			{
				name: "from a press until a species' page shows",
				value: pagerOpens,
				...opening,
			},
			{ name: "paging through the species", value: pagerScrolls, ...scrolling },
		];
	});
}
