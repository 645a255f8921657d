import { plovanI18n } from "#/i18n";
import { isAndroid } from "#/platform/build";
import { fontFor } from "#/platform/languageFont";

/** Palanquin Dark, under the family name that each system knows it by. */
export const palanquinDark = isAndroid
	? {
			regular: "PalanquinDark_400Regular",
			semibold: "PalanquinDark_600SemiBold",
		}
	: { regular: "PalanquinDark-Regular", semibold: "PalanquinDark-SemiBold" };

/** The lighter face of the self-care kits, in which descriptions and examples are set. */
export const Palanquin_500Medium = isAndroid
	? "Palanquin_500Medium"
	: "Palanquin-Medium";

/**
 * The game's typeface. On phones another one draws some languages: read this
 * while drawing, not in a style sheet, which is made only once.
 */
export const primaryFonts = {
	get regular() {
		return fontFor(palanquinDark.regular, plovanI18n.language);
	},
	get semibold() {
		return fontFor(palanquinDark.semibold, plovanI18n.language);
	},
};

/** The height of a line with air around it, for texts that stand alone. */
export const airyLine = (fontSize: number) => Math.round(1.81 * fontSize);
