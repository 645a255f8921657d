import type { BgId } from "#/data/ids";
import { buyAfterAsking } from "#/game/money/buyAfterAsking";
import { alertNotEnoughGems, alertNotEnoughSm } from "#/game/money/notEnough";
import { plovanPlural, plovanText, renderPlovanMessage } from "#/i18n";
import { trackEvent } from "#/platform/analytics";
import { useMainStore } from "#/state/main";
import { type TerrainInfo, terrainInfoMap } from "./terrains";

function question({ title, sm, zg }: TerrainInfo): string {
	const name = renderPlovanMessage(title);
	return zg === undefined
		? plovanText(
				"ui:unlock_for_sm_068bb55fb8",
				"Unlock {{value1}} for {{value2}}sm.",
				{
					value1: name,
					value2: sm,
				},
			)
		: plovanPlural(
				"ui:unlock_for_gems_526f385dd4_count",
				"Unlock {{value1}} for {{count}} gem.",
				"Unlock {{value1}} for {{count}} gems.",
				zg,
				{ value1: name },
			);
}

/** Asks, then buys the terrain. The world stays where it is. */
export async function unlockTerrain(bgId: BgId): Promise<void> {
	const info = terrainInfoMap[bgId];
	if (!info) return;
	const price = info.zg === undefined ? { sm: info.sm } : { zg: info.zg };
	await buyAfterAsking({
		price,
		message: question(info),
		isForSale: () => !useMainStore.getState().bgs.includes(bgId),
		receive() {
			useMainStore.getState().set(({ bgs }) => ({ bgs: [...bgs, bgId] }));
			trackEvent("BgUnlock", { bgId, ...price, name: info.title.source });
		},
		tellTooDear: info.zg === undefined ? alertNotEnoughSm : alertNotEnoughGems,
	});
}
