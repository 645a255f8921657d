import type { HttpBindings } from "@hono/node-server";
import { type Context, Hono } from "hono";
import { bodyLimit } from "hono/body-limit";

/** A world with years of journal is megabytes. */
const MAX_BODY_BYTES = 32 * 1024 * 1024;

const LOCAL_HOST = /^(localhost|127\.0\.0\.1)$/i;

/** `networkHost` is this machine's address on the local network, where that was asked for. */
function isOwnHost(host: string, networkHost?: string) {
	const name = host.replace(/:\d+$/, "");
	return LOCAL_HOST.test(name) || name === networkHost;
}

export type Env = { Bindings: HttpBindings };

export const isLocalPage = (origin: string, networkHost?: string) =>
	origin.startsWith("http://") &&
	isOwnHost(origin.slice("http://".length), networkHost);

/** The body as JSON, whatever its content type says; none is `{}`. */
export async function readJson(c: Context): Promise<unknown> {
	return JSON.parse((await c.req.text()) || "{}");
}

export const limitBodies = bodyLimit({
	maxSize: MAX_BODY_BYTES,
	onError: (c) => c.json({ error: "The body is too large." }, 413),
});

/** What both ports have in common. A handler that throws answers 400 with its reason. */
export function createApp(networkHost?: string) {
	return new Hono<Env>()
		.use(async (c, next) => {
			c.header("cache-control", "no-store");
			// A web page can point its own name at this machine; the name gives it away.
			if (!isOwnHost(c.req.header("host") ?? "", networkHost)) {
				return c.json({ error: "Foreign host." }, 403);
			}
			return next();
		})
		.onError((error, c) => c.json({ error: error.message }, 400));
}
