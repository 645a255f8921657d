import { withFallback } from "#/lib/fallback";
import { PetElement, Rarity } from "./elements";
import { SpeciesId } from "./species";
import { maxSpeciesId } from "./speciesLimit";

export interface DexEntry {
	/** The English name, which every new pet of the species bears. */
	species: string;
	primaryElement: PetElement;
	rarity: Rarity;
	/**
	 * Set by rarity, from 11 for common to 15 for legendary.
	 */
	outlook: number;
	/** Pounds and inches at stage 1; a deviation is a fraction of its mean. */
	meanWeight: number;
	/**
	 * For Envy, 0.08 of a mean of 256 is a deviation of 20.48 pounds.
	 */
	weightSD: number;
	meanHeight: number;
	heightSD: number;
	/** A stat that is missing or 0 counts as 1. */
	baseStrength?: number;
	baseBalance?: number;
	baseFocus?: number;
	baseCalm?: number;
	baseSpeed?: number;
	baseWillpower?: number;
	/**
	 * Absent for species with an id above `Diligence` and for the fallback entry, so readers have
	 * to handle `undefined`.
	 */
	baseCatchRate?: number;
	/**
	 * False for the ids from `Ambition` to `Diligence`, both included, and for the fallback entry.
	 */
	available: boolean;
	/**
	 * The sum of the six base stats, except for Malice, which has a fixed 300. The fallback entry
	 * has none.
	 */
	combatTotal?: number;
}

type SpeciesName = keyof typeof SpeciesId;
type SpeciesRarity = "common" | "rare" | "epic" | "legendary";

/**
 * The labels exist for the reader only; `toEntry` picks the numbers by position. Swapping two
 * stats in a row still compiles but gives the species different strengths.
 */
type SpeciesRow = readonly [
	element: keyof typeof PetElement,
	rarity: SpeciesRarity,
	weight: readonly [mean: number, deviation: number],
	height: readonly [mean: number, deviation: number],
	stats: readonly [
		strength: number,
		balance: number,
		focus: number,
		calm: number,
		speed: number,
		willpower: number,
	],
];

// biome-ignore format: one species a line reads as a table
const rowsByName: Record<SpeciesName, SpeciesRow> = {
	Envy: ["Metal", "rare", [256, 0.08], [16, 0.04], [29, 50, 81, 40, 30, 70]],
	Anxious: ["Wood", "common", [33, 0.13], [13, 0.03], [65, 44, 50, 30, 66, 50]],
	Sad: ["Water", "common", [50, 0.12], [12, 0.03], [50, 50, 60, 40, 40, 60]],
	Anger: ["Fire", "common", [40, 0.2], [11, 0.03], [73, 47, 40, 30, 50, 60]],
	Pain: ["Fire", "common", [66, 0.06], [14, 0.25], [62, 60, 20, 18, 45, 95]],
	Spite: ["Metal", "common", [15, 0.23], [11, 0.03], [80, 30, 70, 30, 70, 40]],
	Lonely: ["Water", "common", [64, 0.06], [18, 0.04], [55, 50, 45, 50, 45, 60]],
	Paranoia: ["Metal", "common", [50, 0.25], [5, 0.2], [60, 60, 40, 25, 61, 50]],
	Sonder: ["Water", "common", [36, 0.16], [8, 0.08], [30, 60, 60, 60, 35, 55]],
	Sanctimony: ["Earth", "rare", [100, 0.1], [20, 0.06], [70, 50, 60, 50, 23, 57]],
	Abandonment: ["Water", "rare", [120, 0.06], [21, 0.05], [40, 72, 28, 49, 34, 80]],
	Jealous: ["Wood", "legendary", [19, 0.19], [9, 0.09], [50, 50, 60, 40, 70, 51]],
	Gluttony: ["Earth", "legendary", [128, 0.2], [22, 0.2], [80, 45, 80, 22, 73, 33]],
	Pride: ["Metal", "epic", [180, 0.1], [18, 0.1], [65, 45, 65, 45, 55, 50]],
	Lust: ["Metal", "legendary", [169, 0.18], [16, 0.09], [48, 40, 88, 43, 68, 46]],
	Sloth: ["Earth", "legendary", [49, 0.07], [17, 0.07], [55, 50, 35, 122, 1, 60]],
	Wrath: ["Fire", "legendary", [20, 0.24], [12, 0.24], [108, 50, 30, 10, 60, 50]],
	Greed: ["Fire", "legendary", [23, 0.23], [13, 0.13], [68, 49, 77, 39, 60, 40]],
	Estrangement: ["Water", "epic", [200, 0.22], [22, 0.22], [50, 50, 50, 50, 10, 90]],
	Nostalgia: ["Earth", "epic", [150, 0.05], [15, 0.05], [35, 50, 65, 60, 40, 50]],
	Judgement: ["Metal", "common", [70, 0.07], [7, 0.17], [55, 55, 45, 45, 65, 35]],
	Salty: ["Earth", "rare", [43, 0.11], [7, 0.02], [40, 70, 30, 50, 40, 80]],
	Sadge: ["Water", "rare", [62, 0.16], [15, 0.25], [50, 50, 65, 50, 50, 50]],
	DownBad: ["Wood", "rare", [69, 0.01], [4, 0.01], [68, 64, 38, 47, 68, 38]],
	Cringe: ["Wood", "epic", [26, 0.13], [6, 0.03], [40, 100, 40, 40, 40, 50]],
	Grumpy: ["Earth", "common", [80, 0.1], [10, 0.1], [65, 60, 12, 50, 43, 50]],
	Curious: ["Wood", "common", [25, 0.4], [4, 0.4], [40, 40, 56, 56, 72, 45]],
	Glee: ["Earth", "common", [50, 0.1], [6, 0.1], [25, 30, 65, 65, 61, 44]],
	Rejection: ["Water", "epic", [50, 0.3], [9, 0.3], [67, 55, 45, 50, 19, 85]],
	Desperate: ["Metal", "rare", [50, 0.1], [6, 0.1], [63, 44, 28, 63, 53, 63]],
	Defiance: ["Fire", "epic", [50, 0.1], [20, 0.1], [66, 37, 50, 37, 53, 80]],
	Merry: ["Wood", "common", [36, 0.2], [5, 0.2], [35, 40, 40, 85, 50, 50]],
	Apathy: ["Earth", "common", [50, 0.01], [10, 0.01], [45, 50, 45, 70, 45, 45]],
	Disdain: ["Metal", "epic", [36, 0.2], [9, 0.2], [55, 55, 65, 45, 50, 50]],
	Panic: ["Fire", "rare", [36, 0.2], [5, 0.2], [45, 35, 73, 22, 90, 45]],
	Resistance: ["Earth", "rare", [70, 0.2], [20, 0.2], [40, 105, 33, 55, 14, 65]],
	Determination: ["Fire", "rare", [40, 0.2], [20, 0.2], [60, 40, 60, 58, 38, 70]],
	Wonder: ["Wood", "rare", [10, 0.2], [10, 0.2], [45, 45, 65, 45, 60, 40]],
	Mischief: ["Wood", "epic", [21, 0.23], [11, 0.11], [70, 45, 70, 30, 60, 45]],
	Persistence: ["Water", "legendary", [50, 0.3], [9, 0.3], [60, 55, 50, 50, 50, 65]],
	Ambition: ["Water", "legendary", [40, 0.1], [4, 0.1], [90, 55, 40, 50, 40, 55]],
	Conviction: ["Metal", "rare", [400, 0.08], [18, 0.04], [60, 65, 30, 55, 35, 55]],
	Joy: ["Fire", "rare", [15, 0.2], [8, 0.2], [42, 35, 65, 50, 63, 50]],
	Wistful: ["Wood", "epic", [42, 0.15], [12, 0.08], [60, 65, 30, 55, 35, 55]],
	Scorn: ["Metal", "legendary", [85, 0.12], [15, 0.06], [55, 50, 35, 60, 40, 60]],
	Diligence: ["Earth", "legendary", [20, 0.09], [20, 0.05], [74, 50, 40, 25, 61, 50]],
	Patience: ["Wood", "legendary", [131, 0.19], [11, 0.19], [77, 45, 55, 37, 40, 46]],
	Charity: ["Fire", "legendary", [143, 0.2], [12, 0.2], [77, 49, 43, 19, 68, 44]],
	Petulance: ["Wood", "legendary", [42, 0.1], [4, 0.1], [82, 33, 54, 26, 50, 55]],
	Devotion: ["Fire", "legendary", [182, 0.23], [15, 0.23], [71, 48, 41, 21, 53, 66]],
	Kind: ["Wood", "legendary", [83, 0.14], [7, 0.14], [63, 41, 39, 30, 66, 61]],
	Rapture: ["Fire", "legendary", [215, 0.27], [17, 0.27], [52, 65, 47, 35, 59, 42]],
	Chastity: ["Metal", "legendary", [61, 0.12], [6, 0.12], [72, 62, 38, 22, 45, 61]],
	Temperance: ["Water", "legendary", [248, 0.3], [20, 0.3], [84, 46, 45, 29, 48, 48]],
	Humble: ["Water", "legendary", [154, 0.21], [13, 0.21], [57, 36, 40, 28, 71, 68]],
	Denial: ["Earth", "legendary", [38, 0.1], [4, 0.1], [54, 33, 49, 38, 75, 51]],
	Bummer: ["Metal", "legendary", [117, 0.17], [10, 0.17], [85, 38, 43, 25, 49, 60]],
	Malice: ["Wood", "legendary", [117, 0.17], [10, 0.17], [35, 25, 20, 25, 30, 60]],
	Rancor: ["Earth", "legendary", [105, 0.16], [9, 0.16], [63, 65, 50, 23, 34, 65]],
	Dauntless: ["Fire", "legendary", [136, 0.19], [11, 0.19], [57, 38, 52, 39, 46, 68]],
};

/**
 * Both tables need a value for each name in `SpeciesRarity`, since `toEntry` indexes them directly
 * with the rarity of the row.
 */
const outlookByRarity = { common: 11, rare: 12, epic: 13, legendary: 15 };
const catchRateByRarity = { common: 50, rare: 25, epic: 10, legendary: 1 };

/**
 * Expands one row. Envy, for example, is rare, so its outlook is 12, and its stats 29, 50, 81, 40,
 * 30 and 70 add up to a `combatTotal` of 300. A catch rate is spread in only up to `Diligence`;
 * past it the condition is `false`, which spreads to nothing and leaves the key out altogether.
 * The range checks compare enum ids, so renumbering `SpeciesId` would change which species are
 * available or have a catch rate.
 */
function toEntry(name: SpeciesName): DexEntry {
	const id = SpeciesId[name];
	const [element, rarity, weight, height, stats] = rowsByName[name];
	return {
		species: id === SpeciesId.DownBad ? "Down Bad" : name,
		primaryElement: PetElement[element],
		rarity: Rarity[rarity],
		outlook: outlookByRarity[rarity],
		meanWeight: weight[0],
		weightSD: weight[1],
		meanHeight: height[0],
		heightSD: height[1],
		baseStrength: stats[0],
		baseBalance: stats[1],
		baseFocus: stats[2],
		baseCalm: stats[3],
		baseSpeed: stats[4],
		baseWillpower: stats[5],
		...(id <= SpeciesId.Diligence && {
			baseCatchRate: catchRateByRarity[rarity],
		}),
		available: id < SpeciesId.Ambition || id > SpeciesId.Diligence,
		combatTotal:
			id === SpeciesId.Malice ? 300 : stats.reduce((sum, stat) => sum + stat),
	};
}

/**
 * `Object.keys` returns plain strings, and the cast restores the names; it holds as long as
 * `rowsByName` has no other keys.
 */
const speciesNames = Object.keys(rowsByName) as SpeciesName[];

/**
 * Ids become the property keys, so two names with the same id would leave only the later row.
 */
const table = Object.fromEntries(
	speciesNames.map((name) => [SpeciesId[name], toEntry(name)]),
) as Record<SpeciesId, DexEntry>;

/** A species from a newer version of the game reads as a "Mystery Nimbrel". */
export const dex = withFallback(
	table,
	(): DexEntry => ({
		species: "Mystery Nimbrel",
		primaryElement: PetElement.Earth,
		outlook: 13,
		meanWeight: 10,
		weightSD: 0.1,
		meanHeight: 10,
		heightSD: 0.1,
		rarity: Rarity.common,
		available: false,
	}),
);

/**
 * Tests `table` and not `dex`, because `dex` is there to answer for unknown ids as well.
 * `Object.hasOwn` also ignores inherited properties. A true result narrows the number to
 * `SpeciesId` for the caller.
 */
export function isKnownSpecies(id: number): id is SpeciesId {
	return Object.hasOwn(table, id);
}

/** The names of the released species in alphabetical order. */
export function getSpeciesTextList(): SpeciesName[] {
	// Read on each call and not at module load, so the list follows the limit that holds at that
	// moment.
	const limit = maxSpeciesId();
	// The limit is inclusive. `filter` returns a new array, so sorting it leaves the order of
	// `speciesNames` alone. The result holds the enum names, which means "DownBad" and not the
	// display name "Down Bad".
	return speciesNames.filter((name) => SpeciesId[name] <= limit).sort();
}
