import type { StyleProp, ViewStyle } from "react-native";
import { Card } from "#/ui/layout/Card";
import { MyLabel, MyText } from "#/ui/text/MyText";

export function BattleTutCard(props: {
	title: string;
	description: string;
	style?: StyleProp<ViewStyle>;
}) {
	return (
		<Card style={props.style}>
			<MyLabel>{props.title}</MyLabel>
			<MyText fs={16}>{props.description}</MyText>
		</Card>
	);
}
