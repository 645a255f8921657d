import type { Item } from "#/data/items";
import { applyToInventory, type InventoryChange } from "#/state/inventory";
import { type MainFields, useMainStore } from "#/state/main";

/** Skev matter, gems and items: a price, or a reward. */
export interface Goods {
	sm?: number;
	zg?: number;
	items?: InventoryChange;
}

type Holdings = Pick<MainFields, "sm" | "zg" | "items">;

/** What else changes in the main store in the same step; `false` calls it all off. */
type Alongside = (main: MainFields) => Partial<MainFields> | false;

const isAmount = (amount: number) => Number.isFinite(amount) && amount >= 0;

function isValid({ sm = 0, zg = 0, items = {} }: Goods): boolean {
	return [sm, zg, ...Object.values(items)].every(isAmount);
}

export function canAfford(
	{ sm = 0, zg = 0, items = {} }: Goods,
	held: Holdings = useMainStore.getState(),
): boolean {
	const heldOf = (id: string) =>
		held.items.find(({ itemId }) => itemId === Number(id))?.quantity ?? 0;
	return (
		sm <= held.sm &&
		zg <= held.zg &&
		Object.entries(items).every(([id, count]) => count <= heldOf(id))
	);
}

function transfer(goods: Goods, sign: 1 | -1, alongside?: Alongside): boolean {
	if (!isValid(goods)) return false;
	const { sm = 0, zg = 0, items } = goods;
	const main = useMainStore.getState();
	const after = { ...main, sm: main.sm + sign * sm, zg: main.zg + sign * zg };
	if (items) {
		const change = Object.entries(items).map(([id, n]) => [id, sign * n]);
		after.items = applyToInventory(Object.fromEntries(change), main.items);
	}
	const rest = alongside?.(after);
	if (rest === false) return false;
	main.set({ sm: after.sm, zg: after.zg, items: after.items, ...rest });
	return true;
}

/** Takes the whole price as the store is now, or nothing, and says which. */
export function pay(price: Goods, alongside?: Alongside): boolean {
	return canAfford(price) && transfer(price, -1, alongside);
}

/** Pays the player the whole reward, or nothing, and says which. */
export function grant(reward: Goods, alongside?: Alongside): boolean {
	return transfer(reward, 1, alongside);
}

/** Pays in skev matter alone. No amount, or one of 0 or less, costs nothing. */
export function spendSm(amount = 0): boolean {
	return !(amount > 0) || pay({ sm: amount });
}

/** Buys one. An item that has a price in gems costs only gems. */
export function buyItem(
	{ id, zoltCost }: Pick<Item, "id" | "zoltCost">,
	price = 0,
): boolean {
	return pay(zoltCost ? { zg: zoltCost } : { sm: price }, ({ items }) => ({
		items: applyToInventory({ [id]: 1 }, items),
	}));
}
