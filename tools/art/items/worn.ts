import { creatures } from "../../../src/art/creatures";
import { toLayers } from "../../../src/art/draw";
import { petItemPositionMap } from "../../../src/art/sprites/itemPositions";
import type { ItemName } from "../../../src/data/itemGroups";
import { ItemId } from "../../../src/data/itemIds";
import { itemsById } from "../../../src/data/items";
import { SpeciesId } from "../../../src/data/species";
import { cell, label, markup, sheet } from "../sheet";
import type { Recipe } from "./brushes";

/** A small, a wide and a tall one. */
const MODELS = [
	[SpeciesId.Sad, 1],
	[SpeciesId.Anger, 4],
	[SpeciesId.Lonely, 4],
] as const;
const [COLUMNS, WIDTH, HEIGHT] = [8, 246, 124];

/** The contact sheet of hats and scarves, placed as the game places them. */
export function wornSheet(recipes: readonly [ItemName, Recipe][]) {
	const tiles = recipes.flatMap(([name, recipe]) => {
		const positions = petItemPositionMap[itemsById[ItemId[name]].type];
		if (!positions) return [];
		const wearers = MODELS.map(([species, stage], i) => {
			const place = positions[species]?.[stage];
			if (!place) throw new Error(`${SpeciesId[species]} has no seat`);
			const [x = 0, y = 0] = [place.x[1], place.y[1]].map(Number.parseFloat);
			const item = `<g transform="rotate(${place.rotate[1]} 50 50)">${markup(recipe())}</g>`;
			const body = markup(toLayers(creatures[species](stage).shapes));
			const dressed = cell(body, 0, 0, 0.5) + cell(item, x, y, place.scale[1]);
			return cell(dressed, i * 80 - 16, 16);
		});
		return wearers.join("") + label(name, 8, HEIGHT - 6, 10);
	});
	if (tiles.length === 0) return;
	const cells = tiles.map((tile, i) =>
		cell(tile, (i % COLUMNS) * WIDTH, Math.floor(i / COLUMNS) * HEIGHT),
	);
	sheet(
		"worn",
		COLUMNS * WIDTH,
		Math.ceil(tiles.length / COLUMNS) * HEIGHT,
		cells.join(""),
	);
}
