import type { Shape } from "../art/draw";

/** Which of a vivid's three colours takes the place of a plain one. */
export type VividRole = "eye" | "primary" | "secondary";

/**
 * A colour of the plant: as it is in its plain look; in its vivid look the key
 * colour of the role, if the vivid is to change it.
 */
export type Paint = (plain: string, role?: VividRole) => string;

export interface PlantDrawing {
	/** Left, top, width, height; a square, standing on its lower edge. */
	viewBox: string;
	/** Bottom layer first, beginning with the shadow on the ground. */
	shapes: Shape[];
}

export type PlantRecipe = (
	stage: 1 | 2 | 3 | 4 | 5,
	paint: Paint,
) => PlantDrawing;
