import type { View } from "react-native";
import { captureRef } from "react-native-view-shot";

/** Draws a view into a temporary JPEG and gives its address. Android needs `collapsable={false}` on the view. */
export async function captureJpeg(
	view: View | null,
	fileName = "nb-tmp",
): Promise<string> {
	return captureRef(view, { format: "jpg", quality: 0.9, fileName });
}
