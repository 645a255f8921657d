import { Rarity } from "#/data/elements";
import { ItemId } from "#/data/itemIds";
import { itemsById } from "#/data/items";
import { choose, rollWeighted } from "#/lib/random";
import { neckAndHeadDropRateMap, rollRarity } from "../money/itemRolls";

/** The foods that a battle can drop. */
export const possibleBattleFoods: readonly ItemId[] = [
	ItemId["Bowl of rice"],
	ItemId["Mac and cheese"],
	ItemId["Pepperoni slice"],
	ItemId["New York pizza"],
	ItemId["Something Park cone"],
	ItemId["Snow cone"],
	ItemId["Firecracker pop"],
	ItemId["Organic acai bowl"],
	ItemId["Ice cream sandwich"],
	ItemId["Golden Lonely coffee"],
	ItemId["Organic kale salad"],
	ItemId["Coffee mug"],
	ItemId["Beat up styrofoam cup"],
	ItemId["Beef Noodle Soup"],
	ItemId["Miso Ramen"],
	ItemId["Butternut Squash Soup"],
	ItemId["Xiao Long Bao"],
	ItemId["Kaisen Donburi"],
	ItemId["Pumpkin Pancakes"],
	ItemId.Moussaka,
	ItemId["Uni Caviar Toast"],
	ItemId["Biang Biang Noodles"],
	ItemId["Lox Bagel"],
	ItemId.Kousa,
	ItemId["Galbi Jim"],
	ItemId.Vichyssoise,
];

/** First a rarity, then a food of it. */
export function rollBattleFood(): ItemId {
	const rolled = rollRarity();
	// No battle food is uncommon.
	const rarity = rolled === Rarity.uncommon ? Rarity.common : rolled;
	const foods = possibleBattleFoods.filter(
		(id) => itemsById[id].rarity === rarity,
	);
	return choose(foods.length > 0 ? foods : possibleBattleFoods) as ItemId;
}

/** Each food weighs what its rarity does. */
export const rollFoodByDropRate = () =>
	rollWeighted(
		possibleBattleFoods.map(
			(id) => neckAndHeadDropRateMap[itemsById[id].rarity],
		),
		possibleBattleFoods,
	) as ItemId;
