/**
 * The game's speeds, each beside its limit: `npm run bench`, on an idle machine,
 * or only some (`npm run bench -- world`). A bench is a file
 * `bench/<name>.bench.ts` that exports `measure`.
 */
import { readdirSync } from "node:fs";
import { type Browser, chromium } from "@playwright/test";
import type { Measure } from "./bench/serve";
import { findChromium } from "./chromium";

interface Bench {
	measure(browser: Browser): Promise<Measure[]>;
}

const all = readdirSync("tools/bench")
	.flatMap((file) => file.match(/^(.+)\.bench\.ts$/)?.[1] ?? [])
	.sort();
const wanted = process.argv.slice(2);
const unknown = wanted.find((name) => !all.includes(name));
if (unknown) {
	console.error(`No bench "${unknown}". There are: ${all.join(" ")}`);
	process.exit(1);
}

let misses = 0;

function report({ name, value, unit, limit }: Measure) {
	const least = unit.endsWith("/s");
	// Counting frames is off by one in a second.
	const holds = least ? value > limit - 1 : value <= limit;
	if (!holds) misses += 1;
	const bound = `${least ? "at least" : "at most"} ${limit.toFixed(1)}`;
	console.log(
		`${holds ? "✓" : "✗"} ${name}: ${value.toFixed(1)} ${unit} (${bound})`,
	);
}

const browser = await chromium.launch({ executablePath: findChromium() });
for (const name of wanted.length > 0 ? wanted : all) {
	try {
		const bench: Bench = await import(`./bench/${name}.bench.ts`);
		(await bench.measure(browser)).forEach(report);
	} catch (error) {
		misses += 1;
		console.log(`✗ ${name} could not be measured:`, error);
	}
}
await browser.close();
process.exit(misses > 0 ? 1 : 0);
