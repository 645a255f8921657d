/*
 * Draws a text field with an optional label inside its box, a leading icon and a line of help or
 * error text below. The label is a separate layer laid over the top of the field, so the field
 * reserves room for it with padding worked out from the text scale. Error text, focus and theme
 * together decide the colours, and props not handled here go on to the native `TextInput`.
 */
import { type ReactNode, type Ref, useId, useState } from "react";
import { TextInput, type TextInputProps, View } from "react-native";
import { formatPlovanNumber } from "#/i18n";
import { hexToOpacityRGBA } from "../formats";
import { Icon } from "../icons/Icon";
import { Surface } from "../layout/Surface";
import { airyLine, primaryFonts } from "../text/fonts";
import { MAX_FONT_SCALE, MyText, useTextScale } from "../text/MyText";
import {
	errorColor,
	heartSecondaryColor,
	lightTheme,
	useThemeContext,
} from "../theme";
import { tw } from "../tw";

/** The error colour's own red is too weak for small letters. */
const errorOnLight = heartSecondaryColor;
const errorOnDark = "#FFB8CA";

const FONT_SIZE = 16;
const LABEL_TOP = 6;
const LABEL_HEIGHT = 18;
const PADDING = 8;
/**
 * The top and bottom border together.
 */
const BORDERS = 2;

export type InputProps = TextInputProps & {
	label?: string;
	/** The empty text means no error. */
	errorText?: string;
	assistiveText?: string;
	/** Leaves no line under the box for a text that may come. */
	noBottomMargin?: boolean;
	/**
	 * Replaces the theme's `chipBg` behind both the field and its label.
	 */
	customBgColor?: string;
	leftIcon?: ReactNode;
	/**
	 * Reaches the `TextInput` inside `rest`, as `value` and `maxLength` do.
	 */
	ref?: Ref<TextInput>;
};

export function Input({
	label,
	errorText,
	assistiveText,
	noBottomMargin,
	customBgColor,
	leftIcon,
	style,
	onFocus,
	onBlur,
	...rest
}: InputProps) {
	const theme = useThemeContext();
	const textScale = useTextScale();
	const [hasFocus, setHasFocus] = useState(false);
	// Ties the note to the field through `aria-describedby`. It is unique to each instance, so
	// several inputs can share a screen.
	const noteId = useId();
	// Both grow with the system's text size.
	const labelBox = LABEL_TOP + LABEL_HEIGHT * textScale;
	// At a text scale of 1.5 the label box above is 6 + 18 × 1.5 = 33 high: the gap over the label
	// stays fixed and just the letters' line grows.
	const lineBox = airyLine(FONT_SIZE) * textScale;
	const errorTint = theme === lightTheme ? errorOnLight : errorOnDark;
	const errorStyle = errorText ? { color: errorTint } : undefined;
	// An error takes the place of the assistive text. `||` rather than `??` lets an empty
	// `errorText` fall through to it.
	const note = errorText || assistiveText;
	const backgroundColor = customBgColor ?? theme.chipBg;
	// Focus wins over the error here; a focused field still shows its error by the note and the
	// label's colour.
	const borderColor = hasFocus
		? theme.selected
		: errorText
			? errorColor
			: theme.chipBorder;

	return (
		<View>
			{label !== undefined && label !== "" && (
				<Surface
					ground={customBgColor ?? theme.chipBg}
					pointerEvents="none"
					style={[
						tw("absolute flex-row items-center rounded-lg z-10"),
						// Within the border, and opaque: lines that scroll up end below it.
						{
							backgroundColor,
							left: 1,
							paddingHorizontal: 16,
							paddingTop: LABEL_TOP - 1,
							right: 1,
							top: 1,
						},
					]}
				>
					<MyText
						fs={12}
						numberOfLines={1}
						adjustsFontSizeToFit
						quiet={0.8}
						style={[{ flex: 1 }, errorStyle]}
					>
						{label}
					</MyText>
					{hasFocus && rest.maxLength !== undefined && (
						<MyText fs={12} quiet={0.8}>
							{formatPlovanNumber(rest.value?.length ?? 0)}/
							{formatPlovanNumber(rest.maxLength)}
						</MyText>
					)}
					{errorText && (
						<Icon
							name="alert-circle-outline"
							size={14}
							color={errorTint}
							style={{ marginLeft: 4 }}
						/>
					)}
				</Surface>
			)}
			<View style={{ justifyContent: "center" }}>
				{leftIcon && (
					<View pointerEvents="none" style={tw("absolute px-3 z-10")}>
						{leftIcon}
					</View>
				)}
				<TextInput
					aria-label={label}
					aria-describedby={note ? noteId : undefined}
					aria-invalid={!!errorText}
					autoCapitalize="none"
					maxFontSizeMultiplier={MAX_FONT_SCALE}
					placeholderTextColor={hexToOpacityRGBA(theme.textColor, 0.8)}
					underlineColorAndroid="transparent"
					{...rest}
					onFocus={(event) => {
						// Both handlers are taken out of `rest` so that the caller's own can be
						// called from here; left in the spread, they would be overwritten by
						// these.
						onFocus?.(event);
						setHasFocus(true);
					}}
					onBlur={(event) => {
						onBlur?.(event);
						setHasFocus(false);
					}}
					style={[
						tw("rounded-lg border px-4 py-2 text-base"),
						{
							backgroundColor,
							borderColor,
							color: theme.textColor,
							fontFamily: primaryFonts.regular,
							// An iPhone sets a single line at the bottom of a line height.
							lineHeight: rest.multiline ? airyLine(FONT_SIZE) : undefined,
							minHeight: PADDING + lineBox + PADDING + BORDERS,
							// A browser ignores the width of its own "auto" outline.
							outlineStyle: "solid",
							outlineWidth: 0,
						},
						label
							? {
									minHeight: labelBox + lineBox + PADDING + BORDERS,
									paddingTop: labelBox,
								}
							: undefined,
						leftIcon ? { paddingLeft: 44 } : undefined,
						style,
					]}
				/>
			</View>
			{(note || !noBottomMargin) && (
				<MyText
					fs={12}
					nativeID={noteId}
					role={errorText ? "alert" : undefined}
					style={[{ marginHorizontal: 17 }, errorStyle]}
				>
					{note || " "}
				</MyText>
			)}
		</View>
	);
}
