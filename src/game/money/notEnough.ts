/*
 * Shows a translated alert when the player can't pay. The one for zolt gems brings its own Cancel
 * button, while the other two hand over nothing but their text.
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

export function alertNotEnoughZg(): void {
	showAlert(
		plovanText("ui:not_enough_zolt_gems_2bba6092ef", "Not enough zolt gems."),
		"",
		[{ text: plovanText("ui:cancel_19766ed6cc", "Cancel"), style: "cancel" }],
	);
}

/** The same, as terrains, the chat and the username say it. */
export function alertNotEnoughGems(): void {
	showAlert(plovanText("ui:not_enough_gems_8e375deb05", "Not enough gems."));
}
