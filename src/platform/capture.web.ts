import type { View } from "react-native";
import { answersOf } from "./answers";

export async function captureJpeg(
	view: View | null,
	_fileName = "nb-tmp",
): Promise<string> {
	const { failure } = answersOf("capture", { failure: "" });
	if (failure) throw new Error(failure);
	// It brings a whole renderer with it, which only those who share should download.
	const { captureRef } = await import("react-native-view-shot");
	return captureRef(view, { format: "jpg", quality: 0.9, result: "data-uri" });
}
