import { DecorationType, hasUnlockedJournalReward } from "#/game/journal/ranks";
import { alertNotEnoughSm } from "#/game/money/alertNotEnoughSm";
import { alertNotEnoughZg } from "#/game/money/alertNotEnoughZg";
import { canAfford, pay } from "#/game/money/paying";
import { plovanPlural, plovanText } from "#/i18n";
import { trackEvent } from "#/platform/analytics";
import { type DecorationId, useWellnessStore } from "#/state/wellness";
import { confirm } from "#/ui/ask";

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

const cancelText = () => plovanText("ui:cancel_19766ed6cc", "Cancel");

const tellTooLittle = (currency: "sm" | "zg") =>
	currency === "sm" ? alertNotEnoughSm() : alertNotEnoughZg();

/** Asks, and then pays for what is still locked. */
export async function buyDecoration(
	offer: DecorationOffer,
	currency: "sm" | "zg",
): Promise<void> {
	const { decorationId, smPrice, gemPrice, from, onBuy } = offer;
	const isInSm = currency === "sm";
	const price = isInSm ? { sm: smPrice } : { zg: gemPrice };
	if (!canAfford(price)) return tellTooLittle(currency);
	const isSure = await confirm({
		title: plovanText("ui:confirm_eebdd24a77", "Confirm"),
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
		yes: plovanText("ui:unlock_4ac709aa58", "Unlock"),
		no: cancelText(),
	});
	const decoration = { type: decorationTypeOf[from], id: Number(decorationId) };
	if (
		!isSure ||
		hasUnlockedJournalReward(decoration, useWellnessStore.getState())
	)
		return;
	if (!pay(price)) return tellTooLittle(currency);
	onBuy();
	trackEvent("BuyDecoration", {
		from,
		decorationId,
		...(isInSm ? { smPrice } : { gemPrice }),
	});
}
