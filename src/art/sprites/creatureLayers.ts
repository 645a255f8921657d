import { dex } from "#/data/dex";
import type { SpeciesId } from "#/data/species";
import { defineLazily } from "#/lib/lazily";
import { creatures } from "../creatures";
import {
	type CreatureDrawing,
	STAGES,
	type Stage,
} from "../creatures/creature";
import { type SpriteLayer, toLayers } from "../draw";

const drawings = new Map<string, CreatureDrawing>();

/** The drawing of a species at a stage, made when it is first needed. */
export function drawingOf(
	speciesId: SpeciesId,
	stage: number,
): CreatureDrawing | undefined {
	const recipe = creatures[speciesId];
	if (!recipe || !STAGES.includes(stage as Stage)) return undefined;
	const key = `${speciesId}-${stage}`;
	const drawing = drawings.get(key) ?? recipe(stage as Stage);
	drawings.set(key, drawing);
	return drawing;
}

export const spriteName = (speciesId: SpeciesId, stage: number) =>
	`${speciesId in creatures ? dex[speciesId]?.species : ""}${stage}`;

/** The two poses of every creature: "Envy1-frame0", "Envy1-frame1" … */
export const pathRecordLayers: Record<string, SpriteLayer[]> = {};

for (const key of Object.keys(creatures)) {
	const speciesId = Number(key) as SpeciesId;
	for (const stage of STAGES) {
		const name = spriteName(speciesId, stage);
		const layers = (moved: boolean) => () => {
			const drawing = drawingOf(speciesId, stage) as CreatureDrawing;
			return toLayers(drawing.shapes, moved ? drawing.motion : undefined);
		};
		defineLazily(pathRecordLayers, `${name}-frame0`, layers(false));
		defineLazily(pathRecordLayers, `${name}-frame1`, layers(true));
	}
}
