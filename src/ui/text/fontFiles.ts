import { PalanquinDark_400Regular } from "@expo-google-fonts/palanquin-dark/400Regular";
import { PalanquinDark_600SemiBold } from "@expo-google-fonts/palanquin-dark/600SemiBold";
import { primaryFonts } from "./fonts";

/** What `useFonts` loads before the first text is drawn. */
export const kitFontFiles = {
	[primaryFonts.regular]: PalanquinDark_400Regular,
	[primaryFonts.semibold]: PalanquinDark_600SemiBold,
};
