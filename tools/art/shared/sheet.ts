/** What the contact sheets share: drawings as text, cells, and the picture file. */
import { mkdirSync, readdirSync, writeFileSync } from "node:fs";
import { Resvg } from "@resvg/resvg-js";
import type { SpriteLayer } from "../../../src/art/draw";

const OUT = "build/art";

/** eye, primary, secondary */
export const VIVIDS = [
	["#58ffa0", "#64cf9b", "#129a68"],
	["#2d4bd6", "#c93a67", "#ff0a0a"],
	["#00d5ff", "#4140e8", "#ee2d87"],
	["black", "white", "#E4E3F2"],
] as const;

/** The colour that a vivid puts in place of a key colour. */
export const inVivid =
	([eyes, primary, secondary]: (typeof VIVIDS)[number]) =>
	(colour: string): string =>
		({ white: eyes, black: primary, "#3E3E60": secondary })[colour] ?? colour;

const attribute = (name: string) =>
	/^(fill|stop|stroke)[A-Z]/.test(name)
		? name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)
		: name;

export const markup = (
	layers: readonly SpriteLayer[],
	swap = (colour: string) => colour,
): string =>
	layers
		.map(({ tagName, props, children = [] }) => {
			const attributes = Object.entries(props).map(
				([name, value]) =>
					`${attribute(name)}="${name === "fill" ? swap(String(value)) : value}"`,
			);
			return `<${tagName} ${attributes.join(" ")}>${markup(children, swap)}</${tagName}>`;
		})
		.join("");

export const cell = (inner: string, x: number, y: number, scale = 1) =>
	`<g transform="translate(${x} ${y}) scale(${scale})">${inner}</g>`;

export const label = (text: string, x: number, y: number, size = 11) =>
	`<text x="${x}" y="${y}" font-size="${size}" font-family="DejaVu Sans">${text}</text>`;

export function sheet(
	name: string,
	width: number,
	height: number,
	inner: string,
) {
	const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}"><rect width="100%" height="100%" fill="#C1DEDE"/>${inner}</svg>`;
	mkdirSync(OUT, { recursive: true });
	writeFileSync(
		`${OUT}/${name}.png`,
		new Resvg(svg, { font: { loadSystemFonts: true } }).render().asPng(),
	);
	console.log(`${OUT}/${name}.png`);
}

/** All of the names, or only the wanted ones. */
export function chosen<Name extends string>(
	names: readonly Name[],
	wanted: readonly string[],
): readonly Name[] {
	const unknown = wanted.filter((name) => !names.includes(name as Name));
	if (unknown.length > 0) {
		throw new Error(`No ${unknown.join(", ")} among ${names.join(", ")}`);
	}
	return wanted.length > 0
		? names.filter((name) => wanted.includes(name))
		: names;
}

/** The recipes of a folder by file name, one a file: all of them, or only the wanted ones. */
export async function recipesOf<Recipe>(
	folder: string,
	wanted: readonly string[],
	others: readonly string[],
) {
	const base = new URL(`../../../src/art/${folder}/`, import.meta.url);
	const files = readdirSync(base)
		.filter((file) => /^\w+\.ts$/.test(file))
		.map((file) => file.replace(".ts", ""))
		.filter((file) => !others.includes(file));
	const recipes: [string, Recipe][] = [];
	for (const file of chosen(files, wanted)) {
		const found = await import(new URL(`${file}.ts`, base).href);
		if (found[file]) recipes.push([file, found[file] as Recipe]);
	}
	return recipes;
}
