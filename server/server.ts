import { once } from "node:events";
import { createServer, type Server } from "node:http";
import type { AddressInfo } from "node:net";
import { getRequestListener } from "@hono/node-server";
import type { Hono } from "hono";
import { controlApp } from "./controlApp";
import { gameApp } from "./gameApp";
import type { Env } from "./http";
import { openStore } from "./store";

async function listen(app: Hono<Env>, port: number, host = "127.0.0.1") {
	const server = createServer(
		// Tests run the game's clients in this process: `Request` and `Response` stay Node's.
		getRequestListener(app.fetch, { overrideGlobalObjects: false }),
	);
	server.listen(port, host);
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

interface ServerOptions {
	/** 0 takes any free port. */
	port?: number;
	controlPort?: number;
	/** The browser build of the game, served beside the procedures. */
	gameFolder?: string;
	/** Where accounts and saves are kept; in memory if none is given. */
	database?: string;
	/** This machine's address on the local network: phones there reach the game's port, never the orders. */
	networkHost?: string;
}

export async function startServer({
	port = 0,
	controlPort = 0,
	gameFolder,
	database = ":memory:",
	networkHost,
}: ServerOptions = {}) {
	const store = openStore(database);
	const game = await listen(
		gameApp(store, gameFolder, networkHost),
		port,
		networkHost ? "0.0.0.0" : undefined,
	);
	const control = await listen(controlApp(store), controlPort);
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
