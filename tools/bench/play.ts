/** What a bench needs to measure the real game. `world.bench.ts` shows their use. */
import type { Browser, Locator, Page } from "@playwright/test";
import { startServer } from "../../server/server";
import { buildWeb, WEB_BUILD } from "../build";
import type { Documents } from "../worlds";
import { median } from "./serve";

/** Opens the game in a world, at a phone's size. An error on the page fails the bench. */
export async function playGame<Result>(
	browser: Browser,
	world: Documents,
	play: (page: Page) => Promise<Result>,
) {
	await buildWeb();
	const server = await startServer({ gameFolder: WEB_BUILD });
	const page = await browser.newPage({
		viewport: { width: 390, height: 844 },
		hasTouch: true,
		locale: "en-US",
	});
	const errors: Error[] = [];
	page.on("pageerror", (error) => errors.push(error));
	try {
		await page.addInitScript((documents) => {
			if (localStorage.length > 0) return;
			for (const [name, text] of Object.entries(documents)) {
				localStorage.setItem(name, text);
			}
		}, world);
		await page.goto(server.address);
		const result = await play(page);
		if (errors[0]) throw errors[0];
		return result;
	} finally {
		await page.close();
		await server.stop();
	}
}

/** Frames a second while something is done to the page; without it, while the page is left alone for a second. */
export async function framesASecond(
	page: Page,
	during: () => Promise<unknown> = () => page.waitForTimeout(1000),
) {
	const counter = await page.evaluateHandle(async () => {
		const start = await new Promise<number>(requestAnimationFrame);
		const state = { isOver: false };
		const rate = (async () => {
			let [now, frames] = [start, 0];
			while (!state.isOver) {
				now = await new Promise<number>(requestAnimationFrame);
				frames += 1;
			}
			return (frames / (now - start)) * 1000;
		})();
		return { state, rate };
	});
	await during();
	return counter.evaluate(({ state, rate }) => {
		state.isOver = true;
		return rate;
	});
}

/**
 * Milliseconds from a finger's touch on `button` until the frame that has
 * `result` in it is drawn. `result` must be new on the page. The page keeps
 * the times itself, so the runner's delays don't count.
 */
export async function msFromPress(button: Locator, result: Locator) {
	if ((await result.count()) > 0) {
		throw new Error(`${result} is there before the press`);
	}
	const page = button.page();
	const watch = await page.evaluateHandle(() => {
		const times = { pressed: Number.NaN, drawn: new WeakMap<Node, number>() };
		addEventListener(
			"pointerdown",
			({ timeStamp }) => {
				times.pressed = timeStamp;
			},
			{ capture: true, once: true },
		);
		const observer = new MutationObserver(async (changes) => {
			await new Promise(requestAnimationFrame);
			// A task that a frame's callback starts runs once that frame is painted.
			await new Promise((done) => setTimeout(done));
			const now = performance.now();
			for (const { target, type, addedNodes } of changes) {
				if (type === "characterData") times.drawn.set(target, now);
				for (const node of addedNodes) times.drawn.set(node, now);
			}
		});
		observer.observe(document, {
			childList: true,
			characterData: true,
			subtree: true,
		});
		return { times, observer };
	});
	// Visitors never hold still, and the runner would wait for that.
	await button.tap({ force: true });
	await result.first().waitFor();
	const ms = await result
		.first()
		.evaluate(async (element, { times, observer }) => {
			await new Promise(requestAnimationFrame);
			await new Promise((done) => setTimeout(done));
			observer.disconnect();
			// It came with its own text, by itself, or inside one of its ancestors.
			const nodes: Node[] = [...element.childNodes].filter(
				(child) => child instanceof Text,
			);
			for (let node: Node | null = element; node; node = node.parentNode) {
				nodes.push(node);
			}
			const drawn = nodes.flatMap((node) => times.drawn.get(node) ?? []);
			return Math.max(...drawn) - times.pressed;
		}, watch);
	if (!(ms >= 0)) throw new Error(`The press added no ${result} to the page`);
	return ms;
}

/** The middle one of several measurements, taken one after the other. */
export async function medianOf(rounds: number, measure: () => Promise<number>) {
	const values: number[] = [];
	while (values.length < rounds) values.push(await measure());
	return median(values);
}
