import type { ItemId } from "#/data/itemIds";
import { createPersistedStore, withSelectorHook } from "./persistedStore";
import type { Stored } from "./storage";

export interface ShopFields extends Stored {
	version: number;
	/** On sale, in the order shown. */
	itemIds: ItemId[];
	/** ISO instants; an empty one means never. */
	lastRefresh: string;
	/** When the player last paid for a fresh offer. */
	lastForceRefresh: string;
	/** Fresh offers paid for since the last free one. */
	refreshCount: number;
	/** Bought from the current offer. */
	boughtMap: Partial<Record<ItemId, number>>;
}

const initial: ShopFields = {
	version: 1,
	itemIds: [],
	lastRefresh: "",
	lastForceRefresh: "",
	refreshCount: 0,
	boughtMap: {},
	_hasHydrated: false,
};

export const useShopStore = withSelectorHook(
	createPersistedStore("shop3", initial, () => ({})),
);

export type ShopStoreState = ReturnType<typeof useShopStore.getState>;
