import type { Page } from "@playwright/test";

const SPEED = 8;
const FRAME_MS = 40;
const ENTRANCES_MS = 1700;

/**
 * Has time run faster in a page from its next start on, and draws few of its
 * frames: nobody waits for an entrance, and the machine has time for other pages.
 */
export function hurry(page: Page) {
	return page.addInitScript(
		({ speed, frameMs }) => {
			const { setTimeout, setInterval } = window;
			const { now } = Date;
			const begun = now();
			const passed = () => (now() - begun) * speed;
			Date.now = () => begun + passed();
			performance.now = passed;
			Object.assign(window, {
				setTimeout: (run: TimerHandler, ms = 0, ...rest: unknown[]) =>
					setTimeout(run, ms / speed, ...rest),
				setInterval: (run: TimerHandler, ms = 0, ...rest: unknown[]) =>
					setInterval(run, ms / speed, ...rest),
				requestAnimationFrame: (run: FrameRequestCallback) =>
					setTimeout(() => run(passed()), frameMs),
				cancelAnimationFrame: clearTimeout,
			});
		},
		{ speed: SPEED, frameMs: FRAME_MS },
	);
}

/** Lets timers and entrances pass in a page that hurries. */
export async function settle(page: Page) {
	for (let half = 0; half < 2; half += 1) {
		await page.waitForTimeout(ENTRANCES_MS / 2 / SPEED);
		// What a style sheet moves keeps to the real clock, and some of it never ends.
		await page.evaluate(() => {
			for (const it of document.getAnimations()) {
				if (it.effect?.getComputedTiming().endTime === Infinity) it.pause();
				else it.finish();
			}
		});
	}
}
