/*
 * Exports the web app twice, with one language and with all of them, and compares the start-up
 * time and the size of the compressed scripts. The packed texts must be written before the
 * exports, which find them by folder name. Both builds are then served side by side until the
 * browser has made its visits.
 */
import { execFile } from "node:child_process";
import { readdirSync, readFileSync } from "node:fs";
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { join, resolve } from "node:path";
import { promisify } from "node:util";
import { gzipSync } from "node:zlib";
import { chromium } from "@playwright/test";
import sirv from "sirv";
import { plovanLocales } from "../../src/i18n/locales";
import { findChromium } from "../chromium";
import { packTexts, writePacked } from "../texts/pack";

/** What the catalogs of all languages cost a player who opens the game. */
export interface CatalogCost {
	name: string;
	value: number;
	limit: number;
}

const folder = "build/bench";

/** About as many characters as a whole language has. */
const fullSize = 200_000;

/**
 * Repeats the English texts until their characters reach the full size. The first round keeps the
 * real keys, later ones add a number, such as "_1", so that nothing is overwritten. A round is
 * always finished, so the total can go somewhat over.
 */
async function fullCatalog() {
	const { english } = await packTexts();
	const catalog = new Map<string, string>();
	for (let [round, size] = [0, 0]; size < fullSize; round++) {
		for (const [key, text] of english.texts) {
			catalog.set(round ? `${key}_${round}` : key, text.english);
			size += text.english.length;
		}
	}
	return catalog;
}

/**
 * The name ties the steps together: "all" reads its texts from "all-texts" and exports to "all".
 */
async function build(name: string) {
	const output = join(folder, name);
	await promisify(execFile)(
		"npx",
		["expo", "export", "-p", "web", "--output-dir", output],
		{
			maxBuffer: 1 << 26,
			env: {
				...process.env,
				EXPO_OVERRIDE_METRO_CONFIG: resolve("tools/bench/texts.metro.cjs"),
				PACKED_TEXTS_FOLDER: resolve(folder, `${name}-texts`),
			},
		},
	);
	// Port 0 lets the system pick a free one, so the address is known only once the server
	// listens.
	const server = createServer(sirv(output));
	await new Promise<void>((done) => server.listen(0, "127.0.0.1", done));
	const { port } = server.address() as AddressInfo;
	// Each script is compressed on its own, as it would be sent, and those loaded later count too.
	const scripts = readdirSync(output, { recursive: true, encoding: "utf8" })
		.filter((file) => file.endsWith(".js"))
		.map((file) => gzipSync(readFileSync(join(output, file))).length);
	return {
		address: `http://127.0.0.1:${port}`,
		megabytes: scripts.reduce((sum, size) => sum + size, 0) / 1e6,
		close: () => server.close(),
	};
}

export async function measureCatalogs(): Promise<CatalogCost[]> {
	const catalog = await fullCatalog();
	const english = { en: catalog };
	// All languages share one catalog, so the two builds differ in the number of languages and not
	// in the length of their texts.
	const all = Object.fromEntries(plovanLocales.map((code) => [code, catalog]));
	writePacked(english, join(folder, "english-texts"));
	writePacked(all, join(folder, "all-texts"));
	const one = await build("english");
	const every = await build("all");

	const browser = await chromium.launch({ executablePath: findChromium() });
	/** Until the game's code has run, on a first visit. */
	async function startUp(address: string) {
		// A page opened straight from the browser gets a context of its own, so nothing is cached
		// from the visit before.
		const page = await browser.newPage();
		await page.goto(address);
		const time = await page.evaluate(() =>
			performance.getEntriesByType("navigation")[0]?.toJSON(),
		);
		await page.close();
		return time.domContentLoadedEventEnd as number;
	}
	// The fastest visits tell most: whatever else the machine does only adds.
	const times: [number[], number[]] = [[], []];
	// The two builds take turns, so a slow spell of the machine touches both.
	for (let visit = 0; visit < 21; visit++) {
		times[0].push(await startUp(one.address));
		times[1].push(await startUp(every.address));
	}
	await browser.close();
	one.close();
	every.close();
	return [
		{
			name: "start-up with 14 languages in place of one, ms",
			value: Math.min(...times[1]) - Math.min(...times[0]),
			limit: 50,
		},
		{
			name: "download of 13 more languages, compressed, MB",
			value: every.megabytes - one.megabytes,
			limit: 3,
		},
	];
}
