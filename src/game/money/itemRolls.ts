import { Rarity } from "#/data/elements";
import { ItemId, ItemType } from "#/data/itemIds";
import { type Item, itemsById, itemsByType } from "#/data/items";
import { pickByShare } from "#/lib/random";

/** Relative weights. */
export const neckAndHeadDropRateMap: Readonly<Record<Rarity, number>> = {
	[Rarity.starter]: 0,
	[Rarity.common]: 0.03,
	[Rarity.uncommon]: 0.03,
	[Rarity.rare]: 0.02,
	[Rarity.epic]: 0.01,
	[Rarity.legendary]: 0.005,
	[Rarity.corrupted]: 0,
	[Rarity.vip]: 0,
	[Rarity.event]: 0,
	[Rarity.basic]: 0,
	[Rarity.unique]: 0,
};

/** The same seed gives the same rarity. */
export function rollRarity(seed?: string): Rarity {
	const entries = Object.entries(neckAndHeadDropRateMap).map(
		([rarity, weight]) => ({ weight, value: Number(rarity) as Rarity }),
	);
	return pickByShare(entries, seed) ?? Rarity.common;
}

type RarityTable = Partial<Record<Rarity, Item[]>>;

/** A rarity that none of the items has is absent. */
export function itemsToRarityTable(list: readonly Item[]): RarityTable {
	const table: RarityTable = {};
	for (const item of list) {
		table[item.rarity] ??= [];
		table[item.rarity]?.push(item);
	}
	return table;
}

/** The two foods that are rolled and priced like things to wear. */
export const rareShopFoods: readonly ItemId[] = [
	ItemId["Rejuvenation root"],
	ItemId["Cleansing tea"],
];

const candidates = [
	...(itemsByType[ItemType.petHead] ?? []),
	...(itemsByType[ItemType.petNeck] ?? []),
	...rareShopFoods.map((id) => itemsById[id]),
];

export const foodForSale = (itemsByType[ItemType.food] ?? []).filter(
	({ vendorCost }) => vendorCost !== undefined,
);

/** Sold for skev matter, and won in challenges. */
export const smItems = candidates.filter(
	({ drop, zoltCost }) => drop && !zoltCost,
);
export const smItemsTable = itemsToRarityTable(smItems);

/** Sold for zolt gems. */
export const zgItems = candidates.filter(({ zoltCost }) => zoltCost);
