import { BODY, EYE, SHADE, type SpriteLayer, toLayers } from "../art/draw";
import { defineLazily } from "../sprites/lazily";
import { plants } from ".";
import type { Paint, VividRole } from "./plant";

/** Under which id the vivid form of each plant is drawn. */
export const plantVividMap: Record<number, number> = {
	1: 23,
	2: 13,
	3: 14,
	4: 15,
	5: 16,
	6: 17,
	7: 18,
	8: 19,
	9: 20,
	10: 24,
	11: 21,
	12: 22,
	25: 26,
	27: 28,
	29: 30,
	31: 32,
	33: 34,
	35: 38,
	36: 37,
	39: 40,
	41: 48,
	42: 49,
	43: 50,
	44: 51,
	45: 52,
	46: 53,
	47: 54,
	55: 56,
};

export interface PlantArt {
	viewBox: string;
	paths: SpriteLayer[];
}

const KEY_COLOUR: Record<VividRole, string> = {
	eye: EYE,
	primary: BODY,
	secondary: SHADE,
};
const plain: Paint = (colour) => colour;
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
