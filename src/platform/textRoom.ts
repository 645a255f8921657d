import { type StyleProp, StyleSheet, type TextStyle } from "react-native";

/** How far Devanagari's lower vowel signs reach out of the game's narrowest lines. */
const TAIL = 3;

/**
 * A phone cuts off what reaches out of a text's box. This makes the box higher,
 * and takes the room back outside, so that nothing else moves.
 */
export function roomForTails(style: StyleProp<TextStyle>): TextStyle {
	const own = StyleSheet.flatten(style) ?? {};
	const padding = own.paddingBottom ?? own.paddingVertical ?? own.padding ?? 0;
	const margin = own.marginBottom ?? own.marginVertical ?? own.margin ?? 0;
	if (typeof padding !== "number" || typeof margin !== "number") return {};
	return { paddingBottom: padding + TAIL, marginBottom: margin - TAIL };
}
