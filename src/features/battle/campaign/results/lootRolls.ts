import { Rarity } from "#/data/elements";
import type { ItemId } from "#/data/itemIds";
import { itemsById } from "#/data/items";
import { neckAndHeadDropRateMap, rollRarity } from "#/game/money/itemRolls";
import { possibleBattleFoods } from "#/game/team/battleFoods";
import { choose, rollWeighted } from "#/lib/random";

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
