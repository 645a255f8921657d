/**
 * Does a language fit a small phone? `npm run fit -- de ru` opens every route
 * in each, lists the misfits that English doesn't have, and writes the screens
 * to `build/fit/`.
 */
import { chromium } from "@playwright/test";
import { CHROMIUM_ARGS, Game, PHONE, startTestServer } from "../e2e/game";
import { closesAtOnce, sampleParams, sampleWorlds } from "../e2e/routeSamples";
import { type PlovanLocale, plovanLocales } from "../src/i18n/locales";
import { buildWeb } from "./build";
import { findChromium } from "./chromium";
import { type Shot, writeSheet } from "./look";
import { findMisfits } from "./misfits";
import type { TestWorld } from "./worlds";

const SMALL = { width: 360, height: 640 };
const PER_SHEET = 15;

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
	let opened: TestWorld | undefined;
	await game.open();
	for (const route of await game.loadRoutes()) {
		if (closesAtOnce.includes(route)) continue;
		const world = sampleWorlds[route] ?? "week";
		const setup = typeof world === "string" ? { from: world } : world;
		// A start costs more than a screen.
		const isBack = `${await game.stack()}` === "Plovan";
		if (world !== opened || !isBack || (await game.alert.isVisible())) {
			await game.open({ ...setup, language });
			opened = world;
		}
		await game.goTo(route, sampleParams[route]);
		await page.waitForTimeout(1200);
		for (const { place, says } of await page.evaluate(findMisfits)) {
			misfits.set(`${route} ${place}`, `${language} ${route} ${says}`);
		}
		shots.push({ caption: route, picture: await page.screenshot() });
		await game.back();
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
