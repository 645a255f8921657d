import {
	StyleSheet,
	Text,
	TextInput,
	type TextInputProps,
	View,
} from "react-native";
import { useLettering } from "#/components/journal/decorations/FontText";
import { MAX_FONT_SCALE } from "#/ui/text/MyText";
import { lightTheme, primaryColors } from "#/ui/theme";

/** Writes straight onto the paper in the page's font, and grows with its text. */
export function PageInput({
	value,
	lineHeight,
	minLines = 1,
	...rest
}: TextInputProps & { value: string; lineHeight?: number; minLines?: number }) {
	const font = useLettering();
	const lettering = { ...font, lineHeight: lineHeight ?? 1.5 * font.fontSize };
	return (
		<View style={{ minHeight: minLines * lettering.lineHeight }}>
			{/* An unseen copy gives the height: a browser's field doesn't grow by itself. */}
			<Text
				aria-hidden
				// As Android breaks a field's lines, or the last one could be cut off.
				textBreakStrategy="simple"
				maxFontSizeMultiplier={MAX_FONT_SCALE}
				style={[lettering, { opacity: 0 }]}
			>
				{`${value || (rest.placeholder ?? "")}\u200b`}
			</Text>
			<TextInput
				multiline
				scrollEnabled={false}
				maxFontSizeMultiplier={MAX_FONT_SCALE}
				placeholderTextColor={primaryColors[700]}
				{...rest}
				value={value}
				style={[styles.input, lettering]}
			/>
		</View>
	);
}

const styles = StyleSheet.create({
	input: {
		...StyleSheet.absoluteFill,
		color: lightTheme.textColor,
		outlineStyle: "solid",
		outlineWidth: 0,
		overflow: "hidden",
		padding: 0,
		paddingTop: 0,
		textAlignVertical: "top",
	},
});
