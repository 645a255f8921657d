import type { ReactNode, Ref } from "react";
import {
	Pressable,
	type PressableProps,
	type StyleProp,
	StyleSheet,
	View,
	type ViewStyle,
} from "react-native";
import { OnGround } from "../theme";

type TouchableProps = Omit<PressableProps, "children" | "style"> & {
	children?: ReactNode;
	style?: StyleProp<ViewStyle>;
	/** What a screen reader says; not needed where the text inside says it. */
	label?: string;
	/** Points by which the touch area reaches beyond the drawing on every side. */
	reach?: number;
	ref?: Ref<View>;
};

/** A browser calls a selected button pressed. Phones read the second, which it doesn't know. */
export const selectedButton = (selected?: boolean) =>
	selected === undefined
		? undefined
		: { "aria-pressed": selected, accessibilityState: { selected } };

/** Dims while pressed. The base of everything pressable that isn't a button with a face. */
export function Touchable({
	children,
	style,
	label,
	reach = 0,
	disabled,
	role = "button",
	"aria-selected": selected,
	onPress,
	...rest
}: TouchableProps) {
	return (
		<Pressable
			role={role}
			aria-label={label}
			aria-disabled={disabled || undefined}
			{...(role === "button"
				? selectedButton(selected)
				: { "aria-selected": selected })}
			hitSlop={reach}
			{...rest}
			disabled={disabled}
			onPress={onPress}
			// VoiceOver else touches the middle, and whatever stands in front of it there.
			onAccessibilityTap={
				disabled ? undefined : (onPress as (() => void) | undefined)
			}
			style={({ pressed }) => [style, pressed && { opacity: 0.55 }]}
		>
			{reach > 0 && (
				// Browsers know no hit slop: there this sheet takes the touch.
				<View style={[StyleSheet.absoluteFill, { margin: -reach }]} />
			)}
			<OnGround color={StyleSheet.flatten(style)?.backgroundColor}>
				{children}
			</OnGround>
		</Pressable>
	);
}
