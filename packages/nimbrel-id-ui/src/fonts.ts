import regular from "@expo-google-fonts/outfit/400Regular/Outfit_400Regular.ttf";
import medium from "@expo-google-fonts/outfit/500Medium/Outfit_500Medium.ttf";
import semiBold from "@expo-google-fonts/outfit/600SemiBold/Outfit_600SemiBold.ttf";
import bold from "@expo-google-fonts/outfit/700Bold/Outfit_700Bold.ttf";
import { useFonts } from "expo-font";
import { fontFamily } from "./tokens";

export const nimbrelIdFonts = {
	[fontFamily.regular]: regular,
	[fontFamily.medium]: medium,
	[fontFamily.semiBold]: semiBold,
	[fontFamily.bold]: bold,
};

/** Whether the package's views may be drawn. Fonts that fail must not keep anybody from signing in. */
export function useNimbrelIdFonts(): boolean {
	const [loaded, error] = useFonts(nimbrelIdFonts);
	return loaded || error !== null;
}
