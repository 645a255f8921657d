/*
 * Draws a rounded chip with a text between two optional icons. The caller's styles come last and
 * so override the defaults, the background included.
 */
import type { ReactNode, Ref } from "react";
import {
	type StyleProp,
	type TextStyle,
	View,
	type ViewStyle,
} from "react-native";
import { inkOn } from "#/ui/contrast";
import { MyText } from "#/ui/text/MyText";
import { secondaryColors } from "#/ui/theme";
import { tw } from "#/ui/tw";

/**
 * Derived from the same shade that fills the chip, and exported so that callers can colour their
 * icons like the text. Change both uses of the shade together.
 */
export const greenChipInk = inkOn(secondaryColors[650]);

export function GreenChip(props: {
	text: string;
	icon?: ReactNode;
	rightIcon?: ReactNode;
	style?: StyleProp<ViewStyle>;
	textStyle?: StyleProp<TextStyle>;
	ref?: Ref<View>;
}) {
	return (
		<View
			ref={props.ref}
			style={[
				tw("flex-row items-center rounded-full px-3"),
				{ backgroundColor: secondaryColors[650], gap: 4, paddingVertical: 6 },
				props.style,
			]}
		>
			{props.icon}
			<MyText fs={14} style={[{ color: greenChipInk }, props.textStyle]}>
				{props.text}
			</MyText>
			{props.rightIcon}
		</View>
	);
}
