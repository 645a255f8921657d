import { LoveLang } from "../src/data/elements";
import { weekPets } from "../tools/worlds";
import { expect, test } from "./fixtures";

test("short touches add up to a cuddle that wins a visitor over, once", async ({
	game,
	page,
}) => {
	await game.open({
		active0: ({ pets = [] }) => ({
			pets: pets.map((pet) => ({ ...pet, loveLang: LoveLang.touch })),
		}),
	});
	async function touch(ms: number) {
		await page.mouse.move(195, 420);
		await page.mouse.down();
		await page.waitForTimeout(ms);
		await page.mouse.up();
	}
	async function cuddle(petId: string) {
		await game.goTo("CuddlePet", { petId });
		await page.waitForTimeout(600);
	}

	await cuddle(weekPets.wild.id);
	await touch(700);
	await page.waitForTimeout(2000);
	expect(await game.route()).toBe("CuddlePet");
	await touch(1700);
	await expect.poll(game.route).toBe("KeepPetDecision");
	await game.back();
	await page.waitForTimeout(400);
	await touch(300);
	expect(await game.route()).toBe("CuddlePet");

	// A friend is cuddled for its own sake.
	await game.back();
	await cuddle(weekPets.friend.id);
	const pulses = (await game.recorded("haptics")).length;
	await touch(2400);
	expect(await game.route()).toBe("CuddlePet");
	expect((await game.recorded("haptics")).length).toBeGreaterThan(pulses);
});
