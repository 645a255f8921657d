import { fileURLToPath } from "node:url";
import { defineConfig } from "vitest/config";

export default defineConfig({
	resolve: {
		alias: [
			{
				find: /^#\//,
				replacement: fileURLToPath(new URL("./src/", import.meta.url)),
			},
			{ find: /^react-native$/, replacement: "react-native-web" },
			{
				find: /^react-native-svg$/,
				replacement: "react-native-svg/lib/module/ReactNativeSVG.web.js",
			},
		],
		extensions: [
			".web.tsx",
			".web.ts",
			".web.js",
			".tsx",
			".ts",
			".mjs",
			".js",
			".json",
		],
	},
	test: {
		// Some tests load all stores anew, which takes its time on a busy machine.
		testTimeout: 30_000,
		globalSetup: "tools/texts/refresh.ts",
		server: { deps: { inline: ["react-native-svg"] } },
		setupFiles: "tools/localStorage.ts",
		include: ["{src,server,tools,packages}/**/*.test.{ts,tsx}"],
	},
});
