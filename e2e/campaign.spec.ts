import { BattleTutProgress, Npc } from "../src/data/npcs";
import { weekPets } from "../tools/worlds";
import { expect, test } from "./fixtures";
import type { Game } from "./game";

const A_WHILE = { timeout: 20_000 };
const TAP = /^tap anywhere to continue$/i;

const reach = (game: Game, route: string) =>
	expect.poll(game.route, A_WHILE).toBe(route);

/** Meets the first foe on the map, and plays the first card until the battle is won. */
async function winBattle(game: Game) {
	await reach(game, "BattleMap");
	const firstFoe = async () =>
		(await game.stored("battle")).encounters[0]?.pets[0]?.name;
	await expect.poll(firstFoe).toBeDefined();
	// It never holds still for a click.
	await game
		.control(`${await firstFoe()}`)
		.first()
		.press("Enter");
	await game.press("Start battle");
	const card = game.page.locator("[aria-expanded=false]").first();
	await expect(async () => {
		if (await card.isVisible()) {
			await card.press("Enter", { timeout: 500 });
			await game.control(/^Play /).press("Enter", { timeout: 500 });
		}
		expect(await game.route()).toBe("BattleVictory");
	}).toPass({ timeout: 90_000, intervals: [300] });
	await game.press("Next");
}

test("the tutorial leads to Tilde, whose first stage opens Char", async ({
	game,
}) => {
	test.setTimeout(300_000);
	// Strong enough to win by any roll of the dice.
	await game.open({
		pets0: ({ pets = [] }) => ({
			pets: pets.map((pet) =>
				pet.id === weekPets.starter.id
					? {
							...pet,
							level: 40,
							strengthTrainingPoints: 250,
							focusTrainingPoints: 250,
						}
					: pet,
			),
		}),
	});
	await game.press("Battle");
	await game.press("Explore the Skev");
	await winBattle(game);
	await reach(game, "BattleTutorial");
	await expect(async () => {
		await game.control(TAP).click({ timeout: 500 });
		expect(await game.route()).toBe("ChooseChallenger");
	}).toPass(A_WHILE);

	await game.press(/^Start challenge/);
	await game.press("Add a pet");
});
