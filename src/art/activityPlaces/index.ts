import { WellnessActivityBgId } from "#/data/activities";
import type { PlaceRecipe } from "../places/place";
import { affirmationCanyon } from "./affirmationCanyon";
import { bountifulHillside } from "./bountifulHillside";
import { butterflyGlade } from "./butterflyGlade";
import { distillationCave } from "./distillationCave";
import { forestOfFelicity } from "./forestOfFelicity";
import { manifestSummit } from "./manifestSummit";
import { mirrorLagoon } from "./mirrorLagoon";

/**
 * The activities' landscapes. A card covers their middle, so what matters lies
 * above y 330 and below y 560, and they are light where a black pet stands.
 */
export const wellnessActivityBgMap: Record<WellnessActivityBgId, PlaceRecipe> =
	{
		[WellnessActivityBgId.BountifulHillside]: (id) => bountifulHillside(id),
		[WellnessActivityBgId.DistillationCave]: (id) => distillationCave(id),
		[WellnessActivityBgId.ManifestSummit]: (id) => manifestSummit(id),
		[WellnessActivityBgId.ForestOfFelicity]: (id) => forestOfFelicity(id),
		[WellnessActivityBgId.MirrorLagoon]: (id) => mirrorLagoon(id),
		[WellnessActivityBgId.AffirmationCanyon]: (id) => affirmationCanyon(id),
		[WellnessActivityBgId.ButterflyGlade]: (id) => butterflyGlade(id),
	};
