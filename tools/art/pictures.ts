/**
 * The pictures of items: small files in assets/pictures, the table that names
 * them, and contact sheets.
 *
 *   npm run art:pictures                       all of them
 *   npm run art:pictures -- "Top hat" Leaf     only these, larger on the sheet
 *
 * A second sheet shows what is worn on a small, a wide and a tall creature.
 */
import { mkdirSync, readdirSync, writeFileSync } from "node:fs";
import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";
import { type ItemName, itemGroups } from "../../src/data/itemGroups";
import { ItemId } from "../../src/data/itemIds";
import { vividColorMap } from "../../src/data/vividColors";
import { Vivid } from "../../src/data/vivids";
import { itemImgMap } from "../../src/ui/pictures/itemImages";
import { animalHats } from "./items/animalHats";
import { awards } from "./items/awards";
import { outlined, type Recipe } from "./items/brushes";
import { comforts } from "./items/comforts";
import { costumeHats } from "./items/costumeHats";
import { crowns } from "./items/crowns";
import { dishes } from "./items/dishes";
import { fancyScarves } from "./items/fancyScarves";
import { hats, vividCrown } from "./items/hats";
import { necklaces } from "./items/necklaces";
import { oddments } from "./items/oddments";
import { outfits } from "./items/outfits";
import { scarves, vividScarf } from "./items/scarves";
import { specialFoods } from "./items/specialFoods";
import { specials } from "./items/specials";
import { treats } from "./items/treats";
import { wishes } from "./items/wishes";
import { wornSheet } from "./items/worn";
import { cell, label, markup, sheet } from "./sheet";

const FOLDER = "assets/pictures";
const TABLE = "src/ui/pictures/files.ts";
/** Three pixels a point at 80 points, twice the points at which most are shown. */
const SIDE = 240;

/** "Phantom crown" and "Phantom scarf" wear the colours of their vivid. */
function ofVivid(name: ItemName): Recipe | undefined {
	// The first element, the whole match, is skipped. A name of another form, or one whose first
	// word is no vivid, finds no colours and returns undefined, which lets the caller go on to its
	// own error.
	const [, word = "", thing] = name.match(/^(\w+) (crown|scarf)$/) ?? [];
	const vivid = Vivid[word as keyof typeof Vivid];
	const colours = vividColorMap[vivid];
	if (!colours) return;
	const draw = thing === "crown" ? vividCrown : vividScarf;
	return () => draw(colours, vivid);
}

/** Without an outline these would melt into a white card. */
const PALE: ItemName[] = [
	"Blue Tie",
	"Bunny ears 2022",
	"Cake hat",
	"Cake scarf",
	"Candy corn hat",
	"Candy lotus",
	"Candy scarf",
	"Chef Hat",
	"Daisy chain",
	"Fluffy bunny scarf 2022",
	"Fluffy pillow",
	"Ghost hat 2022",
	"Ghostly scarf 2022",
	"Jaded crown",
	"King's Cloak",
	"King's crown",
	"Laser chicken hat",
	"Phantom crown",
	"Phantom scarf",
	"Pile of snow hat 2022",
	"Pompom hat",
	"Prince's collar",
	"Rainbow party hat",
	"Red bowtie",
	"Santa hat",
	"Santa Suit",
	"Silk Top Hat",
	"Sleepy Hat",
	"Unicorn horn",
	"Viking Hat",
];

/**
 * Where two tables hold the same name, the later one wins.
 */
const drawn = {
	...hats,
	...animalHats,
	...costumeHats,
	...crowns,
	...scarves,
	...fancyScarves,
	...necklaces,
	...outfits,
	...specials,
	...awards,
	...comforts,
	...oddments,
	...wishes,
	...dishes,
	...treats,
	...specialFoods,
};
const recipes = itemGroups
	.flatMap((group) => group.names)
	.map((name): [ItemName, Recipe] => {
		// A picture drawn by hand goes before the one made from a vivid's colours, so a single
		// crown or scarf can be overridden in the tables.
		const recipe = drawn[name] ?? ofVivid(name);
		// This runs for every item in the groups before the choice is made, so one item without a
		// recipe stops even a run for another.
		if (!recipe) throw new Error(`"${name}" has no recipe`);
		// The outline is added inside a new recipe, so the files and both contact sheets get it
		// alike.
		return [name, PALE.includes(name) ? () => outlined(recipe()) : recipe];
	});

const wanted = process.argv.slice(2);
/**
 * Names must match in full, capitals included, which is why one with a space needs quotes on the
 * command line. Without arguments everything is chosen.
 */
const chosen = recipes.filter(
	([name]) => wanted.length === 0 || wanted.includes(name),
);

mkdirSync(FOLDER, { recursive: true });
for (const [name, recipe] of chosen) {
	const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">${markup(recipe())}</svg>`;
	// Rendered at 480 and then brought down to 240, which smooths the edges.
	const fitTo = { mode: "width", value: SIDE * 2 } as const;
	const font = { loadSystemFonts: false };
	// The file is named by `itemImgMap`, the table that other code reads to find an item's
	// picture. Each picture is finished before the next begins.
	await sharp(new Resvg(svg, { fitTo, font }).render().asPng())
		.resize(SIDE)
		.webp({ quality: 75, alphaQuality: 85, effort: 6 })
		.toFile(`${FOLDER}/${itemImgMap[ItemId[name]]}.webp`);
}

/**
 * Read back from the folder after drawing, so a run for a few items still lists the pictures made
 * earlier. It also means that a file stays in the table until it is deleted from the folder, and
 * that each file there has to bear a name that works as an import.
 */
const files = readdirSync(FOLDER)
	.map((file) => file.replace(".webp", ""))
	.sort();
// The names are imported one by one, because the bundler needs literal paths.
writeFileSync(
	TABLE,
	`// Written by tools/art/pictures.ts.
import type { ImageSourcePropType } from "react-native";
${files.map((name) => `import ${name} from "../../../assets/pictures/${name}.webp";\n`).join("")}
/** The packaged file of each picture, by its name. */
export const pictureFiles: Record<string, ImageSourcePropType> = {
${files.map((name) => `\t${name},\n`).join("")}};
`,
);

/**
 * Up to 20 pictures get large cells, five to a row; more than that get small ones, twelve to a
 * row.
 */
const [COLUMNS, WIDTH] = chosen.length <= 20 ? [5, 240] : [12, 126];
const HEIGHT = WIDTH + 16;
const cells = chosen.map(([name, recipe], i) => {
	const inner = markup(recipe());
	// The picture leaves 32 free at the right: in a cell of 240 it is drawn at 2.08 and is 208
	// wide.
	const size = (WIDTH - 32) / 100;
	// The second copy, 30 wide, stands in that free strip at the lower right and shows how the
	// picture reads when small.
	const tile = [
		cell(inner, 0, 4, size),
		cell(inner, WIDTH - 32, WIDTH - 34, 0.3),
		label(name, 2, HEIGHT - 6, 10),
	].join("");
	return cell(tile, (i % COLUMNS) * WIDTH, Math.floor(i / COLUMNS) * HEIGHT);
});
const rows = Math.ceil(cells.length / COLUMNS);
sheet("pictures", COLUMNS * WIDTH, rows * HEIGHT, cells.join(""));
// Gets the same choice, and sorts out for itself which of the items can be worn.
wornSheet(chosen);
