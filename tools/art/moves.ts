/**
 * The thumbnails of the moves: a file each in assets/moves, the table that
 * names them, and a contact sheet.
 *
 *   npm run art -- moves              all of them
 *   npm run art -- moves Ram Poke     only these
 */
import { mkdirSync, writeFileSync } from "node:fs";
import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";
import { PetElement } from "../../src/data/elements";
import { type CardName, SkillId } from "../../src/data/skillIds";
import { skillMap } from "../../src/game/battle/skills/registry";
import { inSnakeCase } from "../../src/lib/wording";
import { at, disc, fill, times, wheel } from "./animations/kit";
import { thumbnails } from "./animations/thumbnails";
import { cell, chosen, label, sheet } from "./shared/sheet";

const FOLDER = "assets/moves";
const TABLE = "src/ui/pictures/moveFiles.ts";
/** Two pixels a point on the largest card. */
const SIDE = 400;

/** Each element's tile, at its middle and at its corners. */
const TILES: Record<number, readonly [string, string]> = {
	[PetElement.Water]: ["#4F8FDD", "#1C3585"],
	[PetElement.Metal]: ["#8A86B8", "#38365F"],
	[PetElement.Earth]: ["#B9781F", "#57300F"],
	[PetElement.Fire]: ["#C4403F", "#5C1330"],
	[PetElement.Wood]: ["#3AA588", "#0F4D4C"],
};
const PLAIN_TILE = ["#6B4C9E", "#1F1740"] as const;

/**
 * The last two digits are the opacity: hex 12 is 18 of 255, about 7 percent, so a pattern barely
 * lightens its tile.
 */
const VEIL = "#FFFFFF12";
const PATTERNS = [
	at(50, 50, wheel(10, fill("M0 0-12-75H12Z", VEIL))),
	times(3, (i) => disc(50, 50, 28 + i * 14, VEIL)),
	times(5, (i) => fill(`M${i * 36 - 70} 100l80-100h18l-80 100Z`, VEIL)),
];

function tile(name: CardName) {
	const id = SkillId[name];
	// A move without an element looks up -1, which has no entry, and so gets the plain tile.
	const [middle, corner] = TILES[skillMap[id].element ?? -1] ?? PLAIN_TILE;
	// Gradient, pattern and drawing are stacked in this order. The id modulo the number of
	// patterns picks the pattern, so a move keeps its own from run to run, but adding a pattern
	// reshuffles most of them.
	return `<radialGradient id="${name}" r=".72"><stop offset=".15" stop-color="${middle}"/><stop offset="1" stop-color="${corner}"/></radialGradient><rect width="100" height="100" fill="url(#${name})"/>${PATTERNS[id % PATTERNS.length]}${thumbnails[name].join("")}`;
}

/**
 * The result serves as file name, as import name and as key in the written table, so it has to be
 * a valid identifier.
 */
const fileOf = (name: string) => `ms_${inSnakeCase(name)}`;
const names = Object.keys(thumbnails) as CardName[];

mkdirSync(FOLDER, { recursive: true });
/**
 * The pictures are encoded side by side, yet Promise.all returns the cells in the order of the
 * names.
 */
const cells = await Promise.all(
	chosen(names, process.argv.slice(2)).map(async (name, i) => {
		const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" width="${SIDE}" height="${SIDE}">${tile(name)}</svg>`;
		// Without system fonts the result does not depend on what the machine has installed.
		const { pixels } = new Resvg(svg, {
			font: { loadSystemFonts: false },
		}).render();
		// Raw pixels carry no size, so the one given here must match the width and height in the
		// svg. The tile fills the whole square, so dropping the alpha loses nothing.
		const picture = sharp(pixels, {
			raw: { width: SIDE, height: SIDE, channels: 4 },
		}).removeAlpha();
		// The clone keeps the full size for the file, as `resize` below changes the pipeline it is
		// called on.
		await picture
			.clone()
			.webp({ quality: 72, smartSubsample: true })
			.toFile(`${FOLDER}/${fileOf(name)}.webp`);
		const small = await picture.resize(120).png().toBuffer();
		const shown = `<image width="120" height="120" href="data:image/png;base64,${small.toString("base64")}"/>`;
		// Thirteen to a row: the fourteenth, i = 13, starts the second row at 0, 136.
		return cell(
			shown + label(name, 0, 131),
			(i % 13) * 124,
			Math.floor(i / 13) * 136,
		);
	}),
);
sheet(
	"moves",
	Math.min(13, cells.length) * 124,
	Math.ceil(cells.length / 13) * 136,
	cells.join(""),
);

/**
 * Taken from all names, not from the chosen ones, so a run for a few moves still writes the full
 * table. The other files must already be there from an earlier run.
 */
const files = names.map(fileOf).sort();
writeFileSync(
	TABLE,
	`// Written by tools/art/moves.ts.
import type { ImageSourcePropType } from "react-native";
${files.map((name) => `import ${name} from "../../../${FOLDER}/${name}.webp";\n`).join("")}
/** The packaged file of each move's thumbnail, by its name. */
export const moveFiles: Record<string, ImageSourcePropType> = {
${files.map((name) => `\t${name},\n`).join("")}};
`,
);
