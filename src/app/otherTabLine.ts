import { initializePlovanLanguage, plovanText } from "#/i18n";

/** All that a tab shows while another one holds the game. It mustn't touch a store. */
export async function otherTabLine(): Promise<string> {
	await initializePlovanLanguage().catch(() => {});
	return plovanText(
		"ui:nimbrel_plovan_is_open_in_be667f87b6",
		"Nimbrel Plovan is open in another tab. Close that one to play here.",
	);
}
