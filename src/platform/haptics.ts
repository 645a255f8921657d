import { ImpactFeedbackStyle, impactAsync } from "expo-haptics";

type Impact = "light" | "medium" | "heavy";

export function vibrate(impact: Impact): Promise<void> {
	const { Light, Medium, Heavy } = ImpactFeedbackStyle;
	const style = { light: Light, medium: Medium, heavy: Heavy }[impact];
	return impactAsync(style).catch(() => {
		// A tablet without a motor has nothing to vibrate with.
	});
}
