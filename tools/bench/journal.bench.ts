/*
 * Measures the journal with years of entries: opening it, typing into it and dragging a sticker.
 * The steps build on each other in one page: the entry opened for typing is the one that is
 * decorated afterwards, and the sticker placed there is the one that is dragged.
 */
import type { Browser, Page } from "@playwright/test";
import { worlds } from "../worlds";
import { framesASecond, medianOf, msFromPress, playGame } from "./play";
import type { Measure } from "./serve";

/** Types a sentence. Gives the writes to the storage, and the changes to the page outside the field's own row. */
async function sideEffectsOfTyping(page: Page) {
	const field = page.getByRole("textbox", { name: "Reflection" });
	// The first letter is typed before the counters exist, so what happens once at the start of
	// writing isn't counted.
	await field.pressSequentially("A");
	const counts = await field.evaluateHandle((input) => {
		const counts = { writes: 0, elsewhere: 0 };
		const { setItem } = Storage.prototype;
		Storage.prototype.setItem = function (key, value) {
			counts.writes += 1;
			// The original still runs, so the game stores its data as usual while the calls are
			// counted.
			setItem.call(this, key, value);
		};
		new MutationObserver((changes) => {
			counts.elsewhere += changes.filter(
				({ target }) => !input.parentNode?.contains(target),
			).length;
		}).observe(input.closest("[data-testid=paper]") ?? document, {
			attributes: true,
			characterData: true,
			childList: true,
			subtree: true,
		});
		return counts;
	});
	// The 25 characters at 50 ms each take about a second and a quarter.
	const frames = await framesASecond(page, () =>
		field.pressSequentially(" slow morning, then soup.", { delay: 50 }),
	);
	// The counters live in the page and go on rising, so they are read after the typing has ended.
	return { frames, ...(await counts.jsonValue()) };
}

async function framesOfDragging(page: Page) {
	await page.getByTestId("placed-sticker").hover();
	await page.mouse.down();
	const frames = await framesASecond(page, async () => {
		// Each stretch is cut into 25 moves, so the sticker gets a stream of small steps and not
		// three jumps.
		for (const [x, y] of [
			[80, 240],
			[300, 200],
			[120, 180],
		] as const) {
			await page.mouse.move(x, y, { steps: 25 });
		}
	});
	await page.mouse.up();
	return frames;
}

export function measure(browser: Browser): Promise<Measure[]> {
	return playGame(browser, worlds.thousand(), async (page) => {
		const button = (name: string) =>
			page.getByRole("button", { name, exact: true });
		await button("Menu").tap();
		await page.waitForTimeout(4000);
		const opening = await medianOf(5, async () => {
			const ms = await msFromPress(button("my journal"), button("edit entry"));
			await page.keyboard.press("Escape");
			await page.waitForTimeout(500);
			return ms;
		});

		// The last round of the measurement closed the journal, so it is opened once more.
		await button("my journal").tap();
		await button("edit entry").tap();
		await page.getByRole("radio", { name: "Write" }).tap();
		const typing = await sideEffectsOfTyping(page);
		await page.getByRole("radio", { name: "Decorate" }).tap();
		await button("Sticker").tap();
		await button("Rose Anger").tap();
		const dragging = await medianOf(3, () => framesOfDragging(page));
		return [
			{
				name: "three years of journal open on today",
				value: opening,
				unit: "ms",
				limit: 300,
			},
			{
				name: "typing into the journal",
				value: typing.frames,
				unit: "frames/s",
				limit: 60,
			},
			{
				// What is typed is kept once a second.
				name: "typing a sentence, for a second and a quarter, writes to the storage",
				value: typing.writes,
				unit: "×",
				limit: 2,
			},
			{
				name: "typing a sentence changes another row",
				value: typing.elsewhere,
				unit: "×",
				limit: 0,
			},
			{
				name: "a sticker follows the finger",
				value: dragging,
				unit: "frames/s",
				limit: 60,
			},
		];
	});
}
