import { Text, type TextProps } from "react-native";
import { type ColorToken, colors, typography } from "../tokens";

export interface IdTextProps extends TextProps {
	variant?: keyof typeof typography;
	color?: ColorToken;
}

/** The styles are large already: beyond this, the system's text size would push buttons off a sheet. */
export const MAX_FONT_SCALE = 1.3;

export function IdText({
	variant = "body",
	color = "text",
	style,
	...rest
}: IdTextProps) {
	return (
		<Text
			maxFontSizeMultiplier={MAX_FONT_SCALE}
			{...rest}
			style={[typography[variant], { color: colors[color] }, style]}
		/>
	);
}
