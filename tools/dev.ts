/**
 * Expo's development server for phones and browser, with the game's server beside it.
 * With `--network` phones on the local network reach that too; `--network=<address>`
 * names this machine where it has several addresses.
 */
import { spawn } from "node:child_process";
import { networkInterfaces } from "node:os";
import { startServer } from "../server/server";

function addressOnNetwork(): string {
	const found = Object.values(networkInterfaces())
		.flat()
		.find((it) => it?.family === "IPv4" && !it.internal);
	if (!found) throw new Error("This machine is on no network.");
	return found.address;
}

const options = process.argv.slice(2);
const network = options.find((it) => /^--network(=|$)/.test(it));
const networkHost = network && (network.split("=")[1] || addressOnNetwork());

const server = await startServer({
	networkHost,
	port: Number(process.env.PORT ?? 8090),
	controlPort: Number(process.env.CONTROL_PORT ?? 8091),
	database: ".data/server.db",
});
const address = server.address.replace("localhost", networkHost ?? "localhost");
console.log(`The game's server is at ${address}`);
const forExpo = options.filter((it) => it !== network);
const expo = spawn("npx", ["expo", "start", ...forExpo], {
	stdio: "inherit",
	env: {
		EXPO_PUBLIC_GAME_SERVER_URL: address,
		EXPO_PUBLIC_GAME_SERVER_STAGING_URL: address,
		EXPO_PUBLIC_ACCOUNT_SERVICE_URL: address,
		EXPO_PUBLIC_ACCOUNT_SERVICE_STAGING_URL: address,
		...process.env,
	},
});
expo.on("exit", async (code) => {
	await server.stop();
	process.exit(code ?? 0);
});
