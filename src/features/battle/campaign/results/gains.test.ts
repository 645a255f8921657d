/*
 * Checks the split of the victory bonus and the moment when a new move comes within reach, without
 * any stored state.
 */
import { expect, test } from "vitest";
import { genWildPet } from "#/data/genWildPet";
import { affordsNewMove, victoryGains } from "./gains";

const team = ["a", "b", "c"].map((id) => genWildPet({ id }));

// The bonus is a fifth of a third of 900 XP, so 60: 30 each for two pets, all 60 for one.
test.each<[string, string[], string[], number[]]>([
	["those that stood in front", ["a", "b"], [], [330, 330, 300]],
	["no pet that began fainted", ["a", "b"], ["b"], [360, 300, 300]],
	["nobody, if nobody is left", ["a"], ["a"], [300, 300, 300]],
])("the bonus goes to %s", (_, petIdsInBattle, deadIds, xp) => {
	const xpMap = { a: 300, b: 300, c: 300 };
	const gains = victoryGains(team, {
		xpMap,
		skillPointsMap: {},
		petIdsInBattle,
		deadIds,
	});
	expect(gains.map((gain) => gain.xp)).toEqual(xp);
});

// 4 + 1 reaches the first price of 5. From 5 the next price is 10, and 5 + 4 falls short.
test.each([
	[4, 1, true],
	[3, 1, false],
	[5, 4, false],
	[0, 5, false],
	[25, 5, false],
])(
	"%d skill points and %d more bring a new move within reach: %s",
	(before, skillPoints, isOffered) => {
		const pet = genWildPet(
			{ skillPoints: before, skillUnlockMap: {} },
			"learner",
		);
		expect(affordsNewMove({ pet, xp: 0, skillPoints })).toBe(isOffered);
	},
);
