import { BgId } from "#/data/ids";
import { alertNotEnoughSm } from "#/game/money/alertNotEnoughSm";
import { canAfford, pay } from "#/game/money/paying";
import {
	getCanonicalPlovanCatalogText,
	plovanPlural,
	plovanText,
} from "#/i18n";
import { showAlert } from "#/platform/alerts";
import { trackEvent } from "#/platform/analytics";
import { useMainStore } from "#/state/main";
import { confirm } from "#/ui/ask";
import { type TerrainInfo, terrainInfoMap } from "./terrains";

function question({ title, sm, zg }: TerrainInfo): string {
	return zg === undefined
		? plovanText(
				"ui:unlock_for_sm_068bb55fb8",
				"Unlock {{value1}} for {{value2}}sm.",
				{
					value1: title,
					value2: sm,
				},
			)
		: plovanPlural(
				"ui:unlock_for_gems_526f385dd4_count",
				"Unlock {{value1}} for {{count}} gem.",
				"Unlock {{value1}} for {{count}} gems.",
				zg,
				{ value1: title },
			);
}

function alertTooDear({ zg }: TerrainInfo) {
	if (zg === undefined) alertNotEnoughSm();
	else
		showAlert(plovanText("ui:not_enough_gems_8e375deb05", "Not enough gems."));
}

/** Asks, then buys the terrain. The world stays where it is. */
export async function unlockTerrain(bgId: BgId): Promise<void> {
	const info = terrainInfoMap[bgId];
	if (!info) return;
	const price = info.zg === undefined ? { sm: info.sm } : { zg: info.zg };
	if (!canAfford(price)) return alertTooDear(info);

	const isWanted = await confirm({
		title: plovanText("ui:confirm_eebdd24a77", "Confirm"),
		message: question(info),
		no: plovanText("ui:cancel_19766ed6cc", "Cancel"),
		yes: plovanText("ui:unlock_4ac709aa58", "Unlock"),
	});
	if (!isWanted || useMainStore.getState().bgs.includes(bgId)) return;
	if (!pay(price, ({ bgs }) => ({ bgs: [...bgs, bgId] }))) {
		return alertTooDear(info);
	}
	const name = getCanonicalPlovanCatalogText("ui", info.title) ?? BgId[bgId];
	trackEvent("BgUnlock", { bgId, ...price, name });
}
