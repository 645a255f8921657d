import { defineConfig } from "@playwright/test";
import { CHROMIUM_ARGS, PHONE } from "./e2e/game";

export default defineConfig({
	testDir: "e2e",
	fullyParallel: true,
	workers: 4,
	// Limits end a test that hangs; a busy machine must not reach them.
	timeout: 120_000,
	expect: { timeout: 15_000 },
	forbidOnly: !!process.env.CI,
	use: {
		...PHONE,
		actionTimeout: 15_000,
		launchOptions: {
			executablePath: process.env.CHROMIUM_PATH ?? "/usr/bin/chromium",
			args: CHROMIUM_ARGS,
		},
	},
});
