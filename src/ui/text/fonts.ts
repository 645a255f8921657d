import { isAndroid } from "#/platform/build";

/** Palanquin Dark, under the family name that each system knows it by. */
export const primaryFonts = isAndroid
	? {
			regular: "PalanquinDark_400Regular",
			semibold: "PalanquinDark_600SemiBold",
		}
	: { regular: "PalanquinDark-Regular", semibold: "PalanquinDark-SemiBold" };
