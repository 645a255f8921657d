/**
 * Every check of the project: `npm test`, or only some of them by name
 * (`npm test -- types unit`). `npm test -- quick` is for work in between: lint,
 * rooms, types, and the unit tests that the changes since the last push touch.
 *
 * Tests have time limits, so the two runners take turns. Whatever no test waits
 * for runs beside them, on the cores that they leave idle.
 */
import {
	cpSync,
	existsSync,
	mkdtempSync,
	readFileSync,
	rmSync,
	symlinkSync,
} from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { buildGallery, buildWeb, exportApp } from "./build";
import { findChromium } from "./chromium";
import { type CommandOptions, runCommand } from "./command";
import { checkNativeProjects } from "./nativeProjects";
import offerScriptFonts from "./scriptFonts.cjs";
import { setup as packTexts } from "./texts/refresh";

const npx = (line: string, options?: CommandOptions) =>
	runCommand("npx", line.split(" "), options);

const reports = mkdtempSync(join(tmpdir(), "plovan-test-"));
let [passed, failed] = [0, 0];

/** A runner that crashes leaves no report, and its output tells why. */
const readReport = (file: string) =>
	existsSync(file) ? JSON.parse(readFileSync(file, "utf8")) : undefined;

async function unitTests(...selection: string[]) {
	const file = join(reports, "unit.json");
	try {
		await runCommand("npx", [
			"vitest",
			"run",
			"--reporter=dot",
			"--reporter=json",
			`--outputFile=${file}`,
			...selection,
		]);
	} finally {
		const report = readReport(file);
		passed += report?.numPassedTests ?? 0;
		failed += report?.numFailedTests ?? 0;
	}
}

async function touchedTests() {
	// A branch that follows none has only its uncommitted changes.
	const since = await runCommand("git", [
		"merge-base",
		"HEAD",
		"@{upstream}",
	]).catch(() => "HEAD");
	await unitTests(`--changed=${since.trim()}`, "--passWithNoTests");
}

async function browserTests() {
	await Promise.all([buildWeb(), buildGallery()]);
	await running.get("unit");
	const file = join(reports, "browser.json");
	try {
		await npx("playwright test --reporter=line,json", {
			env: { CHROMIUM_PATH: findChromium(), PLAYWRIGHT_JSON_OUTPUT_NAME: file },
		});
	} finally {
		const stats = readReport(file)?.stats;
		passed += stats?.expected ?? 0;
		failed += stats ? stats.unexpected + stats.flaky : 0;
	}
}

const background = { background: true };

/** The native projects come out of the configuration, in a copy of their own. */
async function nativeProjects() {
	const copy = mkdtempSync(join(tmpdir(), "plovan-native-"));
	try {
		for (const name of [
			"app.config.ts",
			"package.json",
			"tsconfig.json",
			"assets",
			"tools/androidProject.cjs",
			"tools/iosProject.cjs",
			"tools/texts/photoReasons.json",
			"src/i18n/texts",
		]) {
			cpSync(name, join(copy, name), { recursive: true });
		}
		symlinkSync(resolve("node_modules"), join(copy, "node_modules"));
		await npx("expo prebuild --platform all --no-install", {
			...background,
			env: { CI: "1", BUILD_NUMBER: "42" },
			cwd: copy,
		});
		checkNativeProjects(copy);
	} finally {
		rmSync(copy, { recursive: true, force: true });
	}
}

const checks: Record<string, () => Promise<unknown>> = {
	lint: () => npx("biome ci --colors=off --max-diagnostics=50 ."),
	types: () =>
		npx(
			"tsc --noEmit --incremental --tsBuildInfoFile build/types.tsbuildinfo",
			background,
		),
	rooms: () => npx("tsx tools/rooms.ts", background),
	ports: () => npx("tsx tools/ports.ts", background),
	texts: () => npx("tsx tools/texts/texts.ts check", background),
	unit: () => unitTests(),
	touched: touchedTests,
	browser: browserTests,
	android: () => exportApp("android", "build/android", background),
	ios: () => exportApp("ios", "build/ios", background),
	native: nativeProjects,
};

const QUICK = ["lint", "rooms", "types", "touched"];
const ALL = Object.keys(checks).filter((name) => name !== "touched");

const wanted = process.argv
	.slice(2)
	.flatMap((name) => (name === "quick" ? QUICK : name));
const unknown = wanted.find((name) => !Object.hasOwn(checks, name));
if (unknown) {
	console.error(`No check "${unknown}". There are: quick ${ALL.join(" ")}`);
	process.exit(1);
}

async function runCheck(name: string) {
	const start = Date.now();
	const took = () => `${((Date.now() - start) / 1000).toFixed(1)} s`;
	try {
		await checks[name]?.();
		passed += 1;
		console.log(`✓ ${name} (${took()})`);
	} catch (error) {
		failed += 1;
		console.log(`✗ ${name} (${took()})\n${(error as Error).message}`);
	}
}

// A clean clone has neither, and checks side by side must not make them at once.
await packTexts();
offerScriptFonts("public/fonts");

const names = new Set(wanted.length > 0 ? wanted : ALL);
const running = new Map([...names].map((name) => [name, runCheck(name)]));
await Promise.all(running.values());
rmSync(reports, { recursive: true, force: true });
console.log(`${passed} passed, ${failed} failed`);
process.exit(failed > 0 ? 1 : 0);
