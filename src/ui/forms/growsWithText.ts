import type { TextStyle } from "react-native";

/** A field of many lines grows by itself on phones; a browser has to be told. */
export const growsWithText = { fieldSizing: "content" } as TextStyle;
