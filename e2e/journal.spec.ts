/*
 * Tests the journal with real touch events: writing and decorating a page, turning the feed, and
 * dragging stickers. `touch` moves one or more fingers, and `lookOfPage` turns a drawn page into a
 * few numbers and a font, so that one page can be compared between the editor, the menu and the
 * feed. Each test sets the clock to the same `day`, on which the dates in the checks rest.
 */
import type { Locator, Page } from "@playwright/test";
import { expect, test } from "./fixtures";

const day = "2026-03-09";
/**
 * The same element can be in the document several times, hidden or shown. This takes the last one
 * that shows.
 */
const visible = (found: Locator) => found.filter({ visible: true }).last();

async function boxOf(found: Locator) {
	const box = await found.boundingBox();
	if (!box) throw new Error(`${found} isn't drawn`);
	return box;
}

/** Puts the fingers on `from`, moves them to `to` and lifts them. */
async function touch(page: Page, from: number[][], to: number[][], restMs = 0) {
	// Playwright's mouse has a single pointer, so pinches go through the browser's own protocol.
	const browser = await page.context().newCDPSession(page);
	// Places each finger a share of the way along its line: from x 60 to 340, a share of 0.5 gives
	// 200. The index serves as the finger's id, so `from` and `to` must list the fingers in the
	// same order.
	const at = (share: number) =>
		from.map(([x = 0, y = 0], id) => {
			const [toX = 0, toY = 0] = to[id] ?? [];
			return { id, x: x + (toX - x) * share, y: y + (toY - y) * share };
		});
	await browser.send("Input.dispatchTouchEvent", {
		type: "touchStart",
		touchPoints: at(0),
	});
	// Resting before any movement is what makes a long press.
	await page.waitForTimeout(restMs);
	// Small steps look like a real drag, and the last one, 20 / 20, lands exactly on `to`.
	for (let step = 1; step <= 20; step++) {
		await browser.send("Input.dispatchTouchEvent", {
			type: "touchMove",
			touchPoints: at(step / 20),
		});
	}
	await browser.send("Input.dispatchTouchEvent", {
		type: "touchEnd",
		touchPoints: [],
	});
}

/** How the page that shows `words` is drawn, measured from its top right corner. */
async function lookOfPage(page: Page, words: string) {
	const paper = visible(page.getByTestId("paper").filter({ hasText: words }));
	const sheet = await boxOf(paper);
	const sticker = await boxOf(paper.getByTestId("placed-sticker").first());
	// Rounded, so that fractions of a pixel don't make equal pages differ.
	return {
		sizes: [
			sheet.width,
			sheet.height,
			sticker.width,
			sheet.x + sheet.width - sticker.x,
			sticker.y - sheet.y,
		].map(Math.round),
		font: await paper
			.getByText(words)
			.evaluate((text) => getComputedStyle(text).fontFamily),
	};
}

test("a page that is written, decorated and stamped is the same everywhere, and after a restart", async ({
	game,
	page,
}) => {
	const words = "The ducks came back.";
	const fonts: string[] = [];
	// Listens from before the game opens, so the check further down can show that none of these
	// fonts is fetched until a page needs it.
	page.on("request", (request) => {
		fonts.push(
			...(request.url().match(/Caveat|Lora|Nanum|Courier|EduVIC/) ?? []),
		);
	});
	await game.open({
		at: `${day}T12:00`,
		main2: { sm: 200 },
		wellness4: {
			level: 1,
			xp: 0,
			history: [{ day, moodScore: 0, goal: "Walk to the pond" }],
		},
	});
	await game.openMenu();
	await game.press("my journal");
	await game.press("Rank 1");
	await game.press("Claim: Ice Cream Lonely");
	await expect(page.getByText("New Sticker!")).toBeVisible();
	await game.back();
	await game.press("Close");
	expect(fonts).toEqual([]);

	await game.press("edit entry");
	await game.press("Write");
	await page.getByRole("textbox", { name: "Reflection" }).fill(words);
	await game.press("Decorate");
	// Three unlocks at 50 sm each fit within the 200 sm of this world. Each item is pressed again
	// by its plain name, which it has only once it is unlocked.
	for (const [tool, name] of [
		["Text", "Creative"],
		["Tape", "Clouds"],
		["Paper", "Sunshine"],
	] as const) {
		await game.press(tool);
		await game.press(`Locked: ${name}`);
		await game.press("50 sm");
		await game.press("Unlock");
		await game.press(name);
	}
	await game.press("Sticker");
	await game.press("Rose Anger");

	const sticker = visible(page.getByTestId("placed-sticker"));
	const middle = async () => {
		const { x, y, width, height } = await boxOf(sticker);
		return [x + width / 2, y + height / 2] as [number, number];
	};
	let [x, y] = await middle();
	await touch(page, [[x, y]], [[x - 130, y + 100]]);
	// The sticker has moved, so its middle is measured anew before each gesture.
	[x, y] = await middle();
	// The fingers go from 40 to 260 pixels apart, 6.5 times as far, yet the scale stored in the
	// end is 2.
	await touch(
		page,
		[
			[x - 20, y],
			[x + 20, y],
		],
		[
			[x - 130, y],
			[x + 130, y],
		],
	);
	[x, y] = await middle();
	// Start and end are the same, so this is a press held for 900 ms.
	await touch(page, [[x, y]], [[x, y]], 900);
	await game.press("Ice Cream Lonely");
	await expect.poll(async () => (await boxOf(sticker)).width).toBeCloseTo(200);
	// The page as the editor shows it is the measure for the menu and the feed after the restart.
	const inEditor = await lookOfPage(page, words);
	expect(inEditor.font).toContain("Caveat");
	await game.press("Done");

	await game.press("Stamp");
	await game.press("Birthday Sad");
	await expect(page.getByText("+44 XP")).toBeVisible();
	await expect(game.control("Rank 2")).toBeVisible();

	await game.reload();
	const [entry] = (await game.stored("wellness4")).history;
	expect(entry).toMatchObject({
		reflection: words,
		fontId: "3",
		tapeId: "4",
		bgColorId: 2,
		stickers: [{ stickerId: "5", scale: 2 }, { stickerId: "2" }],
	});
	// Positions count from the right edge, so a sticker dragged to the left has a negative x.
	expect(entry?.stickers?.[0]?.x).toBeLessThan(-100);
	await game.openMenu();
	await expect.poll(() => lookOfPage(page, words)).toEqual(inEditor);
	await game.press("my journal");
	await expect(game.control("edit entry")).toBeVisible();
	await expect.poll(() => lookOfPage(page, words)).toEqual(inEditor);
});

test("the feed opens on today, and keeps its page under the calendar and when a day is added before it", async ({
	game,
	page,
}) => {
	await game.open({ at: `${day}T12:00` });
	await game.goTo("JournalTabs");
	await expect(page.getByText("March 9, 2026")).toBeInViewport();
	// Pulling to the right brings the day before.
	await touch(page, [[60, 500]], [[340, 500]]);
	await expect(page.getByText("March 8, 2026")).toBeInViewport({ ratio: 1 });
	await game.press("Calendar");
	await game.press("Entries");
	await game.press("edit entry");
	await game.press("Done");
	await expect(page.getByText("March 8, 2026")).toBeInViewport({ ratio: 1 });
	await game.press("Calendar");
	await game.goTo("EditEntry", { day: "2020-01-01" });
	await game.press("Done");
	await game.press("Entries");
	await expect(page.getByText("March 8, 2026")).toBeInViewport({ ratio: 1 });
	await game.press("edit entry");
	// The date in view could belong to a neighbour; the day handed to the editor tells which page
	// is really in front.
	await expect.poll(game.params).toEqual({ day: "2026-03-08" });
});

test("a sticker stays within reach, on a page grown shorter and when dragged off it", async ({
	game,
	page,
}) => {
	// Far below the end of a page with so little on it.
	const stickers = [{ instanceId: "a", stickerId: "1", x: -100, y: 900 }];
	await game.open({
		at: `${day}T12:00`,
		wellness4: { history: [{ day, goal: "Walk to the pond", stickers }] },
	});
	await game.goTo("JournalTabs");
	const look = async () => (await lookOfPage(page, "Walk to the pond")).sizes;
	// Zero when the sticker's top lies 50 pixels above the page's lower edge: on a page 400 high,
	// a top of 350 gives 350 + 50 - 400 = 0.
	const belowPaper = async () => {
		const [, height = 0, , , top = 0] = await look();
		return top + 50 - height;
	};
	await expect.poll(belowPaper).toBe(0);
	await game.press("edit entry");
	await expect(game.control("Reset")).toBeInViewport({ ratio: 1 });
	await expect.poll(belowPaper).toBe(0);

	const { x, y } = await boxOf(visible(page.getByTestId("placed-sticker")));
	// Grabs the sticker inside its box and pulls it straight up to the window's top, so x must
	// stay at -100 while y stops at -50.
	await touch(page, [[x + 50, y + 25]], [[x + 50, 5]]);
	await game.press("Done");
	await game.reload();
	const [entry] = (await game.stored("wellness4")).history;
	expect(entry?.stickers).toMatchObject([{ x: -100, y: -50 }]);
});
