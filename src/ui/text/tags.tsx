/*
 * Draws small labels: rounded chips, coloured tags, and flags that stick out over the edge of a
 * card. A flag is a chip stripped of its background and border, laid over a stretched drawing of
 * the shape. Tags and flags take the ink that `inkOn` picks for their colour, while a plain chip
 * uses the theme's text colour.
 */
import type { ReactNode, Ref } from "react";
import {
	type StyleProp,
	StyleSheet,
	type TextStyle,
	View,
	type ViewProps,
	type ViewStyle,
} from "react-native";
import Svg, { Path, type SvgProps } from "react-native-svg";
import { capitalize } from "#/lib/wording";
import { Touchable } from "../buttons/Touchable";
import { inkOn } from "../contrast";
import { Surface } from "../layout/Surface";
import { egoColor, useThemeContext } from "../theme";
import { tw } from "../tw";
import { MyText } from "./MyText";

type ChipProps = ViewProps & {
	active?: boolean;
	/** Drawn before the text. */
	icon?: ReactNode;
	textStyle?: StyleProp<TextStyle>;
	/**
	 * Setting it also lets the text shrink to fit; without it the text keeps its size.
	 */
	numberOfLines?: number;
	ref?: Ref<View>;
};

export function Chip({
	children,
	active,
	icon,
	style,
	textStyle,
	numberOfLines,
	role,
	...rest
}: ChipProps) {
	const theme = useThemeContext();
	return (
		<Surface
			{...rest}
			style={[
				tw("rounded-full py-0.5 px-3 border"),
				{
					backgroundColor: active ? theme.selected : theme.chipBg,
					borderColor: theme.chipBorder,
				},
				style,
			]}
		>
			{icon}
			<MyText
				// Phones know no heading or alert around a text.
				role={role}
				fs={14}
				numberOfLines={numberOfLines}
				adjustsFontSizeToFit={!!numberOfLines}
				style={[{ color: theme.textColor, paddingVertical: 3 }, textStyle]}
			>
				{children}
			</MyText>
		</Surface>
	);
}

export function Tag(props: {
	children?: ReactNode;
	style?: StyleProp<ViewStyle>;
	textStyle?: StyleProp<TextStyle>;
}) {
	// The background is read out of the caller's style because the ink depends on it. Without one
	// `egoColor` serves for both, which is why the resolved colour is set again after
	// `props.style`.
	const { backgroundColor = egoColor } = StyleSheet.flatten(props.style) ?? {};
	return (
		<View
			style={[
				tw("self-center mb-2 rounded-lg px-2 py-1"),
				props.style,
				{ backgroundColor },
			]}
		>
			<MyText
				fs={14}
				style={[{ color: inkOn(String(backgroundColor)) }, props.textStyle]}
			>
				{props.children}
			</MyText>
		</View>
	);
}

export function SvgFlagRectangle({
	fill,
	...rest
}: SvgProps & { fill: string }) {
	// The shape fills a box of 103 by 35 and points right. `rest` comes last, so a caller can
	// replace the size of 24.
	return (
		<Svg width={24} height={24} viewBox="0 0 103 35" {...rest}>
			<Path
				d="M0 0h87.042l14.729 16.152a2 2 0 0 1 0 2.696L87.042 35H0V0Z"
				fill={fill}
			/>
		</Svg>
	);
}

type PointedTagProps = {
	text: string;
	color: string;
	icon?: ReactNode;
	onPress?: () => void;
	/** Sits at the right edge and points left. */
	right?: boolean;
	short?: boolean;
	tiny?: boolean;
	/** Stays within the edge instead of jutting out over it. */
	noNegativeMargin?: boolean;
};

/** A flag over the edge of the card that it labels. It begins with a capital, as words in the middle of a text don't. */
export function PointedTag({
	text,
	color,
	icon,
	onPress,
	right,
	short,
	tiny,
	noNegativeMargin,
}: PointedTagProps) {
	// Padding between the text and the two ends of the flag; `tiny` beats `short`. A plain flag
	// has 36 before its text and 24 behind it. With `right` the two change places, since the point
	// is then at the left.
	const flatEnd = tiny ? 7 : short ? 18 : 36;
	const pointedEnd = tiny ? 12 : 24;
	const margin = noNegativeMargin ? 0 : -24;
	const place = right ? { marginRight: margin } : { marginLeft: margin };
	// Only the shape is rotated for the right edge: the text lies outside that view and stays
	// upright. The shape gives up its proportions to fill whatever size the chip's text makes.
	const flag = (
		<>
			<View
				style={[
					StyleSheet.absoluteFill,
					right && { transform: [{ rotate: "180deg" }] },
				]}
			>
				<SvgFlagRectangle
					fill={color}
					width="100%"
					height="100%"
					preserveAspectRatio="none"
				/>
			</View>
			<Chip
				icon={icon}
				style={[
					tw("flex-row items-center"),
					{
						backgroundColor: "transparent",
						borderWidth: 0,
						borderRadius: 0,
						paddingLeft: right ? pointedEnd : flatEnd,
						paddingRight: right ? flatEnd : pointedEnd,
					},
				]}
				textStyle={{
					color: inkOn(color),
					fontSize: tiny ? 11 : 12,
					...(tiny && { lineHeight: 14 }),
				}}
			>
				{capitalize(text)}
			</Chip>
		</>
	);
	// Without an action the flag lets touches through to what lies under it.
	return onPress ? (
		<Touchable reach={tiny ? 10 : 8} onPress={onPress} style={place}>
			{flag}
		</Touchable>
	) : (
		<View pointerEvents="none" style={place}>
			{flag}
		</View>
	);
}
