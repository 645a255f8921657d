/** Expo's development server for phones and browser, with the game's server beside it. */
import { spawn } from "node:child_process";
import { startServer } from "../server/server";

const { address, stop } = await startServer({
	port: Number(process.env.PORT ?? 8090),
	controlPort: Number(process.env.CONTROL_PORT ?? 8091),
	database: ".data/server.db",
});
console.log(`The game's server is at ${address}`);
const expo = spawn("npx", ["expo", "start", ...process.argv.slice(2)], {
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
	await stop();
	process.exit(code ?? 0);
});
