/**
 * What things cost, in skev matter unless it says otherwise. Items, terrains, the
 * journal's papers and tapes, and visitors' requests carry their prices themselves.
 */
import { Rarity } from "./elements";

export const waterPrice = 5;
export const vividWaterPrice = 30;
export const vividSwitchPrice = 100;
/** From stage 1 to 2 comes first; the last stage has no price. */
export const treeGrowPrices: readonly number[] = [50, 100, 150, 200];

/** Out of stage 1, 2 and so on. */
export const petGrowPrices = [25, 50, 75, 100, 125] as const;

/** Of all that the shop doesn't sell for gems. */
export const shopPriceByRarity: Readonly<Record<Rarity, number>> = {
	[Rarity.common]: 50,
	[Rarity.uncommon]: 75,
	[Rarity.rare]: 100,
	[Rarity.epic]: 200,
	[Rarity.legendary]: 300,
	[Rarity.event]: 150,
	[Rarity.basic]: 0,
	[Rarity.starter]: 0,
	[Rarity.unique]: 0,
	[Rarity.corrupted]: 0,
	[Rarity.vip]: 0,
};
/** The least and the most for normal food, whose price is drawn with each stock. */
export const shopFoodPrices = [1, 5] as const;
/** New goods before their time: free, then 10, 20, 40 … */
export const shopRefreshPrice = (refreshCount: number) =>
	refreshCount === 0 ? 0 : 5 * 2 ** refreshCount;

/** A lettering style of the journal, in skev matter or in gems alike. */
export const FONT_PRICE = 50;

// The steps of a move card, in skill points.
export const unlockCardPrice = (tier: number) => 5 * tier;
export const UPGRADE_CARD_PRICE = 50;
export const GOLDEN_CARD_PRICE = 100;
export const inGems = (skillPoints: number) => 2 * skillPoints;

/** More messages of the pet chat. */
export const BONUS_PRICE = { zg: 400 };

/** Not a price but a gift, in gems: for linking an account. */
export const NIMBREL_ID_REWARD = 200;

/** In gems. */
export const USERNAME_PRICE = 1000;
/** The server's refusal for who has less. Its very words are looked for, whatever the price. */
export const USERNAME_TOO_DEAR = "You need 1,000 gems to change your username.";
