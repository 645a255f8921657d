import { expect, test } from "vitest";
import { renderScreen, weekPets } from "#/testing/renderScreen";

test("a friend who visits opens a check-in, and back leads home", async () => {
	const game = await renderScreen("Plovan");
	await game.press("Pudding");
	expect(game.stack()).toEqual(["Plovan", "PetCheckIn"]);
	expect(game.params()).toEqual({ petId: weekPets.friend.id });
	await game.back();
	expect(game.route()).toBe("Plovan");
});

test("the tutorial's card comes by itself, once", async () => {
	const game = await renderScreen("Plovan", undefined, "started");
	await game.wait(500);
	expect(game.route()).toBe("TutCard");
	await game.back();
	await game.wait(5000);
	expect(game.route()).toBe("Plovan");
});
