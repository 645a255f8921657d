/*
 * Two plain spacers for stacked content: an empty gap and a hairline.
 */
import { View, type ViewProps } from "react-native";
import { tw } from "../tw";

export function CardSpacer(props: ViewProps) {
	return <View {...props} style={[tw("w-full h-4"), props.style]} />;
}

/**
 * The line is drawn at a tenth of its colour's strength.
 */
export function LineSeparator(props: {
	color?: string;
	marginVertical?: number;
}) {
	const { color = "#fff", marginVertical = 16 } = props;
	return (
		<View
			style={{
				backgroundColor: color,
				height: 1,
				marginVertical,
				opacity: 0.1,
			}}
		/>
	);
}
