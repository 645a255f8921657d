import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import Svg, { Path } from "react-native-svg";
import { useThemeContext } from "../theme";
import { glyphs } from "./glyphs";

export type IconName = keyof typeof glyphs;

/** A plain glyph, in the theme's text colour unless told otherwise. */
export function Icon(props: {
	name: IconName;
	size?: number;
	color?: string;
	style?: StyleProp<ViewStyle>;
}) {
	const { textColor } = useThemeContext();
	const { name, size = 24, color = textColor, style } = props;
	// Phones would apply an opacity in the style twice.
	const { opacity, ...placing } = StyleSheet.flatten(style) ?? {};
	return (
		<Svg
			width={size}
			height={size}
			viewBox="0 0 24 24"
			style={[{ flexShrink: 0 }, placing]}
			aria-hidden
		>
			<Path
				d={glyphs[name]}
				fill={color}
				fillOpacity={opacity as number | undefined}
			/>
		</Svg>
	);
}
