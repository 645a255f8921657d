/*
 * Puts item pictures on creatures and lays the results out on a contact sheet. An item's type, the
 * species and the stage together look up a seat, which holds position, turn and scale for two
 * poses. `dressed` turns each recipe into markup, fits it to that seat and lays it over the
 * creature. `wornSheet` keeps the items whose type has seats, shows each on the three models, and
 * writes the grid.
 */
import { creatures } from "../../../src/art/creatures";
import type { Stage } from "../../../src/art/creatures/creature";
import { toLayers } from "../../../src/art/draw";
import { petItemPositionMap } from "../../../src/art/sprites/itemPositions";
import type { ItemName } from "../../../src/data/itemGroups";
import { ItemId } from "../../../src/data/itemIds";
import { itemsById } from "../../../src/data/items";
import { SpeciesId } from "../../../src/data/species";
import { cell, label, markup, sheet } from "../shared/sheet";
import type { Recipe } from "./brushes";

const typeOf = (name: ItemName) => itemsById[ItemId[name]].type;

/** A creature in what it wears, placed as the game places it: at rest, or in its second pose. */
export function dressed(
	speciesId: SpeciesId,
	stage: Stage,
	worn: readonly (readonly [ItemName, Recipe])[],
	moved = false,
): string {
	const { shapes, motion } = creatures[speciesId](stage);
	// The seats list the second pose first, so rest is index 1.
	const pose = moved ? 0 : 1;
	const items = worn.map(([name, recipe]) => {
		const place = petItemPositionMap[typeOf(name)]?.[speciesId]?.[stage];
		// The filter in `wornSheet` checks the type alone, so a model without a seat for it stops
		// the run here.
		if (!place) throw new Error(`${SpeciesId[speciesId]} has no seat`);
		// The turn is about the middle of the item's own 100 by 100 box, before `cell` moves and
		// scales it.
		const inner = `<g transform="rotate(${place.rotate[pose]} 50 50)">${markup(recipe())}</g>`;
		// The positions are strings, and parseFloat drops whatever follows the number. It also
		// ignores the index that `map` passes along, which parseInt would take for a radix.
		const [x, y] = [place.x[pose], place.y[pose]].map(Number.parseFloat);
		return cell(inner, 2 * (x ?? 0), 2 * (y ?? 0), 2 * place.scale[pose]);
	});
	// The creature comes first, so that what it wears covers it; later items cover earlier ones.
	return markup(toLayers(shapes, moved ? motion : undefined)) + items.join("");
}

/** A small, a wide and a tall one. */
const MODELS = [
	[SpeciesId.Sad, 1],
	[SpeciesId.Anger, 4],
	[SpeciesId.Lonely, 4],
] as const;
const [COLUMNS, WIDTH, HEIGHT] = [8, 246, 124];

/** The contact sheet of hats and scarves on three creatures. */
export function wornSheet(recipes: readonly [ItemName, Recipe][]) {
	const tiles = recipes
		.filter(([name]) => petItemPositionMap[typeOf(name)])
		.map((item) => {
			const wearers = MODELS.map(([species, stage], i) =>
				cell(dressed(species, stage, [item]), i * 80 - 16, 16, 0.5),
			);
			return wearers.join("") + label(item[0], 8, HEIGHT - 6, 10);
		});
	// A run that chose nothing wearable writes no sheet.
	if (tiles.length === 0) return;
	// Tile 9 goes to column 1 of row 1, at 246, 124.
	const cells = tiles.map((tile, i) =>
		cell(tile, (i % COLUMNS) * WIDTH, Math.floor(i / COLUMNS) * HEIGHT),
	);
	sheet(
		"worn",
		Math.min(COLUMNS, tiles.length) * WIDTH,
		Math.ceil(tiles.length / COLUMNS) * HEIGHT,
		cells.join(""),
	);
}
