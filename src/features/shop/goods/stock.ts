import { ItemId, ItemType } from "#/data/itemIds";
import type { Item } from "#/data/items";
import {
	shopFoodPrices,
	shopPriceByRarity,
	shopRefreshPrice,
} from "#/data/prices";
import {
	foodForSale,
	rareShopFoods,
	rollRarity,
	smItemsTable,
	zgItems,
} from "#/game/money/itemRolls";
import { spendSm } from "#/game/money/paying";
import { choose, randInt, rollChance, shuffleArray } from "#/lib/random";
import { ageOf, ONE_DAY } from "#/lib/time";
import { type ShopFields, useShopStore } from "#/state/shop";

const STOCK_LASTS = ONE_DAY / 2;

const easterItems = [
	ItemId["Easter egg 2023"],
	ItemId["Easter egg hat 2023"],
	ItemId["Bunny ears 2023"],
	ItemId["Fluffy bunny scarf 2023"],
];

export function isEasterSeason(): boolean {
	const today = new Date();
	return today.getMonth() === 3 && today.getDate() <= 15;
}

function rollSmGood(): ItemId | undefined {
	if (isEasterSeason()) {
		if (rollChance(0.1)) return choose(easterItems);
		const food = rareShopFoods.find(() => rollChance(0.1));
		if (food !== undefined) return food;
	}
	return choose(smItemsTable[rollRarity()] ?? [])?.id;
}

/** Two foods, a good for skev matter and one for gems. */
export function getShopItemIds(): ItemId[] {
	const foods = foodForSale.map(({ id }) => id);
	shuffleArray(foods);
	return [...foods.slice(0, 2), rollSmGood(), choose(zgItems)?.id].filter(
		(id) => id !== undefined,
	);
}

const hasRunOut = (rolledAt: string) => ageOf(rolledAt) > STOCK_LASTS;

const freshStock = () => ({
	itemIds: getShopItemIds(),
	lastRefresh: new Date().toISOString(),
	boughtMap: {},
});

export function restockIfDue(): void {
	const { itemIds, lastRefresh, set } = useShopStore.getState();
	if (itemIds?.length && !hasRunOut(lastRefresh)) return;
	set({ ...freshStock(), lastForceRefresh: "", refreshCount: 0 });
}

export function refreshPriceOf(
	shop: Pick<ShopFields, "lastForceRefresh" | "refreshCount">,
): number {
	return shopRefreshPrice(
		hasRunOut(shop.lastForceRefresh) ? 0 : shop.refreshCount,
	);
}

/** New goods at the player's wish. False when they can't be paid for. */
export function refreshStock(): boolean {
	const shop = useShopStore.getState();
	if (!spendSm(refreshPriceOf(shop))) return false;
	const stock = freshStock();
	shop.set({
		...stock,
		lastForceRefresh: stock.lastRefresh,
		refreshCount: shop.refreshCount + 1,
	});
	return true;
}

/** Both come from one draw, so a cheap food is always a scarce one; `rolledAt` keeps them until the next roll. */
export function offerOf(item: Item, rolledAt: string) {
	const seed = `${item.id}${rolledAt}`;
	const isFood = item.type === ItemType.food;
	return {
		price:
			isFood && !rareShopFoods.includes(item.id)
				? randInt(...shopFoodPrices, seed)
				: shopPriceByRarity[item.rarity],
		supply: isFood ? randInt(4, 15, seed) : 1,
	};
}
