/**
 * The pictures of items: small files in assets/pictures, the table that names
 * them, and contact sheets.
 *
 *   npm run art -- items                    all of them
 *   npm run art -- items "Top hat" Leaf     only these, larger on the sheet
 *
 * A second sheet shows what is worn on a small, a wide and a tall creature.
 */
import { mkdirSync, readdirSync, writeFileSync } from "node:fs";
import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";
import { ItemId } from "../../src/data/itemIds";
import { itemImgMap } from "../../src/ui/pictures/itemImages";
import { isCutOff } from "./items/isCutOff";
import { itemRecipes } from "./items/recipes";
import { wornSheet } from "./items/worn";
import { cell, chosen, label, markup, sheet } from "./shared/sheet";

const FOLDER = "assets/pictures";
const TABLE = "src/ui/pictures/files.ts";
/** Three pixels a point at 80 points, twice the points at which most are shown. */
const SIDE = 240;

const names = chosen(
	itemRecipes.map(([name]) => name),
	process.argv.slice(2),
);
const recipes = itemRecipes.filter(([name]) => names.includes(name));

mkdirSync(FOLDER, { recursive: true });
for (const [name, recipe] of recipes) {
	const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">${markup(recipe())}</svg>`;
	const fitTo = { mode: "width", value: SIDE * 2 } as const;
	const font = { loadSystemFonts: false };
	const file = `${FOLDER}/${itemImgMap[ItemId[name]]}.webp`;
	await sharp(new Resvg(svg, { fitTo, font }).render().asPng())
		.resize(SIDE)
		.webp({ quality: 75, alphaQuality: 85, effort: 6 })
		.toFile(file);
	if (await isCutOff(file)) console.error(`${name} is cut off at the edge`);
}

const files = readdirSync(FOLDER)
	.map((file) => file.replace(".webp", ""))
	.sort();
writeFileSync(
	TABLE,
	`// Written by tools/art/items.ts.
import type { ImageSourcePropType } from "react-native";
${files.map((name) => `import ${name} from "../../../assets/pictures/${name}.webp";\n`).join("")}
/** The packaged file of each picture, by its name. */
export const pictureFiles: Record<string, ImageSourcePropType> = {
${files.map((name) => `\t${name},\n`).join("")}};
`,
);

const [COLUMNS, WIDTH] = recipes.length <= 20 ? [5, 240] : [12, 126];
const HEIGHT = WIDTH + 16;
const cells = recipes.map(([name, recipe], i) => {
	const inner = markup(recipe());
	const size = (WIDTH - 32) / 100;
	const tile = [
		cell(inner, 0, 4, size),
		cell(inner, WIDTH - 32, WIDTH - 34, 0.3),
		label(name, 2, HEIGHT - 6, 10),
	].join("");
	return cell(tile, (i % COLUMNS) * WIDTH, Math.floor(i / COLUMNS) * HEIGHT);
});
const rows = Math.ceil(cells.length / COLUMNS);
sheet(
	"items",
	Math.min(COLUMNS, cells.length) * WIDTH,
	rows * HEIGHT,
	cells.join(""),
);
wornSheet(recipes);
