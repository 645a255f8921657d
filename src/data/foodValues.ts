import type { ItemName } from "./itemGroups";

export interface FoodValues {
	/** Marks a normal food; foods without it are special and act by their id. */
	leptin: number;
	hp?: number;
	/** With any number it is an offer of the daily food shop, which draws the price. */
	vendorCost?: number;
}

export const foodValues: Partial<Record<ItemName, FoodValues>> = {
	"Bowl of rice": { leptin: 4, hp: 20, vendorCost: 2 },
	"Mac and cheese": { leptin: 6, hp: 40, vendorCost: 3 },
	"Pepperoni slice": { leptin: 20, hp: 120, vendorCost: 10 },
	"New York pizza": { leptin: 40, hp: 250, vendorCost: 20 },
	"Something Park cone": { leptin: 10, hp: 30, vendorCost: 5 },
	"Snow cone": { leptin: 2, hp: 2, vendorCost: 1 },
	"Firecracker pop": { leptin: 8, hp: 15, vendorCost: 4 },
	"Organic acai bowl": { leptin: 50, hp: 300 },
	"Ice cream sandwich": { leptin: 18 },
	"Golden Lonely coffee": { leptin: 90, hp: 1000 },
	"Organic kale salad": { leptin: 20, hp: 100 },
	"Coffee mug": { leptin: 4, hp: 10 },
	"Beat up styrofoam cup": { leptin: 1 },
	"Beef Noodle Soup": { leptin: 90 },
	"Miso Ramen": { leptin: 90 },
	"Butternut Squash Soup": { leptin: 90 },
	"Xiao Long Bao": { leptin: 100 },
	"Kaisen Donburi": { leptin: 100 },
	"Pumpkin Pancakes": { leptin: 90 },
	Moussaka: { leptin: 100 },
	"Uni Caviar Toast": { leptin: 100 },
	"Biang Biang Noodles": { leptin: 90 },
	"Lox Bagel": { leptin: 90 },
	Kousa: { leptin: 100 },
	"Galbi Jim": { leptin: 100 },
	Vichyssoise: { leptin: 100 },
	"Pumpkin Spice Latte": { leptin: 50, hp: 250 },
};
