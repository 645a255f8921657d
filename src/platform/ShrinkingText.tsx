import { useState } from "react";
import { Text, type TextProps } from "react-native";
import { linesAllowed } from "./linesAllowed";

/**
 * A text whose letters shrink until it fits its `numberOfLines` with every word whole.
 *
 * A phone's own shrinking breaks a word as long as it has a line to spare, and goes
 * down to 4 points in a box that is a hair lower than the line. So the text is laid
 * out freely first, and only one that doesn't fit is handed to it.
 */
export function ShrinkingText({ numberOfLines, ...rest }: TextProps) {
	const words = typeof rest.children === "string" ? rest.children : "";
	const [misfit, setMisfit] = useState<{ words: string; lines: number }>();
	const lines = misfit?.words === words ? misfit.lines : undefined;
	return (
		<Text
			{...rest}
			adjustsFontSizeToFit={!!lines}
			numberOfLines={lines}
			onTextLayout={({ nativeEvent }) => {
				if (lines) return;
				const drawn = nativeEvent.lines.map(({ text }) => text);
				const allowed = linesAllowed(drawn, numberOfLines);
				if (allowed < drawn.length) setMisfit({ words, lines: allowed });
			}}
		/>
	);
}
