import { cozyRoom } from "./cozyRoom";
import { emptyChair } from "./emptyChair";
import { skev } from "./skev";
import { tropical } from "./tropical";

/**
 * The places to vent in. The writing covers their upper half, under a white
 * title, so each is dark and plain above and keeps its subject below.
 */
export const retreats = {
	CozyRoom: cozyRoom,
	Skev: skev,
	EmptyChair: emptyChair,
	Tropical: tropical,
};

export type RetreatKey = keyof typeof retreats;

/** The square of a place that serves as its icon. */
export const RETREAT_ICON_BOX = "10 430 370 370";
