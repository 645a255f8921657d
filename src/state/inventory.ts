import type { ItemId } from "#/data/itemIds";
import { listOf, number, recordWith } from "./shapes";

export interface InventoryEntry {
	itemId: ItemId;
	/** At least 1. */
	quantity: number;
}

export const inventoryShape = listOf(
	recordWith({ itemId: number, quantity: number }),
);

/** What to add of each item; negative takes away. */
export type InventoryChange = Partial<Record<ItemId, number>>;

/**
 * Gives the inventory after the change. What was touched comes first, then what
 * is new, then the rest; without `moveChangedToFront` held items keep their place.
 */
export function applyToInventory(
	change: InventoryChange,
	inventory: readonly InventoryEntry[] = [],
	moveChangedToFront = true,
): InventoryEntry[] {
	const changed: InventoryEntry[] = [];
	const inPlace: InventoryEntry[] = [];
	const held = new Set(inventory.map(({ itemId }) => itemId));
	for (const entry of inventory) {
		const added = change[entry.itemId];
		if (added === undefined || !Number.isFinite(added)) {
			inPlace.push(entry);
			continue;
		}
		const quantity = entry.quantity + added;
		if (quantity <= 0) continue;
		(moveChangedToFront ? changed : inPlace).push({ ...entry, quantity });
	}
	for (const [id, quantity] of Object.entries(change)) {
		const itemId: ItemId = Number(id);
		if (!held.has(itemId) && quantity > 0 && Number.isFinite(quantity)) {
			changed.push({ itemId, quantity });
		}
	}
	return [...changed, ...inPlace];
}

/** An item that is listed twice counts twice. */
export function createInventoryChange(
	entries: readonly InventoryEntry[],
): InventoryChange {
	const change: InventoryChange = {};
	for (const { itemId, quantity } of entries) {
		change[itemId] = (change[itemId] ?? 0) + quantity;
	}
	return change;
}
