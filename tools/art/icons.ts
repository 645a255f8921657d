/**
 * The glyphs that the game uses, cut out of the Material Design icon set.
 *
 *   npm run art -- icons                    writes the table anew
 *   npm run art -- icons magnify pencil     adds glyphs (https://pictogrammers.com names them)
 */
import { execFileSync } from "node:child_process";
import { existsSync, readFileSync, writeFileSync } from "node:fs";
import { glyphs } from "../../src/ui/icons/glyphs";

const TABLE = "src/ui/icons/glyphs.ts";
const drawingOf = (name: string) => `node_modules/@mdi/svg/svg/${name}.svg`;

const added = process.argv.slice(2);
const unknown = added.filter((name) => !existsSync(drawingOf(name)));
if (unknown.length) throw new Error(`No such glyph: ${unknown.join(", ")}`);

const rows = [...new Set([...Object.keys(glyphs), ...added])]
	.sort()
	.map((name) => {
		const path = readFileSync(drawingOf(name), "utf8").match(/ d="([^"]+)"/);
		if (!path) throw new Error(`${name} isn't a single path`);
		const key = /^\w+$/.test(name) ? name : `"${name}"`;
		return `\t${key}:\n\t\t"${path[1]}",\n`;
	});
writeFileSync(
	TABLE,
	`// Written by tools/art/icons.ts. Each glyph fills a square of 24 by 24.\nexport const glyphs = {\n${rows.join("")}};\n`,
);
execFileSync("npx", ["biome", "format", "--write", TABLE]);
console.log(`${TABLE}: ${rows.length} glyphs`);
