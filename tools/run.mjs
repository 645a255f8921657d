/**
 * Runs one of the project's programs, installing its packages first if any is
 * missing: `node tools/run.mjs tools/start.ts`. Needs nothing but Node.
 */
import { spawnSync } from "node:child_process";
import { existsSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";

const root = join(dirname(fileURLToPath(import.meta.url)), "..");
const read = (file) =>
	JSON.parse(readFileSync(join(root, file), "utf8")).packages;

function isInstalled() {
	if (!existsSync(join(root, "node_modules/.package-lock.json"))) return false;
	const there = read("node_modules/.package-lock.json");
	return Object.entries(read("package-lock.json")).every(
		([path, { version, optional, peer, link }]) =>
			path === "" ||
			optional ||
			peer ||
			link ||
			there[path]?.version === version,
	);
}

function run(command, args) {
	const { status } = spawnSync(command, args, {
		cwd: root,
		stdio: "inherit",
		shell: process.platform === "win32",
		env: {
			...process.env,
			EXPO_OFFLINE: "1",
			EXPO_NO_TELEMETRY: "1",
			SENTRYCLI_SKIP_DOWNLOAD: "1",
		},
	});
	if (status !== 0) process.exit(status ?? 1);
}

if (!isInstalled()) {
	console.log("Installing packages, once …");
	run("npm", ["ci", "--no-audit", "--no-fund", "--loglevel=error"]);
}
const [program, ...rest] = process.argv.slice(2);
run(process.execPath, ["--import", "tsx", program, ...rest]);
