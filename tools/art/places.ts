/**
 * Contact sheets of the places, as the world screen shows them.
 *
 *   npm run art -- places                        every place
 *   npm run art -- places sadWorld lakeLucid     only these
 *
 * Each place is drawn for a common phone, a small one and a tablet, with plants,
 * creatures and buttons where they stand in the game.
 */

import { anger } from "../../src/art/creatures/anger";
import { anxious } from "../../src/art/creatures/anxious";
import type { CreatureRecipe, Stage } from "../../src/art/creatures/creature";
import { envy } from "../../src/art/creatures/envy";
import { glee } from "../../src/art/creatures/glee";
import { sad } from "../../src/art/creatures/sad";
import { toLayers } from "../../src/art/draw";
import { PLACE_BOX, type PlaceRecipe } from "../../src/art/places/place";
import type { PlantRecipe } from "../../src/art/plants/plant";
import { cell, label, markup, recipesOf, sheet } from "./shared/sheet";

const VISITORS: [CreatureRecipe, Stage, number, number, number][] = [
	[sad, 1, 0.12, 0.44, 70],
	[glee, 2, 0.7, 0.43, 84],
	[anxious, 3, 0.1, 0.58, 110],
	[envy, 2, 0.62, 0.6, 100],
	[anger, 4, 0.52, 0.74, 150],
];

const wanted = process.argv.slice(2);
const places = await recipesOf<PlaceRecipe>("places", wanted, [
	"place",
	"index",
]);
const plants = await recipesOf<PlantRecipe>(
	"plants",
	[],
	["plant", "plantLayers", "index"],
);

/** A third of the width, and standing where its slot ends. */
const plant = (
	index: number,
	stage: Stage,
	slot: number,
	w: number,
	h: number,
) => {
	const [, recipe] = plants[index % plants.length] ?? [];
	if (!recipe) return "";
	const { viewBox, shapes } = recipe(stage, (colour) => colour);
	const size = w / 3;
	return `<svg x="${slot * size}" y="${h * 0.26 + 100 - size}" width="${size}" height="${size}" viewBox="${viewBox}" opacity="0.9">${markup(toLayers(shapes))}</svg>`;
};

const screen = (
	recipe: PlaceRecipe,
	id: string,
	row: number,
	[w, h]: readonly [number, number],
) => {
	const standing = [0, 1, 2].map((slot) =>
		plant(row * 3 + slot, [5, 4, 2][slot] as Stage, slot, w, h),
	);
	const visitors = VISITORS.map(([creature, stage, x, y, size]) =>
		cell(
			`<ellipse cx="92" cy="176" rx="62" ry="9" fill-opacity="0.14"/>${markup(toLayers(creature(stage).shapes))}`,
			x * w,
			y * h,
			size / 200,
		),
	);
	const buttons = `<g fill="#FFF"><circle cx="44" cy="${h - 52}" r="32"/><circle cx="${w / 2}" cy="${h - 60}" r="30"/></g>`;
	return `<svg width="${w}" height="${h}"><svg width="${w}" height="${h}" viewBox="${PLACE_BOX}" preserveAspectRatio="none">${markup(recipe(id))}</svg>${standing.join("")}${visitors.join("")}${buttons}</svg>`;
};

const A_SHEET = 4;
for (let start = 0; start < places.length; start += A_SHEET) {
	const some = places.slice(start, start + A_SHEET);
	const cells = some.map(([name, recipe], i) => {
		const [x, y] = [(i % 2) * 800 + 10, Math.floor(i / 2) * 870 + 10];
		const shown = (part: string, size: readonly [number, number]) =>
			screen(recipe, `${name}-${part}`, start + i, size);
		return (
			cell(shown("phone", [390, 844]), x, y) +
			cell(shown("small", [360, 640]), x + 400, y, 0.62) +
			cell(shown("tablet", [1024, 1366]), x + 400, y + 405, 0.32) +
			label(name, x + 640, y + 20, 18)
		);
	});
	sheet(
		`places-${start / A_SHEET + 1}${wanted.length ? `-${wanted[0]}` : ""}`,
		some.length > 1 ? 1600 : 800,
		Math.ceil(some.length / 2) * 870,
		cells.join(""),
	);
}
