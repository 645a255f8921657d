import {
	Platform,
	type StyleProp,
	StyleSheet,
	type TextStyle,
} from "react-native";
import { fontFamily } from "../tokens";
import { useIdentityTranslation } from "../translator";

/**
 * Outfit lacks half of the Vietnamese letters. There the system's own typeface
 * draws all of them, in the same weight, so that no word is set in two.
 */
export function useWholeWords(style: StyleProp<TextStyle>) {
	const { i18n } = useIdentityTranslation();
	if (i18n.language !== "vi") return style;
	const family = StyleSheet.flatten(style)?.fontFamily ?? "";
	const outfit = Object.values(fontFamily).find((it) => family.startsWith(it));
	if (!outfit) return style;
	const fontWeight = /\d+/.exec(outfit)?.[0] as TextStyle["fontWeight"];
	// A phone takes its own typeface by itself, and only then in every weight.
	const system = Platform.OS === "web" ? "System" : undefined;
	return [style, { fontFamily: system, fontWeight }];
}
