import { weekPets } from "../tools/worlds";
import { expect, test } from "./fixtures";

test("a visitor becomes a friend with a name, who is still there after a restart", async ({
	game,
}) => {
	const { id } = weekPets.wildVivid;
	await game.open("week");
	await game.goTo("KeepPetDecision", { petId: id });
	await game.press("Befriend");
	await game.control("Done").dblclick();
	for (const discovery of ["NewSpecies", "NewVivid"]) {
		await expect.poll(game.route).toBe(discovery);
		await game.press(/^(Next|Done)$/);
	}
	await game.press(/^Rename/);
	await game.type("Pip");
	await game.press("Done");
	await expect.poll(game.route).toBe("JustCaughtPet");

	await game.reload();
	expect((await game.stored("pets0")).pets[0]).toMatchObject({
		id,
		name: "Pip",
		interactions: 1,
	});
	expect((await game.stored("main2")).sm).toBe(300);

	await game.goTo("JustCaughtPet", { petId: id });
	await game.press("Pet menu");
	await game.press("summon");
	await expect.poll(game.stack).toEqual(["Plovan"]);
	await expect(game.control("Pip")).toBeVisible();
});
