import { DecorationType } from "#/data/journalRanks";
import { hasUnlockedJournalReward } from "#/game/journal/decorationUnlocks";
import { buyAfterAsking } from "#/game/money/buyAfterAsking";
import { alertNotEnoughSm, alertNotEnoughZg } from "#/game/money/notEnough";
import { plovanPlural, plovanText } from "#/i18n";
import { trackEvent } from "#/platform/analytics";
import { type DecorationId, useWellnessStore } from "#/state/wellness";

export const decorationTypeOf = {
	JournalFont: DecorationType.font,
	JournalTape: DecorationType.tape,
	JournalBgColor: DecorationType.bgColor,
} as const;

export interface DecorationOffer {
	decorationId: DecorationId;
	smPrice: number;
	gemPrice: number;
	from: keyof typeof decorationTypeOf;
	/** Unlocks it; called once the price is paid. */
	onBuy: () => void;
}

export function buyDecoration(
	offer: DecorationOffer,
	currency: "sm" | "zg",
): Promise<boolean> {
	const { decorationId, smPrice, gemPrice, from, onBuy } = offer;
	const decoration = { type: decorationTypeOf[from], id: Number(decorationId) };
	const isInSm = currency === "sm";
	return buyAfterAsking({
		price: isInSm ? { sm: smPrice } : { zg: gemPrice },
		message: isInSm
			? plovanText(
					"ui:unlock_for_skev_matter_8a509c0e41",
					"Unlock for {{value1}} skev matter?",
					{ value1: smPrice },
				)
			: plovanPlural(
					"ui:unlock_for_gems_f56989c430_count",
					"Unlock for {{count}} gem?",
					"Unlock for {{count}} gems?",
					gemPrice,
				),
		isForSale: () =>
			!hasUnlockedJournalReward(decoration, useWellnessStore.getState()),
		receive() {
			onBuy();
			trackEvent("BuyDecoration", {
				from,
				decorationId,
				...(isInSm ? { smPrice } : { gemPrice }),
			});
		},
		tellTooDear: isInSm ? alertNotEnoughSm : alertNotEnoughZg,
	});
}
