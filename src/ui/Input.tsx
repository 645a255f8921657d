import { type ReactNode, type Ref, useId, useState } from "react";
import { TextInput, type TextInputProps, View } from "react-native";
import { formatPlovanNumber, usePlovanLanguage } from "#/i18n";
import { primaryFonts } from "./fonts";
import { hexToOpacityRGBA } from "./formats";
import { Icon } from "./icons/Icon";
import { MyText } from "./text";
import { errorColor, lightTheme, useThemeContext } from "./theme";
import { tw } from "./tw";

/** The error colour's own red drowns in dark fields. */
const errorOnDark = "#FFB8CA";

export type InputProps = TextInputProps & {
	label?: string;
	/** The empty text means no error. */
	errorText?: string;
	assistiveText?: string;
	/** Leaves no line under the box for a text that may come. */
	noBottomMargin?: boolean;
	customBgColor?: string;
	leftIcon?: ReactNode;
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
	usePlovanLanguage();
	const theme = useThemeContext();
	const [hasFocus, setHasFocus] = useState(false);
	const noteId = useId();
	const errorTint = theme === lightTheme ? errorColor : errorOnDark;
	const errorStyle = errorText ? { color: errorTint } : undefined;
	const note = errorText || assistiveText;
	const borderColor = hasFocus
		? theme.selected
		: errorText
			? errorColor
			: theme.chipBorder;

	return (
		<View>
			{label !== undefined && label !== "" && (
				<View
					pointerEvents="none"
					style={[
						tw("absolute flex-row items-center z-10"),
						{ left: 17, right: 17, top: 6 },
					]}
				>
					<MyText
						fs={12}
						numberOfLines={1}
						style={[{ flex: 1, opacity: 0.8 }, errorStyle]}
					>
						{label}
					</MyText>
					{hasFocus && rest.maxLength !== undefined && (
						<MyText fs={12} style={{ opacity: 0.8 }}>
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
				</View>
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
					maxFontSizeMultiplier={1.5}
					placeholderTextColor={hexToOpacityRGBA(theme.textColor, 0.7)}
					underlineColorAndroid="transparent"
					{...rest}
					onFocus={(event) => {
						onFocus?.(event);
						setHasFocus(true);
					}}
					onBlur={(event) => {
						onBlur?.(event);
						setHasFocus(false);
					}}
					style={[
						tw(`rounded-lg border px-4 py-2 text-base ${label ? "pt-5" : ""}`),
						{
							backgroundColor: customBgColor ?? theme.chipBg,
							borderColor,
							color: theme.textColor,
							fontFamily: primaryFonts.regular,
							minHeight: 44,
							outlineWidth: 0,
						},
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
