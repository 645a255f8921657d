/**
 * Contact sheets of the plants.
 *
 *   npm run art -- plants               every plant
 *   npm run art -- plants candyTree     only these
 *
 * Each plant has a row, on the hills of a place: five stages as they are, the
 * same in two vivids, and the last four at 50 points.
 */
import { toLayers } from "../../src/art/draw";
import { places } from "../../src/art/places";
import { PLACE_BOX } from "../../src/art/places/place";
import type { Paint, PlantRecipe } from "../../src/art/plants/plant";
import {
	inVivid,
	label,
	markup,
	recipesOf,
	sheet,
	VIVIDS,
} from "./shared/sheet";

const STAGES = [1, 2, 3, 4, 5] as const;
const KEY = { eye: "white", primary: "black", secondary: "#3E3E60" };
const vividPaint: Paint = (plain, role) => (role ? KEY[role] : plain);

const wanted = process.argv.slice(2);
const plants = await recipesOf<PlantRecipe>("plants", wanted, [
	"plant",
	"plantLayers",
	"index",
]);

const picture = (
	recipe: PlantRecipe,
	stage: (typeof STAGES)[number],
	x: number,
	y: number,
	size: number,
	vivid?: (typeof VIVIDS)[number],
) => {
	const { viewBox, shapes } = recipe(stage, vivid ? vividPaint : (it) => it);
	const inner = markup(toLayers(shapes), vivid && inVivid(vivid));
	return `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="${viewBox}">${inner}</svg>`;
};

const HEIGHT = 200;
const ROWS = 7;
const grounds = Object.values(places);
for (let start = 0; start < plants.length; start += ROWS) {
	const some = plants.slice(start, start + ROWS);
	const rows = some.map(([name, recipe], row) => {
		const top = row * HEIGHT;
		const ground = grounds[(start + row) % grounds.length]?.(`${name}-place`);
		return [
			// The strip of the landscape that lies behind plants in the game.
			`<svg y="${top}" width="1560" height="${HEIGHT}" viewBox="0 200 390 130" preserveAspectRatio="none"><svg viewBox="${PLACE_BOX}" width="390" height="844">${markup(ground ?? [])}</svg></svg>`,
			...STAGES.flatMap((stage, i) => [
				picture(recipe, stage, i * 200, top, 200),
				picture(recipe, stage, 1000 + i * 100, top, 100, VIVIDS[1]),
				picture(recipe, stage, 1000 + i * 100, top + 100, 100, VIVIDS[2]),
				i ? picture(recipe, stage, 1504, top + (i - 1) * 50, 50) : "",
			]),
			label(name, 6, top + 18, 15),
		].join("");
	});
	sheet(
		`plants-${start / ROWS + 1}${wanted.length ? `-${wanted[0]}` : ""}`,
		1560,
		HEIGHT * some.length,
		rows.join(""),
	);
}
