import { plovanText } from "#/i18n";
import { showAlert } from "#/platform/alerts";

// All in skev matter.
export const waterPrice = 5;
export const vividWaterPrice = 30;
export const vividSwitchPrice = 100;

/** From stage 1 to 2 comes first; the last stage has no price. */
export const treeGrowPrices: readonly number[] = [50, 100, 150, 200];

export function alertNotEnoughSm(): void {
	showAlert(
		plovanText(
			"ui:not_enough_skev_matter_09fbb25c44",
			"Not enough skev matter.",
		),
	);
}
