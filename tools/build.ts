import { execFile } from "node:child_process";
import { createHash } from "node:crypto";
import {
	existsSync,
	readdirSync,
	readFileSync,
	statSync,
	writeFileSync,
} from "node:fs";
import { join } from "node:path";
import { promisify } from "node:util";

export const WEB_BUILD = "build/web";
export const GALLERY_BUILD = "build/gallery";

/** All that ends up in the app. */
const SOURCES = [
	"src",
	"packages",
	"assets",
	"public",
	"tools/scriptFonts.cjs",
	"index.ts",
	"package-lock.json",
];

function* filesOf(path: string): Generator<string> {
	if (!existsSync(path)) return;
	if (!statSync(path).isDirectory()) return yield path;
	for (const name of readdirSync(path).sort()) {
		// Packed texts and the fonts of other scripts are made while building.
		if (!["node_modules", "packed", "fonts"].includes(name))
			yield* filesOf(join(path, name));
	}
}

function fingerprint() {
	const hash = createHash("sha256");
	const configuration = readdirSync(".").filter((name) =>
		/^(app\.|metro\.|babel\.|\.env)/.test(name),
	);
	for (const source of [...SOURCES, ...configuration]) {
		for (const file of filesOf(source)) {
			const { mtimeMs, size } = statSync(file);
			hash.update(`${file} ${mtimeMs} ${size}\n`);
		}
	}
	for (const [name, value] of Object.entries(process.env).sort()) {
		if (name.startsWith("EXPO_PUBLIC_")) hash.update(`${name}=${value}\n`);
	}
	return hash.digest("hex");
}

export async function exportApp(
	platform: "web" | "android",
	folder: string,
	env = {},
) {
	const { stdout, stderr } = await promisify(execFile)(
		"npx",
		["expo", "export", "-p", platform, "--output-dir", folder],
		{ maxBuffer: 1 << 26, env: { ...process.env, ...env } },
	);
	return stdout + stderr;
}

export function buildGallery() {
	return exportApp("web", GALLERY_BUILD, { PLOVAN_GALLERY: "1" });
}

/** The browser build, made anew only if something in it has changed. */
export async function buildWeb() {
	const stamp = join(WEB_BUILD, ".fingerprint");
	const now = fingerprint();
	if (existsSync(stamp) && readFileSync(stamp, "utf8") === now) return;
	console.log("Building the game …");
	await exportApp("web", WEB_BUILD);
	writeFileSync(stamp, now);
}
