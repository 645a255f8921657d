/**
 * Does a language fit a small phone? `npm run fit -- de ru` opens every route
 * in each, lists the texts that are cut off, stick out or break inside a word
 * where the English ones don't, and writes the screens to `build/fit/`.
 */
import { chromium } from "@playwright/test";
import { CHROMIUM_ARGS, Game, PHONE, startTestServer } from "../e2e/game";
import { closesAtOnce, sampleParams, sampleWorlds } from "../e2e/routeSamples";
import { type PlovanLocale, plovanLocales } from "../src/i18n/locales";
import { buildWeb } from "./build";
import { findChromium } from "./chromium";
import { type Shot, writeSheet } from "./look";

const SMALL = { width: 360, height: 640 };
const PER_SHEET = 15;

/** Runs in the page, where the runner's helpers are missing: no named functions inside. */
function findMisfits() {
	const found: { place: string; says: string }[] = [];
	const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
	const range = document.createRange();
	while (walker.nextNode()) {
		const node = walker.currentNode as Text;
		const block = node.parentElement?.closest("div, h1, h2, h3");
		if (!block?.checkVisibility() || !node.data.trim()) continue;
		const box = block.getBoundingClientRect();
		const middle = box.left + box.width / 2;
		// Neither a covered screen nor the next page of a pager.
		if (block.closest("[inert]") || middle < 0 || middle > innerWidth) continue;

		const faults: string[] = [];
		const isCut =
			getComputedStyle(block).overflowX !== "visible" &&
			(block.scrollWidth > block.clientWidth + 1 ||
				block.scrollHeight > block.clientHeight + 6);
		if (isCut) faults.push("cut off");

		range.selectNodeContents(node);
		const ink = range.getBoundingClientRect();
		// What it stands on: the nearest view with a colour or an edge that clips.
		let frame: Element | null = block;
		for (; frame && frame !== document.body; frame = frame.parentElement) {
			const { backgroundColor, overflow } = getComputedStyle(frame);
			if (backgroundColor !== "rgba(0, 0, 0, 0)" || overflow !== "visible")
				break;
		}
		if (
			frame &&
			!isCut &&
			!/auto|scroll/.test(getComputedStyle(frame).overflow)
		) {
			const { left, right, top, bottom } = frame.getBoundingClientRect();
			if (ink.left < left - 1 || ink.right > right + 1) faults.push("too wide");
			if (ink.top < top - 6 || ink.bottom > bottom + 6) faults.push("too high");
		}

		const words =
			/[\p{Script=Latin}\p{Script=Cyrillic}\p{Script=Devanagari}]{2,}/gu;
		for (const { 0: word, index } of node.data.matchAll(words)) {
			range.setStart(node, index);
			range.setEnd(node, index + word.length);
			const lines = new Set([...range.getClientRects()].map(({ top }) => top));
			if (lines.size > 1) faults.push(`breaks inside "${word}"`);
		}

		let path = "";
		for (let at = block; at.parentElement; at = at.parentElement) {
			path += `${[...at.parentElement.children].indexOf(at)}.`;
		}
		for (const fault of faults) {
			const says = `${fault}: ${JSON.stringify(block.textContent?.slice(0, 70))}`;
			found.push({ place: path + fault.slice(0, 6), says });
		}
	}
	return found;
}

const wanted = process.argv.slice(2) as PlovanLocale[];
if (wanted.length === 0 || wanted.some((it) => !plovanLocales.includes(it))) {
	console.error(`Name languages: ${plovanLocales.join(" ")}`);
	process.exit(1);
}

await buildWeb();
const server = await startTestServer();
const browser = await chromium.launch({
	executablePath: findChromium(),
	args: CHROMIUM_ARGS,
});

async function visitAll(language: PlovanLocale) {
	const page = await browser.newPage({ ...PHONE, viewport: SMALL });
	const game = new Game(page, server);
	const misfits = new Map<string, string>();
	const shots: Shot[] = [];
	await game.open();
	for (const route of await game.loadRoutes()) {
		if (closesAtOnce.includes(route)) continue;
		const world = sampleWorlds[route] ?? "week";
		const setup = typeof world === "string" ? { from: world } : world;
		await game.open({ ...setup, language });
		await game.goTo(route, sampleParams[route]);
		await page.waitForTimeout(1200);
		for (const { place, says } of await page.evaluate(findMisfits)) {
			misfits.set(`${route} ${place}`, `${language} ${route} ${says}`);
		}
		shots.push({ caption: route, picture: await page.screenshot() });
	}
	await page.close();
	for (let sheet = 1; shots.length > 0; sheet += 1) {
		const file = `build/fit/${language}-${sheet}.png`;
		await writeSheet(shots.splice(0, PER_SHEET), file, SMALL);
	}
	return misfits;
}

const [english, ...others] = await Promise.all(
	(["en", ...wanted.filter((it) => it !== "en")] as const).map(visitAll),
);
const lines = others
	.flatMap((misfits) => [...misfits])
	.filter(([place]) => !english?.has(place))
	.concat(wanted.includes("en") ? [...(english ?? [])] : [])
	.map(([, line]) => line);
console.log([...new Set(lines), "The screens are in build/fit/"].join("\n"));
await browser.close();
await server.stop();
