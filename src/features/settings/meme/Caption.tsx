import { StyleSheet, Text, TextInput, View } from "react-native";
import { plovanText } from "#/i18n";
import { primaryFonts } from "#/ui/text/fonts";

const PLACEHOLDER_COLOR = "rgba(255, 255, 255, 0.8)";

/**
 * A field over a plain text of the same words. The text gives the field its
 * height, and stands in for it in the picture, which would otherwise show the
 * cursor and, in a browser, only one line.
 */
export function Caption(props: {
	caption: string;
	isPosing: boolean;
	onChange: (caption: string) => void;
	onFocus: () => void;
}) {
	const { caption, isPosing } = props;
	const placeholder = plovanText("ui:your_text_b357366196", "Your text.");
	return (
		<View>
			<Text
				aria-hidden
				allowFontScaling={false}
				style={[
					styles.words,
					{ fontFamily: primaryFonts.regular },
					!caption && { color: PLACEHOLDER_COLOR },
					{ opacity: isPosing ? 1 : 0 },
				]}
			>
				{/* A last line that is still empty takes room too. */}
				{caption.replace(/\n$/, "\n ") || placeholder}
			</Text>
			<TextInput
				multiline
				aria-label={placeholder}
				value={caption}
				onChangeText={props.onChange}
				onFocus={props.onFocus}
				placeholder={placeholder}
				placeholderTextColor={PLACEHOLDER_COLOR}
				allowFontScaling={false}
				autoCapitalize="none"
				autoCorrect={false}
				spellCheck={false}
				scrollEnabled={false}
				underlineColorAndroid="transparent"
				style={[
					StyleSheet.absoluteFill,
					styles.words,
					{ fontFamily: primaryFonts.regular },
					styles.field,
					{ opacity: isPosing ? 0 : 1 },
				]}
			/>
		</View>
	);
}

const styles = StyleSheet.create({
	words: {
		// A card can have any colour, pale ones too.
		textShadowColor: "rgba(40, 10, 60, 0.6)",
		textShadowOffset: { width: 0, height: 1 },
		textShadowRadius: 6,
		color: "#fff",
		fontSize: 32,
		lineHeight: 48,
		textAlign: "center",
	},
	field: {
		// A browser ignores the width of its own "auto" outline.
		outlineStyle: "solid",
		outlineWidth: 0,
		overflow: "hidden",
		padding: 0,
		paddingTop: 0,
		textAlignVertical: "top",
	},
});
