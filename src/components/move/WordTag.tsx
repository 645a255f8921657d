import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";

/** A ribbon that leans into the blow. */
const BATTLE_TAG =
	"M8 1.5H96Q99 1.5 98.4 5L95.4 25Q94.8 28.5 92 28.5H4Q1 28.5 1.6 25L4.6 5Q5.2 1.5 8 1.5Z";
/** A plaque, pointed at both ends. */
const PASSIVE_TAG =
	"M11 1.5H89Q91 1.5 92 3.5L98 13Q99 15 98 17L92 26.5Q91 28.5 89 28.5H11Q9 28.5 8 26.5L2 17Q1 15 2 13L8 3.5Q9 1.5 11 1.5Z";

/** Lies behind a word, stretched to its parent. */
export function WordTag(props: {
	isPassive?: boolean;
	color: string;
	borderColor?: string;
}) {
	return (
		<View style={StyleSheet.absoluteFill}>
			<Svg
				width="100%"
				height="100%"
				viewBox="0 0 100 30"
				preserveAspectRatio="none"
			>
				<Path
					d={props.isPassive ? PASSIVE_TAG : BATTLE_TAG}
					fill={props.color}
					stroke={props.borderColor}
					strokeWidth={1.5}
					strokeLinejoin="round"
				/>
			</Svg>
		</View>
	);
}
