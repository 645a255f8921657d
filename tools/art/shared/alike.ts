/** Which species could be mixed up: the share that their black shapes have in common at 40 points. */
import { Resvg } from "@resvg/resvg-js";
import {
	type CreatureRecipe,
	STAGES,
	type Stage,
} from "../../../src/art/creatures/creature";
import { toLayers } from "../../../src/art/draw";
import { markup } from "./sheet";

const SIDE = 40;

function shapeOf(recipe: CreatureRecipe, stage: Stage): boolean[] {
	const drawing = markup(toLayers(recipe(stage).shapes), () => "black");
	const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200" width="${SIDE}" height="${SIDE}">${drawing}</svg>`;
	const { pixels } = new Resvg(svg).render();
	return Array.from(
		{ length: SIDE * SIDE },
		(_, i) => (pixels[i * 4 + 3] ?? 0) > 127,
	);
}

function overlap(a: readonly boolean[], b: readonly boolean[]) {
	const both = a.filter((black, i) => black && b[i]).length;
	const either = a.filter((black, i) => black || b[i]).length;
	return both / either;
}

/** The most alike pairs first, each by the mean over the five stages. */
export function alikePairs(recipes: readonly [string, CreatureRecipe][]) {
	const shapes = recipes.map(
		([name, recipe]) =>
			[name, STAGES.map((stage) => shapeOf(recipe, stage))] as const,
	);
	return shapes
		.flatMap(([a, ofA], i) =>
			shapes.slice(i + 1).map(([b, ofB]) => ({
				pair: `${a} – ${b}`,
				share:
					STAGES.reduce(
						(sum, _, s) => sum + overlap(ofA[s] ?? [], ofB[s] ?? []),
						0,
					) / STAGES.length,
			})),
		)
		.sort((x, y) => y.share - x.share);
}
