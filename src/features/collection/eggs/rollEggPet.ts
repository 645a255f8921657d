/*
 * Rolls the pet that hatches from an egg. The rarity comes first, since it decides whether the pet
 * must be vivid and from which row. The crystal counts then raise trait floors and shift the size,
 * and genWildPet builds the pet from the results.
 */
import { Rarity } from "#/data/elements";
import { genWildPet, toBirthday } from "#/data/genWildPet";
import { ActivityType } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { maxSpeciesId } from "#/data/speciesLimit";
import { rollVivid, Vivid } from "#/data/vivids";
import {
	countCrystals,
	crystalLimitOf,
	eggToColor,
	rollEggRarity,
} from "#/game/eggs/eggRolls";
import { randInt, randIntGauss, rollChance } from "#/lib/random";
import type { EggInfo } from "#/state/activePets";

/**
 * Indexed by lift, 0 to 4. A lift of 3 rolls from 37 to 62, so crystals raise the minimum but not
 * the maximum.
 */
const traitFloors = [0, 12, 25, 37, 50];
const rollTrait = (lift: number) => randInt(traitFloors[lift] ?? 0, 62);

const lowestVividRow: Partial<Record<Rarity, number>> = {
	[Rarity.rare]: 1,
	[Rarity.epic]: 2,
	[Rarity.legendary]: 3,
};

/** Where crystals pull both ways, only one side has its say. */
function rollSize(shrinking: number, growing: number): number {
	// With 1 shrinking and 2 growing the chance is 2/3. Testing growing first also keeps 0/0 out
	// of the division; with neither, the range is the full 0 to 255.
	const grows =
		growing > 0 &&
		(shrinking === 0 || rollChance(growing / (shrinking + growing)));
	return grows
		? randIntGauss(50 * growing, 255)
		: randIntGauss(0, 255 - 50 * shrinking);
}

export function rollEggPet(egg: EggInfo): Pet {
	const rarity = rollEggRarity(egg);
	// Relies on the rarities being numbered in ascending order. A common egg still has an even
	// chance of a vivid.
	const isVivid = rarity > Rarity.common || rollChance(0.5);
	// A third crystal of a kind adds nothing to traits or size, which keeps the lift within
	// traitFloors.
	const share = (kind: ActivityType) =>
		Math.min(egg.crystalCounter[kind] ?? 0, 2);
	// More than a small egg could hold stands in for affirmation and friendship.
	const isBrimming = countCrystals(egg.crystalCounter) > 14;
	const support = (kind: ActivityType) => (isBrimming ? 2 : share(kind));
	return genWildPet({
		speciesId: randInt(0, maxSpeciesId()),
		isVivid,
		variant: isVivid
			? rollVivid({ minRow: lowestVividRow[rarity] ?? 0 })
			: Vivid.Phantom,
		stage: 1,
		sizeDeviation: rollSize(share(ActivityType.CBT), share(ActivityType.Goal)),
		stability: rollTrait(share(ActivityType.Meditate) * 2),
		clarity: rollTrait(
			share(ActivityType.NameEmotion) + support(ActivityType.Affirmation),
		),
		intensity: rollTrait(
			share(ActivityType.Gratitude) + support(ActivityType.Friendship),
		),
		birthday: toBirthday(new Date()),
		likes: [{ rarity, eggColor: eggToColor(egg, crystalLimitOf(egg)) }],
	});
}
