import {
	type ColorValue,
	StyleSheet,
	View,
	type ViewProps,
} from "react-native";
import { OnGround } from "../theme";

type SurfaceProps = ViewProps & {
	/** What is painted behind its texts, where that isn't its own background. */
	ground?: ColorValue;
};

/** A painted view whose texts know the colour that they stand on. */
export function Surface({ ground, children, ...rest }: SurfaceProps) {
	const { backgroundColor } = StyleSheet.flatten(rest.style) ?? {};
	return (
		<View {...rest}>
			<OnGround color={ground ?? backgroundColor}>{children}</OnGround>
		</View>
	);
}
