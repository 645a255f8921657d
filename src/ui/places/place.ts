import type { SpriteLayer } from "../art/draw";

/**
 * A landscape that is stretched over the whole screen, from a small phone to a
 * tablet: drawn in a box of 390 × 844, sky and far hills above, open ground
 * from the middle down.
 */
export type PlaceRecipe = () => SpriteLayer[];

export const PLACE_BOX = "0 0 390 844";
