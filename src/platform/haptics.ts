import { ImpactFeedbackStyle, impactAsync } from "expo-haptics";

export type Impact = "light" | "medium";

export function vibrate(impact: Impact): Promise<void> {
	return impactAsync(
		impact === "light" ? ImpactFeedbackStyle.Light : ImpactFeedbackStyle.Medium,
	).catch(() => {
		// A tablet without a motor has nothing to vibrate with.
	});
}
