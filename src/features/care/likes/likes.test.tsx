/*
 * Checks the preferences from the numbers up to the screens. The first tests cover the spread of
 * stat totals and the id and rarity that follow from a pet's traits, the next the span and opening
 * position of the list. The last one plays through the reward, the list and the alert, and reads
 * the stores in between.
 */
import { expect, test } from "vitest";
import { Nature, Rarity } from "#/data/elements";
import {
	getPetPreferenceId,
	getPetPrefRarity,
	prefTotalMap,
} from "#/game/pets/preferences";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { readyMadePet, renderScreen, screen } from "#/testing/renderScreen";
import { discoveryList } from "./discovery";

/**
 * The whole total goes into one trait, so the argument is the stat total itself.
 */
const petOf = (total: number, nature = Nature.Adaptive) =>
	readyMadePet(1, { intensity: total, clarity: 0, stability: 0, nature });
const known = (...ids: number[]) =>
	Object.fromEntries(ids.map((id) => [id, true as const]));

test("every combination of traits has one preference", () => {
	// Three traits from 0 to 62 add up to 0 to 186, which makes 187 totals.
	expect(prefTotalMap).toHaveLength(187);
	expect(prefTotalMap.reduce((sum, count) => sum + count)).toBe(63 ** 3);
});

// The nature matters too: a total of 100 is common for one and a legendary special preference for
// the other.
test.each([
	[12, Nature.Adaptive, 12, Rarity.legendary],
	[13, Nature.Adaptive, 13, Rarity.epic],
	[31, Nature.Adaptive, 31, Rarity.rare],
	[61, Nature.Adaptive, 61, Rarity.uncommon],
	[100, Nature.Adaptive, 100, Rarity.common],
	[100, Nature.Aggressive, 1006, Rarity.legendary],
	[170, Nature.Adaptive, 170, Rarity.epic],
	[999, Nature.Adaptive, 999, Rarity.common],
])(
	"the total %i with nature %i is preference %i",
	(total, nature, id, rarity) => {
		const pet = petOf(total, nature);
		expect([getPetPreferenceId(pet), getPetPrefRarity(pet)]).toEqual([
			id,
			rarity,
		]);
	},
);

// The length includes the heading: 5 to 40 is 36 rows and 37 entries. A pet with a special
// preference opens at the last row, here index 4.
test.each([
	["nothing", petOf(5), [], 0, 0],
	["only the first", petOf(0), [0], 2, 0],
	["two with a gap", petOf(40), [5, 40], 37, 36],
	["special ones", petOf(100, Nature.Aggressive), [1003, 1006], 5, 4],
])(
	"the list of %s spans what is discovered",
	(_, pet, ids, length, openingIndex) => {
		const list = discoveryList(pet, known(...ids));
		expect(list.entries).toHaveLength(length);
		expect(list).toMatchObject({ discovered: ids.length, openingIndex });
	},
);

test("a preference pays once, and its list tells the odds", async () => {
	const game = await renderScreen("LikesToReward", { pet: petOf(93) });
	await game.pressTwice("Next");
	await game.back();
	await game.press("Next");
	// Includes a single common reward of 10, despite the repeated presses.
	expect(useMainStore.getState().zg).toBe(45);
	expect(useGeneralStore.getState().likesToMap).toEqual({ 93: true });
	await game.press(/^93/);
	screen.getByText('"likes a bit of company" is common.');
	screen.getByText("Approximately 1 in every 84 pets");
	await game.back();
	await game.press("Close");
	// Close has removed the reward screen along with the list.
	expect(game.stack()).toEqual(["Plovan"]);
});
