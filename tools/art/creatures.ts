/**
 * Contact sheets of the creatures.
 *
 *   npm run art -- creatures              every species
 *   npm run art -- creatures sad envy     only these
 *
 * Each species has rows: five stages at rest and in their second pose, in four
 * vivids, and dressed in hats and scarves of the game between the lines that
 * those keep to. A last sheet shows black shapes at 40 points.
 */

import {
	type CreatureDrawing,
	type CreatureRecipe,
	STAGES,
	type Stage,
} from "../../src/art/creatures/creature";
import { toLayers } from "../../src/art/draw";
import type { ItemName } from "../../src/data/itemGroups";
import { SpeciesId } from "../../src/data/species";
import type { Recipe } from "./items/brushes";
import { itemRecipes } from "./items/recipes";
import { dressed } from "./items/worn";
import { alikePairs } from "./shared/alike";
import {
	cell,
	inVivid,
	label,
	markup,
	recipesOf,
	sheet,
	VIVIDS,
} from "./shared/sheet";

/** What stands highest and hangs lowest, in both poses, then wide and small things. */
const OUTFITS: { names: ItemName[]; moved?: boolean }[] = [
	{ names: ["Wizard hat", "Fall camel scarf"] },
	{ names: ["Top hat", "Chunky Knit Scarf"], moved: true },
	{ names: ["Cowboy hat", "King's Cloak"] },
	{ names: ["Duck", "Red bowtie"] },
];
const wardrobe = new Map(itemRecipes);

const wanted = process.argv.slice(2);
const recipes = await recipesOf<CreatureRecipe>("creatures", wanted, [
	"creature",
	"index",
]);

const SIZE = 210;
const DRESSED = 250;
const HEIGHT = SIZE + 2 * DRESSED;
const SPECIES_A_SHEET = 3;

const bare = (drawing: CreatureDrawing, stage: Stage) => [
	markup(toLayers(drawing.shapes)),
	markup(
		toLayers(drawing.shapes, drawing.motion),
		inVivid(VIVIDS[stage % 4] as (typeof VIVIDS)[0]),
	),
];

/** Five stages in each of the looks, two looks a row. */
function species([name, recipe]: (typeof recipes)[number]) {
	const speciesId =
		SpeciesId[(name[0]?.toUpperCase() + name.slice(1)) as "Sad"];
	const pictures = STAGES.flatMap((stage, i) => [
		...bare(recipe(stage), stage).map((inner, look) =>
			cell(inner, (i + 5 * look) * SIZE + 5, 5),
		),
		...OUTFITS.map(({ names, moved }, look) => {
			const worn = names.map(
				(item) => [item, wardrobe.get(item) as Recipe] as const,
			);
			return cell(
				`<path d="M0-42.6H200M0 184H200" stroke="#FFFFFF"/>${dressed(speciesId, stage, worn, moved)}`,
				(i + 5 * (look % 2)) * SIZE + 5,
				SIZE + Math.floor(look / 2) * DRESSED + 45,
			);
		}),
	]);
	return pictures.join("") + label(name, 8, 24, 20);
}

for (let start = 0; start < recipes.length; start += SPECIES_A_SHEET) {
	const some = recipes.slice(start, start + SPECIES_A_SHEET);
	sheet(
		`creatures-${start / SPECIES_A_SHEET + 1}${wanted.length ? `-${wanted[0]}` : ""}`,
		SIZE * 10,
		HEIGHT * some.length,
		some.map((one, i) => cell(species(one), 0, i * HEIGHT)).join(""),
	);
}

const flat = (drawing: CreatureDrawing) =>
	markup(toLayers(drawing.shapes), () => "black");
const silhouettes = recipes.map(([name, recipe], i) => {
	const x = (i % 8) * 250;
	const y = Math.floor(i / 8) * 70;
	return (
		STAGES.map((stage, s) =>
			cell(flat(recipe(stage)), x + s * 48 + 4, y + 8, 0.2),
		).join("") + label(name, x + 4, y + 64)
	);
});
sheet(
	`silhouettes${wanted.length ? `-${wanted[0]}` : ""}`,
	2000,
	Math.ceil(recipes.length / 8) * 70,
	silhouettes.join(""),
);

if (recipes.length > 2) {
	console.log("Most alike as black shapes:");
	for (const { pair, share } of alikePairs(recipes).slice(0, 20)) {
		console.log(`${Math.round(share * 100)} %  ${pair}`);
	}
}
