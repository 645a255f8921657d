/*
 * Draws a progress ring over a faint full circle, with a text in the middle, by shifting a single
 * dash as long as the circumference.
 */
import { View } from "react-native";
import Svg, { Circle } from "react-native-svg";
import { MyText } from "#/ui/text/MyText";
import { primaryColors, useThemeContext } from "#/ui/theme";
import { tw } from "#/ui/tw";

const STROKE = 3;

export function EggProgress(props: {
	size: number;
	/** 1 is a whole turn; only the fractional part is drawn. */
	percent: number;
	text: string;
}) {
	const { size, percent } = props;
	const { textColor } = useThemeContext();
	const middle = size / 2;
	// A stroke lies half outside its circle: a size of 60 gives a radius of 28.5, and 1.5 more
	// ends exactly at the edge.
	const r = (size - STROKE) / 2;
	// A percent of 0.75 shifts the dash by a quarter of this length and leaves three quarters
	// visible. The rotation by -90 makes the ring start at the top.
	const around = 2 * Math.PI * r;
	const ring = { cx: middle, cy: middle, r, strokeWidth: STROKE, fill: "none" };
	return (
		<View
			style={[tw("items-center justify-center"), { width: size, height: size }]}
		>
			<Svg width={size} height={size} style={tw("absolute")} aria-hidden>
				<Circle {...ring} stroke={primaryColors[600]} strokeOpacity={0.2} />
				<Circle
					{...ring}
					stroke={textColor}
					strokeLinecap="round"
					strokeDasharray={[around, around]}
					strokeDashoffset={around * (1 - percent + Math.floor(percent))}
					transform={`rotate(-90 ${middle} ${middle})`}
				/>
			</Svg>
			<MyText fs={14} maxFontSizeMultiplier={1.2} style={{ marginTop: -4 }}>
				{props.text}
			</MyText>
		</View>
	);
}
