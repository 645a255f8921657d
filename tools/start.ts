/** Builds the game for the browser if needed, and serves it with its server. */
import { startServer } from "../server/server";
import { buildWeb, WEB_BUILD } from "./build";

console.log("Building the game …");
await buildWeb();
const { address } = await startServer({
	port: Number(process.env.PORT ?? 8090),
	controlPort: Number(process.env.CONTROL_PORT ?? 8091),
	gameFolder: WEB_BUILD,
	database: ".data/server.db",
});
console.log(`Nimbrel Plovan is at ${address}`);
