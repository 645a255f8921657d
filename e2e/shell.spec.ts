import type { Page } from "@playwright/test";
import { expect, test } from "./fixtures";

/** What the game shares with browser tests. */
declare const plovan: {
	navigation: {
		navigate(name: string): void;
		getRootState(): { routes: { name: string }[] } | undefined;
	};
	syncStore: { setState(patch: object): void };
};

/** A player who has chosen a starter, as the device keeps it. */
const player = { state: { starterId: 0, zg: 77, tutProgress: 9 }, version: 0 };

const keep = (page: Page, documents: Record<string, string>) =>
	page.addInitScript((given) => {
		// Only the first start finds them: later ones see what the game has made of them.
		if (sessionStorage.getItem("given")) return;
		sessionStorage.setItem("given", "yes");
		for (const [name, text] of Object.entries(given)) {
			localStorage.setItem(name, text);
		}
	}, documents);

const navigate = (page: Page, name: string) =>
	page.evaluate((route) => plovan.navigation.navigate(route), name);

const openRoutes = (page: Page) =>
	page.evaluate(() =>
		plovan.navigation
			.getRootState()
			?.routes.map(({ name }) => name)
			.join(" > "),
	);

test("a second start finds everything as it was", async ({ page }) => {
	await keep(page, { main2: JSON.stringify(player) });
	const stored = () =>
		page.evaluate(() => JSON.parse(localStorage.getItem("main2") ?? "").state);
	await page.goto("/");
	await expect.poll(() => openRoutes(page)).toBe("Plovan");
	const first = await stored();
	expect(first).toMatchObject({ starterId: 0, zg: 77 });
	await page.reload();
	await expect.poll(() => openRoutes(page)).toBe("Plovan");
	expect(await stored()).toEqual(first);
});

test("a spoilt document stops the start with one alert and stays untouched", async ({
	page,
}) => {
	const spoilt = { pets0: "{spoilt}", shop3: "neither" };
	await keep(page, { main2: JSON.stringify(player), ...spoilt });
	await page.goto("/");
	const alert = page.getByRole("dialog");
	await expect(alert).toContainText("Something went wrong");
	await expect(
		alert.getByRole("button", { name: "Contact support" }),
	).toBeVisible();
	await alert.getByRole("button", { name: "OK" }).click();
	await expect(alert).toHaveCount(0);
	expect(await openRoutes(page)).toBeUndefined();
	for (const [name, text] of Object.entries(spoilt)) {
		expect(await page.evaluate((key) => localStorage[key], name)).toBe(text);
	}
});

test("back leads from screen to screen, also without a server", async ({
	page,
	context,
}) => {
	await keep(page, { main2: JSON.stringify(player) });
	await page.goto("/");
	await expect.poll(() => openRoutes(page)).toBe("Plovan");
	await context.setOffline(true);
	await navigate(page, "Settings");
	await navigate(page, "Credits");
	await expect.poll(() => openRoutes(page)).toBe("Plovan > Settings > Credits");
	await page.goBack();
	await expect.poll(() => openRoutes(page)).toBe("Plovan > Settings");
	await page.keyboard.press("Escape");
	await expect.poll(() => openRoutes(page)).toBe("Plovan");
	expect(new URL(page.url()).pathname).toBe("/");
});

test("a screen that fails takes only itself along", async ({ page }) => {
	await keep(page, { main2: JSON.stringify(player) });
	await page.route(/CreatePlovanScreen/, (route) => route.abort());
	await page.goto("/");
	await expect.poll(() => openRoutes(page)).toBe("Plovan");
	await navigate(page, "CreatePlovan");
	await expect(
		page.getByRole("heading", { name: "Something went wrong" }),
	).toBeVisible();
	await expect(page.getByRole("button", { name: "Restart" })).toBeVisible();
	await page.getByRole("button", { name: "Go home" }).click();
	await expect.poll(() => openRoutes(page)).toBe("Plovan");
	await expect(page.getByText("Something went wrong")).toHaveCount(0);
});

test("the server's clock brings the new day, the phone's doesn't", async ({
	page,
	server,
}) => {
	const beaten = {
		dailyBossResetAt: new Date().toISOString(),
		dailyBossWinLimit: 0,
	};
	await keep(page, {
		main2: JSON.stringify(player),
		general2: JSON.stringify({ state: beaten, version: 0 }),
	});
	/** Waits for the start's trusted time and gives the wins that the daily boss still pays. */
	async function winsLeft() {
		const general = () =>
			page.evaluate(() => JSON.parse(localStorage.general2).state);
		const before = trustedNow;
		await expect
			.poll(async () => (await general()).trustedNowIso ?? "")
			.not.toBe(before);
		const { trustedNowIso, dailyBossWinLimit } = await general();
		trustedNow = trustedNowIso;
		return dailyBossWinLimit;
	}
	let trustedNow = "";
	const inThreeDays = Date.now() + 3 * 86_400_000;
	await page.clock.install({ time: inThreeDays });
	await page.goto("/");
	expect(await winsLeft()).toBe(0);
	await server.order("/clock", { offsetMs: 86_400_000 });
	await page.reload();
	expect(await winsLeft()).toBe(1);
	await server.order("/reset");
});

test("a world that moves to another device takes its open screens along", async ({
	page,
}) => {
	await keep(page, { main2: JSON.stringify(player) });
	await page.goto("/");
	await expect.poll(() => openRoutes(page)).toBe("Plovan");
	await navigate(page, "Settings");
	const lockTo = (lock: object | null) =>
		page.evaluate((value) => plovan.syncStore.setState({ lock: value }), lock);
	await lockTo({ accountTag: "someone" });
	await expect(page.getByText("Locked")).toBeVisible();
	await lockTo(null);
	await expect.poll(() => openRoutes(page)).toBe("Plovan");
});

test("the push token reaches the server once", async ({ page, server }) => {
	const general = { state: { pushToken: "token-1" }, version: 0 };
	await keep(page, { general2: JSON.stringify(general) });
	const sent = async () =>
		JSON.stringify(await server.order("/push-tokens")).split("token-1").length -
		1;
	await page.goto("/");
	await expect.poll(sent).toBe(1);
	await expect
		.poll(() => page.evaluate(() => localStorage.general2))
		.toContain('"hasSentPushToken":true');
	await server.order("/reset");
	await page.reload();
	await expect(page.getByRole("heading").first()).toBeVisible();
	expect(await sent()).toBe(0);
});
