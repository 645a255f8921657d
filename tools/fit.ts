/**
 * Does a language fit a small phone? `npm run fit -- de ru` opens every route
 * in each and what lies inside it, lists the misfits that English doesn't have
 * with the steps that lead there, and writes the screens to `build/fit/`.
 */
import { chromium } from "@playwright/test";
import { CHROMIUM_ARGS, Game, PHONE, startTestServer } from "../e2e/game";
import { closesAtOnce, sampleParams, sampleWorlds } from "../e2e/routeSamples";
import { type PlovanLocale, plovanLocales } from "../src/i18n/locales";
import { buildWeb } from "./build";
import { findChromium } from "./chromium";
import { explorer } from "./explore";
import { type Shot, writeSheet } from "./look";
import { findMisfits } from "./misfits";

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
	await page.clock.install();
	// A link would open a page of its own.
	await page.addInitScript("window.open = () => null");
	const game = new Game(page, server);
	const explore = explorer(game);
	const misfits = new Map<string, string>();
	const shots: Shot[] = [];
	const visit = (name: string, open: () => Promise<void>) =>
		explore(open, async (steps) => {
			const front = await game.route();
			const known = misfits.size;
			for (const { place, says } of await page.evaluate(findMisfits)) {
				const key = `${front} ${place}`;
				const way = [language, name, ...steps].join(" ");
				if (!misfits.has(key)) misfits.set(key, `${way}: ${says}`);
			}
			if (steps.length === 0 || misfits.size > known) {
				const caption = `${front} ${steps.at(-1) ?? ""}`;
				shots.push({ caption, picture: await page.screenshot() });
			}
		});

	await visit("--world none", () => game.open({ from: "none", language }));
	await game.open();
	for (const route of await game.loadRoutes()) {
		if (closesAtOnce.includes(route)) continue;
		const world = sampleWorlds[route] ?? "week";
		const setup = typeof world === "string" ? { from: world } : world;
		await visit(route, async () => {
			await game.open({ ...setup, language });
			await game.loadRoutes();
			await game.goTo(route, sampleParams[route]);
		});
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
