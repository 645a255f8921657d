import { SkillId } from "../src/data/skillIds";
import { arena, fighter } from "../src/testing/arena";
import { expect, test } from "./fixtures";
import type { Game } from "./game";

const A_TURN = { timeout: 20_000 };

/** Drags a card until the finger is this far above the cards, and lets go. */
async function drag(game: Game, move: string, above: number) {
	const { mouse } = game.page;
	// Waits until the bar has slid in.
	await game.control(move).hover(A_TURN);
	const { x = 0, y = 0 } = (await game.control(move).boundingBox()) ?? {};
	await mouse.down();
	await mouse.move(x + 30, y - above, { steps: 8 });
	await mouse.up();
}

test("cards dragged over the line and cards tapped win a battle", async ({
	game,
}) => {
	const { params, world } = arena(
		[fighter("Momo", 90, [SkillId.FrostArmor, SkillId.SkevStrike])],
		[fighter("First", 1), fighter("Second", 1)],
	);
	await game.open(world);
	await game.goTo("PetBattle", params);

	// Let go short of the line, it stays in the hand; a tap on its place puts it back.
	await drag(game, "Frost Armor", 40);
	await expect(game.page.getByText("Tap card to play")).toBeVisible();
	await game.control("Frost Armor").tap();
	await expect(game.control("Play Frost Armor")).toBeHidden();

	// Taken away by the system beyond the line, it isn't played either.
	await game.dragUntilInterrupted("Frost Armor", [0, -70], [0, -150]);
	await expect(game.page.getByText("Tap card to play")).toBeVisible();

	await drag(game, "Skev Strike", 120);
	await expect(game.control(/^Foe Second/)).toBeVisible(A_TURN);
	await game
		.control("Skev Strike")
		.and(game.page.locator("[aria-expanded=false]"))
		.tap(A_TURN);
	await game.control("Play Skev Strike").tap();

	await expect.poll(game.route, A_TURN).toBe("BattleVictory");
	expect(await game.params()).toHaveProperty("skillPointsMap", { Momo: 2 });
	expect((await game.stored("battle")).encounters).toMatchObject([
		{ id: "later" },
	]);
});

test("a pet is lost, another is sent out, and the battle ends in a defeat", async ({
	game,
}) => {
	const { params, world } = arena(
		[
			fighter("Momo", 1),
			fighter("Pip", 1, [
				SkillId.FrostArmor,
				SkillId.FlamesOfFury,
				SkillId.SkevPulse,
				SkillId.SkevStrike,
			]),
		],
		[fighter("Giant", 100)],
	);
	await game.open(world);
	await game.goTo("PetBattle", params);
	await drag(game, "Skev Strike", 120);
	await game.control(/^Pip/).tap(A_TURN);

	// By the keyboard, as a screen reader plays.
	await game.control("Skev Strike").press("Enter", A_TURN);
	await game.control("Play Skev Strike").press("Enter");

	await expect.poll(game.route, A_TURN).toBe("BattleDefeat");
	expect((await game.stored("battle")).active).toBe(false);
});
