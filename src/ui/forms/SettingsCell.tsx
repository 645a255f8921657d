/*
 * Lays out a settings row from left to right: icon, title, badge, value, chevron and a custom
 * right icon, each optional but the title. The same content goes into a `Touchable` when there is
 * an `onPress` and into a plain `Surface` otherwise.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Touchable } from "../buttons/Touchable";
import { Icon } from "../icons/Icon";
import { Surface } from "../layout/Surface";
import { MyLabel, MyText } from "../text/MyText";
import { useThemeContext } from "../theme";
import { tw } from "../tw";

type SettingsCellProps = {
	title: string;
	/** Follows the title on its line. */
	postTitle?: string;
	textColor?: string;
	icon?: ReactNode;
	badge?: ReactNode;
	/** Stands at the right end. */
	value?: string;
	/**
	 * Added after the chevron, not in its place.
	 */
	rightIcon?: ReactNode;
	onPress?: () => void;
	disabled?: boolean;
	style?: StyleProp<ViewStyle>;
};

/** One row of a settings list. */
export function SettingsCell({
	title,
	postTitle,
	textColor,
	icon,
	badge,
	value,
	rightIcon,
	onPress,
	disabled,
	style,
}: SettingsCellProps) {
	const { cardBg } = useThemeContext();
	// Governs just the chevron, which also needs a `value`. A disabled row loses it but is still
	// drawn as a `Touchable`.
	const isPressable = !!onPress && !disabled;
	// The caller's `style` comes last, so it can override the padding, the background and the
	// 1-pixel gap above the row.
	const rowStyle = [
		tw("flex-row py-3 px-4"),
		{
			alignItems: "flex-start",
			backgroundColor: cardBg,
			marginTop: 1,
		} as const,
		style,
	];
	const row = (
		<>
			{icon}
			<MyText
				style={[
					{ flexShrink: 1, lineHeight: 24 },
					icon ? { marginLeft: 12 } : undefined,
					textColor ? { color: textColor } : undefined,
				]}
			>
				{title}
				{postTitle && <MyLabel fs={12}>{` ${postTitle}`}</MyLabel>}
			</MyText>
			{badge && (
				<View style={[tw("ml-2 justify-center"), { height: 24 }]}>{badge}</View>
			)}
			{value !== undefined && (
				<MyLabel
					fs={14}
					style={{
						flexGrow: 1,
						flexShrink: 1,
						lineHeight: 24,
						marginLeft: 12,
						textAlign: "right",
						textTransform: "none",
					}}
				>
					{value}
				</MyLabel>
			)}
			{isPressable && value !== undefined && (
				<Icon
					name="chevron-right"
					size={20}
					style={{ marginTop: 2, opacity: 0.3 }}
				/>
			)}
			{rightIcon}
		</>
	);
	// A row that is disabled for a moment stays a button, and so keeps its focus.
	return onPress ? (
		<Touchable onPress={onPress} disabled={disabled} style={rowStyle}>
			{row}
		</Touchable>
	) : (
		<Surface style={rowStyle}>{row}</Surface>
	);
}
