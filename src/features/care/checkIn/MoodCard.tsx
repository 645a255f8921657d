import { View } from "react-native";
import { moodTexts } from "#/components/wellness/wellnessHistoryMap";
import { plovanText, renderPlovanMessage } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { Card } from "#/ui/layout/Card";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { moodIcons } from "#/ui/pictures/moodIcons";
import { MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";

export function MoodCard({ onMood }: { onMood: (score: number) => void }) {
	return (
		<AppearanceAnimation style={{ maxWidth: 350, width: "100%" }}>
			<Card style={tw("gap-3 px-2")}>
				<MyText fs={16} role="heading" style={tw("text-center")}>
					{plovanText("ui:i_m_feeling_e2ae75d1a7", "I'm feeling...")}
				</MyText>
				<View style={tw("flex-row")}>
					{moodIcons.map((Face, score) => (
						<Touchable
							key={moodTexts[score]?.key}
							onPress={() => onMood(score)}
							style={[tw("flex-1 items-center"), { gap: 4 }]}
						>
							<View style={tw("rounded-full overflow-hidden")}>
								<Face width={50} height={50} />
							</View>
							<MyText
								fs={12}
								secondary
								adjustsFontSizeToFit
								style={[tw("text-center"), { paddingHorizontal: 1 }]}
							>
								{renderPlovanMessage(moodTexts[score])}
							</MyText>
						</Touchable>
					))}
				</View>
			</Card>
		</AppearanceAnimation>
	);
}
