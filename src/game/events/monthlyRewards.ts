/*
 * Lays out the daily rewards of a month, with a free and a zolt lane for each day.
 * `generateRewards` follows a fixed pattern of currencies, foods and special items and draws the
 * foods by seed, while `rewardsOfAugust2024` reads a handwritten table. Both return arrays in
 * which day 1 is element 0; the caller puts the empty element in front.
 */
import { ItemId } from "#/data/itemIds";
import { choose } from "#/lib/random";
import { monthlyFreeFoods, monthlyZoltFoods } from "./monthlyItems";

/**
 * The union has no tag, so a reader tells the kinds apart by which key is present.
 */
export type MonthlyEventReward =
	{ sm: number } | { zg: number } | { itemId: ItemId; quantity: number };

/** One day of the track: what its two lanes give. */
export interface MonthlyEventDay {
	free: MonthlyEventReward;
	zolt: MonthlyEventReward;
}

/** The items of the days 3, 16 and 26; a pair is free lane, zolt lane. */
interface MonthlySpecials {
	3: readonly [ItemId, ItemId];
	/**
	 * A single item, since the free lane gives food on day 16.
	 */
	16: ItemId;
	26: readonly [ItemId, ItemId];
}

/**
 * One object shared by all the currency days of every track, so changing it in place would change
 * them all.
 */
const currencies: MonthlyEventDay = { free: { sm: 32 }, zolt: { zg: 32 } };

/** The same seed gives the same track on every device. */
export function generateRewards(
	dayCount = 28,
	specials: MonthlySpecials,
	seed: string,
): MonthlyEventDay[] {
	// The word keeps the draws of the two lanes apart and the position those of the days. Each
	// draw stands alone, so a food can come up more than once in a month.
	const three = (foods: readonly ItemId[], word: string, position: number) => ({
		itemId: choose(foods, `${seed}${word}${position}`) as ItemId,
		quantity: 3,
	});
	return Array.from({ length: dayCount }, (_, position) => {
		const day = position + 1;
		// Must come before the odd-day check, which would otherwise turn day 3 into a currency
		// day.
		if (day === 3 || day === 26) {
			const [free, zolt] = specials[day];
			return {
				free: { itemId: free, quantity: 1 },
				zolt: { itemId: zolt, quantity: 1 },
			};
		}
		// From here on the day is even, and its free lane gives three of a food.
		if (day % 2 === 1) return currencies;
		const free = three(monthlyFreeFoods, "freeFoods", position);
		if (day === 6 || day === 16) {
			const itemId = day === 6 ? ItemId["Ghost mushroom"] : specials[16];
			return { free, zolt: { itemId, quantity: 1 } };
		}
		return { free, zolt: three(monthlyZoltFoods, "zgFoods", position) };
	});
}

/**
 * The key type makes a misspelt item name fail to compile.
 */
const some = (name: keyof typeof ItemId, quantity: number) => ({
	itemId: ItemId[name],
	quantity,
});

/** The first track was drawn up by hand. */
const august2024: Readonly<Record<number, MonthlyEventDay>> = {
	2: { free: some("Mac and cheese", 3), zolt: some("Coffee mug", 3) },
	3: { free: some("Chef Hat", 1), zolt: some("Special Top Hat", 1) },
	4: { free: some("Mac and cheese", 3), zolt: some("Coffee mug", 3) },
	6: { free: some("Bowl of rice", 3), zolt: some("Ghost mushroom", 1) },
	8: { free: some("Bowl of rice", 3), zolt: some("Coffee mug", 3) },
	10: { free: some("Snow cone", 3), zolt: some("Coffee mug", 3) },
	12: { free: some("Firecracker pop", 3), zolt: some("Ice cream sandwich", 3) },
	14: { free: some("Firecracker pop", 3), zolt: some("Organic acai bowl", 3) },
	16: { free: some("New York pizza", 3), zolt: some("Ghost mushroom", 1) },
	18: { free: some("Pepperoni slice", 3), zolt: some("Ice cream sandwich", 3) },
	20: { free: some("Firecracker pop", 3), zolt: some("Organic acai bowl", 3) },
	22: { free: some("New York pizza", 3), zolt: some("Organic kale salad", 3) },
	24: {
		free: some("Something Park cone", 3),
		zolt: some("Organic kale salad", 3),
	},
	26: { free: some("Ghost mushroom", 1), zolt: some("Cosmic truffle", 1) },
	28: {
		free: some("Something Park cone", 3),
		zolt: some("Golden Lonely coffee", 3),
	},
	30: {
		free: some("Beat up styrofoam cup", 3),
		zolt: some("Ice cream sandwich", 3),
	},
};

export function rewardsOfAugust2024(): MonthlyEventDay[] {
	// Days without an entry, which are the odd ones except day 3, fall back to the currencies.
	return Array.from(
		{ length: 31 },
		(_, position) => august2024[position + 1] ?? currencies,
	);
}
