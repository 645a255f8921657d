/**
 * Does a language fit a small phone? `npm run fit -- de ru` opens every route
 * in each and what lies inside it, lists the misfits that English doesn't have
 * with the steps that lead there, and writes the screens to `build/fit/`.
 */
import { availableParallelism } from "node:os";
import { type Browser, chromium } from "@playwright/test";
import { CHROMIUM_ARGS, Game, PHONE, startTestServer } from "../e2e/game";
import { closesAtOnce, sampleParams, sampleWorlds } from "../e2e/routeSamples";
import { type PlovanLocale, plovanLocales } from "../src/i18n/locales";
import type { RouteName } from "../src/ui/navigation/navigation";
import { buildWeb } from "./build";
import { findChromium } from "./chromium";
import { explorer } from "./explore";
import { hurry } from "./hurry";
import { type Shot, writeSheet } from "./look";
import { findMisfits } from "./misfits";

const SMALL = { width: 360, height: 640 };
const PER_SHEET = 15;
const A_MOMENT_MS = 500;

/** A browser draws with several processors. */
const BROWSERS = Math.ceil(availableParallelism() / 2);

const wanted = process.argv.slice(2) as PlovanLocale[];
if (wanted.length === 0 || wanted.some((it) => !plovanLocales.includes(it))) {
	console.error(`Name languages: ${plovanLocales.join(" ")}`);
	process.exit(1);
}

await buildWeb();
const server = await startTestServer();

const launch = () =>
	chromium.launch({ executablePath: findChromium(), args: CHROMIUM_ARGS });

async function newGame(browser: Browser) {
	const page = await browser.newPage({ ...PHONE, viewport: SMALL });
	await hurry(page);
	// A link would open a page of its own.
	await page.addInitScript("window.open = () => null");
	return new Game(page, server);
}

async function listRoutes() {
	const browser = await launch();
	const game = await newGame(browser);
	await game.open();
	const routes = await game.loadRoutes();
	await browser.close();
	return routes.filter((it) => !closesAtOnce.includes(it));
}

/** What English has isn't the fault of a translation. */
const inEnglish = new Set<string>();

function visitorOf(language: PlovanLocale) {
	const explore = explorer();
	const found = language === "en" ? inEnglish : new Set<string>();
	const isWanted = wanted.includes(language);
	const shots: Shot[] = [];
	let sheets = 0;

	async function keepShots() {
		sheets += 1;
		const file = `build/fit/${language}-${sheets}.png`;
		await writeSheet(shots.splice(0, PER_SHEET), file, SMALL);
	}

	/** Without a route it starts a new world. */
	async function visit(game: Game, route?: RouteName) {
		const { page } = game;
		let isFirst = true;
		async function open() {
			if (!route) return game.open({ from: "none", language });
			const world = sampleWorlds[route] ?? "week";
			const setup = typeof world === "string" ? { from: world } : world;
			await game.open({ ...setup, language });
			await game.loadRoutes();
			await game.goTo(route, sampleParams[route]);
		}
		await explore(game, open, async (steps) => {
			const front = await game.route();
			const findNew = async () =>
				(await page.evaluate(findMisfits)).filter(
					({ place }) =>
						!found.has(`${front} ${place}`) &&
						!inEnglish.has(`${front} ${place}`),
				);
			let misfits = await findNew();
			if (misfits.length > 0) {
				// What still moves may fit where it comes to rest.
				await page.waitForTimeout(A_MOMENT_MS);
				misfits = await findNew();
			}
			const way = [language, route ?? "--world none", ...steps].join(" ");
			for (const { place, says } of misfits) {
				found.add(`${front} ${place}`);
				if (isWanted) console.log(`${way}: ${says}`);
			}
			if (isWanted && (isFirst || misfits.length > 0)) {
				const caption = `${front} ${steps.at(-1) ?? ""}`;
				shots.push({ caption, picture: await page.screenshot() });
			}
			isFirst = false;
		});
		if (shots.length >= PER_SHEET) await keepShots();
	}

	async function finish() {
		while (shots.length > 0) await keepShots();
	}

	return { language, visit, finish };
}

const routes = [undefined, ...(await listRoutes())];

async function visitAll(languages: PlovanLocale[]) {
	const visitors = languages.map(visitorOf);
	const visits = visitors.flatMap((visitor) =>
		routes.map((route) => ({ visitor, route })),
	);
	const count = visits.length;
	async function work() {
		const browser = await launch();
		let game = await newGame(browser);
		for (let next = visits.shift(); next; next = visits.shift()) {
			const { visitor, route = "--world none" } = next;
			const name = `${visitor.language} ${route}`;
			console.error(`${count - visits.length}/${count} ${name}`);
			try {
				await visitor.visit(game, next.route);
			} catch (error) {
				console.log(`${name} broke off: ${error}`);
				process.exitCode = 1;
				await game.page.close();
				game = await newGame(browser);
			}
		}
		await browser.close();
	}
	await Promise.all(Array.from({ length: BROWSERS }, work));
	for (const { finish } of visitors) await finish();
}

await visitAll(["en"]);
await visitAll([...new Set(wanted)].filter((it) => it !== "en"));
await server.stop();
console.log("The screens are in build/fit/");
