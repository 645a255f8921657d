import { createViteServer } from "vitest/node";

/** Loads the game's modules in Node, as the unit runner does. */
export const loadModules = () =>
	createViteServer({
		configFile: "vitest.config.ts",
		appType: "custom",
		logLevel: "error",
		server: { middlewareMode: true, ws: false, watch: null },
		optimizeDeps: { noDiscovery: true },
	});
