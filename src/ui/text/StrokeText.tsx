import Svg, { Text, TSpan } from "react-native-svg";

type StrokeTextProps = {
	text: string;
	fontSize: number;
	/** Colours are "#" and six digits. */
	color: string;
	strokeColor: string;
	/** How far the outline reaches beyond the letters. */
	strokeWidth: number;
	fontFamily: string;
	/** Of the box, in whose middle the text stands. */
	width: number;
};

export function StrokeText(props: StrokeTextProps) {
	const { text, fontSize, strokeWidth, width } = props;
	const lines = text.split("\n");
	const lineHeight = fontSize * 1.5;
	const letters = lines.map((line, i) => (
		<TSpan
			// biome-ignore lint/suspicious/noArrayIndexKey: a line is its place
			key={i}
			x={width / 2}
			y={strokeWidth + lineHeight * i + fontSize * 1.1}
		>
			{line}
		</TSpan>
	));
	const shared = {
		fontSize,
		fontFamily: props.fontFamily,
		textAnchor: "middle",
	} as const;
	return (
		<Svg
			width={width}
			height={lineHeight * lines.length + strokeWidth * 2}
			role="img"
			aria-label={text}
			// Phones know only this one on a drawing.
			accessibilityLabel={text}
		>
			<Text
				{...shared}
				fill={props.strokeColor}
				stroke={props.strokeColor}
				// Half of a stroke lies inside the letter, where the fill covers it.
				strokeWidth={strokeWidth * 2}
				strokeLinejoin="round"
			>
				{letters}
			</Text>
			<Text {...shared} fill={props.color}>
				{letters}
			</Text>
		</Svg>
	);
}
