/*
 * Finds a Chrome or Chromium to run. The setting comes first, then the PATH; root on a Debian
 * system gets the package installed and the PATH searched once more.
 */
import { execFileSync } from "node:child_process";
import { existsSync } from "node:fs";
import { delimiter, join } from "node:path";

const NAMES = ["chromium", "chromium-browser", "google-chrome", "chrome"];

/**
 * Folders count before names: `chrome` in an earlier folder wins over `chromium` in a later one.
 */
function onPath() {
	for (const folder of (process.env.PATH ?? "").split(delimiter)) {
		for (const name of NAMES) {
			const file = join(folder, name);
			if (existsSync(file)) return file;
		}
	}
	return undefined;
}

/** The browser that plays the game: from the setting, the PATH, or Debian's packages. */
export function findChromium(): string {
	const found = process.env.CHROMIUM_PATH ?? onPath();
	if (found) return found;
	if (existsSync("/etc/debian_version") && process.getuid?.() === 0) {
		console.log("Installing Chromium, once …");
		const quiet = { stdio: "ignore" as const };
		// `execFileSync` throws when a command fails, so a failed update or installation ends the
		// search with its own error.
		execFileSync("apt-get", ["update"], quiet);
		execFileSync("apt-get", ["install", "-y", "chromium"], quiet);
		const installed = onPath();
		if (installed) return installed;
	}
	throw new Error(
		"Chromium is missing: install it, or set CHROMIUM_PATH to any Chrome or Chromium.",
	);
}
