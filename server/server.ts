import { once } from "node:events";
import {
	createServer,
	type IncomingMessage,
	type RequestListener,
	type Server,
	type ServerResponse,
} from "node:http";
import type { AddressInfo } from "node:net";
import { createHTTPHandler } from "@trpc/server/adapters/standalone";
import sirv from "sirv";
import { z } from "zod";
import { router, type SyncAnswer } from "./router";
import { openStore, type Store } from "./store";

/** A world with years of journal is megabytes. */
const MAX_BODY_BYTES = 32 * 1024 * 1024;

/** Only pages of this machine may read the answers: the game in a browser, the development server. */
const LOCAL_PAGE = /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/;

const HEADERS = [
	"content-type",
	"authorization",
	"x-app-version",
	"x-app-protocol",
	"x-app-platform",
	"x-device-key",
];

function allowLocalPages(request: IncomingMessage, response: ServerResponse) {
	const origin = request.headers.origin;
	if (!origin || !LOCAL_PAGE.test(origin)) return;
	response.setHeader("access-control-allow-origin", origin);
	response.setHeader("vary", "origin");
	response.setHeader("access-control-allow-methods", "GET,POST,PUT,DELETE");
	response.setHeader("access-control-allow-headers", HEADERS.join(","));
}

async function readJson(request: IncomingMessage): Promise<unknown> {
	const chunks: Buffer[] = [];
	let size = 0;
	for await (const chunk of request as AsyncIterable<Buffer>) {
		size += chunk.length;
		if (size > MAX_BODY_BYTES) throw new Error("The body is too large.");
		chunks.push(chunk);
	}
	return JSON.parse(Buffer.concat(chunks).toString("utf8") || "{}");
}

function sendJson(response: ServerResponse, status: number, body: unknown) {
	response.writeHead(status, {
		"content-type": "application/json",
		"cache-control": "no-store",
	});
	response.end(JSON.stringify(body));
}

/** Runs a handler that may fail, and answers 400 with the reason if it does. */
const guarded =
	(
		handle: (request: IncomingMessage, response: ServerResponse) => unknown,
	): RequestListener =>
	async (request, response) => {
		try {
			await handle(request, response);
		} catch (error) {
			const reason = error instanceof Error ? error.message : String(error);
			if (!response.headersSent) sendJson(response, 400, { error: reason });
		}
	};

function tellTime(store: Store, response: ServerResponse) {
	switch (store.clockFault()) {
		case "status":
			return sendJson(response, 503, { error: "No time today." });
		case "unreadable":
			return sendJson(response, 200, { time: "tea time" });
		case "silent":
			return;
		default:
			return sendJson(response, 200, { time: store.now().toISOString() });
	}
}

/** Carries out what a test has ordered for the next answer, once the call itself has been applied. */
function obeyNextAnswer(store: Store, response: ServerResponse) {
	const order = store.takeNextAnswer();
	if (!order) return;
	const end = response.end.bind(response) as (...rest: unknown[]) => unknown;
	response.end = ((...rest: unknown[]) => {
		if (order.drop) response.destroy();
		else setTimeout(() => end(...rest), order.delayMs ?? 0);
		return response;
	}) as ServerResponse["end"];
}

function gameServer(store: Store, gameFolder: string | undefined) {
	const procedures = createHTTPHandler({
		router,
		basePath: "/trpc/",
		createContext: () => ({ store }),
		maxBodySize: MAX_BODY_BYTES,
	});
	const game = gameFolder ? sirv(gameFolder, { dev: true }) : undefined;

	return guarded(async (request, response) => {
		const path = new URL(request.url ?? "/", "http://localhost").pathname;
		allowLocalPages(request, response);
		if (request.method === "OPTIONS") return response.writeHead(204).end();
		if (path.startsWith("/trpc/")) {
			obeyNextAnswer(store, response);
			return procedures(request, response);
		}
		if (path === "/app/time") return tellTime(store, response);
		if (path === "/app/debug" && request.method === "POST") {
			// Reports hold private words: they are checked, and never logged or kept.
			z.object({ text: z.string() }).parse(await readJson(request));
			return sendJson(response, 200, { ok: true });
		}
		const missing = () => sendJson(response, 404, { error: "Not found." });
		return game ? game(request, response, missing) : missing();
	});
}

const clockOrder = z.object({
	offsetMs: z.number().default(0),
	fault: z.enum(["status", "unreadable", "silent"]).optional(),
});
const answerOrder = z.object({
	drop: z.boolean().optional(),
	delayMs: z.number().max(600_000).optional(),
});

/** Lets tests play what rarely happens: POST an order as JSON. */
function controlServer(store: Store) {
	const orders: Record<string, (body: unknown) => unknown> = {
		"/reset": () => store.reset(),
		"/clock": (body) => {
			const { offsetMs, fault } = clockOrder.parse(body);
			store.setClock(offsetMs, fault);
		},
		"/next-sync": (body) => store.forceSync(body as SyncAnswer),
		"/next-answer": (body) => store.orderNextAnswer(answerOrder.parse(body)),
		"/push-tokens": () => store.pushTokens(),
	};
	return guarded(async (request, response) => {
		// A page in a browser always names its origin; orders come from tests only.
		const order = request.headers.origin
			? undefined
			: orders[request.url ?? ""];
		if (!order || request.method !== "POST") {
			return sendJson(response, 404, { error: "No such order." });
		}
		const result = await order(await readJson(request));
		return sendJson(response, 200, result ?? { ok: true });
	});
}

async function listen(handler: RequestListener, port: number) {
	const server = createServer(handler);
	server.listen(port, "127.0.0.1");
	try {
		await once(server, "listening");
	} catch (error) {
		if ((error as NodeJS.ErrnoException).code !== "EADDRINUSE") throw error;
		throw new Error(`Port ${port} is taken: set PORT and CONTROL_PORT.`);
	}
	return server;
}

const addressOf = (server: Server) =>
	`http://localhost:${(server.address() as AddressInfo).port}`;

export interface ServerOptions {
	/** 0 takes any free port. */
	port?: number;
	controlPort?: number;
	/** The browser build of the game, served beside the procedures. */
	gameFolder?: string;
	/** Where accounts and saves are kept; in memory if none is given. */
	database?: string;
}

export async function startServer({
	port = 0,
	controlPort = 0,
	gameFolder,
	database = ":memory:",
}: ServerOptions = {}) {
	const store = openStore(database);
	const game = await listen(gameServer(store, gameFolder), port);
	const control = await listen(controlServer(store), controlPort);
	return {
		address: addressOf(game),
		controlAddress: addressOf(control),
		async stop() {
			for (const server of [game, control]) {
				server.close();
				server.closeAllConnections();
			}
			store.close();
		},
	};
}
