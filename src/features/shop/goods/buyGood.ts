import { QuestId } from "#/data/ids";
import { ItemId, ItemType } from "#/data/itemIds";
import { itemsById } from "#/data/items";
import { countQuestStep } from "#/game/days/dailyQuests";
import { buyItem, pay } from "#/game/money/paying";
import { trackEvent } from "#/platform/analytics";
import { useShopStore } from "#/state/shop";
import type { BuyItemParams } from "../routeParams";

export const UNLIMITED = -1;
const PETS_A_DRIVE = 50;

/** Buys one unit, by the stock and the balances as they are now. */
export function buyGood({
	itemId,
	price,
	supply,
}: BuyItemParams): "bought" | "soldOut" | "tooDear" {
	const item = itemsById[itemId];
	const { zoltCost } = item;
	const { boughtMap, set } = useShopStore.getState();
	const bought = boughtMap[itemId] ?? 0;
	if (supply !== UNLIMITED && bought >= supply) return "soldOut";

	if (itemId === ItemId["Memory drive"]) {
		const isPaid = pay({ zg: zoltCost }, ({ bonusPetLimit }) => ({
			bonusPetLimit: bonusPetLimit + PETS_A_DRIVE,
		}));
		if (!isPaid) return "tooDear";
	} else {
		if (!buyItem(item, price)) return "tooDear";
		set({ boughtMap: { ...boughtMap, [itemId]: bought + 1 } });
	}

	if (zoltCost) {
		trackEvent("ItemPurchase", {
			itemId,
			name: ItemId[itemId],
			type: ItemType[item.type],
			price,
			isZgItem: true,
			zoltCost,
		});
	}
	countQuestStep(QuestId.buyFromShop);
	return "bought";
}
