import type { ItemId } from "#/data/itemIds";
import type { Pet } from "#/data/pet";

export type BuyItemParams = {
	/** A supply of -1 never runs out. */
	supply: number;
	itemId: ItemId;
	/** In skev matter. A good that has a price in gems costs only those. */
	price: number;
};

declare module "#/ui/navigation/navigation" {
	interface DeclaredRoutes {
		ItemShop: undefined;
		ItemShopModal: { showMushrooms?: boolean } | undefined;
		BuyItem: BuyItemParams;
		CustomizePet: { pet: Pet };
	}
}
