/*
 * Checks rollEggPet statistically by hatching thousands of eggs and comparing extremes, means and
 * lowest ranks with what the crystals should give. The expected figures follow from the trait
 * floors, size ranges and vivid rows in rollEggPet.
 */
import { expect, test } from "vitest";
import { Rarity } from "#/data/elements";
import { ActivityType } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { getVividRank } from "#/data/vivids";
import type { Crystals } from "#/game/eggs/eggRolls";
import { rollEggPet } from "./rollEggPet";

const { NameEmotion, Meditate, Goal, CBT, Gratitude, Affirmation, Friendship } =
	ActivityType;

/**
 * Gives each egg its own id. With 2000 pets, a trait range of at most 63 values is practically
 * certain to show both its ends, which lets the first test demand exact minima and maxima.
 */
const brood = (crystalCounter: Crystals, bigEgg = false) =>
	Array.from({ length: 2000 }, (_, i) =>
		rollEggPet({
			id: `egg ${i}`,
			crystalCounter,
			bigEgg,
			dayString: "",
			startedAt: "",
		}),
	);

// Shares are capped at 2 per kind. In the second row Meditate 5 counts as 2, doubled to lift 4,
// hence 50; Gratitude 2 plus Friendship 1 is lift 3, hence 37. The third row holds 15 crystals, so
// both support kinds count as 2 without being placed.
test.each<[Crystals, number[]]>([
	[{ [Meditate]: 1, [NameEmotion]: 1 }, [25, 12, 0]],
	[
		{ [Meditate]: 5, [Affirmation]: 5, [Gratitude]: 2, [Friendship]: 1 },
		[50, 25, 37],
	],
	[{ [Goal]: 5, [CBT]: 5, [NameEmotion]: 5 }, [0, 50, 25]],
])(
	"crystals %j lift stability, clarity and intensity to %j",
	(crystals, floors) => {
		const pets = brood(crystals, true);
		const ranges = (["stability", "clarity", "intensity"] as const).map(
			(trait) => {
				const values = pets.map((pet) => pet[trait]);
				return [Math.min(...values), Math.max(...values)];
			},
		);
		expect(ranges).toEqual(floors.map((floor) => [floor, 62]));
	},
);

// Each mean is the middle of the rolled range: two CBT give 0 to 155, so 77.5. In the mixed case
// Goal wins two times in three, with 177.5 against 102.5.
test.each<[Crystals, number]>([
	[{ [CBT]: 2 }, 77.5],
	[{ [Goal]: 1 }, 152.5],
	[{ [CBT]: 1, [Goal]: 2 }, (102.5 + 2 * 177.5) / 3],
])("crystals %j make the mean size %d", (crystals, mean) => {
	const pets = brood(crystals);
	const sum = pets.reduce((all, pet) => all + pet.sizeDeviation, 0);
	expect(Math.abs(sum / pets.length - mean)).toBeLessThan(5);
});

test("the rarity sets the lowest rank of vivid, and only a common egg can hatch a plain pet", () => {
	const pets = [...brood({ [Goal]: 1 }), ...brood({ [Goal]: 12 })];
	// A plain pet ranks -1, below the lowest vivid.
	const rankOf = (pet: Pet) =>
		pet.isVivid ? getVividRank(pet.variant).vividRankIdx : -1;
	// Math.min of an empty list is Infinity, so the test also fails if a rarity never turns up
	// among the pets.
	const lowestOf = (rarity: Rarity) =>
		Math.min(
			...pets
				.filter(
					({ likes: [egg] }) => egg && "rarity" in egg && egg.rarity === rarity,
				)
				.map(rankOf),
		);
	const { common, uncommon, rare, epic, legendary } = Rarity;
	expect([common, uncommon, rare, epic, legendary].map(lowestOf)).toEqual([
		-1, 0, 1, 2, 3,
	]);
	expect(pets.every(({ stage, level }) => stage === 1 && level === 1)).toBe(
		true,
	);
});
