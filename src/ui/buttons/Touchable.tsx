import type { ReactNode, Ref } from "react";
import {
	Pressable,
	type PressableProps,
	type StyleProp,
	StyleSheet,
	View,
	type ViewStyle,
} from "react-native";

type TouchableProps = Omit<PressableProps, "children" | "style"> & {
	children?: ReactNode;
	style?: StyleProp<ViewStyle>;
	/** What a screen reader says; not needed where the text inside says it. */
	label?: string;
	/** Points by which the touch area reaches beyond the drawing on every side. */
	reach?: number;
	ref?: Ref<View>;
};

/** Dims while pressed. The base of everything pressable that isn't a button with a face. */
export function Touchable({
	children,
	style,
	label,
	reach = 0,
	disabled,
	...rest
}: TouchableProps) {
	return (
		<Pressable
			role="button"
			aria-label={label}
			aria-disabled={disabled || undefined}
			hitSlop={reach}
			{...rest}
			disabled={disabled}
			style={({ pressed }) => [style, pressed && { opacity: 0.55 }]}
		>
			{reach > 0 && (
				// Browsers know no hit slop: there this sheet takes the touch.
				<View style={[StyleSheet.absoluteFill, { margin: -reach }]} />
			)}
			{children}
		</Pressable>
	);
}
