/** The pictures that the stand-in's account service offers. */
import { mkdirSync, writeFileSync } from "node:fs";
import { Resvg } from "@resvg/resvg-js";
import { pictureIds } from "../../server/identity/pictures";
import type { CreatureRecipe } from "../../src/art/creatures/creature";
import { toLayers } from "../../src/art/draw";
import { cell, markup, recipesOf } from "./shared/sheet";

const FOLDER = "server/files/pictures";
const SITTERS =
	"sad joy curious glee kind merry mischief patience wistful grumpy sloth nostalgia";
const GROUNDS = ["#C1DEDE", "#F9DFA5", "#D5D0F5", "#F7C9C4", "#C8E6C0"];

const recipes = await recipesOf<CreatureRecipe>(
	"creatures",
	SITTERS.split(" "),
	["creature", "index"],
);
mkdirSync(FOLDER, { recursive: true });
recipes.forEach(([, recipe], place) => {
	const sitter = cell(markup(toLayers(recipe(3).shapes)), 10, 0, 0.9);
	const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="288" height="288" viewBox="0 0 200 200"><rect width="200" height="200" fill="${GROUNDS[place % GROUNDS.length]}"/>${sitter}</svg>`;
	writeFileSync(
		`${FOLDER}/${pictureIds[place]}.png`,
		new Resvg(svg).render().asPng(),
	);
});
