/*
 * Checks against the real main store that a payment or reward goes through whole or changes
 * nothing. Each test starts from the same holdings, and later calls in a test build on what
 * earlier ones left.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { useMainStore } from "#/state/main";
import { buyItem, type Goods, grant, pay, spendSm } from "./paying";

const held = { sm: 10, zg: 5, items: [{ itemId: 190, quantity: 2 }] };
const main = () => useMainStore.getState();

beforeEach(() => main().set({ ...held, bonusPetLimit: 0 }));

// A price of -5 passes the comparison with what is held and is refused only as an invalid amount;
// otherwise paying it would add 5.
test.each<[string, Goods]>([
	["one gem short", { sm: 10, zg: 6 }],
	["one item short", { sm: 1, items: { 190: 3 } }],
	["of an item that isn't held", { items: { 97: 1 } }],
	["below zero", { sm: -5 }],
	["that is no number", { zg: Number.NaN }],
])("a price %s takes nothing", (_, price) => {
	// The extra change would set the limit to 1, so a write that slipped through would show there
	// as well.
	expect(pay(price, () => ({ bonusPetLimit: 1 }))).toBe(false);
	expect(main()).toMatchObject({ ...held, bonusPetLimit: 0 });
});

test("the price and what it buys are one write, and the same money pays once", () => {
	const written = vi.fn();
	const stop = useMainStore.subscribe(written);
	const buy = () =>
		pay({ sm: 10, zg: 1, items: { 190: 2 } }, ({ bonusPetLimit }) => ({
			bonusPetLimit: bonusPetLimit + 50,
		}));
	// The first purchase leaves no skev matter and none of item 190, so the second can't be
	// afforded.
	expect([buy(), buy()]).toEqual([true, false]);
	stop();
	expect(written).toHaveBeenCalledOnce();
	expect(main()).toMatchObject({ sm: 0, zg: 4, items: [], bonusPetLimit: 50 });
});

test("a reward is paid whole, unless it is broken or called off", () => {
	expect(grant({ sm: 1, zg: Number.POSITIVE_INFINITY })).toBe(false);
	expect(grant({ sm: 1 }, () => false)).toBe(false);
	expect(main()).toMatchObject(held);
	expect(grant({ sm: 1, items: { 190: 1, 97: 1 } })).toBe(true);
	expect(main()).toMatchObject({
		sm: 11,
		items: [
			{ itemId: 190, quantity: 3 },
			{ itemId: 97, quantity: 1 },
		],
	});
});

test("skev matter is spent to the last, and an empty price is free", () => {
	// None of these is above 0, so they count as paid without reaching the store.
	expect([0, -3, Number.NaN].map(spendSm)).toEqual([true, true, true]);
	expect([11, 10].map(spendSm)).toEqual([false, true]);
	expect(main().sm).toBe(0);
});

test("a bought item comes to the front, and one priced in gems costs only gems", () => {
	// 6 gems are more than the 5 held, and the price of 1 in skev matter isn't tried instead.
	expect(buyItem({ id: 97, zoltCost: 6 }, 1)).toBe(false);
	expect(buyItem({ id: 190 }, Number.NaN)).toBe(false);
	expect(main()).toMatchObject(held);

	// Goes through although 30 is more than the 10 held, because the gem price replaces it.
	expect(buyItem({ id: 97, zoltCost: 5 }, 30)).toBe(true);
	expect(buyItem({ id: 190 }, 3)).toBe(true);
	expect(main()).toMatchObject({
		sm: 7,
		zg: 0,
		items: [
			{ itemId: 190, quantity: 3 },
			{ itemId: 97, quantity: 1 },
		],
	});
});
