/*
 * Measures a battle turn in the running game: its frame rate, and how often the drawings of the
 * pets and the background change meanwhile. One turn is played under a mutation observer, then
 * three more are timed without it, so that the watching doesn't weigh on the frames.
 */
import type { Browser } from "@playwright/test";
import { PLACE_BOX } from "../../src/art/places/place";
import { SkillId } from "../../src/data/skillIds";
import { arena, fighter } from "../../src/testing/arena";
import { setUpWorld } from "../worlds";
import { framesASecond, medianOf, playGame } from "./play";
import type { Measure } from "./serve";

/**
 * The two belong together: the world is stored before the game opens, and the params then open the
 * battle in it.
 */
const { params, world } = arena(
	[
		fighter("Momo", 10, [SkillId.LeafVolley], {
			skillUnlockMap: { [SkillId.LeafVolley]: { upgraded: true } },
		}),
	],
	[fighter("Wall", 100, [SkillId.Gatekeep])],
);

export function measure(browser: Browser): Promise<Measure[]> {
	return playGame(browser, setUpWorld(world).documents, async (page) => {
		const button = (name: string) =>
			page.getByRole("button", { name, exact: true });
		await page.waitForFunction("globalThis.plovan?.navigation.isReady()");
		await page.evaluate(
			`plovan.navigation.resetRoot(${JSON.stringify({ routes: [{ name: "PetBattle", params }] })})`,
		);

		// The turn counts as begun once the QUIT button has left the page.
		async function startTurn() {
			await button("Leaf Volley").tap();
			await button("Play Leaf Volley").tap();
			await button("QUIT").waitFor({ state: "detached" });
		}
		// A plain look at the page: asking by role would slow the frames that are counted.
		const endOfTurn = () =>
			page.waitForFunction(
				"document.querySelector('[aria-expanded=false]')",
				null,
				{
					polling: 100,
				},
			);

		await startTurn();
		const drawings = `[data-testid=fighter] svg, svg[viewBox="${PLACE_BOX}"]`;
		// The pets stand still from the turn's start until its last record.
		const watch = await page.evaluateHandle((drawings) => {
			const seen = { changes: 0 };
			const observer = new MutationObserver((changes) => {
				if (!document.body.textContent.includes("QUIT"))
					seen.changes += changes.length;
			});
			const found = document.querySelectorAll(drawings);
			// Two pets and a background make at least three. Without this check a selector that
			// finds nothing would report zero changes and pass.
			if (found.length < 3)
				throw new Error("A pet or the background is missing");
			for (const drawing of found) {
				observer.observe(drawing, {
					attributes: true,
					childList: true,
					subtree: true,
				});
			}
			return { seen, observer };
		}, drawings);
		await endOfTurn();
		const changes = await watch.evaluate(({ seen, observer }) => {
			observer.disconnect();
			return seen.changes;
		});

		return [
			{
				name: "a turn with a move of five hits",
				value: await medianOf(3, async () => {
					// The taps come before the count, so the frames are those of the turn alone.
					await startTurn();
					return framesASecond(page, endOfTurn);
				}),
				unit: "frames/s",
				limit: 60,
			},
			{
				name: "changes to the pets' drawings and the background during a turn",
				value: changes,
				unit: "×",
				limit: 0,
			},
		];
	});
}
