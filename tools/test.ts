/**
 * Every check of the project: `npm test`, or only some of them by name
 * (`npm test -- types unit`). What is independent runs side by side.
 */
import { type ExecFileException, execFile } from "node:child_process";
import {
	cpSync,
	mkdtempSync,
	readFileSync,
	rmSync,
	symlinkSync,
} from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { buildGallery, buildWeb, exportApp } from "./build";
import { findChromium } from "./chromium";
import { setup as packTexts } from "./texts/refresh";

const run = (command: string, args: string[], env = {}, cwd = ".") =>
	new Promise<string>((done, fail) => {
		const options = {
			cwd,
			maxBuffer: 1 << 26,
			env: { ...process.env, NO_COLOR: "1", ...env },
		};
		execFile(command, args, options, (error, stdout, stderr) => {
			const output = `${stdout}${stderr}`;
			if (error) fail(Object.assign(error as ExecFileException, { output }));
			else done(output);
		});
	});

const reports = mkdtempSync(join(tmpdir(), "plovan-test-"));
let [passed, failed] = [0, 0];

async function unitTests() {
	const file = join(reports, "unit.json");
	try {
		return await run("npx", [
			"vitest",
			"run",
			"--reporter=dot",
			"--reporter=json",
			`--outputFile=${file}`,
		]);
	} finally {
		const report = JSON.parse(readFileSync(file, "utf8"));
		passed += report.numPassedTests;
		failed += report.numFailedTests;
	}
}

async function browserTests() {
	const file = join(reports, "browser.json");
	try {
		return await run("npx", ["playwright", "test", "--reporter=line,json"], {
			CHROMIUM_PATH: findChromium(),
			PLAYWRIGHT_JSON_OUTPUT_NAME: file,
		});
	} finally {
		const { stats } = JSON.parse(readFileSync(file, "utf8"));
		passed += stats.expected;
		failed += stats.unexpected + stats.flaky;
	}
}

/** The native Android project comes out of the configuration, in a copy of its own. */
async function nativeProject() {
	const copy = mkdtempSync(join(tmpdir(), "plovan-native-"));
	try {
		for (const name of [
			"app.config.ts",
			"package.json",
			"tsconfig.json",
			"assets",
		]) {
			cpSync(name, join(copy, name), { recursive: true });
		}
		symlinkSync(resolve("node_modules"), join(copy, "node_modules"));
		const args = ["expo", "prebuild", "--platform", "android", "--no-install"];
		return await run("npx", args, { CI: "1" }, copy);
	} finally {
		rmSync(copy, { recursive: true, force: true });
	}
}

const web = () => buildWeb().then(() => "");

const checks: Record<string, () => Promise<string>> = {
	types: () => run("npx", ["tsc", "--noEmit"]),
	texts: () => run("npx", ["tsx", "tools/texts/texts.ts", "check"]),
	lint: () =>
		run("npx", ["biome", "ci", "--colors=off", "--max-diagnostics=50", "."]),
	unit: unitTests,
	browser: () => web().then(buildGallery).then(browserTests),
	android: () => exportApp("android", "build/android"),
	native: nativeProject,
};

const wanted = process.argv.slice(2);
const names = Object.keys(checks).filter(
	(name) => wanted.length === 0 || wanted.includes(name),
);

// The types of the packed texts, too, must be there from a clean clone.
await packTexts();
await Promise.all(
	names.map(async (name) => {
		const start = Date.now();
		const took = () => `${((Date.now() - start) / 1000).toFixed(1)} s`;
		try {
			await checks[name]?.();
			passed += 1;
			console.log(`✓ ${name} (${took()})`);
		} catch (error) {
			failed += 1;
			const { output, message } = error as { output?: string; message: string };
			console.log(`✗ ${name} (${took()})\n${output ?? message}`);
		}
	}),
);
rmSync(reports, { recursive: true, force: true });
console.log(`${passed} passed, ${failed} failed`);
process.exit(failed > 0 ? 1 : 0);
