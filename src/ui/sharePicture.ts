import type { View } from "react-native";
import { describePlovanError, plovanText, renderPlovanMessage } from "#/i18n";
import { showAlert } from "#/platform/alerts";
import { captureJpeg } from "#/platform/capture";
import { shareJpeg } from "#/platform/sharing";

/** Hands a picture of a view to the share sheet, or tells the player why it can't. */
export async function sharePicture(view: View | null): Promise<void> {
	try {
		await shareJpeg(await captureJpeg(view));
	} catch (error) {
		showAlert(
			plovanText("ui:an_error_occured_4fac859290", "An error occured."),
			renderPlovanMessage(describePlovanError(error)),
		);
	}
}
