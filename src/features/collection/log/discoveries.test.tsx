import { expect, test } from "vitest";
import { SpeciesId } from "#/data/species";
import { Vivid } from "#/data/vivids";
import { renderScreen, screen, weekPets } from "#/testing/renderScreen";

const found = { speciesId: SpeciesId.Envy, stage: 2, vivid: Vivid.Pithy };
const petlog = {
	log: {
		[SpeciesId.Envy]: {
			[-1]: { count: 4, stage: 1 },
			[Vivid.Pithy]: { count: 7, stage: 2 },
		},
	},
	vividLog: { [Vivid.Pithy]: { speciesId: SpeciesId.Envy, stage: 2 } },
};

test("Done leads from species to vivid to the pet, one screen for a double tap, also after going back", async () => {
	const card = {
		route: "JustCaughtPet",
		params: { petId: weekPets.friend.id },
	} as const;
	const next = { route: "NewVivid", params: { ...found, next: card } } as const;
	const game = await renderScreen(
		"NewSpecies",
		{ ...found, isVivid: true, next },
		{ petlog },
	);
	await game.pressTwice("Done");
	await game.back();
	await game.pressTwice("Done");
	await game.pressTwice("Done");
	expect(game.stack()).toEqual([
		"Plovan",
		"NewSpecies",
		"NewVivid",
		"JustCaughtPet",
	]);
});

test("an unseen vivid shows its number in the log, and only a seen one opens its page", async () => {
	const game = await renderScreen("NewVivid", found, { petlog });
	await game.press(/^Phantom ?1$/);
	expect(game.route()).toBe("NewVivid");
	await game.press("Pithy");
	expect(game.params()).toEqual({ vivid: Vivid.Pithy, idx: 1 });
});

test("a species' chart opens at the new vivid's and counts it; the first chart runs backwards", async () => {
	const game = await renderScreen("NewVividForSpecies", found, { petlog });
	screen.getByText("1/16");
	screen.getByText("7");
	await game.press("Skev", "tab");
	screen.getByText("0/16");
	expect(document.body.textContent).toMatch(
		/Phantom Ephemeral Celestial .* Tartarean/,
	);
});
