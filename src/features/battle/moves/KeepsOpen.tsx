import type { ReactNode } from "react";
import { Pressable, type StyleProp, type ViewStyle } from "react-native";

/** Takes the taps that would reach the backdrop and close the dialog. */
export function KeepsOpen(props: {
	children: ReactNode;
	style?: StyleProp<ViewStyle>;
}) {
	return (
		<Pressable
			accessible={false}
			tabIndex={-1}
			onPress={() => {}}
			style={[{ cursor: "auto" }, props.style]}
		>
			{props.children}
		</Pressable>
	);
}
