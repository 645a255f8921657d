/*
 * Draws text on a card with a tail below its middle. The drawing, 60 high, hangs 30 below the box
 * and comes before the card, which covers its upper half, so about 16 of the tail show.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { Card } from "../layout/Card";
import { useThemeContext } from "../theme";
import { MyText } from "./MyText";

export function SpeechBox(props: { children?: ReactNode }) {
	const { cardBg } = useThemeContext();
	return (
		<View style={{ maxWidth: 320, width: "100%" }}>
			<Svg
				width={60}
				height={60}
				viewBox="0 0 60 60"
				style={{ alignSelf: "center", bottom: -30, position: "absolute" }}
			>
				<Path
					d="M14 20h32q4 0 2 4L33 44q-3 4-6 0L12 24q-2-4 2-4z"
					fill={cardBg}
				/>
			</Svg>
			<Card flat>
				<MyText fs={16}>{props.children}</MyText>
			</Card>
		</View>
	);
}
