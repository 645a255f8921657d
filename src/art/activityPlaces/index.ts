import { WellnessActivityBgId } from "#/data/activities";
import type { PlaceRecipe } from "../places/place";
import { affirmationPlace } from "./affirmation";
import { cbtPlace } from "./cbt";
import { friendshipPlace } from "./friendship";
import { goalPlace } from "./goal";
import { gratitudePlace } from "./gratitude";
import { meditatePlace } from "./meditate";
import { nameEmotionPlace } from "./nameEmotion";

/**
 * The activities' landscapes. A card covers their middle, so what matters lies
 * above y 330 and below y 560, and they are light where a black pet stands.
 */
export const wellnessActivityBgMap: Record<WellnessActivityBgId, PlaceRecipe> =
	{
		[WellnessActivityBgId.BountifulHillside]: (id) => gratitudePlace(id),
		[WellnessActivityBgId.DistillationCave]: (id) => nameEmotionPlace(id),
		[WellnessActivityBgId.ManifestSummit]: (id) => goalPlace(id),
		[WellnessActivityBgId.ForestOfFelicity]: (id) => cbtPlace(id),
		[WellnessActivityBgId.MirrorLagoon]: (id) => meditatePlace(id),
		[WellnessActivityBgId.AffirmationCanyon]: (id) => affirmationPlace(id),
		[WellnessActivityBgId.ButterflyGlade]: (id) => friendshipPlace(id),
	};
