/*
 * Measures how smoothly crowds of moving creatures run and how long still ones take to draw. It
 * builds the gallery, serves it, and opens its crowd page with the count in the query. The crowds
 * run one after another, so none takes time from the next.
 */
import type { Browser } from "@playwright/test";
import { buildGallery, GALLERY_BUILD } from "../build";
import { framesASecond, medianOf } from "./play";
import { type Measure, median, serve } from "./serve";

const CROWDS = [
	{ count: 7, limit: 60 },
	{ count: 20, limit: 60 },
	{ count: 50, limit: 45 },
];

/**
 * The page marks the end of its drawing with the "drawn" element; waiting for it keeps the drawing
 * out of what is measured next.
 */
async function openCrowd(browser: Browser, address: string, query: string) {
	const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
	await page.goto(`${address}/?page=crowd&${query}`);
	await page.getByTestId("drawn").waitFor({ state: "attached" });
	return page;
}

async function crowdRate(browser: Browser, address: string, count: number) {
	const page = await openCrowd(browser, address, `count=${count}`);
	// By now every creature has its frames.
	await page.waitForTimeout(4000);
	const rate = await medianOf(5, () => framesASecond(page));
	await page.close();
	return rate;
}

/** Milliseconds of the first drawing of so many still creatures. */
async function drawing(browser: Browser, address: string, count: number) {
	const times: number[] = [];
	// A first drawing happens once a page, so each of the seven samples needs a new one.
	for (let visit = 0; visit < 7; visit++) {
		const page = await openCrowd(browser, address, `count=${count}&moving=no`);
		const drawn = page.getByTestId("drawn");
		// The page times itself and leaves the milliseconds in this label as text.
		times.push(Number(await drawn.getAttribute("aria-label")));
		await page.close();
	}
	return median(times);
}

export async function measure(browser: Browser): Promise<Measure[]> {
	await buildGallery();
	const gallery = await serve(GALLERY_BUILD);
	const measures: Measure[] = [];
	for (const { count, limit } of CROWDS) {
		measures.push({
			name: `${count} moving creatures`,
			value: await crowdRate(browser, gallery.address, count),
			unit: "frames/s",
			limit,
		});
	}
	measures.push(
		{
			name: "first drawing of a creature",
			value: await drawing(browser, gallery.address, 1),
			unit: "ms",
			limit: 4,
		},
		{
			name: "a grid of 96 still creatures",
			value: await drawing(browser, gallery.address, 96),
			unit: "ms",
			limit: 120,
		},
	);
	gallery.close();
	return measures;
}
