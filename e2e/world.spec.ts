/*
 * Tests the world screen: its visitors, plants, menu and music, and the screens that come in over
 * it. Where something depends on time, the page's clock is moved forward and the player leaves and
 * returns, which gives the world its chance to change. Things that should happen are polled for;
 * things that must not happen are looked at once after a wait, because a poll would pass before
 * they could go wrong.
 */
import type { Page } from "@playwright/test";
import sharp from "sharp";
import { getDayString } from "../src/lib/time";
import { expect, test } from "./fixtures";
import { sampleParams } from "./routeSamples";

test("new visitors wait until nobody looks at an old one", async ({
	game,
	page,
}) => {
	await game.open({ at: new Date() });
	const visitors = async () =>
		(await game.stored("active0")).pets.map(({ spawnId }) => spawnId);
	const first = await visitors();
	await game.press("Curious");
	await expect.poll(game.route).toBe("ViewActivePet");
	// Three fields mean hours, minutes and seconds: one hour and one minute.
	await page.clock.fastForward("01:01:00");
	await game.leaveAndReturn();
	// Gives a change of visitors time to happen, so that the same list afterwards means it was
	// held back by the open visitor.
	await page.clock.runFor(4000);
	expect(await visitors()).toEqual(first);
	await game.back();
	await expect.poll(visitors).not.toContain(first[0]);
});

test("a visitor that can be befriended at a touch answers again later", async ({
	game,
}) => {
	await game.open();
	// The second round shows that the first meeting has not used the visitor up.
	for (const _ of [1, 2]) {
		await game.press("Panic");
		await expect.poll(game.route).toBe("Reward");
		await game.back();
		await expect.poll(game.route).toBe("Plovan");
	}
});

test("a plant bears the new day's ore when the player comes back", async ({
	game,
	page,
}) => {
	await game.open({
		at: new Date(),
		// The function receives the saved state and moves only the first history entry to today.
		// That day is reckoned in the test's own process, so the page opens at the real time to
		// agree with it.
		wellness4: ({ history = [] }) => ({
			planId: 2,
			history: history.map((entry, i) =>
				i === 0 ? { ...entry, day: getDayString() } : entry,
			),
		}),
	});
	const drawings = page
		.getByRole("button", { name: /Shroom|Tree/ })
		.locator("svg");
	await expect(drawings).toHaveCount(3);
	// A full day later two more drawings join the three.
	await page.clock.fastForward("24:00:00");
	await game.leaveAndReturn();
	// The ore and its light.
	await expect(drawings).toHaveCount(5);
});

test("the menu opens under a finger that goes on to the shop", async ({
	game,
	page,
}) => {
	await game.open();
	const { x, y } = (await game.control("Menu").boundingBox()) ?? { x: 0, y: 0 };
	await page.mouse.move(x + 30, y + 30);
	await page.mouse.down();
	const shop = game.control("Shop");
	await expect(shop).toBeVisible();
	// Nothing answers while the menu flies out.
	await page.waitForTimeout(300);
	// The finger lets go 250 pixels above the button and not on the shop, so the menu just stays
	// open.
	await page.mouse.move(x + 30, y - 250, { steps: 5 });
	await page.mouse.up();
	await expect(shop).toBeVisible();

	await game.back();
	await expect(shop).toHaveCount(0);
	await page.mouse.move(x + 30, y + 30);
	await page.mouse.down();
	await expect(shop).toBeVisible();
	await page.waitForTimeout(300);
	// Measured only after the menu has flown out, as its entries move until then.
	const place = (await shop.boundingBox()) ?? { x: 0, y: 0 };
	await page.mouse.move(place.x + 30, place.y + 30, { steps: 5 });
	await page.mouse.up();
	await expect.poll(game.route).toBe("ItemShop");
	await game.back();
	await expect(game.control("Menu")).toBeVisible();
	await expect(shop).toHaveCount(0);

	// The second offset is the way from the menu button to the shop, taken from the places
	// measured above. Unlike the finished drag before it, this one must open nothing and leave the
	// menu standing.
	await game.dragUntilInterrupted("Menu", [0, -40], [place.x - x, place.y - y]);
	await page.waitForTimeout(300);
	expect(await game.route()).toBe("Plovan");
	await expect(shop).toBeVisible();
});

test("a thumb that rests on the menu button leaves the menu open", async ({
	game,
	page,
	context,
}) => {
	await game.open();
	const { x, y } = (await game.control("Menu").boundingBox()) ?? { x: 0, y: 0 };
	// A tap from Playwright lifts at once, so the resting thumb is sent over the DevTools protocol
	// as a separate start and end. The end carries an empty list because no finger is left on the
	// screen.
	const device = await context.newCDPSession(page);
	const touchPoints = [{ x: x + 30, y: y + 30 }];
	const touch = "Input.dispatchTouchEvent";
	await device.send(touch, { type: "touchStart", touchPoints });
	await page.waitForTimeout(400);
	await device.send(touch, { type: "touchEnd", touchPoints: [] });
	await page.waitForTimeout(600);
	await expect(game.control("Shop")).toBeVisible();
	await game.control("Close").last().tap();
	await expect(game.control("Shop")).toHaveCount(0);
});

test("the music of the world starts with the first touch", async ({
	game,
	page,
}) => {
	// Asking the page anything would count as a touch: it has to tell by itself.
	await page.addInitScript(() => {
		// The browser's own `play` is kept and called on the same element, so the app still gets
		// its outcome. Only looping sound is reported, which leaves short effects out.
		const { play } = HTMLMediaElement.prototype;
		HTMLMediaElement.prototype.play = async function () {
			const started = play.call(this);
			const tell = (state: string) =>
				this.loop && console.log(`music ${state}`);
			started.then(
				() => tell("plays"),
				() => tell("waits"),
			);
			return started;
		};
	});
	const music = (state: string) =>
		page.waitForEvent("console", (line) => line.text() === `music ${state}`);
	// Each listener is set up before the step that triggers its message. Waiting for "waits" first
	// also proves that the music did not start by itself.
	const waits = music("waits");
	await game.launch();
	await waits;
	const plays = music("plays");
	await page.touchscreen.tap(195, 300);
	await plays;
});

/** So coarse that walking pets make no difference. */
async function colours(page: Page) {
	const picture = sharp(await page.screenshot()).removeAlpha();
	// A grid of 4 by 8 cells with three channels gives 96 numbers from 0 to 255; without
	// `removeAlpha` there would be a fourth channel.
	return [...(await picture.resize(4, 8, { fit: "fill" }).raw().toBuffer())];
}

for (const route of ["PickTeam", "ViewActivePlant"] as const) {
	test(`${route} comes in over the world, and takes no touch before it stands`, async ({
		game,
		page,
	}) => {
		await game.open();
		// The splash must be gone, or it would be compared instead of the world.
		await expect(page.locator('img[src*="splash"]')).toHaveCount(0);
		const world = await colours(page);
		// Has to be in place before the screen is opened, so that its entrance stops at the start
		// and stays there for the checks.
		await page.addStyleTag({
			content: "[data-entering] { animation-play-state: paused !important }",
		});
		await game.goTo(route, sampleParams[route]);
		await expect(page.locator("[data-entering]")).toHaveCount(1);
		const meanwhile = await colours(page);
		const changes = world.map((colour, i) =>
			Math.abs(colour - (meanwhile[i] ?? 0)),
		);
		const average = changes.reduce((sum, by) => sum + by) / changes.length;
		// Ten of 255 is about 4 percent, so the world must still look almost untouched.
		expect(average).toBeLessThan(10);
		await page.mouse.click(24, 24);
		await page.mouse.click(195, 790);
		// A click that got through could have closed the new screen or opened another, and either
		// would change the stack.
		expect(await game.stack()).toEqual(["Plovan", route]);
	});
}
