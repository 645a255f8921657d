import type { Page } from "@playwright/test";
import { type WorldName, worlds } from "../tools/worlds";
import { expect, test } from "./fixtures";

/** What the game shares with browser tests. */
declare const plovan: {
	navigation: { getCurrentRoute(): { name: string } | undefined };
};

async function enter(page: Page, world: WorldName) {
	await page.addInitScript((documents) => {
		if (localStorage.length > 0) return;
		for (const [name, text] of Object.entries(documents)) {
			localStorage.setItem(name, text);
		}
	}, worlds[world]());
	await page.goto("/");
}

async function open(page: Page, world: WorldName) {
	await enter(page, world);
	await expect(button(page, "Menu")).toBeVisible();
}

const button = (page: Page, name: string) =>
	page.getByRole("button", { name, exact: true });

const routeOf = (page: Page) =>
	page.evaluate(() => plovan.navigation.getCurrentRoute()?.name);

/** Visitors don't hold still for a mouse. */
const touch = (page: Page, name: string) => button(page, name).press("Enter");

/** The player puts the phone away and takes it up again. */
const leaveAndReturn = (page: Page) =>
	page.evaluate(() => {
		for (const state of ["hidden", "visible"]) {
			Object.defineProperty(document, "visibilityState", {
				configurable: true,
				value: state,
			});
			document.dispatchEvent(new Event("visibilitychange"));
		}
	});

test("new visitors wait until nobody looks at an old one", async ({ page }) => {
	await page.clock.install();
	await open(page, "week");
	const visitors = () =>
		page.evaluate(() =>
			JSON.parse(localStorage.active0).state.pets.map(
				({ spawnId }: { spawnId: string }) => spawnId,
			),
		);
	const first = await visitors();
	await touch(page, "Curious");
	await expect.poll(() => routeOf(page)).toBe("ViewActivePet");
	await page.clock.fastForward("01:01:00");
	await leaveAndReturn(page);
	await page.clock.runFor(4000);
	expect(await visitors()).toEqual(first);
	await page.keyboard.press("Escape");
	await expect.poll(visitors).not.toContain(first[0]);
});

test("a visitor that can be befriended at a touch answers again later", async ({
	page,
}) => {
	await open(page, "week");
	for (const _ of [1, 2]) {
		await touch(page, "Panic");
		await expect.poll(() => routeOf(page)).toBe("Reward");
		await page.keyboard.press("Escape");
		await expect.poll(() => routeOf(page)).toBe("Plovan");
	}
});

test("a plant bears the new day's ore when the player comes back", async ({
	page,
}) => {
	await page.clock.install();
	await open(page, "week");
	await page.evaluate(() => {
		const wellness = JSON.parse(localStorage.wellness4);
		wellness.state.planId = 2;
		wellness.state.history[0].day = new Date().toLocaleDateString("sv");
		localStorage.wellness4 = JSON.stringify(wellness);
	});
	await page.reload();
	const drawings = page
		.getByRole("button", { name: /Shroom|Tree/ })
		.locator("svg");
	await expect(drawings).toHaveCount(3);
	await page.clock.fastForward("24:00:00");
	await leaveAndReturn(page);
	// The ore and its light.
	await expect(drawings).toHaveCount(5);
});

test("the menu opens under a finger that goes on to the shop", async ({
	page,
}) => {
	await open(page, "week");
	const { x, y } = (await button(page, "Menu").boundingBox()) ?? { x: 0, y: 0 };
	await page.mouse.move(x + 30, y + 30);
	await page.mouse.down();
	const shop = button(page, "Shop");
	await expect(shop).toBeVisible();
	// Nothing answers while the menu flies out.
	await page.waitForTimeout(300);
	await page.mouse.move(x + 30, y - 250, { steps: 5 });
	await page.mouse.up();
	await expect(shop).toBeVisible();

	await page.keyboard.press("Escape");
	await expect(shop).toHaveCount(0);
	await page.mouse.move(x + 30, y + 30);
	await page.mouse.down();
	await expect(shop).toBeVisible();
	await page.waitForTimeout(300);
	const place = (await shop.boundingBox()) ?? { x: 0, y: 0 };
	await page.mouse.move(place.x + 30, place.y + 30, { steps: 5 });
	await page.mouse.up();
	await expect.poll(() => routeOf(page)).toBe("ItemShop");
	await page.keyboard.press("Escape");
	await expect(button(page, "Menu")).toBeVisible();
	await expect(shop).toHaveCount(0);
});

test("a thumb that rests on the menu button leaves the menu open", async ({
	page,
	context,
}) => {
	await open(page, "week");
	const { x, y } = (await button(page, "Menu").boundingBox()) ?? { x: 0, y: 0 };
	const device = await context.newCDPSession(page);
	const touchPoints = [{ x: x + 30, y: y + 30 }];
	const touch = "Input.dispatchTouchEvent";
	await device.send(touch, { type: "touchStart", touchPoints });
	await page.waitForTimeout(400);
	await device.send(touch, { type: "touchEnd", touchPoints: [] });
	await page.waitForTimeout(600);
	await expect(button(page, "Shop")).toBeVisible();
	await button(page, "Close").last().tap();
	await expect(button(page, "Shop")).toHaveCount(0);
});

test("the starter is the first to visit a new world", async ({ page }) => {
	// Half a second later the card covers everything else.
	await enter(page, "started");
	await expect.poll(() => routeOf(page)).toBe("TutCard");
	await page.keyboard.press("Escape");
	await expect(button(page, "Tree of Life")).toBeDisabled();
	await expect(button(page, "Battle")).toHaveCount(0);
	await expect(button(page, "Me")).toHaveCount(0);
	await touch(page, "Momo");
	await expect.poll(() => routeOf(page)).toBe("PetCheckIn");
});

test("the music of the world starts with the first touch", async ({ page }) => {
	// Asking the page anything would count as a touch: it has to tell by itself.
	await page.addInitScript(() => {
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
	const waits = music("waits");
	await enter(page, "week");
	await waits;
	const plays = music("plays");
	await page.touchscreen.tap(195, 300);
	await plays;
});
