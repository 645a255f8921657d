import { Rarity } from "#/data/elements";
import { ActivityType } from "#/data/ids";
import { pickByShare } from "#/lib/random";
import type { EggInfo } from "#/state/activePets";

export type Crystals = EggInfo["crystalCounter"];

/** The most crystals of one kind that an egg takes. */
export const smallEggCrystalLimit = 2;
export const bigEggCrystalLimit = 5;

export const crystalLimitOf = ({ bigEgg }: Pick<EggInfo, "bigEgg">) =>
	bigEgg ? bigEggCrystalLimit : smallEggCrystalLimit;

export const countCrystals = (crystals: Crystals) =>
	Object.values(crystals).reduce((sum, count) => sum + count, 0);

const baseOdds = [
	{ value: Rarity.common, weight: 0.54 },
	{ value: Rarity.uncommon, weight: 0.3 },
	{ value: Rarity.rare, weight: 0.1 },
	{ value: Rarity.epic, weight: 0.05 },
	{ value: Rarity.legendary, weight: 0.01 },
];

type Filling = Pick<EggInfo, "bigEgg" | "crystalCounter">;

/** Every full step of crystals rules out the lowest rarity left; the next one fades across its step. */
function oddsOf(egg: Filling) {
	const total = countCrystals(egg.crystalCounter);
	if (total >= 7 * crystalLimitOf(egg)) return baseOdds.slice(-1);
	const step = egg.bigEgg ? 10 : 4;
	const fade = 1 - (total % step) / step;
	return baseOdds
		.slice(Math.floor(total / step))
		.map((row, i) => (i === 0 ? { ...row, weight: row.weight * fade } : row));
}

/** The lowest rarity that an egg so filled can have. */
export const guaranteedEggRarity = (egg: Filling): Rarity =>
	oddsOf(egg)[0]?.value ?? Rarity.common;

/** Seeded by the egg's id, so that every view and the hatched pet agree. */
export function rollEggRarity(egg: EggInfo): Rarity {
	return pickByShare(oddsOf(egg), egg.id) ?? Rarity.common;
}

/** From light grey when empty to black when full: each kind takes its share of the light away. */
export function genEggColor(
	gratitude: number,
	cbt: number,
	goal: number,
	meditate: number,
	nameEmotion: number,
	friendship: number,
	affirmation: number,
	limit: number,
): string {
	const scaled = (count: number) => count * (2 / limit);
	const friends = scaled(friendship);
	const redAndGreen = (scaled(meditate) + friends) * 1.25;
	const redAndBlue = scaled(cbt) * 2.5;
	const greenAndBlue =
		(scaled(gratitude) + scaled(affirmation) + friends) * 0.83;
	const channel = (taken: number, most: number) =>
		Math.round(220 - (taken / most) * 220);
	const red = channel(
		redAndGreen + (scaled(nameEmotion) + friends) * 1.25 + redAndBlue,
		15,
	);
	const green = channel(greenAndBlue + redAndGreen, 10);
	const blue = channel(greenAndBlue + scaled(goal) * 2.5 + redAndBlue, 15);
	return `rgb(${red}, ${green}, ${blue})`;
}

export function eggToColor(
	{ crystalCounter: counts }: Pick<EggInfo, "crystalCounter">,
	limit: number,
): string {
	return genEggColor(
		counts[ActivityType.Gratitude] ?? 0,
		counts[ActivityType.CBT] ?? 0,
		counts[ActivityType.Goal] ?? 0,
		counts[ActivityType.Meditate] ?? 0,
		counts[ActivityType.NameEmotion] ?? 0,
		counts[ActivityType.Friendship] ?? 0,
		counts[ActivityType.Affirmation] ?? 0,
		limit,
	);
}
