/*
 * Makes the browser builds and skips the work when nothing has changed. For the game and the
 * gallery, a fresh fingerprint of the sources is compared with the one stored in the build's
 * folder, and the export runs only if they differ. `exportApp` can also be called by itself, and
 * then it runs Expo without that check. Paths are relative, so the working directory must be the
 * project's root.
 */
import { createHash } from "node:crypto";
import {
	existsSync,
	readdirSync,
	readFileSync,
	statSync,
	writeFileSync,
} from "node:fs";
import { availableParallelism } from "node:os";
import { join } from "node:path";
import { type CommandOptions, runCommand } from "./command";

export const WEB_BUILD = "build/web";
export const GALLERY_BUILD = "build/gallery";

/** All that ends up in the app. */
const SOURCES = [
	"src",
	"packages",
	"assets",
	"public",
	"tools/chunks.cjs",
	"tools/scriptFonts.cjs",
	"index.ts",
	"package-lock.json",
];

/**
 * A path that doesn't exist yields nothing, and tests are left out, so editing one causes no new
 * build. Names are sorted because the hash depends on the order of the files.
 */
function* filesOf(path: string): Generator<string> {
	if (!existsSync(path) || /\.test\.tsx?$/.test(path)) return;
	if (!statSync(path).isDirectory()) return yield path;
	for (const name of readdirSync(path).sort()) {
		// Packed texts and the fonts of other scripts are made while building.
		if (!["node_modules", "packed", "fonts"].includes(name))
			yield* filesOf(join(path, name));
	}
}

function fingerprint(sources: string[]) {
	const hash = createHash("sha256");
	const configuration = readdirSync(".").filter((name) =>
		/^(app\.|metro\.|babel\.|\.env)/.test(name),
	);
	for (const source of [...sources, ...configuration]) {
		for (const file of filesOf(source)) {
			// Time and size stand in for the contents, which are never read: a file saved again
			// unchanged still causes a build.
			const { mtimeMs, size } = statSync(file);
			hash.update(`${file} ${mtimeMs} ${size}\n`);
		}
	}
	for (const [name, value] of Object.entries(process.env).sort()) {
		if (name.startsWith("EXPO_PUBLIC_")) hash.update(`${name}=${value}\n`);
	}
	return hash.digest("hex");
}

/** Bundles run side by side, and each worker takes its own memory. */
const WORKERS = String(Math.ceil(availableParallelism() / 2));

/**
 * Expo gets half the cores, rounded up: 8 give 4 workers, 5 give 3, and a single one still gives
 * 1.
 */
export function exportApp(
	platform: "web" | "android" | "ios",
	folder: string,
	options?: CommandOptions,
) {
	return runCommand(
		"npx",
		[
			"expo",
			"export",
			"-p",
			platform,
			"--output-dir",
			folder,
			"--max-workers",
			WORKERS,
		],
		options,
	);
}

/** A browser build, made anew only if something in it has changed. */
async function build(
	name: string,
	folder: string,
	sources: string[],
	env = {},
) {
	const stamp = join(folder, ".fingerprint");
	// Taken before the export, so a file edited while it runs no longer matches the stamp and the
	// next call builds again.
	const now = fingerprint(sources);
	if (existsSync(stamp) && readFileSync(stamp, "utf8") === now) return;
	console.log(`Building the ${name} …`);
	await exportApp("web", folder, { env });
	// Written last, so an export that rejects leaves no stamp for the new state.
	writeFileSync(stamp, now);
}

export const buildWeb = () => build("game", WEB_BUILD, SOURCES);

export const buildGallery = () =>
	build("gallery", GALLERY_BUILD, [...SOURCES, "gallery"], {
		PLOVAN_GALLERY: "1",
	});
