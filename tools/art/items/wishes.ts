/** A wish is its species in a soap bubble, tinted by its element. */

import { disc, line, sparkle } from "../../../src/art/things/marks";
import { dex } from "../../../src/data/dex";
import { PetElement } from "../../../src/data/elements";
import type { ItemName } from "../../../src/data/itemGroups";
import { ItemType } from "../../../src/data/itemIds";
import { itemsByType } from "../../../src/data/items";
import { SpeciesId } from "../../../src/data/species";
import { GOLD, lit, type Recipe } from "./brushes";
import { creature } from "./ornaments";

/**
 * Keyed by the enum, so an element without a tint fails to compile and the lookup in `wish` needs
 * no fallback.
 */
const TINTS: Record<PetElement, string> = {
	[PetElement.Water]: "#7CC4F2",
	[PetElement.Metal]: "#B0A8DC",
	[PetElement.Earth]: "#F0C070",
	[PetElement.Fire]: "#F7948F",
	[PetElement.Wood]: "#7FD6A8",
};

/**
 * Three discs, each smaller and paler, move towards the upper left, which leaves the rim 2.5 wide
 * at the left and 4.5 at the right. The creature goes over them, the shine and sparkle over the
 * creature.
 */
function wish(species: SpeciesId) {
	const tint = TINTS[dex[species].primaryElement];
	return [
		disc(tint, 50, 51, 46),
		disc(lit(tint, 0.5), 49, 50, 42.5),
		disc(lit(tint, 0.78), 47, 47, 35),
		creature(species, 2, 50, 52, 64),
		line("#FFFFFF", 4, "M13 42Q17 24 33 15"),
		sparkle(GOLD, 84, 17, 13),
	];
}

/**
 * The item's name without " wish" has to be a key of SpeciesId. The cast hides a mismatch from the
 * compiler, and it would surface when the recipe runs, not when this table is built.
 */
export const wishes: Partial<Record<ItemName, Recipe>> = Object.fromEntries(
	(itemsByType[ItemType.wish] ?? []).map(({ name }) => [
		name,
		() => wish(SpeciesId[name.replace(" wish", "") as keyof typeof SpeciesId]),
	]),
);
