import type { StyleProp, TextStyle } from "react-native";

/** A browser draws letters as far as they reach. */
export const roomForTails = (_style: StyleProp<TextStyle>): TextStyle => ({});
