/**
 * Shows the game side by side in one picture, one screenshot after each step:
 * `npm run look -- ItemShop "press=Top hat" back`. See docs/testing.md.
 */
import { mkdirSync } from "node:fs";
import { dirname, resolve } from "node:path";
import { pathToFileURL } from "node:url";
import { parseArgs } from "node:util";
import { chromium } from "@playwright/test";
import sharp from "sharp";
import { CHROMIUM_ARGS, Game, PHONE, startTestServer } from "../e2e/game";
import { sampleParams, sampleWorlds } from "../e2e/routeSamples";
import type { RouteName } from "../src/ui/navigation/navigation";
import { buildWeb } from "./build";
import { findChromium } from "./chromium";
import type { TestWorld, WorldName, WorldSetup } from "./worlds";

const PER_ROW = 5;
const GAP = 12;
const CAPTION = 24;
const ENTRANCES_MS = 700;

export interface Shot {
	caption: string;
	picture: Buffer;
}

export async function writeSheet(
	shots: Shot[],
	file: string,
	size: typeof PHONE.viewport,
) {
	const [width, height] = [size.width + GAP, size.height + CAPTION + GAP];
	const layers = shots.flatMap(({ caption, picture }, i) => {
		const left = GAP + (i % PER_ROW) * width;
		const top = Math.floor(i / PER_ROW) * height;
		const text = caption.replace(/[<&]/g, (sign) => `&#${sign.charCodeAt(0)};`);
		const label = `<svg width="${size.width}" height="${CAPTION}"><text y="18" font-size="15" font-family="sans-serif" fill="white">${text}</text></svg>`;
		return [
			{ input: Buffer.from(label), left, top },
			{ input: picture, left, top: top + CAPTION },
		];
	});
	const create = {
		width: GAP + Math.min(shots.length, PER_ROW) * width,
		height: Math.ceil(shots.length / PER_ROW) * height,
		channels: 3 as const,
		background: "#333333",
	};
	mkdirSync(dirname(file), { recursive: true });
	await sharp({ create }).composite(layers).png().toFile(file);
}

/** Takes a screenshot, once what enters has come to rest or after the given time. */
type TakeShot = (caption?: string, afterMs?: number) => Promise<void>;

/** Builds the game if needed, lets `play` play it, and writes its screenshots into one file. */
export async function look(
	play: (game: Game, shot: TakeShot) => Promise<void>,
	{ out = "build/look.png", size = PHONE.viewport } = {},
) {
	await buildWeb();
	const server = await startTestServer();
	const browser = await chromium.launch({
		executablePath: findChromium(),
		args: CHROMIUM_ARGS,
	});
	try {
		const page = await browser.newPage({ ...PHONE, viewport: size });
		page.setDefaultTimeout(15_000);
		const game = new Game(page, server);
		const shots: Shot[] = [];
		const shot: TakeShot = async (caption = "", afterMs = ENTRANCES_MS) => {
			await page.waitForTimeout(afterMs);
			const route = await game.route();
			shots.push({
				caption: caption.startsWith(`${route}`)
					? caption
					: `${caption} → ${route}`,
				picture: await page.screenshot(),
			});
		};
		try {
			await play(game, shot);
		} catch (error) {
			await shot("stuck here", 0);
			console.error(
				`${String(error).split("\n").slice(0, 6).join("\n")}\n\nThe screen offers:`,
			);
			console.error(await page.locator("body").ariaSnapshot());
			process.exitCode = 1;
		}
		if (shots.length === 0) await shot();
		await writeSheet(shots, out, size);
		for (const error of game.takeErrors()) {
			console.error(`Error in the game: ${error}`);
			process.exitCode = 1;
		}
		console.log(resolve(out));
	} finally {
		await browser.close();
		await server.stop();
	}
}

function splitStep(step: string): [word: string, value: string] {
	const [word = "", ...rest] = step.split("=");
	return [word, rest.join("=")];
}

const isRoute = (word: string): word is RouteName => /^[A-Z]/.test(word);

/** Writes fields at any depth: `{"pets":{"0":{"level":9}}}`. A list is written whole. */
function change(target: object, fields: object) {
	for (const [key, value] of Object.entries(fields)) {
		const old: unknown = Reflect.get(target, key);
		const isPart = value instanceof Object && !Array.isArray(value);
		if (isPart && old instanceof Object) change(old, value);
		else Reflect.set(target, key, value);
	}
}

async function takeStep(game: Game, step: string) {
	const [word, value] = splitStep(step);
	const { page } = game;
	const actions: Record<string, () => Promise<unknown>> = {
		press: () => game.press(value),
		type: () => game.type(value),
		back: () => game.back(),
		reload: () => game.reload(),
		wait: () => page.waitForTimeout(Number(value)),
		tap: () =>
			page.touchscreen.tap(
				...(value.split(",").map(Number) as [number, number]),
			),
		async scroll() {
			const { width, height } = page.viewportSize() ?? PHONE.viewport;
			await page.mouse.move(width / 2, height / 2);
			await page.mouse.wheel(0, Number(value));
		},
		names: async () => console.log(await page.locator("body").ariaSnapshot()),
	};
	if (isRoute(word)) {
		const params = structuredClone(
			sampleParams[word] ?? (value ? {} : undefined),
		);
		if (params) change(params, JSON.parse(value || "{}"));
		await game.goTo(word, params);
		if (!(await game.stack()).includes(word))
			throw new Error(`${word} didn't open.`);
	} else if (actions[word]) {
		await actions[word]();
	} else {
		throw new Error(
			`A step is a route, or one of ${Object.keys(actions).join(", ")}.`,
		);
	}
}

async function lookAtSteps() {
	const text = { type: "string" } as const;
	const { values, positionals: steps } = parseArgs({
		allowPositionals: true,
		options: { world: text, at: text, language: text, size: text, out: text },
	});
	const { world, size, out, ...clockAndLanguage } = values;
	const words = steps.map((step) => splitStep(step)[0]);
	const ownWorld = words.find((word) => word in sampleWorlds) as RouteName;
	const wanted: TestWorld = world?.startsWith("{")
		? JSON.parse(world)
		: ((world as WorldName | undefined) ?? sampleWorlds[ownWorld] ?? "week");
	const setup = typeof wanted === "string" ? { from: wanted } : wanted;
	const [width, height] = size?.split("x").map(Number) ?? [];

	await look(
		async (game, shot) => {
			await game.open({ ...setup, ...clockAndLanguage } as WorldSetup);
			if (!isRoute(words[0] ?? "")) await shot("start");
			for (const step of steps) {
				await takeStep(game, step);
				if (step !== "names")
					await shot(step, step.startsWith("wait=") ? 0 : undefined);
			}
		},
		{ out, size: width && height ? { width, height } : undefined },
	);
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? "").href) {
	await lookAtSteps();
}
