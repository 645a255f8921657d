/**
 * Contact sheets of the creatures.
 *
 *   npm run art:creatures                 every species that is drawn
 *   npm run art:creatures -- sad envy     only these, larger
 *
 * Each species has a row: five stages at rest, the five in their second pose,
 * dressed, and in four vivids. A second sheet shows black shapes at 40 points.
 */
import { mkdirSync, readdirSync, writeFileSync } from "node:fs";
import { Resvg } from "@resvg/resvg-js";
import { type SpriteLayer, toLayers } from "../../src/ui/art/draw";
import type {
	CreatureDrawing,
	CreatureRecipe,
	Seat,
	Stage,
} from "../../src/ui/creatures/creature";

const FOLDER = new URL("../../src/ui/creatures/", import.meta.url);
const OUT = "build/art";
const STAGES: Stage[] = [1, 2, 3, 4, 5];
/** eye, primary, secondary */
const VIVIDS = [
	["#58ffa0", "#64cf9b", "#129a68"],
	["#2d4bd6", "#c93a67", "#ff0a0a"],
	["#00d5ff", "#4140e8", "#ee2d87"],
	["black", "white", "#E4E3F2"],
] as const;

const markup = (layers: SpriteLayer[], swap = (colour: string) => colour) =>
	layers
		.map(({ props: { d, fill, fillOpacity = 1 } }) => {
			return `<path d="${d}" fill="${swap(String(fill))}" fill-opacity="${fillOpacity}"/>`;
		})
		.join("");

const dress = ({ head, neck }: CreatureDrawing) => {
	const at = ({ x, y, width, tilt = 0 }: Seat, inner: string) =>
		`<g transform="translate(${x} ${y}) rotate(${tilt}) scale(${width / 100})">${inner}</g>`;
	const scarf =
		'<path d="M-50 -8Q0 14 50 -8L50 8Q0 30 -50 8Z" fill="#e8583d"/><path d="M14 14L34 10L38 52L18 54Z" fill="#c64428"/>';
	const hat =
		'<path d="M-56 0Q0 12 56 0L52 -10Q0 -2 -52 -10Z" fill="#2f7f6d"/><path d="M-34 -6L-26 -58Q0 -66 26 -58L34 -6Q0 4 -34 -6Z" fill="#3fa38c"/>';
	return at(neck, scarf) + at(head, hat);
};

const cell = (inner: string, x: number, y: number, scale = 1) =>
	`<g transform="translate(${x} ${y}) scale(${scale})">${inner}</g>`;

const sheet = (name: string, width: number, height: number, inner: string) => {
	const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}"><rect width="100%" height="100%" fill="#C1DEDE"/>${inner}</svg>`;
	writeFileSync(
		`${OUT}/${name}.png`,
		new Resvg(svg, { font: { loadSystemFonts: true } }).render().asPng(),
	);
	console.log(`${OUT}/${name}.png`);
};

const wanted = process.argv.slice(2);
const files = readdirSync(FOLDER)
	.map((file) => file.replace(/\.ts$/, ""))
	.filter((file) => !["creature", "index"].includes(file))
	.filter((file) => !file.includes(".") && !wanted.includes(`-${file}`))
	.filter((file) => wanted.length === 0 || wanted.includes(file));

const recipes: [string, CreatureRecipe][] = [];
for (const file of files) {
	const found = await import(new URL(`${file}.ts`, FOLDER).href);
	const recipe = found[file] as CreatureRecipe | undefined;
	if (recipe) recipes.push([file, recipe]);
}

mkdirSync(OUT, { recursive: true });
const SIZE = 210;
const ROWS_A_SHEET = 5;
for (let start = 0; start < recipes.length; start += ROWS_A_SHEET) {
	const some = recipes.slice(start, start + ROWS_A_SHEET);
	const rows = some.map(([name, recipe], row) => {
		const top = row * SIZE * 2;
		const pictures = STAGES.map((stage, i) => {
			const drawing = recipe(stage);
			const rest = markup(toLayers(drawing.shapes));
			const moved = markup(toLayers(drawing.shapes, drawing.motion));
			const [eyes, primary, secondary] = VIVIDS[i % 4] as (typeof VIVIDS)[0];
			const vivid = markup(toLayers(drawing.shapes), (colour) =>
				colour === "white"
					? eyes
					: colour === "black"
						? primary
						: colour === "#3E3E60"
							? secondary
							: colour,
			);
			return [
				cell(rest, i * SIZE + 5, top + 10),
				cell(moved, (i + 5) * SIZE + 5, top + 10),
				cell(rest + dress(drawing), i * SIZE + 5, top + SIZE + 10),
				cell(vivid, (i + 5) * SIZE + 5, top + SIZE + 10),
			].join("");
		}).join("");
		return `${pictures}<text x="8" y="${top + 24}" font-size="20" font-family="DejaVu Sans">${name}</text>`;
	});
	sheet(
		`creatures-${start / ROWS_A_SHEET + 1}${wanted.length ? `-${wanted[0]}` : ""}`,
		SIZE * 10,
		SIZE * 2 * some.length,
		rows.join(""),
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
		).join("") +
		`<text x="${x + 4}" y="${y + 64}" font-size="11" font-family="DejaVu Sans">${name}</text>`
	);
});
sheet(
	`silhouettes${wanted.length ? `-${wanted[0]}` : ""}`,
	2000,
	Math.ceil(recipes.length / 8) * 70,
	silhouettes.join(""),
);
