import { PlantId } from "#/data/ids";
import type { WorldSetup } from "../../tools/worlds";
import { renderScreen } from "./renderScreen";

/** The days of one week, each with its activity. */
export const days = {
	goal: "2026-12-20",
	meditation: "2026-12-21",
	emotion: "2026-12-22",
	positivity: "2026-12-23",
	affirmation: "2026-12-24",
	letter: "2026-12-25",
	gratitude: "2026-12-26",
};

export const plantId = PlantId["Tree of Life"];

export const openListOn = (day: string, world: WorldSetup = {}) =>
	renderScreen(
		"PlantWellnessList",
		{ plantId },
		{ at: `${day}T10:00`, ...world },
	);
