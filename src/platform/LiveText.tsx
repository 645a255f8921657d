import { useEffect } from "react";
import { AccessibilityInfo, Text, type TextProps } from "react-native";
import { isIos } from "./build";

/**
 * A text that a screen reader tells as soon as it appears or changes. Phones don't
 * know the browser's marks for it: Android has its own, and an iPhone none at all.
 */
export function LiveText(props: TextProps) {
	const isUrgent = props.role === "alert";
	const words = [props.children]
		.flat()
		.filter((it) => typeof it !== "object")
		.join("")
		.trim();
	useEffect(() => {
		if (!isIos || !words) return;
		AccessibilityInfo.announceForAccessibilityWithOptions(words, {
			queue: !isUrgent,
		});
	}, [words, isUrgent]);
	return (
		<Text
			{...props}
			accessibilityLiveRegion={isUrgent ? "assertive" : "polite"}
		/>
	);
}
