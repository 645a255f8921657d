import { fileURLToPath } from "node:url";
import { defineConfig } from "vitest/config";
import { screenProject } from "./tools/screenProject.ts";

const resolve = {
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
};

const project = (name: string, ending: string) => ({
	name,
	include: [`{src,server,tools,packages}/**/*.test.${ending}`],
	// A file's first test loads the game, which takes its time on a busy machine.
	testTimeout: 120_000,
});

export default defineConfig({
	resolve,
	test: {
		globalSetup: "tools/texts/refresh.ts",
		// The game asks for this on purpose, and the library tells it at every start.
		onConsoleLog: (line) =>
			!line.includes("Reduced motion setting is overwritten"),
		projects: [
			{
				resolve,
				test: {
					...project("rules", "ts"),
					server: {
						deps: { inline: ["react-native-svg", /@react-navigation/] },
					},
					setupFiles: ["tools/localStorage.ts", "tools/plainSecureStore.ts"],
				},
			},
			screenProject(resolve, project("screens", "tsx")),
		],
	},
});
