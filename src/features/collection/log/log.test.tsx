import { expect, test } from "vitest";
import { PlantId } from "#/data/ids";
import { SpeciesId } from "#/data/species";
import { Vivid } from "#/data/vivids";
import { renderScreen, screen } from "#/testing/renderScreen";

const plantId = PlantId["Tree of Life"];
const seen = { speciesId: SpeciesId.Sad, stage: 1 };
const petlog = {
	log: {
		[SpeciesId.Envy]: {
			[-1]: { count: 4, stage: 1 },
			[Vivid.Pithy]: { count: 7, stage: 2 },
		},
		[SpeciesId.Anxious]: { [-1]: { count: 1, stage: 1 } },
	},
	plantLog: {
		[plantId]: {
			[-1]: { count: 2, stage: 1 },
			[Vivid.Ephemeral]: { count: 3, stage: 2 },
		},
	},
	vividLog: { [Vivid.Phantom]: seen, [Vivid.Pithy]: seen },
};

test("what was met opens its page, and the rest shows its number", async () => {
	const game = await renderScreen("PetLogList", undefined, { petlog });
	const isClosed = (name: string) =>
		screen.getByRole("button", { name }).getAttribute("aria-disabled") ===
		"true";

	expect(isClosed("Sad 2")).toBe(true);
	await game.press("Envy");
	screen.getByRole("heading", { name: /^#0\. ?Envy$/ });
	await game.press("Metal");
	screen.getByText("Envy's primary element is metal.");
	await game.back();
	await game.back();

	await game.press("Plants", "radio");
	await game.press("Tree of Life");
	await game.press("Vivid chart", "switch");
	screen.getByText("Total times watered: 5");
	await game.back();

	await game.press("Vivids", "radio");
	// Only a plant has worn it.
	expect(isClosed("Ephemeral 7")).toBe(true);
	await game.press("Phantom");
	screen.getByRole("heading", { name: /^#1\. ?Phantom$/ });
	await game.press("Skev");
	screen.getByText("The Phantom vivid belongs to the skev element.");
});

test("a pet's vivid opens the species on that chart, with plain pets in the total", async () => {
	await renderScreen(
		"ViewPetLog",
		{
			speciesId: SpeciesId.Envy,
			forceVividChart: true,
			startingChartIdx: 1,
			variant: Vivid.Pithy,
		},
		{ petlog },
	);
	screen.getByText("Total befriended: 11");
	screen.getByRole("tab", { name: "Wood", selected: true });
});

test("a species that was never met has no page", async () => {
	const game = await renderScreen(
		"ViewPetLog",
		{ speciesId: SpeciesId.Pain },
		{ petlog },
	);
	await game.press("Go back");
	expect(game.route()).toBe("Plovan");
});

test("a species' stats are the same for everyone, and its own move is shown", async () => {
	const game = await renderScreen(
		"ViewPetLog",
		{ speciesId: SpeciesId.Envy },
		{ petlog },
	);
	await game.wait(1000);
	screen.getByText("301");
	screen.getAllByText("Gaslight");
});
