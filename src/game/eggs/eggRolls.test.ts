/*
 * Checks an egg's rarity odds, the seeding of its roll and the colour its crystals give. The odds
 * are measured by sweeping a mocked `Math.random` evenly over its range, so the counts do not
 * depend on luck. The seeding is checked with real ids, and the mock is taken away after each
 * test.
 */
import { afterEach, expect, test, vi } from "vitest";
import { Rarity } from "#/data/elements";
import { ActivityType } from "#/data/ids";
import type { EggInfo } from "#/state/activePets";
import { eggToColor, guaranteedEggRarity, rollEggRarity } from "./eggRolls";

afterEach(() => vi.restoreAllMocks());

const eggOf = (total: number, bigEgg: boolean, id = ""): EggInfo => ({
	id,
	bigEgg,
	crystalCounter: { [ActivityType.Goal]: total },
	dayString: "",
	startedAt: "",
});

// With 2 crystals in a small egg, half of the step of 4 is gone, so common weighs 0.27 of a total
// of 0.73, which is 0.37. At 14, or 35 for a big egg, all seven kinds are full and legendary alone
// is left.
test.each([
	[0, false, [0.54, 0.3, 0.1, 0.05, 0.01]],
	[2, false, [0.37, 0.411, 0.137, 0.068, 0.014]],
	[4, false, [0, 0.652, 0.217, 0.109, 0.022]],
	[13, false, [0, 0, 0, 0.789, 0.211]],
	[14, false, [0, 0, 0, 0, 1]],
	[10, true, [0, 0.652, 0.217, 0.109, 0.022]],
	[34, true, [0, 0, 0, 0.75, 0.25]],
	[35, true, [0, 0, 0, 0, 1]],
])(
	"the odds of %i crystals (big: %s), and the guarantee is their floor",
	(total, big, odds) => {
		const STEPS = 4000;
		const egg = eggOf(total, big);
		const random = vi.spyOn(Math, "random");
		const rolled = Array.from({ length: STEPS }, (_, i) => {
			random.mockReturnValue(i / STEPS);
			return rollEggRarity(egg);
		});
		odds.forEach((share, i) => {
			// Counts on the `Rarity` values being consecutive and rising from common, as does the
			// `Math.min` below.
			const hits = rolled.filter((rarity) => rarity === Rarity.common + i);
			expect(Math.abs(hits.length / STEPS - share)).toBeLessThan(0.001);
		});
		expect(guaranteedEggRarity(egg)).toBe(Math.min(...rolled));
	},
);

test("an egg keeps its rarity, and eggs differ", () => {
	const roll = () =>
		Array.from({ length: 40 }, (_, i) =>
			rollEggRarity(eggOf(1, false, `egg ${i}`)),
		);
	expect(roll()).toEqual(roll());
	expect(new Set(roll()).size).toBeGreaterThan(2);
});

/**
 * Gives all seven kinds the same count. At the limit green still keeps 0.44 of its light, which
 * rounds to 0.
 */
const full = (count: number) =>
	Object.fromEntries([1, 2, 3, 4, 5, 6, 7].map((kind) => [kind, count]));

// Counts are scaled to the limit, so 5 CBT crystals of 5 weigh as much as 2 of 2: they take 5 of
// 15 parts from red and blue, and 220 becomes 147.
test.each([
	[{}, 2, "rgb(220, 220, 220)"],
	[{ [ActivityType.Gratitude]: 2 }, 2, "rgb(220, 183, 196)"],
	[{ [ActivityType.CBT]: 5 }, 5, "rgb(147, 220, 147)"],
	[{ [ActivityType.Meditate]: 2 }, 2, "rgb(183, 165, 220)"],
	[{ [ActivityType.Goal]: 2 }, 2, "rgb(220, 220, 147)"],
	[{ [ActivityType.NameEmotion]: 2 }, 2, "rgb(183, 220, 220)"],
	[full(2), 2, "rgb(0, 0, 0)"],
	[full(5), 5, "rgb(0, 0, 0)"],
])("crystals %j of at most %i make %s", (crystalCounter, limit, color) => {
	expect(eggToColor({ crystalCounter }, limit)).toBe(color);
});
