import { ChallengeType } from "../src/data/ids";
import { ItemId } from "../src/data/itemIds";
import { BattleTutProgress, Npc } from "../src/data/npcs";
import { weekPets } from "../tools/worlds";
import { expect, test } from "./fixtures";
import type { Game } from "./game";

const A_WHILE = { timeout: 20_000 };
const TAP = /^tap anywhere to continue$/i;

const reach = (game: Game, route: string) =>
	expect.poll(game.route, A_WHILE).toBe(route);

/** Goes on through scenes that only ask for a tap. */
const tapUntil = (game: Game, route: string) =>
	expect(async () => {
		if ((await game.route()) !== route) {
			await game.control(TAP).or(game.control("Next")).click({ timeout: 1000 });
		}
		expect(await game.route()).toBe(route);
	}).toPass({ timeout: 40_000, intervals: [200] });

/** Meets the first foe on the map, and plays the first card until the battle is won. */
async function winBattle(game: Game, next: string) {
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
	const play = game.control(/^Play /);
	await reach(game, "PetBattle");
	await expect(async () => {
		// A card that is already raised is played, never changed for another.
		if (await play.isVisible()) await play.press("Enter", { timeout: 500 });
		else if (await card.isVisible())
			await card.press("Enter", { timeout: 500 });
		expect(await game.route()).not.toBe("PetBattle");
	}).toPass({ timeout: 40_000, intervals: [100] });
	expect(await game.route()).toBe("BattleVictory");
	// Twice where new moves are offered.
	await tapUntil(game, next);
}

test("the tutorial leads to Tilde, whose first stage opens Char", async ({
	game,
}) => {
	test.setTimeout(300_000);
	// Its first move fells each of these foes at one blow, by any roll of the dice.
	await game.open({
		pets0: ({ pets = [] }) => ({
			pets: pets.map((pet) =>
				pet.id === weekPets.starter.id
					? {
							...pet,
							level: 40,
							strengthTrainingPoints: 250,
							focusTrainingPoints: 250,
							willpowerTrainingPoints: 250,
						}
					: pet,
			),
		}),
	});
	await game.press("Battle");
	await game.press("Explore the Skev");
	await winBattle(game, "BattleTutorial");
	await tapUntil(game, "ChooseChallenger");

	await game.press(/^Start challenge/);
	// A weak companion keeps the horde at its own level.
	await game.control("Add a pet").first().click();
	await game.press(/Pudding/);
	await reach(game, "PickTeam");
	await game.press("Enter");
	await game.press("Yes");
	for (const choice of [/^HEAL/, /^Stash/, /^HEAL/]) {
		await winBattle(game, "BattleHeal");
		await game.press(choice);
		await reach(game, "BattleMap");
	}

	await expect(game.page.getByText("Defeat Tilde team!")).toBeVisible();
	await game.reload();
	await winBattle(game, "BattleMap");
	await game.press("Tilde");
	await game.press(TAP);
	await game.press(/^Keep the snacks/);
	await tapUntil(game, "ChallengeReward");
	await tapUntil(game, "ChooseChallenger");

	await expect(game.page.getByRole("heading", { name: "Char" })).toBeVisible();
	expect(await game.stack()).toEqual(["Plovan", "ChooseChallenger"]);
	expect(await game.stored("general2")).toMatchObject({
		battleTutProgress: BattleTutProgress.done,
		challengersClearedMap: {
			[Npc.Tilde]: { highestStageBeaten: 1, winCount: 1, reputationPoints: 1 },
			[Npc.Char]: { isNextUp: true },
		},
	});
});

test("a double tap on one introduction doesn't skip the next", async ({
	game,
}) => {
	await game.open({
		battle: {
			challengeType: ChallengeType.regular,
			npc: Npc.Pandora,
			owedReward: { items: [{ itemId: ItemId["Oolong tea"], quantity: 1 }] },
		},
	});
	await tapUntil(game, "NewChallenger");
	await game.control(TAP).dblclick({ delay: 50 });
	await expect(game.page.getByText("New character unlocked!")).toBeVisible();
	await game.press(TAP);
	await reach(game, "ChooseChallenger");
});
