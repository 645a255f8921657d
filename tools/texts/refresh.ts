import { pathToFileURL } from "node:url";
import { packTexts } from "./pack";

/**
 * Runs before every bundle and every run of the unit tests. A half-written
 * table stops neither: the last lists stay, and `npm run texts` tells the fault.
 */
export async function setup() {
	try {
		await packTexts();
	} catch (error) {
		console.warn("The packed texts are not up to date:", error);
	}
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? "").href) {
	await setup();
}
