import { useFonts } from "expo-font";
import { plovanI18n } from "#/i18n";
import { fontFor } from "#/platform/languageFont";
import { Palanquin_500Medium, primaryFonts } from "#/ui/text/fonts";
import fontFile from "../../../../../assets/fonts/Palanquin-Medium.ttf";

/** Loads the body font, and tells whether it is ready. No kit waits for it. */
export function useBodyFont(): boolean {
	return useFonts({ [Palanquin_500Medium]: fontFile })[0];
}

export const bodyFont = (isFontReady: boolean) => ({
	fontFamily: isFontReady
		? fontFor(Palanquin_500Medium, plovanI18n.language)
		: primaryFonts.regular,
});
