/*
 * Draws a text button from its variant's entry in `buttonLooks`. `small` switches both the frame's
 * measures and the text variant, and a spinner takes the label's place while loading.
 */
import {
	ActivityIndicator,
	Pressable,
	type StyleProp,
	StyleSheet,
	type ViewStyle,
} from "react-native";
import { IdText } from "../marks/IdText";
import { centered, colors, radii } from "../tokens";
import { buttonLooks, DISABLED_OPACITY, type PressProps } from "./buttonLooks";

export function Button({
	label,
	onPress,
	variant = "primary",
	small,
	disabled,
	loading,
	style,
}: PressProps & {
	label: string;
	variant?: "primary" | "secondary" | "destructive";
	small?: boolean;
	style?: StyleProp<ViewStyle>;
}) {
	// `content` is a token's name: `IdText` takes it as it is, while the spinner needs the color
	// looked up in `colors`.
	const { frame, content } = buttonLooks[variant];
	// Disabled wins over pressed, so the opacity stays 0.4 under a finger. Loading blocks presses
	// without dimming. The caller's `style` comes last and can override the rest.
	return (
		<Pressable
			role="button"
			aria-label={label}
			aria-busy={loading}
			disabled={disabled || loading}
			onPress={() => onPress()}
			style={({ pressed }) => [
				centered,
				frame,
				small ? styles.small : styles.large,
				{ opacity: disabled ? DISABLED_OPACITY : pressed ? 0.8 : 1 },
				style,
			]}
		>
			{loading ? (
				<ActivityIndicator color={colors[content]} />
			) : (
				<IdText
					variant={small ? "caption" : "title"}
					color={content}
					style={styles.label}
				>
					{label}
				</IdText>
			)}
		</Pressable>
	);
}

// Least heights: a long translation takes a second line.
const styles = StyleSheet.create({
	large: {
		minHeight: 52,
		paddingHorizontal: 20,
		paddingVertical: 6,
		borderRadius: radii.button,
	},
	small: {
		minHeight: 36,
		paddingHorizontal: 14,
		borderRadius: radii.smallButton,
	},
	label: { textAlign: "center" },
});
