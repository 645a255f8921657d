import { setTimeout as sleep } from "node:timers/promises";
import { fileURLToPath } from "node:url";
import { serveStatic } from "@hono/node-server/serve-static";
import { fetchRequestHandler } from "@trpc/server/adapters/fetch";
import type { Context } from "hono";
import { cors } from "hono/cors";
import { createMiddleware } from "hono/factory";
import { z } from "zod";
import {
	createApp,
	type Env,
	isLocalPage,
	limitBodies,
	readJson,
} from "./http";
import { identityApp } from "./identity/identityApp";
import { linkPages } from "./linkPages";
import { providersApp } from "./providers/providersApp";
import { router } from "./router";
import type { Store } from "./store";

/** The files of the image host, by their paths there. */
const IMAGE_HOST_FOLDER = fileURLToPath(new URL("files", import.meta.url));

/** Only pages of this machine may read the answers: the game in a browser, the development server. */
const allowLocalPages = (networkHost?: string) =>
	cors({
		origin: (origin) => (isLocalPage(origin, networkHost) ? origin : null),
		allowMethods: ["GET", "POST", "PUT", "DELETE"],
		allowHeaders: [
			"content-type",
			"authorization",
			"x-app-version",
			"x-app-protocol",
			"x-app-platform",
			"x-device-key",
		],
	});

/** Carries out what a test has ordered for the next answer, once the call itself has been applied. */
const obeyNextAnswer = (store: Store) =>
	createMiddleware<Env>(async (c, next) => {
		const order = store.takeNextAnswer();
		await next();
		if (order?.drop) c.env.outgoing.destroy();
		else if (order?.delayMs) await sleep(order.delayMs, null, { ref: false });
	});

function tellTime(store: Store, c: Context) {
	switch (store.clockFault()) {
		case "status":
			return c.json({ error: "No time today." }, 503);
		case "unreadable":
			return c.json({ time: "tea time" });
		case "silent":
			return new Promise<Response>(() => {});
		default:
			return c.json({ time: store.now().toISOString() });
	}
}

/** What the game talks to, and the game itself where a folder is given. */
export function gameApp(
	store: Store,
	gameFolder: string | undefined,
	networkHost?: string,
) {
	const app = createApp(networkHost).use(
		allowLocalPages(networkHost),
		limitBodies,
	);

	app.all("/trpc/*", obeyNextAnswer(store), (c) =>
		fetchRequestHandler({
			endpoint: "/trpc",
			req: c.req.raw,
			router,
			createContext: () => ({
				store,
				appVersion: c.req.header("x-app-version"),
				deviceKey: c.req.header("x-device-key"),
			}),
		}),
	);
	app.get("/app/time", (c) => tellTime(store, c));
	// Stands in for the public time service, which writes no zone mark.
	app.get("/api/Time/current/zone", (c) =>
		c.json({ dateTime: store.now().toISOString().slice(0, -1) }),
	);
	app.post("/app/debug", async (c) => {
		// Reports hold private words: they are checked, and never logged or kept.
		z.object({ text: z.string() }).parse(await readJson(c));
		return c.json({ ok: true });
	});

	app.route("/", providersApp(store, networkHost));
	app.route("/v1", identityApp(store));
	app.route("/pages", linkPages());

	app.get("/pictures/*", serveStatic({ root: IMAGE_HOST_FOLDER }));
	app.get("/app/golden/*", serveStatic({ root: IMAGE_HOST_FOLDER }));

	if (gameFolder) app.use(serveStatic({ root: gameFolder }));
	return app.notFound((c) => c.json({ error: "Not found." }, 404));
}
