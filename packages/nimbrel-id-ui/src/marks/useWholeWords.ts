import {
	Platform,
	type StyleProp,
	StyleSheet,
	type TextStyle,
} from "react-native";
import { fontFamily } from "../tokens";
import { useIdentityTranslation } from "../translator";

/** The languages with letters that Outfit lacks. */
const OTHER_LETTERS = /^(vi|ru|hi|ja|ko|zh)/;

/**
 * Where Outfit lacks letters, the system's own typeface draws all of them, in
 * the same weight: no word is set in two, and a bold title is bold.
 */
export function useWholeWords(style: StyleProp<TextStyle>) {
	const { i18n } = useIdentityTranslation();
	if (!OTHER_LETTERS.test(i18n.language)) return style;
	const family = StyleSheet.flatten(style)?.fontFamily ?? "";
	const outfit = Object.values(fontFamily).find((it) => family.startsWith(it));
	if (!outfit) return style;
	const fontWeight = /\d+/.exec(outfit)?.[0] as TextStyle["fontWeight"];
	// A phone takes its own typeface by itself, and only then in every weight.
	const system = Platform.OS === "web" ? "System" : undefined;
	return [style, { fontFamily: system, fontWeight }];
}
