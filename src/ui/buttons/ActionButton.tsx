/*
 * A pill-shaped button with a border, coloured by its type or, without one, by the current theme.
 * A press gives subtle feedback before it calls the handler. While loading, a spinner takes the
 * place of label and icons, and presses are blocked.
 */
import type { ReactNode } from "react";
import {
	ActivityIndicator,
	type StyleProp,
	type TextStyle,
	View,
	type ViewStyle,
} from "react-native";
import { tapFeedback } from "../sound/tapFeedback";
import { darkEdge, MyText } from "../text/MyText";
import { heartColor, smDarkColor, useThemeContext, woodColor } from "../theme";
import { tw } from "../tw";
import { Touchable } from "./Touchable";

const typeColors = {
	Additive: { face: smDarkColor, border: woodColor },
	Negative: { face: heartColor, border: "#BF0038" },
	Fresh: { face: "#00838D", border: "#18F0FE" },
	Neutral: { face: "#666BC6", border: "#A4ADFF" },
};

export type ActionButtonProps = {
	children?: ReactNode;
	onPress: () => void;
	buttonType?: keyof typeof typeColors;
	disabled?: boolean;
	loading?: boolean;
	leftIcon?: ReactNode;
	/** Drawn after the label. */
	icon?: ReactNode;
	style?: ViewStyle;
	textStyle?: StyleProp<TextStyle>;
};

export function ActionButton({
	children,
	onPress,
	buttonType,
	disabled,
	loading,
	leftIcon,
	icon,
	style,
	textStyle,
}: ActionButtonProps) {
	const theme = useThemeContext();
	// The typed buttons have fixed colours and a white label with a dark edge; an untyped one
	// changes with the theme.
	const colors = buttonType
		? { ...typeColors[buttonType], label: "#fff" }
		: {
				face: theme.cardBg,
				border: theme.chipBorder,
				label: theme.textColor,
			};
	// Used for both states, so the blank label beside the spinner has the same text style as the
	// real one and holds the height of a line. The gap on the right is left out while loading,
	// when no icon follows.
	const label = (text: ReactNode) => (
		<MyText
			fs={18}
			adjustsFontSizeToFit
			style={[
				{ color: colors.label, flexShrink: 1 },
				buttonType && darkEdge,
				icon && !loading ? { marginRight: 4 } : undefined,
				textStyle,
			]}
		>
			{text}
		</MyText>
	);
	// The spinner hides the text, so a plain string is handed on as the spoken label for that
	// time. Loading blocks presses as `disabled` does, but only `disabled` dims the button. The
	// caller's style is spread last and wins.
	return (
		<Touchable
			label={loading && typeof children === "string" ? children : undefined}
			disabled={disabled || loading}
			aria-busy={loading || undefined}
			onPress={() => {
				tapFeedback({ subtle: true });
				onPress();
			}}
			style={{
				...tw("flex-row items-center justify-center px-5 py-2"),
				backgroundColor: colors.face,
				borderColor: colors.border,
				borderRadius: 36,
				borderWidth: 3,
				opacity: disabled ? 0.5 : 1,
				...style,
			}}
		>
			{loading ? (
				<>
					<ActivityIndicator size={24} color={colors.label} />
					{label(" ")}
				</>
			) : (
				<>
					{leftIcon && <View style={{ marginRight: 6 }}>{leftIcon}</View>}
					{label(children)}
					{icon}
				</>
			)}
		</Touchable>
	);
}
