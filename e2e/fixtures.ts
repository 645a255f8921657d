import { test as base, expect } from "@playwright/test";
import { Game, startTestServer, type TestServer } from "./game";

/** Each test plays against a server of its own, and fails on any error of the game. */
export const test = base.extend<{ server: TestServer; game: Game }>({
	// biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixtures' names from this pattern
	server: async ({}, use) => {
		const server = await startTestServer();
		await use(server);
		await server.stop();
	},
	game: async ({ page, server }, use) => {
		const game = new Game(page, server);
		await use(game);
		expect(game.takeErrors(), "errors in the game").toEqual([]);
	},
});

export { expect };
