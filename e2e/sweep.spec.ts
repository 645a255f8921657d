import { asVivid, type TestWorld } from "../tools/worlds";
import { accessibilityFaults, bringAxe } from "./accessibility";
import { expect, test } from "./fixtures";
import { closesAtOnce, sampleParams, sampleWorlds } from "./routeSamples";

const SHARES = 4;

/** Screens start timers when they open: those of the first seconds are let go off. */
const FIRST_SECONDS = [100, 1000, 3000];

for (const allVivid of [false, true]) {
	const where = allVivid ? "among vivids" : "among plain pets";
	for (let share = 0; share < SHARES; share++) {
		test(`everybody can open, read and close every built route ${where} (${share + 1} of ${SHARES})`, async ({
			game,
			page,
		}) => {
			test.setTimeout(300_000);
			const documents = () => page.evaluate(() => JSON.stringify(localStorage));
			const state = async () => `${await game.stack()} ${await documents()}`;
			const open = (from: TestWorld) =>
				game.open({
					...(typeof from === "string" ? { from } : from),
					allVivid,
				});

			await page.clock.install();
			await bringAxe(page);
			let opened: TestWorld = "week";
			await open(opened);
			const routes = await game.loadRoutes();
			expect(routes).toContain("Plovan");
			let fresh = await state();

			for (const route of routes.filter((_, i) => i % SHARES === share)) {
				await test.step(route, async () => {
					// A start costs more than a screen: only when the last one has left a trace.
					const world = sampleWorlds[route] ?? "week";
					const hasAlert = await game.alert.isVisible();
					if (world !== opened || hasAlert || fresh !== (await state())) {
						await open(world);
						opened = world;
						fresh = await state();
					}
					const params = sampleParams[route];
					await game.goTo(route, allVivid ? asVivid(params) : params);
					if (!closesAtOnce.includes(route)) {
						expect
							.soft(await game.stack(), `${route} stays open with its sample`)
							.toContain(route);
					}
					for (const ms of FIRST_SECONDS) await page.clock.fastForward(ms);
					expect
						.soft(
							await accessibilityFaults(page),
							`what keeps somebody from using ${route}`,
						)
						.toEqual([]);
					await game.back();
					await page.clock.runFor(20);
					expect.soft(game.takeErrors(), `errors in ${route}`).toEqual([]);
				});
			}
		});
	}
}
