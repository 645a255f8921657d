import { ItemId } from "#/data/itemIds";

const names = Object.keys(ItemId).filter((name) => Number.isNaN(Number(name)));

/** "King's crown" has the picture "kings_crown". */
const imageNameOf = (name: string) =>
	name
		.toLowerCase()
		.replaceAll("'", "")
		.replace(/[^a-z0-9]+/g, "_");

/** The name of each item's picture. */
export const itemImgMap = Object.fromEntries(
	names.map((name) => [ItemId[name as keyof typeof ItemId], imageNameOf(name)]),
) as Record<ItemId, string>;
