import { type StyleProp, View, type ViewStyle } from "react-native";
import { renderPlovanMessage } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { moodIcons } from "#/ui/pictures/moodIcons";
import { MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { moodTexts } from "./wellnessHistoryMap";

/** The five faces to choose from, the unhappiest first. */
export function MoodFaces(props: {
	onMood: (score: number) => void;
	faceStyle: StyleProp<ViewStyle>;
}) {
	return (
		<View style={tw("flex-row")}>
			{moodIcons.map((Face, score) => (
				<Touchable
					key={moodTexts[score]?.key}
					onPress={() => props.onMood(score)}
					style={[tw("flex-1 items-center"), { gap: 4, paddingHorizontal: 2 }]}
				>
					<View style={[tw("overflow-hidden"), props.faceStyle]}>
						<Face width={50} height={50} />
					</View>
					<MyText
						fs={12}
						secondary
						adjustsFontSizeToFit
						style={tw("text-center")}
					>
						{renderPlovanMessage(moodTexts[score])}
					</MyText>
				</Touchable>
			))}
		</View>
	);
}
