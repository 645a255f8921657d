import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Rarity } from "#/data/elements";
import { ItemId } from "#/data/itemIds";
import { itemsById } from "#/data/items";
import { ONE_HOUR } from "#/lib/time";
import { useMainStore } from "#/state/main";
import { useShopStore } from "#/state/shop";
import { getShopItemIds, offerOf, refreshStock, restockIfDue } from "./stock";

beforeEach(() => {
	vi.useFakeTimers({ now: new Date(2026, 5, 1) });
	useShopStore.setState(useShopStore.getInitialState());
});
afterEach(() => vi.useRealTimers());

test.each([
	["2026-03-31T23:59", 0],
	["2026-04-01T00:00", 0.1],
	["2026-04-15T23:59", 0.1],
	["2026-04-16T00:00", 0],
])(
	"on %s the share of Easter goods is %d, among four different goods",
	(now, share) => {
		vi.setSystemTime(new Date(now));
		const rolls = Array.from({ length: 4000 }, getShopItemIds);
		expect(rolls.every((ids) => new Set(ids).size === 4)).toBe(true);
		const easter = rolls.filter(
			(ids) => itemsById[ids[2] as ItemId].rarity === Rarity.event,
		);
		expect(Math.abs(easter.length / rolls.length - share)).toBeLessThanOrEqual(
			share / 4,
		);
	},
);

test("goods last twelve hours to the millisecond, and new ones forget what was bought", () => {
	restockIfDue();
	useShopStore.setState({ boughtMap: { [ItemId.Leaf]: 1 }, refreshCount: 3 });
	const stock = useShopStore.getState();
	vi.advanceTimersByTime(12 * ONE_HOUR);
	restockIfDue();
	expect(useShopStore.getState()).toBe(stock);
	vi.advanceTimersByTime(1);
	restockIfDue();
	expect(useShopStore.getState().boughtMap).toEqual({});
	expect(useShopStore.getState().refreshCount).toBe(0);
});

test("a refresh is free, then doubles; one that can't be paid changes nothing; a late one is free again", () => {
	useMainStore.setState({ sm: 45 });
	restockIfDue();
	const press = () => [refreshStock(), useMainStore.getState().sm];
	expect([press(), press(), press()]).toEqual([
		[true, 45],
		[true, 35],
		[true, 15],
	]);
	const stock = useShopStore.getState();
	expect(press()).toEqual([false, 15]);
	expect(useShopStore.getState()).toBe(stock);
	vi.advanceTimersByTime(12 * ONE_HOUR + 1);
	expect(press()).toEqual([true, 15]);
});

test("a food's price and stock rise together, and other goods go by rarity", () => {
	const offers = Array.from({ length: 300 }, (_, i) =>
		offerOf(itemsById[ItemId["Snow cone"]], `roll ${i}`),
	);
	const suppliesAt = (cost: number) =>
		new Set(
			offers.filter(({ price }) => price === cost).map(({ supply }) => supply),
		);
	expect(suppliesAt(1)).toEqual(new Set([4, 5, 6]));
	expect(suppliesAt(5)).toEqual(new Set([13, 14, 15]));
	expect(offerOf(itemsById[ItemId["Top hat"]], "x")).toEqual({
		price: 100,
		supply: 1,
	});
	const root = offerOf(itemsById[ItemId["Rejuvenation root"]], "x");
	expect([root.price, root.supply >= 4]).toEqual([300, true]);
});
