/*
 * Draws a circular button that holds just an icon, with its colors from `buttonLooks` and a
 * spinner while loading.
 */
import { ActivityIndicator, Pressable } from "react-native";
import { Icon, type IconName } from "../marks/Icon";
import { circle, colors, sizes } from "../tokens";
import { buttonLooks, DISABLED_OPACITY, type PressProps } from "./buttonLooks";

export function RoundIconButton({
	icon,
	onPress,
	accessibilityLabel,
	variant = "primary",
	size = sizes.actionButton,
	iconSize = 0.34 * size,
	iconStroke = 0.041 * size,
	disabled,
	loading,
}: PressProps & {
	icon: IconName;
	/**
	 * Required, because no visible text names the button.
	 */
	accessibilityLabel: string;
	variant?: "primary" | "secondary" | "quiet";
	size?: number;
	/**
	 * By default icon and stroke grow with the button: size 100 gives an icon of 34 and a stroke
	 * of 4.1.
	 */
	iconSize?: number;
	iconStroke?: number;
}) {
	// `content` names the color of icon and spinner alike.
	const { frame, content } = buttonLooks[variant];
	return (
		<Pressable
			role="button"
			aria-label={accessibilityLabel}
			aria-busy={loading}
			hitSlop={8}
			disabled={disabled || loading}
			onPress={() => onPress()}
			style={({ pressed }) => [
				circle(size),
				frame,
				{ opacity: disabled ? DISABLED_OPACITY : pressed ? 0.7 : 1 },
			]}
		>
			{loading ? (
				<ActivityIndicator color={colors[content]} />
			) : (
				<Icon name={icon} size={iconSize} stroke={iconStroke} color={content} />
			)}
		</Pressable>
	);
}
