import { SpeciesId } from "#/data/species";
import { ambition } from "./ambition";
import { conviction } from "./conviction";
import type { CreatureRecipe } from "./creature";
import { joy } from "./joy";
import { sad } from "./sad";

export const creatures: Partial<Record<SpeciesId, CreatureRecipe>> = {
	[SpeciesId.Sad]: sad,
	[SpeciesId.Ambition]: ambition,
	[SpeciesId.Conviction]: conviction,
	[SpeciesId.Joy]: joy,
};
