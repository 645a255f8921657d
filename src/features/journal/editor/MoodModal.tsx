import { View } from "react-native";
import { Overlay } from "#/components/journal/Overlay";
import { moodTexts } from "#/components/wellness/wellnessHistoryMap";
import { plovanText, renderPlovanMessage } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { Card } from "#/ui/layout/Card";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { moodIcons } from "#/ui/pictures/moodIcons";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";

export function MoodModal(props: {
	isVisible: boolean;
	onClose: () => void;
	onMood: (score: number) => void;
}) {
	if (!props.isVisible) return null;
	return (
		<Overlay onClose={props.onClose}>
			<AppearanceAnimation style={tw("w-full max-w-sm self-center px-3")}>
				<Card style={tw("gap-3")}>
					<MyText fs={18} role="heading" style={tw("text-center")}>
						{plovanText("ui:i_felt_6775110219", "I felt...")}
					</MyText>
					<View style={tw("flex-row")}>
						{moodIcons.map((Face, score) => (
							<Touchable
								// biome-ignore lint/suspicious/noArrayIndexKey: the place is the score
								key={score}
								onPress={() => {
									tapFeedback({ key: "success" });
									props.onMood(score);
								}}
								style={tw("flex-1 items-center")}
							>
								<View style={tw("rounded-2xl overflow-hidden")}>
									<Face width={50} height={50} />
								</View>
								<MyText fs={14} style={tw("mt-1 text-center")}>
									{renderPlovanMessage(moodTexts[score])}
								</MyText>
							</Touchable>
						))}
					</View>
				</Card>
			</AppearanceAnimation>
		</Overlay>
	);
}
