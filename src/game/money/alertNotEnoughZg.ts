/*
 * Tells the player in a translated alert with a Cancel button that zolt gems are short.
 */
import { plovanText } from "#/i18n";
import { showAlert } from "#/platform/alerts";

export function alertNotEnoughZg(): void {
	showAlert(
		plovanText("ui:not_enough_zolt_gems_2bba6092ef", "Not enough zolt gems."),
		"",
		[{ text: plovanText("ui:cancel_19766ed6cc", "Cancel"), style: "cancel" }],
	);
}
