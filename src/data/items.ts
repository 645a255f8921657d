import { withFallback } from "#/lib/fallback";
import { Rarity } from "./elements";
import { type FoodValues, foodValues } from "./foodValues";
import { type ItemName, itemGroups } from "./itemGroups";
import { ItemId, ItemType } from "./itemIds";
import { itemDescriptions } from "./itemTexts";
import { SpeciesId } from "./species";
import { Vivid } from "./vivids";

export interface Item extends Partial<FoodValues> {
	id: ItemId;
	/** English, equal to the name of the id. */
	name: string;
	type: ItemType;
	rarity: Rarity;
	/** Can be rolled as a skev-matter offer of the shop or as a challenge's reward. */
	drop?: boolean;
	/** The price in zolt gems. */
	zoltCost?: number;
	description?: string;
	vividOfSource?: Vivid;
	speciesOfSource?: SpeciesId[];
	nameOfSource?: string;
}

type Source = Pick<Item, "speciesOfSource" | "nameOfSource">;

const prideSet: Source = { speciesOfSource: [SpeciesId.Pride] };

const sources: Partial<Record<ItemName, Source>> = {
	"Cotton candy scarf": prideSet,
	"Sunset scarf": prideSet,
	"Seaside scarf": prideSet,
	"Gravity scarf": prideSet,
	"Cosmic scarf": prideSet,
	"Berry scarf": prideSet,
	"Candy scarf": prideSet,
	"Rainbow party hat": prideSet,
	"Lonely hat": { speciesOfSource: [SpeciesId.Lonely] },
	"King's crown": { nameOfSource: "King" },
	"Ice cream hat": { nameOfSource: "Ice cream" },
};

/** The scarf and the crown of a vivid bear its name. */
function vividSource(name: ItemName): Pick<Item, "vividOfSource"> {
	const word = name.replace(/ (scarf|crown)$/, "");
	return word !== name && word in Vivid
		? { vividOfSource: Vivid[word as keyof typeof Vivid] }
		: {};
}

export const items: readonly Item[] = itemGroups.flatMap(
	({ names, ...shared }) =>
		names.map((name) => {
			const description = itemDescriptions[name];
			return {
				id: ItemId[name],
				name,
				...shared,
				...foodValues[name],
				...vividSource(name),
				...sources[name],
				...(description !== undefined && { description }),
			};
		}),
);

const table = Object.fromEntries(
	items.map((item) => [item.id, item]),
) as Record<ItemId, Item>;

/** An id from a newer version of the game reads as a "Mystery item". */
export const itemsById = withFallback(table, (id) => ({
	id,
	name: "Mystery item",
	type: ItemType.crafts,
	rarity: Rarity.common,
	drop: false,
	description: "Update Nimbrel Plovan to use this item.",
}));

const byType: Partial<Record<ItemType, Item[]>> = {};
for (const item of items) {
	byType[item.type] ??= [];
	byType[item.type]?.push(item);
}

/** Only types that some item has are present. */
export const itemsByType: Readonly<Partial<Record<ItemType, readonly Item[]>>> =
	byType;

export function isKnownItem(id: number | undefined): id is ItemId {
	return id !== undefined && Object.hasOwn(table, id);
}

export function knownItems(ids: readonly number[]): Item[] {
	return ids.filter(isKnownItem).map((id) => table[id]);
}
