import { QuestId } from "#/data/ids";
import { type ItemId, ItemType } from "#/data/itemIds";
import { itemsById } from "#/data/items";
import { giveXp } from "#/data/levels";
import type { Pet } from "#/data/pet";
import { countQuestStep } from "#/game/days/dailyQuests";
import { canAfford } from "#/game/money/paying";
import { changePet, readPet } from "#/game/pets/petRecords";
import { randInt, rollChance } from "#/lib/random";
import type { InventoryEntry } from "#/state/inventory";
import { useMainStore } from "#/state/main";
import { usePetLogStore } from "#/state/petLog";
import { effectOf, type Refusal, refusalOf } from "./specialFoods";

export const isSpecialFood = (itemId: ItemId) => !itemsById[itemId].leptin;

/** How much a pet likes a normal food, the same at every visit: the percent chance that it is won over, and a friend's experience. */
export function tasteOf(petId: string, itemId: ItemId) {
	const chance = randInt(10, 100, `${petId}${itemId}`);
	return { chance, xp: 2 * chance };
}

export type FoodEntry = InventoryEntry & Partial<ReturnType<typeof tasteOf>>;

/** The normal foods, best liked first, or the special ones. */
export function listFoods(
	inventory: readonly InventoryEntry[],
	petId: string,
	special: boolean,
): FoodEntry[] {
	const foods = inventory.filter(
		({ itemId }) =>
			itemsById[itemId].type === ItemType.food &&
			isSpecialFood(itemId) === special,
	);
	if (special) return foods.sort((a, b) => a.itemId - b.itemId);
	return foods
		.map((food) => ({ ...food, ...tasteOf(petId, food.itemId) }))
		.sort((a, b) => b.xp - a.xp);
}

export interface Meal {
	before: Pet;
	after: Pet;
	/** A wild visitor wants to be friends now. */
	wonOver?: boolean;
	/** The pet wears a vivid that the player had never seen. */
	isNewVivid?: boolean;
}

/** Writes what a food did, to the pet and to the log. */
export function onConsumeFood(
	xp: number,
	changes: Partial<Pet>,
	before: Pet,
): Meal {
	const result = { ...giveXp(before, xp), ...changes };
	const after = { ...before, ...result };
	const { vividLog, logPet } = usePetLogStore.getState();
	const isMorphed = changes.variant !== undefined;
	if (isMorphed) logPet(after);
	changePet(before.id, result);
	return { before, after, isNewVivid: isMorphed && !vividLog[after.variant] };
}

/** Feeds one of a food, as the stores are now. Gives nothing if the food or the pet is gone. */
export function feed(
	petId: string,
	itemId: ItemId,
): Meal | { refusal: Refusal } | undefined {
	const pet = readPet(petId);
	if (!pet || !canAfford({ items: { [itemId]: 1 } })) return;
	const refusal = refusalOf(pet, itemId);
	if (refusal) return { refusal };

	// Not `pay`: the food keeps its place in the inventory, and its card stays under the finger.
	useMainStore.getState().changeInventory({ [itemId]: -1 }, false);
	if (isSpecialFood(itemId))
		return onConsumeFood(0, effectOf(pet, itemId), pet);

	countQuestStep(QuestId.feedPet);
	const { chance, xp } = tasteOf(petId, itemId);
	if (pet.interactions > 0) return onConsumeFood(xp, {}, pet);
	return { before: pet, after: pet, wonOver: rollChance(chance / 100) };
}
