import type { TestWorld } from "../tools/worlds";
import { expect, test } from "./fixtures";
import { closesAtOnce, sampleParams, sampleWorlds } from "./routeSamples";

const SHARES = 4;

/** Screens start timers when they open: those of the first seconds are let go off. */
const FIRST_SECONDS = [100, 1000, 3000];

for (let share = 0; share < SHARES; share++) {
	test(`every built route opens and closes without an error (${share + 1} of ${SHARES})`, async ({
		game,
		page,
	}) => {
		test.setTimeout(300_000);
		const documents = () => page.evaluate(() => JSON.stringify(localStorage));
		const state = async () => `${await game.stack()} ${await documents()}`;

		await page.clock.install();
		let opened: TestWorld = "week";
		await game.open(opened);
		const routes = await game.loadRoutes();
		expect(routes).toContain("Plovan");
		let fresh = await state();

		for (const route of routes.filter((_, i) => i % SHARES === share)) {
			await test.step(route, async () => {
				// A start costs more than a screen: only when the last one has left a trace.
				const world = sampleWorlds[route] ?? "week";
				const hasAlert = await game.alert.isVisible();
				if (world !== opened || hasAlert || fresh !== (await state())) {
					await game.open(world);
					opened = world;
					fresh = await state();
				}
				await game.goTo(route, sampleParams[route]);
				if (!closesAtOnce.includes(route)) {
					expect
						.soft(await game.stack(), `${route} stays open with its sample`)
						.toContain(route);
				}
				for (const ms of FIRST_SECONDS) await page.clock.fastForward(ms);
				await game.back();
				await page.clock.runFor(20);
				expect.soft(game.takeErrors(), `errors in ${route}`).toEqual([]);
			});
		}
	});
}
