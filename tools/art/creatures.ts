/**
 * Contact sheets of the creatures.
 *
 *   npm run art:creatures                 every species that is drawn
 *   npm run art:creatures -- sad envy     only these, larger
 *
 * Each species has a row: five stages at rest, the five in their second pose,
 * dressed, and in four vivids. A second sheet shows black shapes at 40 points.
 */

import type {
	CreatureDrawing,
	CreatureRecipe,
	Seat,
	Stage,
} from "../../src/art/creatures/creature";
import { toLayers } from "../../src/art/draw";
import { alikePairs } from "./alike";
import {
	cell,
	inVivid,
	label,
	markup,
	recipesOf,
	sheet,
	VIVIDS,
} from "./sheet";

const STAGES: Stage[] = [1, 2, 3, 4, 5];

const dress = ({ head, neck }: CreatureDrawing) => {
	const at = ({ x, y, width, tilt = 0 }: Seat, inner: string) =>
		`<g transform="translate(${x} ${y}) rotate(${tilt}) scale(${width / 100})">${inner}</g>`;
	const scarf =
		'<path d="M-50 -8Q0 14 50 -8L50 8Q0 30 -50 8Z" fill="#e8583d"/><path d="M14 14L34 10L38 52L18 54Z" fill="#c64428"/>';
	const hat =
		'<path d="M-56 0Q0 12 56 0L52 -10Q0 -2 -52 -10Z" fill="#2f7f6d"/><path d="M-34 -6L-26 -58Q0 -66 26 -58L34 -6Q0 4 -34 -6Z" fill="#3fa38c"/>';
	return at(neck, scarf) + at(head, hat);
};

const wanted = process.argv.slice(2);
const recipes = await recipesOf<CreatureRecipe>("creatures", wanted, [
	"creature",
	"index",
]);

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
			const vivid = markup(
				toLayers(drawing.shapes),
				inVivid(VIVIDS[i % 4] as (typeof VIVIDS)[0]),
			);
			return [
				cell(rest, i * SIZE + 5, top + 10),
				cell(moved, (i + 5) * SIZE + 5, top + 10),
				cell(rest + dress(drawing), i * SIZE + 5, top + SIZE + 10),
				cell(vivid, (i + 5) * SIZE + 5, top + SIZE + 10),
			].join("");
		}).join("");
		return pictures + label(name, 8, top + 24, 20);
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
