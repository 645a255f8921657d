import { getMaxSpeciesId } from "#/data/releases";
import { countVisit } from "#/game/days/countVisit";
import { applyTrustedResets } from "#/game/days/trustedResets";
import { ONE_HOUR } from "#/lib/time";
import { trackEvent } from "#/platform/analytics";
import { getTrustedUTCDateString } from "#/services/trustedTime";
import { useGeneralStore } from "#/state/general";

/** Fetches the server's time and applies the resets that mustn't trust the phone's clock. */
export async function refreshTrustedTime(isFirst: boolean): Promise<void> {
	const trustedNowIso = await getTrustedUTCDateString().finally(countVisit);
	const trustedNow = new Date(trustedNowIso);
	applyTrustedResets(trustedNowIso);
	useGeneralStore.getState().set({
		trustedMaxSpeciesId: getMaxSpeciesId(trustedNow),
		...(isFirst && { trustedNowIso }),
	});
	if (isFirst && Date.now() - trustedNow.getTime() > ONE_HOUR) {
		trackEvent("TimeSkipped");
	}
}
