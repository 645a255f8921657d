/*
 * Tells the player in a translated alert that skev matter is short.
 */
import { plovanText } from "#/i18n";
import { showAlert } from "#/platform/alerts";

export function alertNotEnoughSm(): void {
	showAlert(
		plovanText(
			"ui:not_enough_skev_matter_09fbb25c44",
			"Not enough skev matter.",
		),
	);
}
