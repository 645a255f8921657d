import { Text, type TextProps } from "react-native";

/** A browser tells it by its role or `aria-live`. */
export function LiveText(props: TextProps) {
	return <Text {...props} />;
}
