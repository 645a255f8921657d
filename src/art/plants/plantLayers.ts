/*
 * Registers two drawings for every plant recipe and stage, the plain one under the plant's own id
 * and the vivid one under the art id that plantVividMap gives. The loops merely define entries; a
 * recipe runs, and its shapes become sprite layers, inside the callback handed to defineLazily.
 */
import { plantVividMap } from "#/data/plants";
import { defineLazily } from "#/lib/lazily";
import { BODY, EYE, SHADE, type SpriteLayer, toLayers } from "../draw";
import { plants } from ".";
import type { Paint, VividRole } from "./plant";

interface PlantArt {
	viewBox: string;
	paths: SpriteLayer[];
}

const KEY_COLOUR: Record<VividRole, string> = {
	eye: EYE,
	primary: BODY,
	secondary: SHADE,
};
const plain: Paint = (colour) => colour;
/**
 * A colour painted without a role stays as it is here too.
 */
const vivid: Paint = (colour, role) => (role ? KEY_COLOUR[role] : colour);

/** Every drawing by art id and stage ("1-5"), made when it is first needed. */
export const plantLayers: Record<string, PlantArt> = {};

for (const [plantId, recipe] of Object.entries(plants)) {
	for (const stage of [1, 2, 3, 4, 5] as const) {
		const define = (artId: number, paint: Paint) =>
			defineLazily(plantLayers, `${artId}-${stage}`, () => {
				const { viewBox, shapes } = recipe(stage, paint);
				return { viewBox, paths: toLayers(shapes) };
			});
		define(Number(plantId), plain);
		define(plantVividMap[Number(plantId)] as number, vivid);
	}
}
