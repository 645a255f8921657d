import { useEffect } from "react";
import {
	AccessibilityInfo,
	Platform,
	Text,
	type TextProps,
	type TextStyle,
} from "react-native";
import { type ColorToken, colors, typography } from "../tokens";
import { useWholeWords } from "./useWholeWords";

export interface IdTextProps extends TextProps {
	variant?: keyof typeof typography;
	color?: ColorToken;
	/** Breaks into lines of even length, so that no single sign is left on the last. */
	balanced?: boolean;
}

/** The styles are large already: beyond this, the system's text size would push buttons off a sheet. */
export const MAX_FONT_SCALE = 1.3;

const evenLines =
	Platform.OS === "web" && ({ textWrap: "balance" } as TextStyle);

/** Phones don't know the browser's role: Android has a mark of its own, and an iPhone none. */
function useAlert({ role, children }: TextProps) {
	const alert = role === "alert" ? String(children) : "";
	useEffect(() => {
		if (Platform.OS === "ios" && alert)
			AccessibilityInfo.announceForAccessibility(alert);
	}, [alert]);
	return Platform.OS === "android" && alert ? "polite" : undefined;
}

export function IdText({
	variant = "body",
	color = "text",
	balanced,
	style,
	...rest
}: IdTextProps) {
	const letters = useWholeWords([typography[variant], style]);
	const liveRegion = useAlert(rest);
	return (
		<Text
			accessibilityLiveRegion={liveRegion}
			maxFontSizeMultiplier={MAX_FONT_SCALE}
			textBreakStrategy={balanced ? "balanced" : undefined}
			{...rest}
			style={[{ color: colors[color] }, balanced && evenLines, letters]}
		/>
	);
}
