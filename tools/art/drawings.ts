/**
 * A contact sheet of the small vector drawings.
 *
 * Each is shown large, at 24 and at 16 points, on the pages of the three themes.
 */

import { effectDrawing } from "../../src/art/things/effects";
import { skevBall, stones } from "../../src/art/things/elements";
import { gems } from "../../src/art/things/gems";
import type { Drawing } from "../../src/art/things/marks";
import { serviceItems } from "../../src/art/things/serviceItems";
import { statDrawings } from "../../src/art/things/stats";
import { things } from "../../src/art/things/things";
import { PetElement } from "../../src/data/elements";
import { ActivityType } from "../../src/data/ids";
import { NamedEffectId } from "../../src/data/namedEffectIds";
import { darkTheme, lightTheme, skevTheme } from "../../src/ui/theme";
import { cell, label, markup, sheet } from "./shared/sheet";

const COLUMNS = 10;
/**
 * A tile's content ends at x = 118 and its title sits at y = 120, so this leaves a small margin on
 * both sides. Larger previews need larger numbers here.
 */
const [WIDTH, HEIGHT] = [122, 130];
/**
 * The order sets the rows of small previews and also which page colour lies behind the large one,
 * which changes from tile to tile.
 */
const pages = [lightTheme.pageBg, darkTheme.pageBg, skevTheme.pageBg];

function contactSheet(name: string, drawings: Record<string, Drawing>) {
	const cells = Object.entries(drawings).map(([title, drawing], i) => {
		const inner = markup(drawing);
		const small = pages.map((colour, page) =>
			[
				`<rect x="84" y="${page * 36}" width="34" height="36" fill="${colour}"/>`,
				cell(inner, 89, page * 36 + 6, 0.24),
			].join(""),
		);
		const tile = [
			`<rect width="84" height="108" fill="${pages[i % 3]}"/>`,
			cell(inner, 4, 4, 0.76),
			cell(inner, 34, 88, 0.16),
			...small,
			label(title, 2, 120, 10),
		].join("");
		// Fills row by row: drawing 23 goes to column 3 of row 2, at 366, 260.
		return cell(tile, (i % COLUMNS) * WIDTH, Math.floor(i / COLUMNS) * HEIGHT);
	});
	const rows = Math.ceil(cells.length / COLUMNS);
	sheet(name, COLUMNS * WIDTH, rows * HEIGHT, cells.join(""));
}

/**
 * Swaps numeric ids for readable titles. An id without a name keeps its number as title, so its
 * drawing still shows.
 */
const named = (
	names: Record<number, string>,
	drawings: Record<number, Drawing>,
) =>
	Object.fromEntries(
		Object.entries(drawings).map(([id, it]) => [names[Number(id)] ?? id, it]),
	);

// All groups share one record, so a title used twice shows just the later drawing.
contactSheet("stones", {
	...named(PetElement, stones),
	none: skevBall,
	...named(ActivityType, gems),
	...statDrawings,
	...things,
	...serviceItems,
});
// A numeric enum also lists its names among its values, hence the filter.
contactSheet(
	"effects",
	Object.fromEntries(
		Object.values(NamedEffectId)
			.filter((id) => typeof id === "number")
			.flatMap((id) => {
				const drawing = effectDrawing(id);
				// An empty list makes flatMap skip effects without a drawing.
				return drawing ? [[NamedEffectId[id], drawing]] : [];
			}),
	),
);
