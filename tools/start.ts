/**
 * Builds the game for the browser if needed, and serves it with its server.
 * `npm start -- --world=week` also gives the address of a ready-made world.
 */
import { writeFileSync } from "node:fs";
import { join } from "node:path";
import { parseArgs } from "node:util";
import { startServer } from "../server/server";
import { buildWeb, WEB_BUILD } from "./build";
import { pageWith, type WorldName, worlds } from "./worlds";

const { world } = parseArgs({ options: { world: { type: "string" } } }).values;
if (world !== undefined && !Object.hasOwn(worlds, world)) {
	throw new Error(`The worlds are ${Object.keys(worlds).join(", ")}`);
}

await buildWeb();
const { address } = await startServer({
	port: Number(process.env.PORT ?? 8090),
	controlPort: Number(process.env.CONTROL_PORT ?? 8091),
	gameFolder: WEB_BUILD,
	database: ".data/server.db",
});
console.log(`Nimbrel Plovan is at ${address}`);
if (world) {
	const page = `${world}.html`;
	writeFileSync(join(WEB_BUILD, page), pageWith(worlds[world as WorldName]()));
	console.log(`This replaces the browser's world: ${address}/${page}`);
}
