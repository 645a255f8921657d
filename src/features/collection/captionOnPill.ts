import type { TextStyle } from "react-native";
import { primaryColors } from "#/ui/theme";

/** Keeps the caption of a round button readable over a grid of pictures. */
export const captionOnPill: TextStyle = {
	backgroundColor: primaryColors[900],
	borderRadius: 14,
	overflow: "hidden",
	textShadowColor: "transparent",
};
