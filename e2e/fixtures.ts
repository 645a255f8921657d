import { test as base } from "@playwright/test";
import { startServer } from "../server/server";

type Server = Awaited<ReturnType<typeof startServer>> & {
	/** Gives the server an order: a clock that fails, a lost answer … */
	order(path: string, body?: unknown): Promise<unknown>;
};

/** Each worker plays against a server of its own, which also serves the game. */
export const test = base.extend<object, { server: Server }>({
	server: [
		// biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixtures' names from this pattern
		async ({}, use) => {
			const server = await startServer({ gameFolder: "build/web" });
			const order = (path: string, body: unknown = {}) =>
				fetch(server.controlAddress + path, {
					method: "POST",
					body: JSON.stringify(body),
				}).then((response) => response.json());
			await use({ ...server, order });
			await server.stop();
		},
		{ scope: "worker" },
	],
	baseURL: ({ server }, use) => use(server.address),
});

export { expect } from "@playwright/test";
