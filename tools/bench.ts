/** The game's speeds, each beside its limit: `npm run bench`, on an idle machine. */
import { chromium } from "@playwright/test";
import { measureCatalogs } from "./bench/catalogs";
import { measureCreatures } from "./bench/creatures";
import { measureFirstScreen } from "./bench/firstScreen";
import type { Measure } from "./bench/serve";
import { measurePetChange } from "./bench/stores";
import { findChromium } from "./chromium";

const browser = await chromium.launch({ executablePath: findChromium() });
const benches: Record<string, () => Promise<Measure[]>> = {
	start: () => measureFirstScreen(browser),
	stores: measurePetChange,
	creatures: () => measureCreatures(browser),
	texts: () => measureCatalogs(browser),
};

const wanted = process.argv.slice(2);
for (const [name, measure] of Object.entries(benches)) {
	if (wanted.length > 0 && !wanted.includes(name)) continue;
	for (const { name: what, value, unit, limit } of await measure()) {
		const least = unit === "frames/s";
		// Counting frames is off by one in a second.
		const holds = least ? value > limit - 1 : value <= limit;
		const bound = `${least ? "at least" : "at most"} ${limit.toFixed(1)}`;
		console.log(
			`${holds ? "✓" : "✗"} ${what}: ${value.toFixed(1)} ${unit} (${bound})`,
		);
	}
}
await browser.close();
