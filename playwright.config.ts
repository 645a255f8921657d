import { defineConfig } from "@playwright/test";

export default defineConfig({
	testDir: "e2e",
	fullyParallel: true,
	workers: 4,
	forbidOnly: !!process.env.CI,
	use: {
		viewport: { width: 390, height: 844 },
		hasTouch: true,
		locale: "en-US",
		launchOptions: {
			executablePath: process.env.CHROMIUM_PATH ?? "/usr/bin/chromium",
			args: ["--disable-background-networking", "--disable-component-update"],
		},
	},
});
