import type { ItemId } from "#/data/itemIds";
import type { Pet } from "#/data/pet";

declare module "#/ui/navigation/navigation" {
	interface DeclaredRoutes {
		ItemShop: undefined;
		ItemShopModal: { showMushrooms?: boolean } | undefined;
		/** A supply of -1 never runs out. */
		BuyItem: { supply: number; itemId: ItemId; price: number };
		CustomizePet: { pet: Pet };
	}
}
