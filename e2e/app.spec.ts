import type { Locator } from "@playwright/test";
import { expect, test } from "./fixtures";

declare const plovan: { syncStore: { setState(patch: object): void } };

async function middleOf(control: Locator): Promise<[number, number]> {
	const box = await control.boundingBox();
	if (!box) throw new Error("The control isn't drawn.");
	return [box.x + box.width / 2, box.y + box.height / 2];
}

test("a second start finds everything as it was", async ({ game }) => {
	await game.open({ main2: { zg: 77 } });
	const first = await game.stored("main2");
	expect(first).toMatchObject({ zg: 77 });
	await game.reload();
	expect(await game.stack()).toEqual(["Plovan"]);
	expect(await game.stored("main2")).toEqual(first);
});

test("a spoilt document stops the start with one alert and stays untouched", async ({
	game,
	page,
}) => {
	const spoilt = { pets0: "{spoilt}", shop3: "neither" };
	await game.launch(spoilt);
	const { alert } = game;
	await expect(alert).toContainText("Something went wrong");
	await expect(alert.getByRole("button")).toHaveText([/support/i, "OK"]);
	await alert.getByRole("button", { name: "OK" }).click();
	await expect(alert).toHaveCount(0);
	expect(await game.stack()).toEqual([]);
	expect(game.takeErrors()).toHaveLength(2);
	for (const [name, text] of Object.entries(spoilt)) {
		expect(await page.evaluate((key) => localStorage[key], name)).toBe(text);
	}
});

test("a full device lets the player in, and nothing is half saved until there is room", async ({
	game,
	page,
}) => {
	await game.open();
	await page.evaluate(() => {
		localStorage.pets0 = localStorage.pets0.replace(
			'"pets":[',
			'"pets":["torn",',
		);
		for (let size = 2 ** 22; size >= 1; size /= 2) {
			try {
				localStorage.setItem(`junk${size}`, "x".repeat(size));
			} catch {}
		}
	});
	const pets = await game.stored("pets0");
	await game.reload();
	await expect(game.alert).toContainText("Device storage is full.");
	await game.press("OK");
	expect(await game.stack()).toEqual(["Plovan"]);
	expect(await game.stored("pets0")).toEqual(pets);

	await page.evaluate(() => {
		for (const key of Object.keys(localStorage)) {
			if (key.startsWith("junk")) localStorage.removeItem(key);
		}
	});
	await game.leaveAndReturn();
	await expect
		.poll(async () => (await game.stored("pets0")).pets)
		.toEqual(pets.pets?.slice(1));
	expect(game.takeErrors()).toEqual([expect.stringContaining("Mended pets")]);
});

test("back leads from screen to screen, also without a server", async ({
	game,
	page,
	context,
}) => {
	await game.open();
	// As the game itself does in its first idle moments.
	await game.loadRoutes();
	await context.setOffline(true);
	await game.goTo("Settings");
	await game.goTo("Credits");
	await expect.poll(game.stack).toEqual(["Plovan", "Settings", "Credits"]);
	await page.goBack();
	await expect.poll(game.stack).toEqual(["Plovan", "Settings"]);
	await game.back();
	await expect.poll(game.stack).toEqual(["Plovan"]);
	expect(new URL(page.url()).pathname).toBe("/");
});

test("a screen that fails takes only itself along", async ({ game, page }) => {
	// The dialogs' chunk is out of reach.
	await page.route(/screens-.*\.js$/, async (route) => {
		const code = await (await route.fetch()).text();
		await (code.includes("AlertModalScreen")
			? route.abort()
			: route.continue());
	});
	await game.open();
	await game.goTo("AlertModal", {});
	await expect(
		page.getByRole("heading", { name: "Something went wrong" }),
	).toBeVisible();
	await expect(game.control("Restart")).toBeVisible();
	await game.press("Go home");
	await expect.poll(game.stack).toEqual(["Plovan"]);
	await expect(page.getByText("Something went wrong")).toHaveCount(0);
	expect(game.takeErrors()).not.toEqual([]);

	await page.unrouteAll({ behavior: "ignoreErrors" });
	await game.goTo("AlertModal", { title: "Back in reach" });
	await expect(page.getByText("Back in reach")).toBeVisible();
});

test("the server's clock brings the new day, the phone's doesn't", async ({
	game,
	page,
	server,
}) => {
	const beaten = {
		dailyBossResetAt: new Date().toISOString(),
		dailyBossWinLimit: 0,
	};
	/** Waits for the start's trusted time and gives the wins that the daily boss still pays. */
	async function winsLeft() {
		const general = () => game.stored("general2");
		const before = trustedNow;
		await expect
			.poll(async () => (await general()).trustedNowIso ?? "")
			.not.toBe(before);
		const { trustedNowIso, dailyBossWinLimit } = await general();
		trustedNow = trustedNowIso ?? "";
		return dailyBossWinLimit;
	}
	let trustedNow = "";
	const inThreeDays = Date.now() + 3 * 86_400_000;
	await page.clock.install({ time: inThreeDays });
	await game.open({ general2: beaten });
	expect(await winsLeft()).toBe(0);
	await server.order("/clock", { offsetMs: 86_400_000 });
	await game.reload();
	expect(await winsLeft()).toBe(1);
});

test("a world that moves to another device takes its open screens along", async ({
	game,
	page,
}) => {
	await game.open();
	await game.goTo("Settings");
	const lockTo = (lock: object | null) =>
		page.evaluate((value) => plovan.syncStore.setState({ lock: value }), lock);
	await lockTo({ accountTag: "someone" });
	await expect(page.getByText("is on another device")).toBeVisible();
	await lockTo(null);
	await expect.poll(game.stack).toEqual(["Plovan"]);
});

test("the push token reaches the server once", async ({
	game,
	page,
	server,
}) => {
	const sent = async () =>
		JSON.stringify(await server.order("/push-tokens")).split("token-1").length -
		1;
	await game.open({ from: "none", general2: { pushToken: "token-1" } });
	await expect.poll(sent).toBe(1);
	await expect
		.poll(() => game.stored("general2"))
		.toMatchObject({ hasSentPushToken: true });
	await server.order("/reset");
	await game.reload();
	await expect(page.getByRole("heading").first()).toBeVisible();
	expect(await sent()).toBe(0);
});

test("a second tab waits, writes nothing, and takes over in the player's language", async ({
	game,
	page,
	context,
	server,
}) => {
	await game.open({ main2: { zg: 77 }, language: "de" });
	const second = await context.newPage();
	await second.addInitScript(
		"globalThis.written = []; const { setItem } = Storage.prototype; Storage.prototype.setItem = function (key, text) { written.push(key); setItem.call(this, key, text); }",
	);
	await second.goto(server.address);
	await expect(second.getByRole("status")).toContainText("anderen Tab");
	expect(await second.evaluate("written")).toEqual([]);
	await page.close();
	await expect(second.getByRole("button", { name: "Menü" })).toBeVisible();
	await expect(second.getByText("anderen Tab")).toHaveCount(0);
});

test("in a wide window the game stands upright, and a drag of the menu finds its target", async ({
	game,
	page,
}) => {
	await page.setViewportSize({ width: 1280, height: 800 });
	await game.open();
	expect(await page.locator("#root").boundingBox()).toMatchObject({
		x: 432,
		width: 416,
	});
	await game.openMenu();
	await game.control("Shop").hover();
	const shop = await middleOf(game.control("Shop"));
	await game.back();
	await expect(game.control("Shop")).toHaveCount(0);
	await game.control("Menu").hover();
	await page.mouse.down();
	await game.control("Shop").hover({ trial: true });
	await page.mouse.move(...shop, { steps: 5 });
	await page.mouse.up();
	await expect.poll(game.route).toBe("ItemShop");
});

test("neither Tab nor the second click of a double click reaches what lies beneath", async ({
	game,
	page,
}) => {
	await game.open();
	await game.goTo("ViewNimbrels");
	const menu = page.locator('[aria-label="Menu"]');
	await menu.focus();
	await expect(menu).not.toBeFocused();
	// The list's button lies where the world has its menu.
	await game.control("Close").hover();
	await page.mouse.dblclick(...(await middleOf(game.control("Close"))), {
		delay: 40,
	});
	await expect.poll(game.stack).toEqual(["Plovan"]);
	await game.control("Me").click({ trial: true });
	await expect(game.control("Shop")).toHaveCount(0);
});

test("the second click of a double click answers no question that the first has opened", async ({
	game,
}) => {
	await game.open({ main2: { zg: 500 } });
	await game.goTo("EditEntry", { day: "2026-03-09" });
	await game.press("Decorate");
	await game.press("Paper");
	await game.press("Locked: Springtime");
	// "Unlock" lies right under the pointer.
	await game.control("100 gems").dblclick({ delay: 40 });
	await expect(game.alert).toContainText("Unlock for 100 gems?");
	await game.press("Cancel");
	expect((await game.stored("main2")).zg).toBe(500);
});
