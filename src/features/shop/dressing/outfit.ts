/*
 * Decides what a slot can offer and moves items between the inventory and a pet. A worn item is
 * not part of the inventory's count, so a change of outfit has to write both sides. Saving rereads
 * the pet, settles each slot, works out the difference, writes it and lastly counts the quest
 * step.
 */
import { QuestId } from "#/data/ids";
import { type ItemId, ItemType } from "#/data/itemIds";
import { isKnownItem, itemsById } from "#/data/items";
import { countQuestStep } from "#/game/days/dailyQuests";
import { canAfford } from "#/game/money/paying";
import { changePet, readPet } from "#/game/pets/petRecords";
import type { InventoryChange, InventoryEntry } from "#/state/inventory";
import { useMainStore } from "#/state/main";

const slots = ["neckItemId", "headItemId"] as const;
export type Slot = (typeof slots)[number];
export type WornItems = Partial<Record<Slot, ItemId | null>>;

/** Stored pets spell an empty slot in several ways. */
export function wornIn(worn: WornItems, slot: Slot): ItemId | undefined {
	const itemId = worn[slot];
	// Null, undefined and anything else that is not a number become undefined, so callers can
	// compare slots with ===.
	return typeof itemId === "number" ? itemId : undefined;
}

/** What is held for a slot, after what is worn there where the inventory has no more of it. */
export function getOffers(
	slot: Slot,
	pet: WornItems,
	inventory: readonly InventoryEntry[],
): InventoryEntry[] {
	const type = slot === "headItemId" ? ItemType.petHead : ItemType.petNeck;
	const held = inventory.filter(
		({ itemId }) => itemsById[itemId].type === type,
	);
	const worn = wornIn(pet, slot);
	// When a pet wears the last of its hats, the inventory has no such entry; the hat is then
	// listed first with quantity 0, so it can still be chosen again.
	return isKnownItem(worn) && !held.some(({ itemId }) => itemId === worn)
		? [{ itemId: worn, quantity: 0 }, ...held]
		: held;
}

export function getCustomizePetSaveChanges(
	before: WornItems,
	after: WornItems,
) {
	const inventoryChange: InventoryChange = {};
	let changeHappened = false;
	for (const slot of slots) {
		const takenOff = wornIn(before, slot);
		const putOn = wornIn(after, slot);
		// Swapping scarf A for scarf B gives { B: -1, A: 1 }; an unchanged slot adds nothing, nor
		// does null against undefined.
		if (takenOff === putOn) continue;
		changeHappened = true;
		if (putOn !== undefined) inventoryChange[putOn] = -1;
		if (takenOff !== undefined) inventoryChange[takenOff] = 1;
	}
	return { changeHappened, inventoryChange };
}

/**
 * Trying on a hat and going back to the old one counts too, through picked.
 */
export const shouldAdvanceDressQuest = (
	changeHappened: boolean,
	picked: boolean,
) => changeHappened || picked;

/** Moves items between the inventory and the pet, both as they are stored now. */
export function saveOutfit(
	petId: string,
	outfit: WornItems,
	picked: boolean,
): void {
	const pet = readPet(petId);
	// A pet that no longer exists ends the save, with no quest step either.
	if (!pet) return;

	function dressed(slot: Slot) {
		const wanted = wornIn(outfit, slot);
		const canWear =
			wanted === undefined || canAfford({ items: { [wanted]: 1 } });
		// If the stock can't cover the wish, the slot keeps what the pet wears now. That also
		// covers an unchanged item with no spare in stock: the check fails, and the fallback is
		// the same item.
		return canWear ? wanted : wornIn(pet ?? {}, slot);
	}
	const after = {
		neckItemId: dressed("neckItemId"),
		headItemId: dressed("headItemId"),
	};

	const { changeHappened, inventoryChange } = getCustomizePetSaveChanges(
		pet,
		after,
	);
	// Both writes hang on the same condition; one without the other would duplicate or lose an
	// item.
	if (changeHappened) {
		useMainStore.getState().changeInventory(inventoryChange);
		changePet(petId, after);
	}
	if (shouldAdvanceDressQuest(changeHappened, picked))
		countQuestStep(QuestId.PutCosmeticOnPet);
}
