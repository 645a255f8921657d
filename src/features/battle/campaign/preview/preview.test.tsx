/*
 * Checks what the preview hands to the battle: the order of the team, the damage, and what a boss
 * brings along. Each test opens the screen with the same three pets and one encounter, then reads
 * the parameters of the route it leads to.
 */
import { expect, test } from "vitest";
import type { DmgMap } from "#/data/battleEffect";
import { type Boss, bossList } from "#/game/battle/bosses";
import { useBattleStore } from "#/state/battle";
import { fighter } from "#/testing/arena";
import { renderScreen, screen } from "#/testing/renderScreen";
import { genBossEncounters, makeEncounter } from "../runs/encounters";

/**
 * The names serve as ids as well, which is why the damage maps and the last pick below refer to
 * pets by name.
 */
const pets = ["Ada", "Bo", "Cy"].map((name) => fighter(name, 20));
/**
 * Without any lost hit points, so it is the flag alone that keeps the pet from fighting.
 */
const dead = { hpLoss: 0, isDead: true };

const preview = (
	lastStartingPetId: string,
	dmgMap: DmgMap,
	encounter = makeEncounter([fighter("Foe", 1)]),
) =>
	renderScreen(
		"PetEncounterPreview",
		{ encounterId: encounter.id },
		{
			pets0: { pets },
			battle: {
				petIds: pets.map(({ id }) => id),
				encounters: [encounter],
				lastStartingPetId,
				dmgMap,
			},
		},
	);
/**
 * Partial pets for `toMatchObject`, which compares the order by name and ignores the other fields.
 */
const named = (...names: string[]) => names.map((name) => ({ name }));

test.each([
	["the pet picked last", "Cy", {}, ["Cy", "Ada", "Bo"]],
	[
		"the first one standing, when that one fell",
		"Ada",
		{ Ada: dead },
		["Bo", "Ada", "Cy"],
	],
	[
		"never one without hit points",
		"gone",
		{ Ada: { hpLoss: 9999, isDead: false } },
		["Bo", "Ada", "Cy"],
	],
])("in front goes %s", async (_, last, dmgMap, order) => {
	const game = await preview(last, dmgMap);
	// Pressed twice to show that a hasty second tap doesn't open a second battle.
	await game.pressTwice("Start battle");
	expect(game.stack()).toEqual(["PetBattle"]);
	expect(game.params()).toMatchObject({
		pets: named(...order),
		dmgMap,
		isUber: false,
	});
	// Starting with a substitute doesn't overwrite the pick, so Ada would lead again once she can
	// fight.
	expect(useBattleStore.getState().lastStartingPetId).toBe(last);
});

test("a pressed pet goes first, and a boss brings all that it has", async () => {
	// Three pets fill the lead and both companion places of the preview.
	const boss = bossList.findLast(({ pets }) => pets.length === 3) as Boss;
	const encounter = genBossEncounters(boss)[1];
	const game = await preview("", {}, encounter);
	screen.getByText("Boss");
	// One press is enough to pick Bo, as Ada is the one chosen until then.
	await game.press("Bo, Lv20");
	screen.getByText("Bo will be sent out first");
	await game.press("Start battle");
	expect(game.params()).toMatchObject({
		pets: named("Bo", "Ada", "Cy"),
		oppPets: encounter?.pets.map(({ id }) => ({ id })),
		isUber: true,
		trinkets: boss.trinkets,
		effects: boss.effects,
	});
});

test("without a pet standing no battle starts", async () => {
	// All three have fallen, so there is no starter and the button has to be disabled.
	await preview("", { Ada: dead, Bo: dead, Cy: dead });
	expect(
		screen
			.getByRole("button", { name: "Start battle" })
			.getAttribute("aria-disabled"),
	).toBe("true");
});
