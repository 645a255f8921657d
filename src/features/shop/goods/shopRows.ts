import { ItemId } from "#/data/itemIds";
import { type Item, knownItems } from "#/data/items";
import { getItemDisplay, plovanText } from "#/i18n";

export enum ShopRowType {
	Banner = 1,
	PlushieBanner = 2,
	ItemRow = 3,
	Refresh = 4,
	PermaRow = 5,
}

export type ShopRow =
	| { type: ShopRowType.Banner; text: string }
	| { type: ShopRowType.PlushieBanner | ShopRowType.Refresh }
	| { type: ShopRowType.ItemRow | ShopRowType.PermaRow; items: Item[] };

const shown = (ids: readonly ItemId[]) =>
	knownItems(ids).map((item) => getItemDisplay(item));

const truffle = ItemId["Cosmic truffle"];
const reaper = ItemId["Dream reaper"];

/** The shop that opens from a meal has only what can be eaten. */
export function getShopRows(shop: {
	itemIds: readonly ItemId[] | undefined;
	isFull: boolean;
	showMushrooms?: boolean;
	showsBook: boolean;
}): ShopRow[] {
	const { itemIds = [], isFull } = shop;
	const daily = [itemIds.slice(0, 2), ...(isFull ? [itemIds.slice(2, 4)] : [])];
	const mushrooms = shop.showMushrooms ? [[truffle, reaper]] : [];
	const special = isFull
		? [[ItemId["Memory drive"], truffle], [reaper]]
		: mushrooms;

	const rows: ShopRow[] = [];
	if (shop.showsBook) rows.push({ type: ShopRowType.PlushieBanner });
	rows.push({
		type: ShopRowType.Banner,
		text: plovanText("ui:today_s_goods_e85dbe6409", "Today's goods"),
	});
	for (const ids of daily) {
		rows.push({ type: ShopRowType.ItemRow, items: shown(ids) });
	}
	rows.push({ type: ShopRowType.Refresh });
	if (special.length > 0) {
		rows.push({
			type: ShopRowType.Banner,
			text: plovanText("ui:special_997c544f1b", "Special"),
		});
	}
	for (const ids of special) {
		rows.push({ type: ShopRowType.PermaRow, items: shown(ids) });
	}
	return rows;
}
