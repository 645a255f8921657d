import regular from "../../../assets/fonts/PalanquinDark-Regular.ttf";
import semibold from "../../../assets/fonts/PalanquinDark-SemiBold.ttf";
import { palanquinDark } from "./fonts";

/** What `useFonts` loads before the first text is drawn. */
export const kitFontFiles = {
	[palanquinDark.regular]: regular,
	[palanquinDark.semibold]: semibold,
};
